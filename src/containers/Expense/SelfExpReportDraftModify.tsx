import type { PropertyCell, PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { ReportDraft } from '@vorund/korvo-exp-model/lib/records/report';
import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { useRef } from 'react';
import { FormFieldRow } from '../../components/form/FormFieldRow';
import type { FormTable } from '../../components/form/formTable';
import { HeadingRow } from '../../components/form/HeadingRow';
import { PeopleRow } from '../../components/form/PeopleRow';
import { RecordForm } from '../../components/form/RecordForm';
import { SaveButton } from '../../components/form/SaveButton';
import { useRecordForm } from '../../components/form/useRecordForm';
import { HeaderTextButton } from '../../components/HeaderButtons';
import { IconAdd } from '../../components/icons';
import { EmptyList } from '../../components/list/EmptyList';
import { Divider } from '../../components/Spacers';
import { showFailure } from '../../components/toast';
import { getMoney } from '../../helpers/money';
import { pick } from '../../navigation/pick';
import type { ScreenProps } from '../../navigation/routes';
import { useHeader } from '../../navigation/useHeader';
import { useLeave } from '../../navigation/useLeave';
import { AttachmentList } from '../../shared/files/AttachmentList';
import { useReportDraft } from './useReportDraft';

interface Fields {
  purpose?: string | null;
  description?: string | null;
  payee: Pick<Employee, 'fullname'> | null;
  employees: Employee[];
}

const REQUIRED = '3';
const HIDDEN = '0';
const LONGEST = 14;

const kept = <T extends { operation?: string }>(rows?: T[] | null) =>
  (rows ?? []).filter(({ operation }) => operation !== 'DEL');

const fieldsOf = ({ head, approvers }: ReportDraft): Fields => ({
  purpose: head?.purpose,
  description: head?.description,
  payee: head?.payeeEnoName ? { fullname: head.payeeEnoName } : null,
  employees: (approvers ?? []).map(({ approverPid, approverName }) => ({
    pid: approverPid as Employee['pid'],
    fullname: approverName,
  })) as Employee[],
});

function attribution(cells?: PropertyCell[] | null) {
  const text = (cells ?? []).flatMap(({ valueName }) => valueName || []).join(',');
  return text.length > LONGEST ? `${text.slice(0, LONGEST)}...` : text;
}

function lacksProperty(columns: PropertyColumn[], cells?: PropertyCell[] | null) {
  const required = columns.filter(
    ({ enable, reporterOptionId }) => enable === 1 && reporterOptionId === REQUIRED,
  );
  if (!required.length) return false;
  if (!cells?.length) return true;
  return required.some(({ colId }) => cells.some((cell) => cell.colId === colId && !cell.value));
}

/** A report that is still being put together. The service holds it, and gets every change at once. */
export default function SelfExpReportDraftModify({
  navigation,
  route,
}: ScreenProps<'SelfExpReportDraftModify'>) {
  const { reportId, onDone } = route.params;
  const report = useReportDraft(reportId);
  const { draft, columns, choosesApprovers, changeHead, setApprovers } = report;
  const hasEnded = useRef(false);

  const receipts = kept(draft?.receipts);
  const receiptSum = receipts.reduce((sum, { head }) => sum + Number(head?.amount ?? 0), 0);
  const showsProperty = columns.some(
    ({ enable, reporterOptionId }) => enable === 1 && reporterOptionId !== HIDDEN,
  );
  const unbuilt = (title: string) => () => navigation.navigate('UseOnPC', { title });

  const table = ({ employees }: Fields): FormTable<Fields> => [
    {
      row: 'longText',
      field: 'purpose',
      title: '费用用途',
      required: '费用用途',
      changes(purpose) {
        changeHead({ purpose: purpose ?? '' });
        return { purpose };
      },
    },
    {
      row: 'longText',
      field: 'description',
      title: '描述',
      changes(description) {
        changeHead({ description: description ?? '' });
        return { description };
      },
    },
    <Divider key="receipts" />,
    <FormFieldRow
      key="receipt"
      title={`发票 (${receipts.length} 张)`}
      align="right"
      value={`￥${getMoney(receiptSum)}`}
      onPress={draft?.receipts?.length ? unbuilt('发票') : undefined}
    />,
    <FormFieldRow
      key="schedule"
      title="差旅行程"
      align="right"
      value={draft?.schedule?.head?.abstractDatabase ?? ''}
      onPress={unbuilt('差旅行程')}
    />,
    <HeadingRow key="lines" title="费用明细" />,
    ...kept(draft?.lines).flatMap(({ uid, detail }) =>
      detail ? (
        <FormFieldRow
          key={`line${uid}`}
          title={detail.name}
          align="right"
          value={`￥${getMoney(detail.grossAmount)}`}
          onPress={unbuilt('费用明细')}
        />
      ) : (
        []
      ),
    ),
    <FormFieldRow key="add" icon={<IconAdd />} title="增加明细" value="" onPress={unbuilt('费用明细')} />,
    ...kept(draft?.attaches).map((file) => <AttachmentList key={`file${file.uid}`} file={file as never} />),
    <Divider key="total" />,
    <FormFieldRow
      key="sum"
      title="合计金额"
      align="right"
      value={`￥${getMoney(draft?.head?.grossAmount)}`}
    />,
    showsProperty && (
      <FormFieldRow
        key="property"
        title="费用归属"
        align="right"
        value={attribution(draft?.property)}
        onPress={unbuilt('费用归属')}
      />
    ),
    {
      row: 'choice',
      field: 'payee',
      title: '收款人',
      required: '请选择收款人',
      showKey: 'fullname',
      pick: (value) => pick('EmployeeSelectModal', { value }),
      changes(payee) {
        const { primaryEnoId, fullname, orgId, orgName } = (payee ?? {}) as Employee;
        changeHead({
          payeeEnoId: primaryEnoId ?? null,
          payeeEnoName: fullname ?? null,
          payeeEnoOrgId: orgId ?? null,
          payeeEnoOrgName: orgName ?? null,
        });
        return { payee };
      },
    },
    choosesApprovers ? (
      {
        row: 'people',
        field: 'employees',
        title: '审批人',
        required: '必须添加至少一个审批人',
        pick: (value) => pick('EmployeeSelectModal', { multiple: true, indexKey: 'pid', value }),
        changes(people) {
          void setApprovers(
            people.map(({ pid, fullname }) => ({ approverPid: pid, approverName: fullname })),
          );
          return { employees: people };
        },
      }
    ) : (
      <PeopleRow
        key="approvers"
        title="审批人"
        readonly
        idKey="pid"
        nameKey="fullname"
        dataSource={employees}
      />
    ),
  ];
  const form = useRecordForm<Fields>(draft && fieldsOf(draft), table);

  function isComplete() {
    if (lacksProperty(columns, draft?.property)) {
      showFailure('请检查费用归属');
      return false;
    }
    return form.validate() !== undefined;
  }

  const leave = useLeave({
    async close() {
      if (!hasEnded.current) void report.close().then(() => onDone?.());
    },
  });

  async function end(tab?: 'report') {
    hasEnded.current = true;
    await leave();
    onDone?.(tab);
  }

  async function save() {
    if (isComplete() && (await report.save('正在保存...', '已保存'))) await end();
  }

  async function submit() {
    if (isComplete() && (await report.save('正在提交...')) && (await report.submit())) await end('report');
  }

  useHeader({ right: <HeaderTextButton title="保存" onPress={save} /> });

  if (report.state === 'failed') return <EmptyList text="未能读取" onRetry={report.load} />;
  return (
    <RecordForm form={form}>
      <SaveButton title="提交" onPress={submit} />
    </RecordForm>
  );
}
