import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { Id } from '@vorund/korvo-util';
import { perform } from '../../../helpers/perform';
import { navigation, noteScreen } from '../../../navigation/navigation';
import { ADD, audit } from '../audit';

interface Ways {
  switchToDraftList?: boolean;
  /** The receipts have come into a report. */
  onDone(): void;
}

/** Puts receipts into the report that is being written. Where there is none, a new one begins with them. */
export async function putIntoDraft(receiptIdList: Id[], { switchToDraftList, onDone }: Ways) {
  const isStillHere = noteScreen();
  const answer = await perform({
    action: exp.myReceiptPutIntoReportDraft({ receiptIdList }),
    audit: audit(ADD, '放入报销单', `把发票id ${receiptIdList.join(',')} 的发票放入报销单`),
    busy: '正在放入报销单...',
    done: '已放入报销单',
    refused: () =>
      navigation.navigate('SelfExpReportDraftAdd', { selectedIds: receiptIdList, switchToDraftList, onDone }),
  });
  if (answer && isStillHere()) onDone();
}
