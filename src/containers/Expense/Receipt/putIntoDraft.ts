import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import { type Id, isUnsure, succeeded } from '@vorund/korvo-util';
import { noteChange } from '../../../components/list/changes';
import { hideBusy, showBusy, showErrorToast, showSuccess } from '../../../components/toast';
import { writeAudit } from '../../../helpers/perform';
import { run } from '../../../helpers/store';
import { navigation, noteScreen } from '../../../navigation/navigation';
import { ADD, audit } from '../audit';

interface Ways {
  switchToDraftList?: boolean;
  /** The receipts have come into a report. */
  onDone(): void;
}

/** Puts receipts into the report that is being written. Where there is none, a new one begins with them. */
export async function putIntoDraft(receiptIdList: Id[], { switchToDraftList, onDone }: Ways) {
  writeAudit(audit(ADD, '放入报销单', `把发票id ${receiptIdList.join(',')} 的发票放入报销单`));
  const busy = showBusy('正在放入报销单...');
  const isStillHere = noteScreen();
  const answer = await run(exp.myReceiptPutIntoReportDraft({ receiptIdList }));
  hideBusy(busy);
  noteChange();
  if (succeeded(answer)) {
    showSuccess('已放入报销单');
    return isStillHere() ? onDone() : undefined;
  }
  if (isUnsure(answer) || !isStillHere()) return showErrorToast(answer);
  navigation.navigate('SelfExpReportDraftAdd', { selectedIds: receiptIdList, switchToDraftList, onDone });
}
