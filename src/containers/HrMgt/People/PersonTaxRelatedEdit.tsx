import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonTax } from '@vorund/korvo-hr-model/lib/records/person';
import { useId } from 'react';
import { isOn } from '../../../components/form/BoolItem';
import { type ChosenRow, membersOf } from '../../../components/form/choices';
import type { FormTable } from '../../../components/form/formTable';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { Divider } from '../../../components/Spacers';
import { isOfIdentityCard } from '../../../helpers/identityNumber';
import { perform } from '../../../helpers/perform';
import { fromDictionary } from '../../../navigation/fromDictionary';
import { pick } from '../../../navigation/pick';
import type { ScreenProps } from '../../../navigation/routes';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { CHINA } from '../../../shared/person/china';
import { chooseCountry } from '../../../shared/person/chooseCountry';
import { IDENTITY_CARD } from '../../../shared/person/identityDocument';
import { useBankChoice } from '../../../shared/person/useBankChoice';

const NUMBER_MISSING = '请填写身份证件号码';
const NOT_EDITABLE = '不可编辑';

const flag = (value: PersonTax['isDisable']) => (isOn(value) ? 1 : 0);

const valuesOf = (record: PersonTax): PersonTax => ({
  ...(record.countryRegionId ? {} : membersOf('countryRegion', CHINA)),
  ...record,
  nonMainlandResident: flag(record.nonMainlandResident),
  isDisable: flag(record.isDisable),
  isMartyrDependent: flag(record.isMartyrDependent),
  isVeteran: flag(record.isVeteran),
});

type BankChoice = ReturnType<typeof useBankChoice>;

const tableWith =
  (chooseBank: BankChoice) =>
  (values: PersonTax): FormTable<PersonTax> => {
    const { idTypeId, idTypeName } = values;
    const [isDisabled, isDependent, isVeteran] = [
      values.isDisable,
      values.isMartyrDependent,
      values.isVeteran,
    ].map(isOn);
    return [
      {
        row: 'named',
        field: 'idType',
        title: '证件类型',
        required: '请选择证件类型',
        pick: fromDictionary('dic_id_type', '选择证件类型'),
      },
      {
        row: 'text',
        field: 'idno',
        title: '证件号码',
        required: NUMBER_MISSING,
        check: (idno) =>
          idno && idTypeName === IDENTITY_CARD.name && !isOfIdentityCard(idno) ? NUMBER_MISSING : undefined,
      },
      {
        row: 'named',
        field: 'countryRegion',
        title: '国家地区',
        pick: (value) => pick('CountrySelectModal', { value }),
        changes: (country) => chooseCountry(country, idTypeId),
      },
      { row: 'flag', field: 'nonMainlandResident', title: '境外人员' },
      <Divider key="employment" />,
      { row: 'date', field: 'employDate', title: '入职日期', required: '务必选择日期' },
      {
        row: 'named',
        field: 'employType',
        title: '雇佣类型',
        required: '请选择雇佣类型',
        pick: fromDictionary('dic_employ_type', '选择雇佣类型'),
      },
      {
        row: 'named',
        field: 'firstEmploymentType',
        title: '首次就业类型',
        required: '请选择首次就业类型',
        pick: fromDictionary('dic_first_employment_type', '选择首次就业类型'),
      },
      <Divider key="bank" />,
      {
        row: 'text',
        field: 'account',
        title: '银行账号',
        required: true,
        textInputKeyboardType: 'number-pad',
      },
      {
        row: 'named',
        field: 'bankType',
        title: '银行行别',
        required: true,
        pick: fromDictionary('dic_bank_type', '选择银行行别'),
        changes: chooseBank,
      },
      { row: 'text', field: 'bankName', title: '银行名称' },
      {
        row: 'named',
        field: 'provinceRegion',
        title: '银行省份',
        required: true,
        pick: (value) => pick('ProvinceSelectModal', { value }),
      },
      <Divider key="disability" />,
      {
        row: 'flag',
        field: 'isDisable',
        title: '残疾',
        changes: (isDisable) => ({ isDisable, ...membersOf('disability'), disabledIdno: undefined }),
      },
      {
        row: 'named',
        field: 'disability',
        title: '残疾等级',
        disabled: !isDisabled,
        pick: fromDictionary('dic_disability', '选择残疾等级'),
        changes: (grade: ChosenRow | null) => ({
          ...membersOf('disability', grade),
          disabledIdno: undefined,
        }),
      },
      {
        row: 'text',
        field: 'disabledIdno',
        title: '残疾证号',
        editable: isDisabled,
        placeholder: isDisabled ? undefined : NOT_EDITABLE,
      },
      <Divider key="dependent" />,
      {
        row: 'flag',
        field: 'isMartyrDependent',
        title: '烈属',
        changes: (isMartyrDependent) => ({ isMartyrDependent, martyrDependentIdno: undefined }),
      },
      {
        row: 'text',
        field: 'martyrDependentIdno',
        title: '烈属证号',
        editable: isDependent,
        placeholder: isDependent ? undefined : NOT_EDITABLE,
      },
      <Divider key="veteran" />,
      {
        row: 'flag',
        field: 'isVeteran',
        title: '退伍军人',
        changes: (isVeteran) => ({ isVeteran, militaryRetireDate: undefined }),
      },
      { row: 'date', field: 'militaryRetireDate', title: '退役日期', disabled: !isVeteran },
    ];
  };

/** Changes what the tax office asks of a person. */
export default function PersonTaxRelatedEdit({ route }: ScreenProps<'PersonTaxRelatedEdit'>) {
  const { personTaxRelated } = route.params;
  const chooseBank = useBankChoice();
  const form = useRecordForm(valuesOf(personTaxRelated), tableWith(chooseBank));
  const screen = useId();
  const { saveAndLeave } = useFormLeave(form, (values) => {
    const action = hr.personTaxRelatedUpdate({ taxRelated: { ...personTaxRelated, ...values } });
    return perform({ action, busy: '正在保存' }, screen);
  });

  return (
    <RecordForm form={form}>
      <SaveButton title="保存" onPress={saveAndLeave} />
    </RecordForm>
  );
}
