import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { companyOptionsGet } from '../../../helpers/companyOptions';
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
      readRecord(companyOptionsGet(...OPTIONS)),
      readRecord(hr.myPersonLaborContractDetailGet({ contractId })),
    ]);
    return options && contract && { options: options.domainOptions, contract };
  }

  return (
    <RecordPage load={load}>
      {({ options, contract }) => <RecordView record={contract} groups={contractFields(contract, options)} />}
    </RecordPage>
  );
}
