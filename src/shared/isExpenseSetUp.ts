import { showFailure } from '../components/toast';
import { getState } from '../helpers/store';

/** Reports can be made once the company has set up its expenses. Until then the person is told so. */
export function isExpenseSetUp() {
  if (getState().user.session?.company?.completeExpenseInitSetup === 1) return true;
  showFailure('企业的报销管控设置尚未完成，还不能使用该项功能！');
  return false;
}
