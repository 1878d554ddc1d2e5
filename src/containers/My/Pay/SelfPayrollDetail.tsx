import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import { ScrollView } from 'react-native';
import { Loaded } from '../../../components/list/Loaded';
import { readRecord } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { PayAdviceView } from '../../../shared/pay/PayAdviceView';

export default function SelfPayrollDetail({ route }: ScreenProps<'SelfPayrollDetail'>) {
  const { id, subject, pabId } = route.params.myPayroll;
  useHeader({ title: subject || undefined });
  return (
    <Loaded load={() => readRecord(payroll.myPayrollDetailGet({ periodId: id }))}>
      {(slip) => (
        <ScrollView>
          <PayAdviceView isEarnPayAdvance={Boolean(pabId)} value={slip} />
        </ScrollView>
      )}
    </Loaded>
  );
}
