import type { PersonBankAccount } from '@vorund/korvo-hr-model/lib/records/person';
import { today } from '../../helpers/dates';
import { accountEditor, accountFields, pastAccountFields } from '../../shared/person/accountFields';
import { isInUse } from '../../shared/records/versions';
import { heldScreens } from './Held/heldScreens';
import { HeldCard } from './HeldCard';

export const accounts = heldScreens<PersonBankAccount>({
  editor: {
    ...accountEditor,
    // It is used from the day on which it is entered, also one that was given up.
    recordOf: (values) => ({ ...values, dateFrom: today(), dateTo: undefined }),
  },
  editRoute: 'SelfPersonBankAcountEntryEdit',
  titles: { add: '添加银行账户', edit: '编辑银行账号' },
  what: '银行账户',
  newest: 'last',
  draw: (item) => (
    <HeldCard
      item={item}
      fields={isInUse(item.record) ? accountFields : pastAccountFields}
      isPrimary={item.record.isPrimary}
    />
  ),
});
