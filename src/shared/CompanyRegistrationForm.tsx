import { useNavigation } from '@react-navigation/native';
import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { Region } from '@vorund/korvo-basic-model/lib/records/dictionary';
import { type ReactNode, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../components/AppText';
import { Button } from '../components/Button';
import { CheckBox } from '../components/form/CheckBox';
import type { FormTable } from '../components/form/formTable';
import { ReadRows } from '../components/form/ReadRows';
import { RecordForm } from '../components/form/RecordForm';
import { useRecordForm } from '../components/form/useRecordForm';
import { TextButton } from '../components/TextButton';
import { color, space } from '../components/theme';
import { showSuccess } from '../components/toast';
import { WEB_SITE_URL } from '../config/settings';
import { navigation } from '../navigation/navigation';
import { pick } from '../navigation/pick';
import { useLeave } from '../navigation/useLeave';
import { NOT_SENT } from '../navigation/useSendAndLeave';
import { changeCompanies } from '../session/changeCompanies';

interface Values {
  name: string;
  regUserFullname: string;
  province: Region | null;
  city: Region | null;
}

interface Props {
  /** Leads the person into the company that has been registered. */
  enter(name: string): Promise<unknown>;
  /** Stands below the button. */
  children?: ReactNode;
}

const EMPTY: Values = { name: '', regUserFullname: '', province: null, city: null };

export function CompanyRegistrationForm({ enter, children }: Props) {
  const [agrees, setAgrees] = useState(false);
  const [state, setState] = useState<'sending' | 'registered'>();
  const isRegistered = state === 'registered';
  const form = useRecordForm(EMPTY, (values) => (isRegistered ? registeredRows(values) : rowsOf(values)));
  const screen = useId();
  const { isFocused } = useNavigation();
  useLeave({ question: form.isEdited && !state ? NOT_SENT : undefined });

  async function register() {
    const values = form.validate();
    if (!values) return;
    const { name, regUserFullname, province, city } = values;
    const company = { name, regUserFullname, regionId: (city ?? province)?.id };
    setState('sending');
    const isIn = await changeCompanies(
      {
        action: basic.userCompanyRegist({ company }),
        isDone: (companies) => companies.some((one) => one.name === name),
      },
      screen,
    );
    setState(isIn ? 'registered' : undefined);
    return isIn;
  }

  /** Where only the way into the new company failed, it is not registered again. */
  async function submit() {
    if (!isRegistered && !(await register())) return;
    if (isFocused()) await enter(form.values.name ?? '');
    else showSuccess('企业已注册');
  }

  return (
    <RecordForm form={form}>
      <View style={styles.end}>
        <View style={styles.agreement}>
          <CheckBox label="同意" checked={agrees} onChange={setAgrees} />
          <TextButton title="用户协议" onPress={() => openPage('用户协议', '/eula/')} />
          <AppText style={styles.and}>与</AppText>
          <TextButton title="隐私政策" onPress={() => openPage('隐私政策', '/privacy/')} />
        </View>
        <Button title={isRegistered ? '进入企业' : '提交'} disabled={!agrees} onPress={submit} />
        {children}
      </View>
    </RecordForm>
  );
}

const openPage = (title: string, path: string) =>
  navigation.navigate('WebViewer', { title, url: WEB_SITE_URL + path });

const rowsOf = ({ province }: Values): FormTable<Values> => [
  { field: 'name', title: '企业名称', row: 'text', autoFocus: true, required: '务必输入企业名称' },
  { field: 'regUserFullname', title: '注册人姓名', row: 'text', required: '务必输入注册人姓名' },
  {
    field: 'province',
    title: '省/直辖市',
    row: 'choice',
    required: '务必选择省/直辖市',
    pick: (value) => pick('ProvinceSelectModal', { value }),
    changes: (chosen) => ({ province: chosen, city: null }),
  },
  {
    field: 'city',
    title: '地/市/县',
    row: 'choice',
    disabled: !province,
    disabledText: '请先选择省/直辖市',
    pick: (value) => pick('CitySelectModal', { provinceId: province?.id, value }),
  },
];

/** What the service has by now can't be changed here. */
const registeredRows = ({ name }: Values) => [
  <ReadRows key="registered" rows={['企业已注册', ['企业名称', name]]} />,
];

const styles = StyleSheet.create({
  end: { paddingHorizontal: space(4), paddingTop: space(3), gap: space(2) },
  agreement: { flexDirection: 'row', alignItems: 'center', gap: space(1) },
  and: { color: color.label },
});
