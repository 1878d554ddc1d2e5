import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PayAsk, SalaryProposal } from '@vorund/korvo-payroll-model/lib/records/request';
import type { EffectAction, Id } from '@vorund/korvo-util';
import { type ReadRow, ReadRows } from '../../../components/form/ReadRows';
import { Loaded } from '../../../components/list/Loaded';
import { Divider } from '../../../components/Spacers';
import { getDate } from '../../../helpers/dates';
import { getMoney } from '../../../helpers/money';
import { readRecord } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { ApprovalPage } from '../../../shared/approval/ApprovalPage';
import { DetailPage } from '../../../shared/approval/DetailPage';
import { OwnComments } from './OwnComments';

interface Decision {
  requestId?: Id;
  requestStepId?: Id;
  comment: string | null;
}

/** What differs between the requests that payroll makes. */
interface Kind<R> {
  read(id: Id): Promise<R | undefined>;
  /** What a decision names; else it is the id that the record was asked for with. */
  idOf?(record: R): Id | undefined;
  rowsOf(record: R): ReadRow[];
  approve(id: Id, decision: Decision): EffectAction;
  deny(id: Id, decision: Decision): EffectAction;
  forward(id: Id, decision: Decision & { forwardUserId?: Id }): EffectAction;
}

/** Where such a request is decided on, and where it is read. */
const screensOf = <R extends { request?: AfRequest }>(kind: Kind<R>) => ({
  approve({ route }: ScreenProps<'SelfPayAskApprove' | 'SelfSalaryProposalApprove'>) {
    return (
      <Loaded load={() => kind.read(route.params.id)}>
        {(record) => {
          const id = kind.idOf?.(record) ?? route.params.id;
          const { requestId, requestStepId } = record.request ?? {};
          const step = { requestId, requestStepId };
          return (
            <ApprovalPage
              request={record.request}
              approve={(comment) => ({ action: kind.approve(id, { ...step, comment }) })}
              deny={(comment) => ({ action: kind.deny(id, { ...step, comment }) })}
              forward={(comment) => (forwardUserId) => ({
                action: kind.forward(id, { ...step, forwardUserId, comment }),
              })}
              busy="正在提交"
              done="已提交"
              onDone={route.params.onDone}
            >
              <Divider />
              <ReadRows rows={kind.rowsOf(record)} />
            </ApprovalPage>
          );
        }}
      </Loaded>
    );
  },
  detail: ({ route }: ScreenProps<'SelfPayAskApproveDetail' | 'SelfSalaryProposalApproveDetail'>) => (
    <Loaded load={() => kind.read(route.params.id)}>
      {(record) => (
        <DetailPage request={record.request}>
          <Divider />
          <ReadRows rows={kind.rowsOf(record)} />
          <OwnComments request={record.request} />
        </DetailPage>
      )}
    </Loaded>
  ),
});

export const payAsk = screensOf<PayAsk>({
  read: (askId) => readRecord(payroll.payAskDetailGet({ askId })),
  rowsOf: (ask) => [
    ['薪酬表', ask.paySheetName],
    ['月份', ask.year && ask.seqInYear && `${ask.year}年${ask.seqInYear}月`],
    ['人数', ask.payEnoCount],
    ['应发合计', getMoney(ask.grossEarnSum)],
    ['实发合计', getMoney(ask.netPaySum)],
  ],
  approve: (askId, decision) => payroll.payAskApprove({ askId, ...decision }),
  deny: (askId, decision) => payroll.payAskDeny({ askId, ...decision }),
  forward: (askId, decision) => payroll.payAskApproveAndForward({ askId, ...decision }),
});

export const salaryProposal = screensOf<SalaryProposal>({
  read: (proposalId) => readRecord(payroll.salaryProposalDetailGet({ proposalId })),
  idOf: ({ id }) => id,
  rowsOf: ({ name, reasonName, dateFrom, dateTo }) => [
    ['薪金变更员工', name],
    ['薪金变更原因', reasonName],
    ['建议薪金开始日期', getDate(dateFrom) ?? '未填写'],
    ['建议薪金截止日期', getDate(dateTo) ?? '未填写'],
  ],
  approve: (proposalId, decision) => payroll.salaryProposalApprove({ proposalId, ...decision }),
  deny: (proposalId, decision) => payroll.salaryProposalDeny({ proposalId, ...decision }),
  forward: (proposalId, decision) => payroll.salaryProposalApproveAndForward({ proposalId, ...decision }),
});
