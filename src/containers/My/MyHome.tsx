import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import * as Icons from '../../components/icons';
import { color, space, type } from '../../components/theme';
import { useUser } from '../../helpers/session';
import { run, useStore } from '../../helpers/store';
import { navigation } from '../../navigation/navigation';
import { MyAvatar } from '../../shared/MyAvatar';
import { type MenuGroup, MenuPage } from '../../shared/menu/MenuPage';

const OWN = { context: 'self' } as const;

const GROUPS: MenuGroup[] = [
  {
    entries: [
      { title: '个人信息', Icon: Icons.IconSelfPerson, route: 'PersonalInfor', params: OWN },
      { title: '工作信息', Icon: Icons.IconSelfPersonEno, route: 'EnoBasic', params: OWN },
      { title: '劳动合同', Icon: Icons.IconLaborContract, route: 'SelfLaborContract' },
    ],
  },
  {
    entries: [
      { title: '工资条', Icon: Icons.IconSelfPayroll, route: 'SelfPayroll' },
      { title: '费用报销统计', Icon: Icons.IconSelfMyExpenseSum, route: 'SelfExpenseSum' },
      { title: '单位借款', Icon: Icons.IconSelfExpenseExpLoan, route: 'SelfExpLoan' },
    ],
  },
  {
    entries: [
      { title: '个税专项附加扣除', Icon: Icons.IconSelfTaxZxfjkc, route: 'SelfTaxZxfjkc' },
      { title: '个税年度申报', Icon: Icons.IconSelfTaxNdsb },
    ],
  },
  { entries: [{ title: '社保查询', Icon: Icons.IconSelfSocialSecurity }] },
  { entries: [{ title: '设置', Icon: Icons.IconSelfSetup, route: 'MySetup' }] },
  { entries: [{ title: '建议与反馈', Icon: Icons.IconEdit, route: 'Feedback' }] },
];

/** The signed-in person, and what is theirs. */
export default function MyHome() {
  const { session } = useUser();
  const user = useStore(({ myPerson }) => myPerson.myPersonUser);

  useEffect(() => {
    void run(hr.myPersonUserGet());
  }, []);

  return (
    <MenuPage groups={GROUPS}>
      <Pressable
        accessibilityRole="button"
        onPress={() => navigation.navigate('MyAccount')}
        style={styles.person}
      >
        <MyAvatar filePath={user?.avatarFilePath} />
        <View style={styles.names}>
          <AppText style={styles.name}>{session?.fullname}</AppText>
          <AppText style={styles.company}>
            {[session?.company?.name, session?.role?.name].filter(Boolean).join(' · ')}
          </AppText>
        </View>
        <Icons.IconRight />
      </Pressable>
    </MenuPage>
  );
}

const styles = StyleSheet.create({
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space(4),
    padding: space(4),
    backgroundColor: color.surface,
  },
  names: { flex: 1, gap: space(1) },
  name: { fontSize: type.title, fontWeight: '600' },
  company: { color: color.label },
});
