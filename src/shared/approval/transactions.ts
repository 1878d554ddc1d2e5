import type { AfRequest, TransId } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { noteChange } from '../../components/list/changes';
import { isSameId } from '../../helpers/idString';
import { listOf } from '../../helpers/records';
import { navigation } from '../../navigation/navigation';
import type { DecideContext, ReadContext, RequestedDocument } from '../../navigation/params/works';

type OnDone = ((tab: string) => void) | undefined;

interface Transaction {
  /** Opens the screen that decides on it, which then tells the list to go to. */
  approve(document: RequestedDocument, onDone: OnDone, context: DecideContext): void;
  /** Opens the screen that shows it. */
  show(document: RequestedDocument, context: ReadContext): void;
}

/** Everything that passes through approval, and its screens. */
const TRANSACTIONS: Record<TransId, Transaction> = {
  TIME_ASK: {
    approve: (document, onDone) => navigation.navigate('SelfTimeApprove', { ...document, onDone }),
    show: (document, context) => navigation.navigate('TimeAskDetail', { ...document, context }),
  },
  TRAVEL: {
    approve: ({ requestId, id: travelApplicationId }, onDone) =>
      navigation.navigate('SelfApproveTravel', { requestId, travelApplicationId, onDone }),
    show: (document, context) =>
      navigation.navigate('SelfApplyBusinessTravelDetail', { ...document, context }),
  },
  CASH_ADVANCE: {
    approve: ({ requestId, id: cashAdvanceId }, onDone) =>
      navigation.navigate('SelfExpenseApproveExpCashAdvance', { requestId, cashAdvanceId, onDone }),
    show: ({ requestId, id: cashAdvanceId }, context) =>
      navigation.navigate('SelfExpenseApplyExpCashAdvanceDetail', { requestId, cashAdvanceId, context }),
  },
  EXP_REPORT: {
    approve: ({ requestId, id: reportId }, onDone, context) =>
      navigation.navigate('ExpReportApprove', { requestId, reportId, context, onDone }),
    show: ({ requestId, id: reportId }, context) =>
      navigation.navigate('ExpReportDetail', { requestId, reportId, context }),
  },
  PAY_ASK: {
    approve: (document, onDone) => navigation.navigate('SelfPayAskApprove', { ...document, onDone }),
    show: (document) => navigation.navigate('SelfPayAskApproveDetail', document),
  },
  SALARY_PROPOSAL: {
    approve: (document, onDone) => navigation.navigate('SelfSalaryProposalApprove', { ...document, onDone }),
    show: (document) => navigation.navigate('SelfSalaryProposalApproveDetail', document),
  },
};

const REPORT_AUDIT = 'Std.ExpenseReportAudit';
const ADVANCE_AUDIT = 'Std.ExpenseCashAdvance';

/** Expenses are audited after their approval. */
export const isAudit = ({ approvalModuleId = '' }: Pick<AfRequest, 'approvalModuleId'>) =>
  [REPORT_AUDIT, ADVANCE_AUDIT].includes(approvalModuleId);

export const documentOf = ({ requestId, transKeys }: AfRequest): RequestedDocument | undefined => {
  const id = listOf(transKeys).find(({ colName }) => colName === 'id')?.value;
  return id === undefined ? undefined : { requestId, id };
};

export function openToApprove(request: AfRequest, onDone?: OnDone) {
  const { approvalModuleId, transId } = request;
  if (approvalModuleId === ADVANCE_AUDIT) return navigation.navigate('UseOnPC', { title: '预支借款审计' });
  const document = documentOf(request);
  if (!document) return;
  if (approvalModuleId === REPORT_AUDIT) TRANSACTIONS.EXP_REPORT.approve(document, onDone, 'manage');
  else if (transId) TRANSACTIONS[transId]?.approve(document, onDone, 'self');
}

/** The request that was opened last, as its list shows it. */
let listed: AfRequest = {};

/** Has the lists read again when a request has gone on since. */
export function noteProgress({ requestId, statusId }: AfRequest) {
  if (!isSameId(requestId, listed.requestId) || isSameId(statusId, listed.statusId)) return;
  listed = { requestId, statusId };
  noteChange();
}

export function openToRead(request: AfRequest, context: ReadContext) {
  listed = request;
  const document = documentOf(request);
  if (document && request.transId) TRANSACTIONS[request.transId]?.show(document, context);
}
