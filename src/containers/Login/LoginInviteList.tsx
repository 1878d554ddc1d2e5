import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { SESSION_INVALID, succeeded } from '@vorund/korvo-util';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { HeaderTextButton } from '../../components/HeaderButtons';
import { IconRight } from '../../components/icons';
import { EmptyList } from '../../components/list/EmptyList';
import { LongList } from '../../components/list/LongList';
import { color, space } from '../../components/theme';
import { showErrorToast } from '../../components/toast';
import { listOf } from '../../helpers/records';
import { run, useStore } from '../../helpers/store';
import type { ScreenProps } from '../../navigation/routes';
import { useHeader } from '../../navigation/useHeader';
import { selectMyCompany } from '../../session/selectCompany';
import { Card } from './Card';

export default function LoginInviteList({ navigation }: ScreenProps<'LoginInviteList'>) {
  const invites = useStore(({ user }) => user.companyInviteList);
  const [isSkipping, setSkipping] = useState(false);

  useEffect(() => void refresh(), []);

  async function skip() {
    setSkipping(true);
    await selectMyCompany({ skipCheckInvite: true });
    setSkipping(false);
  }

  useHeader({
    right: isSkipping ? (
      <ActivityIndicator color={color.label} style={styles.busy} />
    ) : (
      <HeaderTextButton title="跳过" onPress={skip} />
    ),
  });

  return (
    <LongList
      data={listOf(invites)}
      keyExtractor={({ id }) => String(id)}
      contentContainerStyle={styles.list}
      ListEmptyComponent={EmptyList}
      renderItem={({ item: invite }) => (
        <Card
          title={invite.companyName}
          detail={`cid=${invite.companyId}`}
          mark={<IconRight />}
          onPress={() => navigation.navigate('LoginInviteAccept', { invite })}
        />
      )}
    />
  );
}

/** The list shown is the one that led here, until the service has sent it again. */
async function refresh() {
  const answer = await run(basic.userCompanyInviteListGet());
  // An invalid session leads to the sign-in screen, which says enough.
  if (!succeeded(answer) && answer.code !== SESSION_INVALID) showErrorToast(answer);
}

const styles = StyleSheet.create({
  busy: { marginHorizontal: space(5) },
  list: { padding: space(4), gap: space(3) },
});
