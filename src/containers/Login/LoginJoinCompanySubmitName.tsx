import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { Button } from '../../components/Button';
import type { FormTable } from '../../components/form/formTable';
import { RecordForm } from '../../components/form/RecordForm';
import { useRecordForm } from '../../components/form/useRecordForm';
import { color, space } from '../../components/theme';
import { showSuccess } from '../../components/toast';
import { perform } from '../../helpers/perform';
import type { ScreenProps } from '../../navigation/routes';

interface Values {
  fullname: string;
}

type Props = ScreenProps<'LoginJoinCompanySubmitName'>;

export default function LoginJoinCompanySubmitName({ navigation, route }: Props) {
  const { companyId, companyName = '' } = route.params;
  const [isSending, setSending] = useState(false);
  const form = useRecordForm<Values>(EMPTY, () => [
    <AppText key="heading" style={styles.heading}>
      欢迎您加入{companyName}。为了让您的同事认识您，请输入您的真实姓名
    </AppText>,
    ...ROWS,
  ]);

  async function apply() {
    const values = form.validate();
    if (!values) return;
    setSending(true);
    const action = basic.userApplyCompanyJoin({ companyId, fullname: values.fullname });
    // The screen stays as it is: nothing else tells that the application has gone out.
    // Over the form of another company, it would be taken for that one's.
    if (await perform({ action }))
      showSuccess(navigation.isFocused() ? '申请成功' : `已申请加入${companyName}`, 2);
    setSending(false);
  }

  return (
    <RecordForm form={form}>
      <View style={styles.end}>
        <Button title="提交" disabled={!form.values.fullname} busy={isSending} onPress={apply} />
      </View>
    </RecordForm>
  );
}

const EMPTY: Values = { fullname: '' };

const ROWS: FormTable<Values> = [
  { field: 'fullname', title: '真实姓名', row: 'text', autoFocus: true, required: '必须填写姓名' },
];

const styles = StyleSheet.create({
  heading: { paddingHorizontal: space(4), paddingBottom: space(3), lineHeight: 22, color: color.label },
  end: { paddingHorizontal: space(4), paddingTop: space(6) },
});
