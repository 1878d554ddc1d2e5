import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import { getMoney } from '../../../helpers/money';
import { read } from '../../../helpers/read';

/** What a person still owes the company; nothing when it cannot be read. */
export async function readBalance() {
  const answer = await read({
    action: exp.myCashAdvanceBalanceGet(),
    audit: { methodName: '获取借款余额', content: '手机端：获取借款余额' },
  });
  // Services reckon with fractions: 0.30000000000000004.
  return answer && { balance: Number(getMoney(answer.data)) || 0 };
}

export const balanceText = (balance: number) => `¥${getMoney(balance)}`;
