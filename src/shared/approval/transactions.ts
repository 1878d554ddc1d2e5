import type { AfRequest, TransId } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { navigation } from '../../navigation/navigation';
import type { ReadContext, RequestedDocument } from '../../navigation/params/works';

interface Transaction {
  /** Opens the screen that decides on it, which then tells the list to go to. */
  approve(document: RequestedDocument, onDone: (tab: string) => void): void;
  /** Opens the screen that shows it. */
  show(document: RequestedDocument, context: ReadContext): void;
}

/** For what still has no screens here. */
function onPC(title: string): Transaction {
  const open = () => navigation.navigate('UseOnPC', { title });
  return { approve: open, show: open };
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
  EXP_REPORT: onPC('报销单'),
  PAY_ASK: {
    approve: (document, onDone) => navigation.navigate('SelfPayAskApprove', { ...document, onDone }),
    show: (document) => navigation.navigate('SelfPayAskApproveDetail', document),
  },
  SALARY_PROPOSAL: {
    approve: (document, onDone) => navigation.navigate('SelfSalaryProposalApprove', { ...document, onDone }),
    show: (document) => navigation.navigate('SelfSalaryProposalApproveDetail', document),
  },
};

/** The modules in which expenses are audited after their approval, and what that is called. */
export const AUDITS: Record<string, string> = {
  'Std.ExpenseReportAudit': '报销单审计',
  'Std.ExpenseCashAdvance': '预支借款审计',
};

export const documentOf = ({ requestId, transKeys }: AfRequest): RequestedDocument | undefined => {
  const id = transKeys?.find(({ colName }) => colName === 'id')?.value;
  return id === undefined ? undefined : { requestId, id };
};

export function openToApprove(request: AfRequest, onDone: (tab: string) => void) {
  const document = documentOf(request);
  if (document && request.transId) TRANSACTIONS[request.transId]?.approve(document, onDone);
}

export function openToRead(request: AfRequest, context: ReadContext) {
  const document = documentOf(request);
  if (document && request.transId) TRANSACTIONS[request.transId]?.show(document, context);
}
