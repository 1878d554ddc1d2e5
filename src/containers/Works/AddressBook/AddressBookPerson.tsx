import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { Button } from '../../../components/Button';
import { Detail } from '../../../components/Detail';
import { PersonAvatar } from '../../../components/PersonAvatar';
import { color, space, type } from '../../../components/theme';
import { useUser } from '../../../helpers/session';
import { dispatch } from '../../../helpers/store';
import { navigation as root } from '../../../navigation/navigation';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';

export default function AddressBookPerson({ navigation, route }: ScreenProps<'AddressBookPerson'>) {
  const { name, genderId, mobile, email, orgs, jid } = route.params.person;
  const { session } = useUser();
  const ownJid = session?.user?.jid;
  useHeader({ title: name || '员工' });

  /** From the conversation one comes back to the tabs. */
  function write() {
    const chat = { type: 'chat', myJid: ownJid, companyJid: session?.company?.jid, withJid: jid ?? '' };
    navigation.popToTop();
    root.navigate('Chat', { chat, withName: name });
    // What they have written, and go on writing, is being read.
    dispatch(basic.imFocusChat({ chat }));
  }

  return (
    <ScrollView>
      <View style={styles.person}>
        <AppText style={styles.name}>{name}</AppText>
        <PersonAvatar genderId={genderId} width={60} />
      </View>
      <Detail
        dataSource={[
          { key: 'mobile', title: '手机', value: mobile ?? '' },
          { key: 'email', title: '邮箱', value: email ?? '' },
          { key: 'orgs', title: '部门', value: (orgs ?? []).map((org) => org.name).join() },
        ]}
      />
      {ownJid && jid && jid !== ownJid && <Button title="发消息" onPress={write} style={styles.button} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: space(4),
    gap: space(4),
    backgroundColor: color.surface,
  },
  name: { flex: 1, fontSize: type.large, fontWeight: '600' },
  button: { margin: space(4), marginTop: space(6) },
});
