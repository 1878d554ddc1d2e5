import type {
  PersonAddress,
  PersonAttribute,
  PersonBasic,
  PersonSummary,
} from '@vorund/korvo-hr-model/lib/records/person';
import type { hrApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import type { Employee } from '../world/company';
import { now } from '../world/dates';
import { allSchools, majors } from '../world/education';
import { joinNames } from '../world/joinNames';
import { fileOf, type PersonFile } from '../world/personFile';
import { regionResult } from '../world/regions';
import type { Session } from '../world/sessions';
import { avatarIdOf } from '../world/worlds';
import { avatarPath } from './account';
import { handIn } from './copies';

interface Asked {
  session: Session;
  employee: Employee;
  file: PersonFile;
  pictureTypeId?: unknown;
}

const nameIn = (rows: { id: unknown; name: string }[], id: unknown) =>
  rows.find((row) => row.id === id)?.name;

/** The version in force has the name and the number that people go by today. */
const basicsOf = ({ session, employee, file }: Asked): PersonBasic[] =>
  file.basics.map((basic) => {
    const { fullname: name, genderId } = employee;
    return joinNames(
      basic.dateTo
        ? basic
        : {
            ...basic,
            name,
            genderId,
            avatarFilePath: avatarPath(session, basic.avatarFileId ?? avatarIdOf(employee)),
          },
    );
  });

const addressesOf = ({ employee, file }: Asked): PersonAddress[] =>
  file.addresses.map((address) => ({
    ...address,
    mobile: address.dateTo ? address.mobile : employee.mobile,
    region: regionResult(address.regionId),
    domicileRegion: regionResult(address.domicileRegionId),
  }));

const identityOf = ({ employee, file: { identity } }: Asked) => ({
  ...joinNames({ ...identity, name: employee.fullname, genderId: employee.genderId }),
  birthRegion: regionResult(identity.birthRegionId),
});

/** Everybody has handed in the papers that a company asks for. */
const copiesOf = (employee: Employee, file: PersonFile) => {
  file.copies ??= handIn(employee);
  return file.copies;
};

const picturesOf = ({ session, employee, file }: Asked) =>
  copiesOf(employee, file).map((copy) => ({
    ...copy,
    path: session.fileAddress(String(copy.id), copy.name ?? ''),
  }));

const edusOf = ({ file }: Asked) =>
  file.edus.map((edu) => ({
    ...joinNames(edu),
    schoolName: nameIn(allSchools, edu.schoolId),
    majorName: nameIn(majors, edu.majorId),
  }));

const linkmenOf = ({ file }: Asked) => file.linkmen.map(joinNames);
const accountsOf = ({ file }: Asked) => file.accounts.map(joinNames);

const summaryOf = (asked: Asked): PersonSummary => ({
  name: asked.employee.fullname,
  basic: basicsOf(asked)[0],
  birth: identityOf(asked),
  address: addressesOf(asked)[0],
  edus: edusOf(asked),
  linkMans: linkmenOf(asked),
  physiology: asked.file.physiologies[0],
  bankAccounts: accountsOf(asked),
  pictures: picturesOf(asked).map(({ pictureTypeId, ...file }) => ({ fileId: file.id, pictureTypeId, file })),
});

/** All that the company has of the signed-in, in short. */
export const ownSummary = (session: Session) => summaryOf(findPerson(session, session.me.pid));

/** What can be read of a person, by the person and by who keeps the records. */
const READINGS: Record<string, (asked: Asked) => unknown> = {
  Get: summaryOf,
  AttributeGet: ({ employee }): PersonAttribute => ({
    pno: employee.pno,
    name: employee.fullname,
    sealed: 0,
  }),
  BasicListGet: basicsOf,
  IdentityInforGet: identityOf,
  AddressListGet: addressesOf,
  EduListGet: edusOf,
  LinkmanListGet: linkmenOf,
  PhysiologyListGet: ({ file }) => file.physiologies,
  BankAcountListGet: accountsOf,
  PictureListGet: (asked) =>
    picturesOf(asked).filter((copy) => copy.pictureTypeId === Number(asked.pictureTypeId)),
};

function findPerson(session: Session, pid: unknown): Asked {
  const employee = session.company.employees.find((one) => one.pid === String(pid));
  if (!employee) throw new Refusal('人员不存在或已被删除');
  return { session, employee, file: fileOf(session.company, employee) };
}

type Body = { pid?: unknown; pictureTypeId?: unknown };

const readings = Object.fromEntries(
  Object.entries(READINGS).flatMap(([name, read]) => [
    [
      `myPerson${name}`,
      (body: Body, session: Session) => read({ ...findPerson(session, session.me.pid), ...body }),
    ],
    [`person${name}`, (body: Body, session: Session) => read({ ...findPerson(session, body.pid), ...body })],
  ]),
);

/** Takes one record out of a list. */
function drop<T>(list: T[], isMeant: (one: T) => boolean) {
  const place = list.findIndex(isMeant);
  if (place < 0) throw new Refusal('记录不存在或已被删除');
  list.splice(place, 1);
}

/** The version before comes into force again. */
function changeBack(versions: { dateTo?: string }[]) {
  if (versions.length < 2) throw new Refusal('没有可以撤销的变更');
  versions.shift();
  versions[0].dateTo = undefined;
}

function findAccount(session: Session, { id, pid }: { id: unknown; pid: unknown }) {
  const { accounts } = findPerson(session, pid).file;
  const account = accounts.find((one) => one.id === String(id));
  if (!account) throw new Refusal('银行账户不存在或已被删除');
  return { account, accounts };
}

/** What the company keeps about its people. */
export const persons = play<typeof hrApi>({
  ...readings,
  personBasicUpdate({ personBasic }, session) {
    const { employee, file } = findPerson(session, personBasic.pid);
    Object.assign(file.basics[0], personBasic);
    Object.assign(employee, { fullname: personBasic.name, genderId: String(personBasic.genderId) });
  },
  personBasicChangeBack: ({ pid }, session) => changeBack(findPerson(session, pid).file.basics),
  personAddressChangeBack: ({ pid }, session) => changeBack(findPerson(session, pid).file.addresses),
  personPhysiologyChangeBack: ({ pid }, session) => changeBack(findPerson(session, pid).file.physiologies),
  personDeleteHistoryBasic: ({ pid, recId }, session) =>
    drop(findPerson(session, pid).file.basics, ({ id, dateTo }) => id === String(recId) && Boolean(dateTo)),
  personEduDelete: ({ pid, eduId }, session) =>
    drop(findPerson(session, pid).file.edus, ({ id }) => id === String(eduId)),
  personLinkmanDelete: ({ pid, linkmanPid }, session) =>
    drop(findPerson(session, pid).file.linkmen, (linkman) => linkman.pid === String(linkmanPid)),
  personBankAcountDelete({ bankAccountId }, session) {
    const { company } = session;
    const owner = company.employees.find((employee) =>
      fileOf(company, employee).accounts.some(({ id }) => id === String(bankAccountId)),
    );
    drop(findPerson(session, owner?.pid).file.accounts, ({ id }) => id === String(bankAccountId));
  },
  personBankAcountInactiveSet(body, session) {
    findAccount(session, body).account.dateTo = now();
  },
  personBankAcountActiveSet(body, session) {
    findAccount(session, body).account.dateTo = undefined;
  },
  personBankAcountPrimarySet(body, session) {
    const { account, accounts } = findAccount(session, body);
    for (const one of accounts) one.isPrimary = one === account ? 1 : 0;
  },
  personPictureAdd({ pid, file: { id, name, size }, pictureTypeId }, session) {
    const { employee, file } = findPerson(session, pid);
    copiesOf(employee, file).push({ id, name, size, pictureTypeId: Number(pictureTypeId) });
  },
  personPictureDelete({ pid, file: { id } }, session) {
    const { employee, file } = findPerson(session, pid);
    drop(copiesOf(employee, file), (copy) => copy.id === id);
  },
});
