import type { Bank, PersonBankAccount } from '@vorund/korvo-hr-model/lib/records/person';
import type { ChosenRow } from '../../components/form/choices';
import type { FormTable } from '../../components/form/formTable';
import { fromDictionary } from '../../navigation/fromDictionary';
import { pick } from '../../navigation/pick';
import type { Field } from '../records/FieldRows';
import type { RecordEditor } from '../records/recordEditor';

/** Where a person's money goes. */
export const accountFields: Field<PersonBankAccount>[] = [
  { title: '账号', value: 'account', mask: 'bank' },
  { title: '户名', value: 'name' },
  { title: '银行行别', value: 'bankTypeName' },
  { title: '银行名称', value: 'bankName' },
  { title: '银行省份', value: 'provinceRegionName' },
  { title: '备注', value: 'comment' },
  { title: '启用日期', value: 'dateFrom', as: 'date' },
];

export const pastAccountFields: Field<PersonBankAccount>[] = [
  ...accountFields,
  { title: '停用日期', value: 'dateTo', as: 'date' },
];

type BankChoice = (bank: ChosenRow | null) => Partial<Bank>;

/** `chooseBank` tells what else a chosen bank changes. */
export const bankRows = (chooseBank?: BankChoice): FormTable<Bank> => [
  {
    row: 'named',
    field: 'bankType',
    title: '银行行别',
    required: true,
    pick: fromDictionary('dic_bank_type', '选择银行行别'),
    ...(chooseBank && { changes: chooseBank }),
  },
  { row: 'text', field: 'bankName', title: '银行名称' },
  {
    row: 'named',
    field: 'provinceRegion',
    title: '银行省份',
    required: true,
    pick: (value) => pick('ProvinceSelectModal', { value }),
  },
];

export const accountEditorWith = (chooseBank?: BankChoice): RecordEditor<PersonBankAccount> => ({
  valuesOf: (account) => account,
  table: () => [
    {
      row: 'text',
      field: 'account',
      title: '账号',
      required: true,
      autoFocus: true,
      textInputKeyboardType: 'number-pad',
    },
    { row: 'text', field: 'name', title: '户名', required: true },
    ...bankRows(chooseBank),
    { row: 'text', field: 'comment', title: '备注' },
  ],
  recordOf: (values) => values,
});

export const accountEditor = accountEditorWith();
