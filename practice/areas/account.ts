import type { basicApi, hrApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import type { Session } from '../world/sessions';
import type { User } from '../world/worlds';
import { findFile } from './files';

const mailServers = new WeakMap<User, unknown>();

/** What clients have the service remember of a person. */
const notes = new WeakMap<User, Record<string, string>>();

/** What an account keeps beside its way in: name, picture, and the devices that want notices. */
export const account = {
  ...play<typeof basicApi>({
    userFullNameUpdate({ fullname }, { user }) {
      user.fullname = fullname;
    },
    userAvatarUpdate({ avatarFileId }, { user }) {
      user.avatarFileId = avatarFileId;
    },
    userSaveIosToken: () => null,
    userDeleteIosToken: () => null,
    userSaveMipushToken: () => null,
    userDeleteMipushToken: () => null,
    userSaveHwpushToken: () => null,
    userDeleteHwpushToken: () => null,
    auditLogSaveLog: () => null,
    sysUserCookiesGet: ({ varId }, { user }) => ({ varValue: notes.get(user)?.[varId] ?? null }),
    sysUserCookiesSet: ({ varId, varValue }, { user }) =>
      void notes.set(user, { ...notes.get(user), [varId]: varValue }),
  }),
  ...play<typeof hrApi>({
    myPersonSmtpConfigGet: (_, { user }) => mailServers.get(user) ?? null,
    myPersonSmtpConfigUpdate: ({ smtpConfig }, { user }) => void mailServers.set(user, smtpConfig),
    myPersonUserGet: (_, session) => ({
      userId: session.user.userId,
      fullName: session.user.fullname,
      mobile: session.user.mobile,
      avatarFileId: session.user.avatarFileId,
      avatarFilePath: avatarPath(session, session.user.avatarFileId),
    }),
  }),
};

export function avatarPath(session: Session, id?: string) {
  const file = id ? findFile(id) : undefined;
  return id && file ? session.fileAddress(id, file.name) : undefined;
}
