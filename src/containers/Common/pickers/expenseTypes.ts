import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import { groupBy } from '../../../helpers/groupBy';
import type { PickerParams } from '../../../navigation/params/pickers';
import { limit } from '../../../shared/pickers/offers';

/** Stands for an expense that is told line by line. */
const COMPOUND: ExpenseType = { id: -1, name: '(明细)' };

/** Each topmost type with all that stands below it, in the order of the tree. */
export function groupExpenseTypes(
  types: ExpenseType[],
  { excludePerdiem, showCompoundExpType, ...limits }: PickerParams['ExpenseTypeSelectModal'],
): ExpenseType[][] {
  const children = groupBy(
    types.filter(({ parentId }) => parentId),
    ({ parentId }) => parentId,
  );
  const withAllBelow = (type: ExpenseType): ExpenseType[] => [
    type,
    ...(children.get(type.id) ?? []).flatMap(withAllBelow),
  ];
  const isOffered = ({ isPerDiem, disabled }: ExpenseType) =>
    disabled !== 1 && !(excludePerdiem && isPerDiem === 1);

  const tops = types.filter(({ id, parentId }) => id && !parentId);
  return [...(showCompoundExpType ? [COMPOUND] : []), ...tops]
    .map((top) => limit(withAllBelow(top).filter(isOffered), limits) ?? [])
    .filter((group) => group.length > 0);
}
