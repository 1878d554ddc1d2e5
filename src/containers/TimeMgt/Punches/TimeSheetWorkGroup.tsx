import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { Loaded } from '../../../components/list/Loaded';
import { color } from '../../../components/theme';
import { getDateFrom, today } from '../../../helpers/dates';
import { groupBy } from '../../../helpers/groupBy';
import type { ScreenProps } from '../../../navigation/routes';
import { PunchList } from './PunchList';
import { readPunches } from './punches';

/** All employees who have ever punched in a work group. */
export default function TimeSheetWorkGroup({ navigation, route }: ScreenProps<'TimeSheetWorkGroup'>) {
  const { objectId } = route.params;

  async function readEmployees() {
    const punches = await readPunches({
      from: getDateFrom() as string,
      to: today(),
      workgroupObjectId: objectId,
    });
    return punches && [...groupBy(punches, ({ enoId }) => enoId).values()].map(([first]) => first);
  }

  return (
    <Loaded load={readEmployees}>
      {(employees, again) => (
        <PunchList
          punches={employees}
          again={again}
          keyExtractor={({ enoId }) => String(enoId)}
          renderItem={({ item: { name = '', orgName, enoId } }) => (
            <FormFieldRow
              title={name}
              titleStyle={{ color: color.text }}
              value={orgName}
              align="right"
              onPress={() => navigation.navigate('TimeSheetEno', { title: name, enoId, objectId })}
            />
          )}
        />
      )}
    </Loaded>
  );
}
