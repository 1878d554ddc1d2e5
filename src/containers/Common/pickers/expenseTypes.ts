import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import { isOn } from '../../../components/form/flags';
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
  const all = showCompoundExpType ? [COMPOUND, ...types] : types;
  const offered = new Set(
    limit(
      all.filter(({ isPerDiem, disabled }) => !isOn(disabled) && !(excludePerdiem && isOn(isPerDiem))),
      limits,
    ),
  );
  function withAllBelow(type: ExpenseType): ExpenseType[] {
    const below = (children.get(type.id) ?? []).flatMap(withAllBelow);
    const isEmptyHeading = isOn(type.nonRef) && below.length === 0;
    return offered.has(type) && !isEmptyHeading ? [type, ...below] : below;
  }

  return all
    .filter(({ id, parentId }) => id && !parentId)
    .map(withAllBelow)
    .filter((group) => group.length > 0);
}
