import type { Choice } from '@vorund/korvo-util';
import type { FormTable } from '../../../components/form/formTable';
import { showHint } from '../../../components/toast';
import type { PickerParams } from '../../../navigation/params/pickers';
import { pick } from '../../../navigation/pick';
import { expenseTypeIcon } from '../../../shared/expenseTypeIcons';

type Offered = Pick<
  PickerParams['ExpenseTypeSelectModal'],
  'excludePerdiem' | 'showCompoundExpType' | 'includeIds'
>;

/** What money was spent on, of the types that are offered. */
export function typeRow(
  { expTypeId }: Choice<'expType'>,
  offered: Offered,
): FormTable<Choice<'expType'>>[number] {
  const TypeIcon = expenseTypeIcon(expTypeId);
  return {
    row: 'named',
    field: 'expType',
    title: '费用类型',
    required: '请选择费用类型',
    contentIcon: expTypeId ? <TypeIcon width={20} /> : undefined,
    async pick(value) {
      // A picker that may offer nothing would offer everything.
      if (offered.includeIds?.length !== 0)
        return pick('ExpenseTypeSelectModal', { title: '选择费用类型', value, ...offered });
      showHint('没有可选的费用类型');
      return value;
    },
  };
}
