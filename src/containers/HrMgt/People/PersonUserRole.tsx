import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Id } from '@vorund/korvo-util';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { IconAdd, IconClose } from '../../../components/icons';
import { Divider } from '../../../components/Spacers';
import { color, radius, space, touch, type } from '../../../components/theme';
import { showFailure } from '../../../components/toast';
import { getDate } from '../../../helpers/dates';
import { isSameId } from '../../../helpers/idString';
import { perform } from '../../../helpers/perform';
import { readList, readRecord } from '../../../helpers/read';
import { pick } from '../../../navigation/pick';
import type { ScreenProps } from '../../../navigation/routes';
import { RecordPage } from '../../../shared/records/RecordPage';
import { rolesShown } from './roles';

/** What a person may do in the system. */
export default function PersonUserRole({ route }: ScreenProps<'PersonUserRole'>) {
  const { pid } = route.params.person;

  async function load() {
    const [roles, user] = await Promise.all([
      readList(hr.personRoleList({ pid })),
      readRecord(hr.personUserInfoGet({ pid })),
    ]);
    return roles && { roles, user };
  }

  async function add(held: { roleId: Id }[]) {
    const value = rolesShown(held).map(({ roleId }) => roleId);
    const role = await pick('UserRoleSelectModal', { title: '添加用户角色', value });
    if (!role) return;
    const isHeld = held.some(({ roleId }) => isSameId(roleId, role.id));
    if (isHeld) return showFailure('已存在相同角色');
    await perform({ action: hr.systemUserRoleAdd({ pid, roleId: role.id }), busy: '正在添加' });
  }

  const remove = (userRoleRecId: Id) =>
    void perform({ action: hr.systemUserRoleDelete({ userRoleRecId }), busy: '正在删除' });

  return (
    <RecordPage load={load}>
      {({ roles, user }) => (
        <>
          <Divider />
          <FormFieldRow title="用户名:" value={user?.mobile ?? ''} />
          <View style={styles.cards}>
            {rolesShown(roles).map(({ id, roleName, dateFrom }) => (
              <View key={id} style={styles.card}>
                <Pressable
                  accessibilityRole="button"
                  accessibilityLabel={`删除${roleName}`}
                  onPress={() => remove(id)}
                  style={styles.remove}
                >
                  <IconClose width={18} />
                </Pressable>
                <AppText numberOfLines={2} style={styles.name}>
                  {roleName}
                </AppText>
                <AppText style={styles.since}>{getDate(dateFrom) ?? ''}至∞</AppText>
              </View>
            ))}
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="添加角色"
              onPress={() => void add(roles)}
              style={[styles.card, styles.toAdd]}
            >
              <IconAdd width={36} />
            </Pressable>
          </View>
        </>
      )}
    </RecordPage>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', padding: space(3), gap: space(3) },
  card: {
    // Two stand side by side.
    flexBasis: '45%',
    flexGrow: 1,
    maxWidth: '49%',
    minHeight: 124,
    padding: space(4),
    // A name of two lines leaves the button above it free.
    paddingTop: space(9),
    justifyContent: 'flex-end',
    borderRadius: radius,
    backgroundColor: color.surface,
  },
  toAdd: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: color.faint,
  },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: touch,
    height: touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { fontSize: type.title, fontWeight: '600' },
  since: { fontSize: type.small, color: color.label },
});
