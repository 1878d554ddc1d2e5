import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { Invitation } from '@vorund/korvo-basic-model/lib/records/session';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { BottomBar } from '../../components/BottomBar';
import { Button } from '../../components/Button';
import { TextButton } from '../../components/TextButton';
import { color, space, type } from '../../components/theme';
import { showSuccess } from '../../components/toast';
import { isSameId } from '../../helpers/idString';
import { perform } from '../../helpers/perform';
import { listOf } from '../../helpers/records';
import { dispatch, getState } from '../../helpers/store';
import type { ScreenProps } from '../../navigation/routes';
import { changeCompanies } from '../../session/changeCompanies';
import { selectMyCompany, selectMyRole } from '../../session/selectCompany';
import { runSteps } from './runSteps';

export default function LoginInviteAccept({ navigation, route }: ScreenProps<'LoginInviteAccept'>) {
  const { id: companyInviteId, companyId, companyName, inviteeFullname } = route.params.invite;
  const [isGoingOn, setGoingOn] = useState(false);
  const [hasJoined, setJoined] = useState(false);
  const [hasRefused, setRefused] = useState(false);

  // What the service has taken is not sent again when only the way on from there fails.
  async function join() {
    const isIn =
      hasJoined ||
      (await changeCompanies({
        action: basic.userCompanyInviteAccept({ companyInviteId }),
        isDone: (companies) => companies.some(({ id }) => isSameId(id, companyId)),
      }));
    if (!isIn) return;
    setJoined(true);
    forgetInvitation();
    // The screen was left, and no longer shows what has become of it.
    if (!navigation.isFocused()) return showSuccess(`已加入${companyName}`);
    await runSteps([basic.userSelectOneCompany({ companyId })], selectMyRole);
  }

  async function refuse() {
    const refusal = basic.userCompanyInviteRefuse({ companyInviteId });
    if (!hasRefused && !(await perform({ action: refusal, busy: '请稍候' }))) return;
    setRefused(true);
    forgetInvitation();
    if (!navigation.isFocused()) return;
    if (listOf(getState().user.companyInviteList).length) navigation.goBack();
    else await goOn();
  }

  /** The list of invitations may stand below. */
  function forgetInvitation() {
    const invites = listOf(getState().user.companyInviteList as Invitation[]);
    const companyInviteList = invites.filter(({ id }) => !isSameId(id, companyInviteId));
    dispatch(basic.userUpdateState({ companyInviteList }));
  }

  /** To the companies that the person belongs to already. */
  async function goOn() {
    setGoingOn(true);
    await selectMyCompany({ replace: true, skipCheckInvite: true });
    setGoingOn(false);
  }

  return (
    <View style={styles.screen}>
      <View style={styles.texts}>
        <AppText style={styles.greeting}>{inviteeFullname}，您好！</AppText>
        <AppText style={styles.invitation}>
          <AppText style={styles.company}>{companyName}</AppText>
          {'    邀请您加入'}
        </AppText>
      </View>
      <BottomBar isStacked>
        <Button title="现在加入" disabled={isGoingOn} onPress={join} />
        <Button title="以后加入" kind="plain" busy={isGoingOn} onPress={goOn} />
        {!hasJoined && <TextButton title="拒绝加入" onPress={refuse} textStyle={styles.refuse} />}
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  texts: { flex: 1, justifyContent: 'center', paddingHorizontal: space(6), gap: space(3) },
  greeting: { fontSize: type.large, fontWeight: '600' },
  invitation: { fontSize: type.title, lineHeight: 28, color: color.label },
  company: { fontSize: type.title, color: color.text },
  refuse: { alignSelf: 'center', color: color.label },
});
