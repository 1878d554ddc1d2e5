import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { MenuRow } from '../../../components/list/MenuRow';
import { Divider, ListFooter } from '../../../components/Spacers';
import { readList } from '../../../helpers/read';
import { navigation } from '../../../navigation/navigation';
import { timeSheetAudit } from './punches';

const USUAL_WEEK = 1;

const readGroups = () =>
  readList({
    action: time.timeWorkGroupListGet({ workMode: USUAL_WEEK }),
    audit: timeSheetAudit('获取上班组列表'),
  });

/** The work groups that have a time sheet. */
const TimeSheet = () => (
  <Loaded load={readGroups}>
    {(groups, again) => (
      <LongList
        data={groups}
        again={again}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: { name = '', objectId } }) => (
          <MenuRow
            title={name}
            onPress={() => navigation.navigate('TimeSheetWorkGroup', { title: name, objectId })}
          />
        )}
        ListHeaderComponent={Divider}
        ListFooterComponent={ListFooter}
      />
    )}
  </Loaded>
);

export default TimeSheet;
