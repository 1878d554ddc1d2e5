import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { ask, offer } from '../../../components/ask';
import { HeaderIconButton } from '../../../components/HeaderButtons';
import { IconEllipsis } from '../../../components/icons';
import { MenuRow } from '../../../components/list/MenuRow';
import { Divider, ListFooter } from '../../../components/Spacers';
import { color, space, type } from '../../../components/theme';
import { showHint, whileBusy } from '../../../components/toast';
import { isSameId } from '../../../helpers/idString';
import { readList } from '../../../helpers/read';
import { useUser } from '../../../helpers/session';
import { allPerformed } from '../../../helpers/underway';
import { noteScreen } from '../../../navigation/navigation';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { changeCompanies } from '../../../session/changeCompanies';
import { forgetSession } from '../../../session/restoreSession';
import { giveUpPush } from '../../../session/signOut';
import { CompanyCard } from '../../../shared/CompanyCard';
import { CompanyLogo } from '../../../shared/CompanyLogo';

/** The company that a person works for now, and the ways to others. */
export default function MyCompany({ navigation, route }: ScreenProps<'MyCompany'>) {
  const { companyName } = route.params;
  const { session } = useUser();

  const offerToQuit = () =>
    offer({
      text: '永久退出企业',
      isDanger: true,
      does: () =>
        ask(
          '退出后，您将不再是该企业的成员！确认要退出吗？',
          undefined,
          { text: '否' },
          { text: '是', isDanger: true, does: () => void quit() },
        ),
    });
  useHeader({
    right: <HeaderIconButton icon={<IconEllipsis width={22} />} label="更多" onPress={offerToQuit} />,
  });

  async function quit() {
    const hasQuit = await changeCompanies({
      action: basic.userCompanyQuit(),
      busy: '正在退出',
      isDone: (companies) => companies.every(({ id }) => !isSameId(id, session?.cid)),
    });
    if (!hasQuit) return;
    void giveUpPush();
    forgetSession();
  }

  /** What is still being sent is meant for this company, and would reach the next one. */
  async function onceAllIsSent(go: () => void) {
    const isStillHere = noteScreen();
    await whileBusy('请稍候', allPerformed);
    if (isStillHere()) go();
  }

  async function chooseAnother() {
    const isStillHere = noteScreen();
    const [companies, roles] = await Promise.all([
      readList({ action: basic.userMyCompanyListGet(), busy: '请稍候' }),
      readList(basic.userMyRoleListGet()),
    ]);
    if (!companies || !roles || !isStillHere()) return;
    if (companies.length + roles.length > 2) navigation.navigate('LoginSelectMyOneCompany');
    else showHint('您只有一个企业和一个角色');
  }

  return (
    <ScrollView>
      <View style={styles.company}>
        <AppText style={styles.id}>企业 ID: {session?.company?.idName}</AppText>
        <CompanyCard picture={<CompanyLogo />} name={companyName} />
      </View>
      <Divider />
      <MenuRow title="企业二维码" onPress={() => navigation.navigate('MyCompanyQR', { companyName })} />
      <MenuRow title="切换企业或角色" onPress={() => onceAllIsSent(chooseAnother)} />
      <MenuRow
        title="注册新企业"
        onPress={() => onceAllIsSent(() => navigation.navigate('RegisterMyNewCompany'))}
      />
      <ListFooter />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  company: { marginHorizontal: space(4), marginBottom: space(1), gap: space(2) },
  id: { marginTop: space(3), fontSize: type.small, textAlign: 'right', color: color.label },
});
