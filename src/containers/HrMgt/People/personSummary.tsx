import type { EnoSummary } from '@vorund/korvo-hr-model/lib/records/eno';
import type { PersonSummary, PersonTax } from '@vorund/korvo-hr-model/lib/records/person';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { isOn } from '../../../components/form/flags';
import { IconPrimary } from '../../../components/icons';
import { space } from '../../../components/theme';
import { primaryOf } from '../../../shared/employment/enoFacets';
import type { Field } from '../../../shared/records/FieldRows';

export const PERSONAL: Field<PersonSummary>[] = [
  { title: '性别', value: ({ basic }) => basic?.genderName },
  { title: '出生日期', value: ({ birth }) => birth?.birthDate, as: 'date' },
  { title: '证件号码', value: ({ basic }) => basic?.idno },
  { title: '手机', value: ({ address }) => address?.mobile },
  { title: '邮箱', value: ({ address }) => address?.email },
];

const marked = (name?: string) =>
  name && (
    <View style={styles.marked}>
      <IconPrimary />
      <AppText style={styles.name}>{name}</AppText>
    </View>
  );

export const WORK: Field<EnoSummary>[] = [
  { title: '部门', value: ({ orgs }) => marked(primaryOf(orgs)?.orgName) },
  { title: '职位', value: ({ jobs }) => marked(primaryOf(jobs)?.jobName) },
  { title: '职级', value: ({ salary }) => salary?.gradeName },
  { title: '薪制', value: ({ salary }) => salary?.salaryBaseName },
];

export const TAX: Field<PersonTax>[] = [
  { title: '证件类型', value: 'idTypeName' },
  { title: '证件号码', value: 'idno' },
  { title: '国家地区', value: 'countryRegionName' },
  {
    title: '境外人员',
    // What could not be read is no "no".
    value: (tax) => Object.keys(tax).length > 0 && (isOn(tax.nonMainlandResident) ? '是' : '否'),
  },
];

const styles = StyleSheet.create({
  marked: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space(1) },
  name: { flex: 1 },
});
