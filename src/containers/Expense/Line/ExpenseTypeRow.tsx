import type { Choice } from '@vorund/korvo-util';
import { View } from 'react-native';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { space } from '../../../components/theme';
import { expenseTypeIcon } from '../../../shared/expenseTypeIcons';

/** What kind of expense it is, to read. */
export function ExpenseTypeRow({ expTypeId, expTypeName }: Choice<'expType'>) {
  const TypeIcon = expenseTypeIcon(expTypeId);
  return (
    <FormFieldRow
      title="费用类型"
      value={expTypeName ?? ''}
      contentIcon={
        expTypeId ? (
          <View style={{ marginRight: space(2) }}>
            <TypeIcon width={20} />
          </View>
        ) : undefined
      }
    />
  );
}
