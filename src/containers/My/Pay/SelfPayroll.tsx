import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { MenuRow } from '../../../components/list/MenuRow';
import { Divider, ListFooter } from '../../../components/Spacers';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';

/** What a person was paid, the newest first. */
export default function SelfPayroll({ navigation }: ScreenProps<'SelfPayroll'>) {
  return (
    <Loaded load={async () => (await readList(payroll.myPayrollListGet()))?.reverse()}>
      {(slips, again) => (
        <LongList
          data={slips}
          again={again}
          // A month's pay and an advance on it may have the same id.
          keyExtractor={({ id, pabId }) => `${id} ${pabId ?? ''}`}
          renderItem={({ item: slip }) => (
            <MenuRow
              title={slip.subject}
              onPress={() => navigation.navigate('SelfPayrollDetail', { myPayroll: slip })}
            />
          )}
          ListHeaderComponent={Divider}
          ListFooterComponent={ListFooter}
        />
      )}
    </Loaded>
  );
}
