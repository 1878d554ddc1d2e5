import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { FormTable } from '../../../components/form/formTable';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { Loaded } from '../../../components/list/Loaded';
import { perform } from '../../../helpers/perform';
import { read } from '../../../helpers/read';
import { useFormLeave } from '../../../navigation/useFormLeave';

const NONE = { smtpAddress: '', smtpPort: '', smtpPassword: '' };

type Server = typeof NONE;

/** Only what was read for this person: somebody else's password must not be saved with it. */
async function load(): Promise<Server | undefined> {
  const answer = await read(hr.myPersonSmtpConfigGet());
  if (!answer) return;
  const { smtpAddress, smtpPort, smtpPassword } = answer.data ?? {};
  return {
    smtpAddress: smtpAddress ?? '',
    smtpPort: String(smtpPort ?? ''),
    smtpPassword: smtpPassword ?? '',
  };
}

/** The server that sends a person's mails. */
const MySmtp = () => <Loaded load={load}>{(server) => <ServerForm server={server} />}</Loaded>;

export default MySmtp;

const rowsOf = (): FormTable<Server> => [
  { row: 'text', field: 'smtpAddress', title: '地址', autoFocus: true, required: '务必填写地址' },
  {
    row: 'text',
    field: 'smtpPort',
    title: '端口',
    textInputKeyboardType: 'number-pad',
    required: '务必填写端口',
  },
  { row: 'text', field: 'smtpPassword', title: '密码', secureTextEntry: true, required: '务必填写密码' },
];

function ServerForm({ server }: { server: Server }) {
  const form = useRecordForm(server, rowsOf);
  const { saveAndLeave } = useFormLeave(form, (smtpConfig) =>
    perform({
      action: hr.myPersonSmtpConfigUpdate({ smtpConfig }),
      busy: '正在保存',
      // Twice does no harm.
      arrived: async () => false,
    }),
  );

  return (
    <RecordForm form={form}>
      <SaveButton title="保存" onPress={saveAndLeave} />
    </RecordForm>
  );
}
