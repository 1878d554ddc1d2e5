import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { Loaded } from '../../../components/list/Loaded';
import { color } from '../../../components/theme';
import type { ScreenProps } from '../../../navigation/routes';
import { PunchList } from './PunchList';
import { readPunches } from './punches';
import { TypeMark } from './TypeMark';
import { timeTypeGroup } from './timeTypeGroups';

/** Everybody's punches on one day. */
export default function TimeQueryPunchResult({ navigation, route }: ScreenProps<'TimeQueryPunchResult'>) {
  const { dateString } = route.params;
  return (
    <Loaded load={() => readPunches({ from: dateString, to: dateString })}>
      {(punches, again) => (
        <PunchList
          punches={punches}
          again={again}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: { enoId, name = '', tmTypeId, tmTypeName } }) => (
            <FormFieldRow
              icon={<TypeMark tmTypeId={tmTypeId} />}
              title={`${enoId} ${name}`}
              titleWidth="50%"
              titleStyle={{ color: color.text }}
              value={timeTypeGroup(tmTypeId)?.key === 'normal' ? '' : tmTypeName}
              align="right"
              onPress={() => navigation.navigate('TimeQueryPunchDetail', { title: name, enoId })}
            />
          )}
        />
      )}
    </Loaded>
  );
}
