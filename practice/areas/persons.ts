import type {
  PersonAddress,
  PersonAttribute,
  PersonBasic,
  PersonSummary,
} from '@vorund/korvo-hr-model/lib/records/person';
import type { hrApi } from '@vorund/korvo-ws-api';
import dayjs from 'dayjs';
import { play } from '../play';
import { Refusal } from '../refusal';
import type { Employee } from '../world/company';
import { allSchools, majors } from '../world/education';
import { joinNames } from '../world/joinNames';
import { fileOf, type PersonFile, signsOf } from '../world/personFile';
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

const identityOf = ({ employee: { pno, fullname: name, genderId }, file: { identity } }: Asked) => ({
  ...joinNames({ ...identity, pno, name, genderId }),
  ...(identity.birthDate && signsOf(dayjs(identity.birthDate))),
  birthRegion: regionResult(identity.birthRegionId),
});

/** Everybody has handed in the papers that a company asks for. */
export const copiesOf = (employee: Employee, file: PersonFile) => {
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

export function findPerson(session: Session, pid: unknown): Asked {
  const employee = session.company.employees.find((one) => one.pid === String(pid));
  if (!employee) throw new Refusal('人员不存在或已被删除');
  return { session, employee, file: fileOf(session.company, employee) };
}

type Body = { pid?: unknown; pictureTypeId?: unknown };

/** What the company keeps about its people. */
export const persons = play<typeof hrApi>(
  Object.fromEntries(
    Object.entries(READINGS).flatMap(([name, read]) => [
      [
        `myPerson${name}`,
        (body: Body, session: Session) => read({ ...findPerson(session, session.me.pid), ...body }),
      ],
      [
        `person${name}`,
        (body: Body, session: Session) => read({ ...findPerson(session, body.pid), ...body }),
      ],
    ]),
  ),
);
