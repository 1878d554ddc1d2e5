import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { FormTable } from '../../components/form/formTable';
import { RecordForm } from '../../components/form/RecordForm';
import { useRecordForm } from '../../components/form/useRecordForm';
import { HeaderTextButton } from '../../components/HeaderButtons';
import { Divider } from '../../components/Spacers';
import { touch } from '../../components/theme';
import { useUser } from '../../helpers/session';
import { pick } from '../../navigation/pick';
import { useHeader } from '../../navigation/useHeader';
import { useSendAndLeave } from '../../navigation/useSendAndLeave';

interface Mail {
  tos: Employee[];
  subject: string;
  content: string;
}

const EMPTY: Mail = { tos: [], subject: '', content: '' };

const to = (toPid: unknown) => ({ toPid, type: 0 });

/** Writes an announcement. Its writer receives it as well. */
export default function ImailSend() {
  const { session } = useUser();
  const pid = session?.pid;

  const table = (): FormTable<Mail> => [
    {
      row: 'people',
      field: 'tos',
      title: '收件人',
      required: '至少添加一个收件人',
      pick: (value) =>
        pick('EmployeeSelectModal', {
          multiple: true,
          excludeNonUser: false,
          excludedIdList: [pid],
          value,
        }),
    },
    <Divider key="subject" />,
    {
      row: 'longText',
      field: 'subject',
      title: '主题',
      required: true,
      textInputStyle: { minHeight: touch },
    },
    <Divider key="content" />,
    { row: 'longText', field: 'content', title: '正文', required: true, textInputStyle: { height: 150 } },
  ];
  const form = useRecordForm(EMPTY, table, { isQuiet: true });
  const sendAndLeave = useSendAndLeave({ form });

  async function send() {
    const mail = form.validate();
    if (!mail) return;
    const { subject, content } = mail;
    const toArr = [pid, ...mail.tos.map((person) => person.pid)].map(to);
    const action = hr.imailSend({ subject, content, toArr });
    await sendAndLeave({ action, busy: '正在发布' });
  }

  useHeader({ right: <HeaderTextButton title="发布" onPress={send} /> });

  return <RecordForm form={form} />;
}
