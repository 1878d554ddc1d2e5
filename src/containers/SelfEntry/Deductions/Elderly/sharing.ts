import type { SupportShare } from '@vorund/korvo-payroll-model/lib/records/deduction';
import { isSameId } from '../../../../helpers/idString';
import { listOf } from '../../../../helpers/records';
import type { ElderlySupport } from '../../../../navigation/params/deductions';
import { labelOf } from '../labelOf';

export const ONLY_CHILD = 1;
export const EVENLY = 1;

/** Yuan that all children together deduct in a month, and the most that one of several may. */
const ALL = 2000;
export const MOST = 1000;

export const WAYS = [
  { label: '赡养人平均分摊', value: EVENLY },
  { label: '赡养人约定分摊', value: 2 },
  { label: '被赡养人指定分摊', value: 3 },
];

/** Services may send the numbers of a share as texts. */
export const isAlone = (share?: SupportShare) => isSameId(share?.isOnlyChild, ONLY_CHILD);
export const isEven = (share?: SupportShare) => isSameId(share?.proportionType, EVENLY);

/** How a support is shared, in one line. */
export function shareText(share: SupportShare = {}) {
  const { isOnlyChild, proportionType, deduction } = share;
  if (Object.keys(share).length === 0) return '';
  if (isAlone(share)) return '独生子女，全部由本人扣除';
  const child = isSameId(isOnlyChild, 0) ? '非独生子女' : '';
  const way = labelOf(WAYS, proportionType) ?? '';
  return `${child}，${way}，本年度月扣除金额${deduction ?? 0}元`;
}

/** What follows from how many support the elderly: an only child shares with nobody, and even shares are reckoned. */
export function settled(support: ElderlySupport): ElderlySupport {
  const { lrsyShare = {} } = support;
  const lrsyGtsyrs = isAlone(lrsyShare) ? [] : listOf(support.lrsyGtsyrs);
  if (!isEven(lrsyShare)) return { ...support, lrsyGtsyrs };
  const deduction = Math.floor(ALL / (lrsyGtsyrs.length + 1));
  return { ...support, lrsyGtsyrs, lrsyShare: { ...lrsyShare, deduction } };
}
