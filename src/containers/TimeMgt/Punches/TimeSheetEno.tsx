import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { OpensForms } from '../../../components/list/OpensForms';
import { today } from '../../../helpers/dates';
import type { ScreenProps } from '../../../navigation/routes';
import { dayOf, timeOf } from './markedDays';
import { PunchCalendar } from './PunchCalendar';
import { TypeMark } from './TypeMark';

/** What an employee's days count as, each record of which can be put right. */
export default function TimeSheetEno({ navigation, route }: ScreenProps<'TimeSheetEno'>) {
  const { title, enoId, objectId } = route.params;
  // A longer one would leave no room for the day in a header.
  const shortName = title.length > 7 ? `${title.slice(0, 6)}…` : title;

  return (
    <PunchCalendar
      enoId={enoId}
      workgroupObjectId={objectId}
      firstDay={today()}
      periodOf={(_, day) => (day ? { from: day, to: day } : undefined)}
      renderPunch={(punch, day) => (
        <OpensForms key={punch.id}>
          <FormFieldRow
            icon={<TypeMark tmTypeId={punch.tmTypeId} />}
            title={punch.tmTypeName}
            // A night shift ends on the next day.
            value={timeOf(punch, dayOf(punch) === day ? 'HH:mm' : 'MM-DD HH:mm')}
            align="right"
            onPress={() =>
              navigation.navigate('TimeSheetEnoLabel', {
                title: `${shortName} ${dayOf(punch)}`,
                tmTypeId: punch.tmTypeId,
                formalId: punch.id,
              })
            }
          />
        </OpensForms>
      )}
    />
  );
}
