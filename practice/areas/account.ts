import type { basicApi, hrApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import type { Session } from '../world/sessions';
import { changeFullname, type User } from '../world/worlds';
import { findFile } from './files';

const mailServers = new WeakMap<User, unknown>();

/** What an account keeps beside its way in: name, picture, and the devices that want notices. */
export const account = {
  ...play<typeof basicApi>({
    userFullNameUpdate: ({ fullname }, { user }) => changeFullname(user, fullname),
    userAvatarUpdate({ avatarFileId }, { user }) {
      user.avatarFileId = avatarFileId;
    },
    userSaveIosToken: () => null,
    userDeleteIosToken: () => null,
    userUpdateIosBadge: () => null,
    userSaveMipushToken: () => null,
    userDeleteMipushToken: () => null,
    userSaveHwpushToken: () => null,
    userDeleteHwpushToken: () => null,
    auditLogSaveLog: () => null,
    sysImportResultGet: () => ({ isFinished: 1 }),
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
