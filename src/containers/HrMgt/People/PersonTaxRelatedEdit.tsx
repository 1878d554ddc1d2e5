import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonTax } from '@vorund/korvo-hr-model/lib/records/person';
import { membersOf } from '../../../components/form/choices';
import { isOn } from '../../../components/form/flags';
import type { FormTable } from '../../../components/form/formTable';
import { Divider } from '../../../components/Spacers';
import { getDate } from '../../../helpers/dates';
import { readRecordSoFar } from '../../../helpers/read';
import { fromDictionary } from '../../../navigation/fromDictionary';
import { pick } from '../../../navigation/pick';
import type { ScreenProps } from '../../../navigation/routes';
import { employTypeRows } from '../../../shared/employment/employTypeRows';
import { bankRows } from '../../../shared/person/accountFields';
import { CHINA } from '../../../shared/person/china';
import { chooseCountry } from '../../../shared/person/chooseCountry';
import { checkNumberOf, chooseIdType, inCapitals } from '../../../shared/person/identityDocument';
import { certificateRows, flagsOf } from '../../../shared/person/statusRows';
import { useBankChoice } from '../../../shared/person/useBankChoice';
import { RecordEditPage } from '../RecordEditPage';

const NUMBER_MISSING = '请填写身份证件号码';

const valuesOf = (record: PersonTax): PersonTax => ({
  ...record,
  ...(!record.countryRegionId && membersOf('countryRegion', CHINA)),
  ...flagsOf(record),
  employDate: getDate(record.employDate) ?? undefined,
});

type BankChoice = ReturnType<typeof useBankChoice>;

const tableWith =
  (chooseBank: BankChoice) =>
  (values: PersonTax): FormTable<PersonTax> => [
    {
      row: 'named',
      field: 'idType',
      title: '证件类型',
      required: '请选择证件类型',
      pick: fromDictionary('dic_id_type', '选择证件类型'),
      changes: (chosen) => chooseIdType(chosen, values),
    },
    {
      row: 'text',
      field: 'idno',
      title: '证件号码',
      ...inCapitals,
      required: NUMBER_MISSING,
      check: checkNumberOf(values, NUMBER_MISSING),
    },
    {
      row: 'named',
      field: 'countryRegion',
      title: '国家地区',
      pick: (value) => pick('CountrySelectModal', { value }),
      changes: (country) => chooseCountry(country, values),
    },
    { row: 'flag', field: 'nonMainlandResident', title: '境外人员' },
    <Divider key="employment" />,
    { row: 'date', field: 'employDate', title: '入职日期', required: '务必选择日期' },
    ...employTypeRows,
    <Divider key="bank" />,
    {
      row: 'text',
      field: 'account',
      title: '银行账号',
      required: true,
      textInputKeyboardType: 'number-pad',
    },
    ...bankRows(chooseBank),
    ...certificateRows(values),
    <Divider key="veteran" />,
    {
      row: 'flag',
      field: 'isVeteran',
      title: '退伍军人',
      changes: (isVeteran) => ({ isVeteran, militaryRetireDate: undefined }),
    },
    { row: 'date', field: 'militaryRetireDate', title: '退役日期', disabled: !isOn(values.isVeteran) },
  ];

/** Changes what the tax office asks of a person. */
export default function PersonTaxRelatedEdit({ route }: ScreenProps<'PersonTaxRelatedEdit'>) {
  const { person, personTaxRelated, effectDate } = route.params;
  const chooseBank = useBankChoice();
  return (
    <RecordEditPage
      editor={{ valuesOf, table: tableWith(chooseBank), recordOf: (values) => values }}
      record={personTaxRelated}
      read={() => readRecordSoFar(hr.personTaxRelatedGet({ pid: person.pid, effectDate }))}
      button="保存"
      keep={(values) =>
        hr.personTaxRelatedUpdate({ taxRelated: { ...personTaxRelated, ...values, pid: person.pid } })
      }
    />
  );
}
