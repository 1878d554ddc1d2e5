import type { RegionPath } from './dictionary';

/** Who is signed in, and for which company and role: what screens read of the authentication service's session. */
export interface Session {
  cid?: string;
  roleId?: string | number;
  userId?: string;
  /** The person, in the selected company. */
  pid?: string;
  /** The person's employment record. */
  enoId?: string;
  orgId?: string;
  fullname?: string;
  loginMobile?: string;
  availableLoginWays?: string[] | null;
  availableProducts?: { productId: 'PERSON' | 'PAYROLL' | 'EXPENSE' | 'TIME' }[];
  user?: PlatformUser;
  company?: SessionCompany;
  role?: { name?: string; code?: string; grantUis?: GrantedUi[] };
  eno?: { pno?: string };
}

interface PlatformUser {
  jid?: string;
  /** Encrypted; the chat decrypts it. */
  jidPassword?: string;
  mobile?: string;
  fullName?: string;
  avatarFileId?: string;
  avatarFilePath?: string;
}

interface SessionCompany {
  jid?: string;
  regTime?: string;
  name?: string;
  idName?: string;
  regionId?: string;
  regionName?: string;
  regionResult?: RegionPath;
  /** 1 once the company has finished its expense set-up. */
  completeExpenseInitSetup?: number;
}

/** What a role may do on one screen of the system. */
export interface GrantedUi {
  uiId?: string;
  canInsert?: number;
  canUpdate?: number;
  canChange?: number;
  canSeal?: number;
  canDelete?: number;
}

export interface Invitation {
  id: string;
  companyId: string;
  companyName: string;
  inviteeFullname: string;
}

export interface NamedCompany {
  id: string;
  name: string;
  regTime?: string;
}

export interface Role {
  id: string | number;
  name: string;
}

export interface Company {
  name: string;
  logo?: string;
}
