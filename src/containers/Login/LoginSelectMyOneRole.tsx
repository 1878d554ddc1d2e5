import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { Role } from '@vorund/korvo-basic-model/lib/records/session';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { Loaded } from '../../components/list/Loaded';
import { color, space } from '../../components/theme';
import { readList } from '../../helpers/read';
import { openTabs } from '../../session/selectCompany';
import { ChooseOne } from './ChooseOne';
import { runSteps } from './runSteps';

export default function LoginSelectMyOneRole() {
  const enter = ({ id }: Role) =>
    runSteps([basic.userSelectOneRole({ roleId: id }), basic.userGetSession()], openTabs);

  return (
    <View style={styles.screen}>
      <AppText style={styles.heading}>选择我的一个权限</AppText>
      <Loaded load={() => readList(basic.userMyRoleListGet())}>
        {(roles) => <ChooseOne rows={roles} nameLines={1} action="确定" onConfirm={enter} />}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  heading: { paddingHorizontal: space(4), paddingTop: space(4), color: color.label },
});
