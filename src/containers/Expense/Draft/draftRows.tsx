import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { PropertyCell } from '@vorund/korvo-exp-model/lib/records/property';
import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { isSame } from '@vorund/korvo-util';
import { AddRow } from '../../../components/form/AddRow';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import type { FormTable } from '../../../components/form/formTable';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { PeopleRow } from '../../../components/form/PeopleRow';
import { OpensForms } from '../../../components/list/OpensForms';
import { Divider } from '../../../components/Spacers';
import { sumOf, yuan } from '../../../helpers/money';
import { navigation } from '../../../navigation/navigation';
import { pick } from '../../../navigation/pick';
import { AttachmentList } from '../../../shared/files/AttachmentList';
import { attributionText, showsAttribution, valuesOf } from '../Attribution/attribution';
import { audit, UPDATE } from '../audit';
import { keptRows } from '../keptRows';
import { DraftLines } from './DraftLines';
import { updateDraft } from './draftChanges';
import { heldDraft } from './heldDraft';
import type { OpenReport } from './useReportDraft';

export interface DraftFields {
  purpose?: string | null;
  description?: string | null;
  payee: Pick<Employee, 'fullname' | 'primaryEnoId'> | null;
  employees: Employee[];
}

/** The next change has to start from what comes of this one, so the person waits for it. */
const setApprovers = (people: Employee[]) =>
  updateDraft({
    action: exp.expReportDraftApproversSet({
      approvers: people.map(({ pid, fullname }) => ({ approverPid: pid, approverName: fullname })),
    }),
    audit: audit(UPDATE, '设置报销单草稿审批人'),
    busy: '正在保存...',
  });

const attribute = (property: PropertyCell[]) =>
  updateDraft({
    action: exp.expReportDraftPropertyUpdate({ property }),
    audit: audit(UPDATE, '更新费用属性'),
    busy: '正在保存...',
  });

const typedText = (field: 'purpose' | 'description', title: string) => ({
  row: 'longText' as const,
  field,
  title,
  changes(text?: string | null) {
    heldDraft().type({ [field]: text ?? '' });
    return { [field]: text };
  },
});

/** A report as its reporter edits it. Every change goes to the service. */
export function draftRows({ draft, columns, choosesApprovers }: OpenReport): FormTable<DraftFields> {
  const receipts = keptRows(draft.receipts);
  const amount = (key: string, title: string | undefined, value: string, onPress?: () => void) => (
    <FormFieldRow key={key} title={title} titleWidth="auto" align="right" value={value} onPress={onPress} />
  );

  return [
    { ...typedText('purpose', '费用用途'), required: '费用用途' },
    typedText('description', '描述'),
    <Divider key="above receipts" />,
    amount(
      'receipts',
      draft.receipts ? `发票 (${receipts.length} 张)` : '发票',
      yuan(sumOf(receipts.map(({ head }) => head?.amount))),
      // Also where none is left, so that others can be put in.
      draft.receipts ? () => navigation.navigate('SelfExpReportDraftReceipts') : undefined,
    ),
    <OpensForms key="records">
      {amount('schedule', '差旅行程', draft.schedule?.head?.abstractDatabase ?? '', () =>
        navigation.navigate('SelfExpReportDraftSchedule', { schedule: draft.schedule }),
      )}
      <HeadingRow title="费用明细" />
      <DraftLines lines={draft.lines} />
    </OpensForms>,
    <AddRow
      key="add"
      title="增加明细"
      onPress={() => navigation.navigate('SelfExpReportDraftLine', { operation: 'ADD' })}
    />,
    ...keptRows(draft.attaches).map((file) => <AttachmentList key={`file ${file.uid}`} file={file} />),
    <Divider key="above total" />,
    amount('total', '合计金额', yuan(draft.head?.grossAmount)),
    showsAttribution(columns, 'reporter') && (
      <OpensForms key="attribution">
        {amount('attribution', '费用归属', attributionText(draft.property), () =>
          navigation.navigate('ExpProperty', {
            role: 'reporter',
            keys: draft.property,
            onDone: (_, property) =>
              void (isSame(valuesOf(property), valuesOf(draft.property)) || attribute(property)),
          }),
        )}
      </OpensForms>
    ),
    {
      row: 'choice',
      field: 'payee',
      title: '收款人',
      required: '请选择收款人',
      align: 'right',
      showKey: 'fullname',
      pick: (value) => pick('EmployeeSelectModal', { indexKey: 'primaryEnoId', value }),
      changes(payee) {
        const { primaryEnoId, fullname, orgId, orgName } = (payee ?? {}) as Employee;
        heldDraft().type({
          payeeEnoId: primaryEnoId ?? null,
          payeeEnoName: fullname ?? null,
          payeeEnoOrgId: orgId ?? null,
          payeeEnoOrgName: orgName ?? null,
        });
        return { payee };
      },
    },
    choosesApprovers
      ? {
          row: 'people',
          field: 'employees',
          title: '审批人',
          required: '必须添加至少一个审批人',
          pick: (value) =>
            pick('EmployeeSelectModal', { multiple: true, keepsOrder: true, indexKey: 'pid', value }),
          // Shown once the draft has them.
          changes(employees) {
            void setApprovers(employees);
            return undefined;
          },
        }
      : {
          row: 'own',
          field: 'employees',
          title: '审批人',
          draw: ({ value }) => (
            <PeopleRow title="审批人" readonly idKey="pid" nameKey="fullname" dataSource={value} />
          ),
        },
  ];
}
