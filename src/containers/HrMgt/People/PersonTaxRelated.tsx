import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonTax } from '@vorund/korvo-hr-model/lib/records/person';
import { useState } from 'react';
import { DateSelectRow } from '../../../components/form/DateSelectRow';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { Divider } from '../../../components/Spacers';
import { today } from '../../../helpers/dates';
import { readRecordSoFar } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { statusFields } from '../../../shared/person/statusFields';
import { RecordPage } from '../../../shared/records/RecordPage';
import { type FieldGroup, RecordView } from '../../../shared/records/RecordView';

const GROUPS: FieldGroup<PersonTax>[] = [
  {
    fields: [
      { title: '证件类型', value: 'idTypeName' },
      { title: '证件号码', value: 'idno' },
      { title: '国家地区', value: 'countryRegionName' },
      { title: '境外人员', value: 'nonMainlandResident', as: 'flag' },
    ],
  },
  {
    fields: [
      { title: '入职日期', value: 'employDate', as: 'date' },
      { title: '雇佣类型', value: 'employTypeName' },
      { title: '首次就业类型', value: 'firstEmploymentTypeName' },
    ],
  },
  {
    fields: [
      { title: '银行账号', value: 'account' },
      { title: '银行行别', value: 'bankTypeName' },
      { title: '银行名称', value: 'bankName' },
      { title: '银行省份', value: 'provinceRegionName' },
    ],
  },
  ...statusFields('退役军人'),
];

/** What the tax office asks of a person, as it stands on a day. Only what has begun today or later can be changed. */
export default function PersonTaxRelated({ navigation, route }: ScreenProps<'PersonTaxRelated'>) {
  const { person } = route.params;
  const [effectDate, setEffectDate] = useState<string>();
  const edit = (personTaxRelated: PersonTax) =>
    navigation.navigate('PersonTaxRelatedEdit', { person, personTaxRelated, effectDate });

  return (
    <>
      <Divider />
      <DateSelectRow title="日期" value={effectDate ?? today()} onChange={setEffectDate} />
      <RecordPage
        key={effectDate}
        load={() => readRecordSoFar(hr.personTaxRelatedGet({ pid: person.pid, effectDate }))}
        control={(record) =>
          (effectDate ?? today()) >= today() && <HeaderTextButton title="编辑" onPress={() => edit(record)} />
        }
      >
        {(record) => <RecordView record={record} groups={GROUPS} />}
      </RecordPage>
    </>
  );
}
