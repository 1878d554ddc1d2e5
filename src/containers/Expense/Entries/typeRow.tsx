import type { Id } from '@vorund/korvo-util';
import type { ChosenRow } from '../../../components/form/choices';
import type { FieldRow } from '../../../components/form/formTable';
import { showHint } from '../../../components/toast';
import type { PickerParams } from '../../../navigation/params/pickers';
import { pick } from '../../../navigation/pick';
import { expenseTypeIcon } from '../../../shared/expenseTypeIcons';
import type { EntryFields } from './entryRows';

interface TypeRow<F> {
  place?: Id;
  value: ChosenRow | null;
  /** Which types are offered. */
  offered: Pick<
    PickerParams['ExpenseTypeSelectModal'],
    'excludePerdiem' | 'showCompoundExpType' | 'includeIds'
  >;
  change(type: ChosenRow | null): Partial<F>;
}

/** What money was spent on. */
export function typeRow<F extends EntryFields>(asked: TypeRow<F>) {
  const { place = 0, value, offered } = asked;
  const TypeIcon = expenseTypeIcon(value?.id);
  const row: FieldRow<EntryFields> = {
    row: 'choice',
    field: `choice:expType#${place}`,
    title: '费用类型',
    required: '请选择费用类型',
    value,
    contentIcon: value ? <TypeIcon width={20} /> : undefined,
    pick: async (held: ChosenRow | null) => {
      // A picker that may offer nothing would offer everything.
      if (offered.includeIds?.length !== 0)
        return pick('ExpenseTypeSelectModal', { title: '选择费用类型', value: held, ...offered });
      showHint('没有可选的费用类型');
      return held;
    },
    changes: (type: ChosenRow | null) => asked.change(type) as Partial<EntryFields>,
  };
  return row as unknown as FieldRow<F>;
}
