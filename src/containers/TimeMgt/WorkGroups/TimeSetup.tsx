import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { WorkGroup } from '@vorund/korvo-time-model/lib/records/workGroup';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { IconAdd } from '../../../components/icons';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { MenuRow } from '../../../components/list/MenuRow';
import { OpensForms } from '../../../components/list/OpensForms';
import { Divider, ListFooter } from '../../../components/Spacers';
import { readList } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';

const readGroups = async () => {
  const groups = await readList(time.timeWorkGroupListGet({}), {
    kept: ({ timeWorkGroup }) => timeWorkGroup.timeWorkGroupList,
  });
  return groups && { groups };
};

/** "固定班,09:00上班 - 18:00下班", and below it the places. */
function noteOf({ workMode, shift, locObjects }: WorkGroup) {
  const { shiftTypeName, startTime, endTime } = shift ?? {};
  const hours = `${shiftTypeName ? `${shiftTypeName},` : ''}${startTime ?? ''}上班 - ${endTime ?? ''}下班`;
  const places = listOf(locObjects).map(({ name }) => name);
  return [workMode === 1 ? hours : '排班表', places.join('  ')].filter(Boolean).join('\n');
}

/** The work groups of the company. */
export default function TimeSetup({ navigation }: ScreenProps<'TimeSetup'>) {
  const openAdvanced = () => navigation.navigate('UseOnPC', { title: '高级' });
  useHeader({ right: <HeaderTextButton title="高级" onPress={openAdvanced} /> });

  return (
    <Loaded load={readGroups}>
      {({ groups }, again) => (
        <LongList
          data={groups}
          again={again}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: group }) => (
            <MenuRow
              title={group.name}
              note={noteOf(group)}
              onPress={() =>
                navigation.navigate('TimeSetupWorkGroup', { title: group.name ?? '', timeWorkGroups: group })
              }
            />
          )}
          ItemSeparatorComponent={Divider}
          ListHeaderComponent={Divider}
          ListFooterComponent={
            <>
              <Divider />
              <OpensForms>
                <MenuRow
                  icon={<IconAdd />}
                  title="上班组"
                  onPress={() => navigation.navigate('TimeSetupWorkGroupAdd', { title: '增加上班组' })}
                />
              </OpensForms>
              <ListFooter />
            </>
          }
        />
      )}
    </Loaded>
  );
}
