import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { readCompanyOptions } from '../../../helpers/companyOptions';
import { readRecord } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { RecordPage } from '../../../shared/records/RecordPage';
import { RecordView } from '../../../shared/records/RecordView';
import { contractFields } from './contractFields';

const OPTIONS = ['pos_management_model', 'labor_contract_bind_to_work_enable'];

export default function SelfLaborContractDetail({ route }: ScreenProps<'SelfLaborContractDetail'>) {
  const { contractId } = route.params;

  async function load() {
    const [options, contract] = await Promise.all([
      readCompanyOptions(...OPTIONS),
      readRecord(hr.myPersonLaborContractDetailGet({ contractId })),
    ]);
    return contract && { options, contract };
  }

  return (
    <RecordPage load={load}>
      {({ options, contract }) => <RecordView record={contract} groups={contractFields(contract, options)} />}
    </RecordPage>
  );
}
