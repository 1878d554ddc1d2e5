import { Platform, ScrollView } from 'react-native';
import { Button } from '../../../components/Button';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { ReadonlyFieldRow } from '../../../components/form/ReadonlyFieldRow';
import * as Icons from '../../../components/icons';
import { Divider, ListFooter } from '../../../components/Spacers';
import { space } from '../../../components/theme';
import { appConfig } from '../../../config/appConfig';
import { useUser } from '../../../helpers/session';
import type { ScreenProps } from '../../../navigation/routes';
import { lookForUpdate } from '../../../session/offerUpdate';
import { signOut } from '../../../session/signOut';

const ICON = 24;

/** Only Android installs a package that a person has downloaded. */
const isUpdatedHere = Platform.OS === 'android';

export default function MySetup({ navigation }: ScreenProps<'MySetup'>) {
  const { session } = useUser();
  const companyName = session?.company?.name;
  return (
    <ScrollView>
      <Divider />
      <ReadonlyFieldRow
        icon={<Icons.IconSetupListAccount width={ICON} />}
        title="账户"
        value={session?.loginMobile}
        onPress={() => navigation.navigate('MyAccount')}
      />
      <Divider />
      <ReadonlyFieldRow
        icon={<Icons.IconSetupListMyCompany width={ICON} />}
        title="我的企业"
        value={companyName}
        onPress={() => navigation.navigate('MyCompany', { companyName })}
      />
      <ReadonlyFieldRow
        icon={<Icons.IconSetupListMyRole width={ICON} />}
        title="我的角色"
        value={session?.role?.name}
      />
      <Divider />
      <FormFieldRow
        icon={<Icons.IconPayrollAdvice width={ICON} />}
        title="邮件通知发送服务器（SMTP）"
        titleWidth="auto"
        titleStyle={{ flexShrink: 1 }}
        align="right"
        onPress={() => navigation.navigate('MySmtp')}
      />
      <Divider />
      <ReadonlyFieldRow
        title="版本"
        value={appConfig.VERSION}
        onPress={isUpdatedHere ? () => void lookForUpdate() : undefined}
      />
      <Button
        title="退出登录"
        kind="danger"
        onPress={signOut}
        style={{ marginHorizontal: space(4), marginTop: space(6) }}
      />
      <ListFooter />
    </ScrollView>
  );
}
