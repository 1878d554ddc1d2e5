import { ScrollView, StyleSheet } from 'react-native';
import { AppText } from '../../../components/AppText';
import { Button } from '../../../components/Button';
import { IconChangeMobile } from '../../../components/icons';
import { color, space, type } from '../../../components/theme';
import { useUser } from '../../../helpers/session';
import type { ScreenProps } from '../../../navigation/routes';

export default function MyAccontMobile({ navigation }: ScreenProps<'MyAccontMobile'>) {
  const { session } = useUser();
  return (
    <ScrollView style={{ backgroundColor: color.surface }} contentContainerStyle={styles.content}>
      <IconChangeMobile />
      <AppText style={styles.mobile}>{`当前手机号是\u00A0\u00A0${session?.user?.mobile ?? ''}`}</AppText>
      <AppText style={styles.hint}>您可以使用该手机号登录</AppText>
      <Button
        title="更换手机号"
        onPress={() => navigation.navigate('ChangeMyMobile')}
        style={styles.button}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: space(12), paddingHorizontal: space(6), gap: space(2) },
  mobile: { marginTop: space(4), fontSize: type.title },
  hint: { color: color.label },
  button: { alignSelf: 'stretch', marginTop: space(8) },
});
