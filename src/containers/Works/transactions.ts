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
  TRAVEL: onPC('差旅申请'),
  CASH_ADVANCE: onPC('预支借款申请'),
  EXP_REPORT: onPC('报销单'),
  PAY_ASK: onPC('发薪申请'),
  SALARY_PROPOSAL: onPC('薪金建议'),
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
