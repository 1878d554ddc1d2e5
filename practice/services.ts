import { account } from './areas/account';
import { addressBook } from './areas/addressBook';
import { company, companyWithoutSession } from './areas/company';
import { storage } from './areas/files';
import { platform } from './areas/platform';
import { signIn, signInWithoutSession } from './areas/signIn';
import type { Played } from './play';

/** Everything that is played, by the last step of its service's host. */
export const SERVICES: Record<string, Played> = {
  auth: { ...signInWithoutSession, ...signIn, ...companyWithoutSession, ...company },
  hr: { ...account, ...addressBook },
  payroll: {},
  exp: {},
  time: {},
  oss: storage,
  pm: platform,
};
