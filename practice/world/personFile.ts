import type {
  Linkman,
  PersonAddress,
  PersonBankAccount,
  PersonBasic,
  PersonEdu,
  PersonIdentity,
  Physiology,
  Picture,
} from '@vorund/korvo-hr-model/lib/records/person';
import dayjs, { type Dayjs } from 'dayjs';
import { type Company, type Employee, emailOf } from './company';
import { allSchools, isMajor, majors } from './education';
import { nameAt } from './names';
import { REGIONS } from './regions';

/** All that a company keeps about a person. Of what is kept by date, the version in force comes first. */
export interface PersonFile {
  basics: PersonBasic[];
  identity: PersonIdentity;
  addresses: PersonAddress[];
  edus: PersonEdu[];
  linkmen: Linkman[];
  physiologies: Physiology[];
  accounts: PersonBankAccount[];
  /** Copies of papers. There is none before they are first asked for. */
  copies?: (Omit<Picture, 'path'> & { pictureTypeId: number })[];
}

/** What the records of a person have to agree on. */
interface Life extends Pick<Company, 'newId'> {
  employee: Employee;
  /** The person's place in the company. Names, schools, addresses and the like are given out in turn by it. */
  turn: number;
  isWoman: boolean;
  birth: Dayjs;
  birthPlace: (typeof REGIONS)[number];
  hired: string;
  /** The day on which the person moved house, married and was measured again. */
  moved: string;
}

const FEMALE = '1';
const MALE = '2';
const DAY = 'YYYY-MM-DD';

const at = <T>(list: readonly T[], place: number) => list[place % list.length];

const CITIES = REGIONS.filter(({ id }) => id.endsWith('00') && !id.endsWith('0000'));
const COUNTIES_OF_SUZHOU = REGIONS.filter(({ id }) => id.startsWith('3205') && !id.endsWith('00'));
const STREETS = ['星湖街', '现代大道', '金鸡湖路', '人民路', '狮山路'];
const ENGINEERING = '05';
const MAJORS = majors.filter((row) => isMajor(row) && String(row.id).startsWith(ENGINEERING));

/** The person's place in the company, and the first day at work. */
export function hiringOf({ employees, regTime }: Company, employee: Employee) {
  const turn = employees.indexOf(employee) + 3;
  return { turn, hired: dayjs(regTime).add((turn * 61) % 3000, 'day') };
}

function lifeOf(company: Company, employee: Employee): Life {
  const { turn, hired } = hiringOf(company, employee);
  return {
    newId: company.newId,
    employee,
    turn,
    isWoman: employee.genderId === FEMALE,
    birth: dayjs('1976-02-11').add((turn * 397) % 8400, 'day'),
    birthPlace: at(CITIES, turn * 5),
    hired: hired.format(DAY),
    moved: hired.add(300, 'day').format(DAY),
  };
}

/** The last of the eighteen characters checks the others. An odd serial number of three digits is a man's. */
export function identityNumber(birthRegionId: string, birthDate: string, serial: number) {
  const digits = `${birthRegionId}${birthDate.replaceAll('-', '')}${serial}`;
  const sum = [...digits].reduce(
    (total, digit, place) => total + Number(digit) * (2 ** (17 - place) % 11),
    0,
  );
  return digits + '10X98765432'[sum % 11];
}

/** The serial number in an identity number: odd for men, even for women. */
const serialOf = (turn: number, isWoman: boolean) => ((turn * 2) % 800) + (isWoman ? 100 : 101);

/** The version in force, and the one before it. */
const twoVersions = <T extends object>(
  { newId, employee, hired, moved }: Life,
  now: T,
  before: Partial<T>,
) => [
  { ...now, id: newId(), pid: employee.pid, dateFrom: moved },
  { ...now, ...before, id: newId(), pid: employee.pid, dateFrom: hired, dateTo: dayBefore(moved) },
];

const dayBefore = (date: string) => dayjs(date).subtract(1, 'day').format(DAY);

function basicsOf(life: Life): PersonBasic[] {
  const { employee, turn, birth, birthPlace, isWoman } = life;
  const { fullname, genderId } = employee;
  const isPartyMember = turn % 3 === 1;
  const basic: PersonBasic = {
    idTypeId: '1',
    idno: identityNumber(birthPlace.id, birth.format(DAY), serialOf(turn, isWoman)),
    countryRegionId: '156',
    nickname: `小${fullname.at(-1)}`,
    maritalStatusId: '2',
    profTitleId: at(['13', '14'], turn),
    politicsStatusId: isPartyMember ? '1' : '13',
    partyDate: isPartyMember ? birth.add(21, 'year').format('YYYY-07-01') : undefined,
    firstEmpDate: birth.add(22, 'year').format('YYYY-07-08'),
    nonMainlandResident: 0,
    isRuralDomicile: turn % 4 === 0 ? 1 : 0,
    isDisable: 0,
    isMartyrDependent: 0,
    isVeteran: 0,
  };
  return twoVersions(life, basic, { name: fullname, genderId, maritalStatusId: '1' });
}

const identityOf = ({ employee, turn, birth, birthPlace }: Life): PersonIdentity => ({
  id: employee.pid,
  pno: employee.pno,
  birthDate: birth.format(DAY),
  birthRegionId: birthPlace.id,
  birthLoc: `${birthPlace.name}人民医院`,
  nationId: '1',
  motherLangId: '1',
  bloodTypeId: at(['1', '2', '3', '4'], turn),
  eyeColorId: '1',
  hairColorId: '1',
  skinColorId: '1',
});

/** What a birthday tells. */
export const signsOf = (birth: Dayjs) => ({
  animalSignName: '猴鸡狗猪鼠牛虎兔龙蛇马羊'[birth.year() % 12],
  starSignName: STAR_SIGNS.findLast(([first]) => birth.format('MMDD') >= first)?.[1],
});

const STAR_SIGNS = [
  ['0101', '摩羯座'],
  ['0120', '水瓶座'],
  ['0219', '双鱼座'],
  ['0321', '白羊座'],
  ['0420', '金牛座'],
  ['0521', '双子座'],
  ['0622', '巨蟹座'],
  ['0723', '狮子座'],
  ['0823', '处女座'],
  ['0923', '天秤座'],
  ['1024', '天蝎座'],
  ['1123', '射手座'],
  ['1222', '摩羯座'],
];

function addressesOf(life: Life): PersonAddress[] {
  const { employee, turn, birthPlace } = life;
  const address: PersonAddress = {
    email: emailOf(employee),
    phone: `0512-6288${1000 + turn}`,
    wechat: `wx_${employee.pno.toLowerCase()}`,
    regionId: at(COUNTIES_OF_SUZHOU, turn).id,
    address: `${at(STREETS, turn)}${turn * 7}号3幢1602室`,
    postCode: '215000',
    domicileRegionId: birthPlace.id,
    domicileAddress: `人民路${turn}号`,
  };
  return twoVersions(life, address, {
    mobile: employee.mobile,
    regionId: at(COUNTIES_OF_SUZHOU, turn + 1).id,
    address: `${at(STREETS, turn + 2)}${turn}号`,
  });
}

const edusOf = ({ newId, employee, turn, birth }: Life): PersonEdu[] => [
  {
    id: newId(),
    pid: employee.pid,
    eduId: '21',
    degreeId: '4',
    schoolId: at(allSchools, turn * 3).id,
    majorId: at(MAJORS, turn * 7).id,
    startDate: birth.add(18, 'year').format('YYYY-09-01'),
    endDate: birth.add(22, 'year').format('YYYY-06-30'),
  },
];

function linkmenOf({ newId, employee, turn, birth, birthPlace }: Life): Linkman[] {
  const contact = (name: string, genderId: string, birthDate: string, mobile: number) => ({
    id: newId(),
    pid: newId(),
    name,
    genderId,
    birthDate,
    idTypeId: '1',
    idno: identityNumber(birthPlace.id, birthDate, serialOf(turn, genderId === FEMALE)),
    mobile: String(mobile),
  });
  const friend = nameAt(turn * 3 + 500);
  const ofFriend = birth.add(210, 'day').format(DAY);
  const ofFather = birth.subtract(27, 'year').format(DAY);
  return [
    {
      ...contact(friend.fullname, friend.genderId, ofFriend, 13951200000 + turn * 1357),
      socialRelationId: '6',
      isPrimary: 0,
    },
    {
      ...contact(`${employee.fullname[0]}建华`, MALE, ofFather, 13851300000 + turn * 2468),
      socialRelationId: '2',
      isPrimary: 1,
    },
  ];
}

const physiologiesOf = (life: Life): Physiology[] => {
  const height = (life.isWoman ? 158 : 170) + (life.turn % 12);
  const weight = height - 108;
  const measured = { height, weight, waistCircumference: 74, chestCircumference: 90 };
  return twoVersions(life, measured, { weight: weight - 3, waistCircumference: 71 });
};

function accountsOf({ newId, employee, turn, hired, moved }: Life): PersonBankAccount[] {
  const account = (bankTypeId: string, number: number, bankName: string, comment: string) => ({
    id: newId(),
    pid: employee.pid,
    name: employee.fullname,
    bankTypeId,
    bankName,
    account: String(number + turn * (7919 + Number(bankTypeId))),
    provinceRegionId: '320000',
    provinceRegionName: '江苏省',
    comment,
    isPrimary: 0 as const,
    dateFrom: hired,
  });
  return [
    account('1', 622202110200000, '苏州分行营业部', '报销'),
    { ...account('6', 621485051200000, '苏州工业园区支行', '工资'), isPrimary: 1, dateFrom: moved },
    { ...account('4', 621700200300000, '昆山支行', '工资'), dateTo: dayBefore(moved) },
  ];
}

const files = new WeakMap<Employee, PersonFile>();

/** Opened when it is first asked for, as a company has hundreds of people. */
export function fileOf(company: Company, employee: Employee): PersonFile {
  const known = files.get(employee);
  if (known) return known;
  const life = lifeOf(company, employee);
  const file = {
    basics: basicsOf(life),
    identity: identityOf(life),
    addresses: addressesOf(life),
    edus: edusOf(life),
    linkmen: linkmenOf(life),
    physiologies: physiologiesOf(life),
    accounts: accountsOf(life),
  };
  files.set(employee, file);
  return file;
}

interface AskedAtTheDoor {
  idno?: string;
  birthDate?: string;
  email?: string;
}

/** The file of a newcomer, with what the registration asked for. */
export function beginFile(
  { newId }: Company,
  employee: Employee,
  dateFrom: string,
  { idno, birthDate, email }: AskedAtTheDoor,
) {
  const { pid, pno } = employee;
  files.set(employee, {
    basics: [{ id: newId(), pid, dateFrom, idTypeId: '1', idno, countryRegionId: '156' }],
    identity: { id: pid, pno, birthDate },
    addresses: [{ id: newId(), pid, dateFrom, email }],
    edus: [],
    linkmen: [],
    physiologies: [],
    accounts: [],
    copies: [],
  });
}
