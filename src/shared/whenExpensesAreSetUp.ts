import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { showFailure } from '../components/toast';
import { isSameId } from '../helpers/idString';
import { read } from '../helpers/read';
import { getState } from '../helpers/store';
import { noteScreen } from '../navigation/navigation';

const areSetUp = () => isSameId(getState().user.session?.company?.completeExpenseInitSetup, 1);

/** Expenses wait until their company has set them up, which it may have done since the session was read. */
export async function whenExpensesAreSetUp(open: () => void) {
  const isStillHere = noteScreen();
  if (!areSetUp() && !(await read({ action: basic.userGetSession(), busy: '请稍候' }))) return;
  if (!isStillHere()) return;
  if (areSetUp()) open();
  else showFailure('企业的报销管控设置尚未完成，还不能使用该项功能！');
}
