import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { ScrollView, View } from 'react-native';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { ReadonlyFieldRow } from '../../../components/form/ReadonlyFieldRow';
import { Divider, ListFooter } from '../../../components/Spacers';
import { space } from '../../../components/theme';
import { perform } from '../../../helpers/perform';
import { useUser } from '../../../helpers/session';
import { useStore } from '../../../helpers/store';
import type { ScreenProps } from '../../../navigation/routes';
import { addPhoto, PORTRAIT } from '../../../shared/files/addPhoto';
import { MyAvatar } from '../../../shared/MyAvatar';
import { LOGIN_WAYS } from './loginWays';

/** How a person signs in, and what others see of them. */
export default function MyAccount({ navigation }: ScreenProps<'MyAccount'>) {
  const { session } = useUser();
  const avatar = useStore(({ myPerson }) => myPerson.myPersonUser?.avatarFilePath);
  const { mobile, fullName } = session?.user ?? {};

  async function changeAvatar() {
    const stored = await addPhoto(PORTRAIT);
    if (!stored) return;
    const { id: avatarFileId, path: avatarFilePath } = stored;
    await perform({ action: hr.myPersonAvatarUpdate({ avatarFileId, avatarFilePath }), busy: '正在上传' });
  }

  return (
    <ScrollView>
      <Divider />
      <FormFieldRow
        title="头像"
        align="right"
        renderValue={() => (
          <View style={{ paddingVertical: space(2) }}>
            <MyAvatar filePath={avatar} />
          </View>
        )}
        onPress={changeAvatar}
      />
      <Divider />
      <ReadonlyFieldRow
        title="昵称"
        value={fullName}
        onPress={() => navigation.navigate('MyFullNameChange', { fullName })}
      />
      <ReadonlyFieldRow title="手机号" value={mobile} onPress={() => navigation.navigate('MyAccontMobile')} />
      {LOGIN_WAYS.filter(({ type }) => session?.availableLoginWays?.includes(type)).map(({ type, name }) => (
        <ReadonlyFieldRow
          key={type}
          title={name}
          value="已绑定"
          onPress={() => navigation.navigate('Unbind', { type })}
        />
      ))}
      <ListFooter />
    </ScrollView>
  );
}
