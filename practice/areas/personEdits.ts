import type { PersonBasic } from '@vorund/korvo-hr-model/lib/records/person';
import type { Id } from '@vorund/korvo-util';
import type { hrApi } from '@vorund/korvo-ws-api';
import dayjs from 'dayjs';
import { notify } from '../chat/notify';
import { play } from '../play';
import { Refusal } from '../refusal';
import type { Employee } from '../world/company';
import { now } from '../world/dates';
import { joinNames } from '../world/joinNames';
import { fileOf, type PersonFile } from '../world/personFile';
import type { Session } from '../world/sessions';
import { copiesOf, findPerson } from './persons';

interface Kept {
  id?: Id;
  dateFrom?: string;
  dateTo?: string;
}

const put = <R extends object>(record: R, told: Partial<R>) => void Object.assign(record, told);

/** Begins a version today. `known` is what people went by until then, which the version in force doesn't tell itself. */
function change<V extends Kept>({ company }: Session, versions: V[], told: V, known?: Partial<V>) {
  const [before] = versions;
  if (before) put(before, known ?? {});
  const dateFrom = dayjs().format('YYYY-MM-DD');
  versions.unshift({ ...told, id: company.newId(), dateFrom, dateTo: undefined });
  if (before) before.dateTo = dayjs().subtract(1, 'day').format('YYYY-MM-DD');
}

function findIn<R extends Kept>(records: R[], id: unknown): R {
  const found = records.find((record) => String(record.id) === String(id));
  if (!found) throw new Refusal('记录不存在或已被删除');
  return found;
}

/** Whose file has the record. */
const ownerOf = ({ company }: Session, listOf: (file: PersonFile) => Kept[], id: unknown) =>
  company.employees.find((employee) =>
    listOf(fileOf(company, employee)).some((record) => record.id === String(id)),
  );

/** People go by their newest name, also where they are signed in. */
export function rename({ company }: Session, employee: Employee, { name, genderId }: PersonBasic) {
  if (name) employee.fullname = name;
  if (genderId) employee.genderId = String(genderId);
  notify(employee, company, 'auth#sessionreload', {});
}

/** Two people with one number are one person, as a rule. */
function refuseTwins({ company }: Session, { pid, idno }: PersonBasic) {
  const twin = company.employees.find(
    (employee) => employee.pid !== pid && fileOf(company, employee).basics[0].idno === idno,
  );
  if (twin) throw new Refusal(`证件号码与${twin.fullname}相同`, '7001');
}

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

/** Who keeps the records changes them. */
export const personEdits = play<typeof hrApi>({
  personBasicUpdate({ personBasic, ignoreSuspect }, session) {
    const { employee, file } = findPerson(session, personBasic.pid);
    if (!ignoreSuspect) refuseTwins(session, personBasic);
    rename(session, employee, personBasic);
    // What the form leaves out has been emptied, but for the dates, which it doesn't tell.
    const [{ dateFrom, dateTo }] = file.basics;
    file.basics[0] = { ...personBasic, dateFrom, dateTo };
  },
  personBasicChange({ personBasic, ignoreSuspect }, session) {
    const { employee, file } = findPerson(session, personBasic.pid);
    if (!ignoreSuspect) refuseTwins(session, personBasic);
    const { fullname: name, genderId } = employee;
    change(session, file.basics, personBasic, { name, genderId });
    rename(session, employee, personBasic);
  },
  personBasicAdd({ personBasic }, session) {
    const { basics } = findPerson(session, personBasic.pid).file;
    if (!personBasic.dateFrom || !personBasic.dateTo) throw new Refusal('请填写开始日期和截止日期');
    basics.push({ ...personBasic, id: session.company.newId() });
    basics.sort((one, other) => (other.dateFrom ?? '').localeCompare(one.dateFrom ?? ''));
  },
  personUpdateHistoryBasic: ({ personBasic }, session) =>
    put(findIn(findPerson(session, personBasic.pid).file.basics, personBasic.id), personBasic),
  personIdentityInforUpdate({ person }, session) {
    const employee = session.company.employees.find(({ pno }) => pno === person.pno);
    const { identity } = findPerson(session, employee?.pid).file;
    put(identity, person);
    rename(session, employee as Employee, person);
  },
  personIdentityPhyUpdate: ({ pid, person }, session) => put(findPerson(session, pid).file.identity, person),
  personAddressUpdate({ address }, session) {
    const { employee, file } = findPerson(session, address.pid);
    if (file.addresses.length) put(file.addresses[0], address);
    else change(session, file.addresses, address);
    put(employee, { mobile: address.mobile });
  },
  personAddressChange({ address }, session) {
    const { employee, file } = findPerson(session, address.pid);
    change(session, file.addresses, address, { mobile: employee.mobile });
    put(employee, { mobile: address.mobile });
  },
  personPhysiologyAdd: ({ physiology }, session) =>
    change(session, findPerson(session, physiology.pid).file.physiologies, physiology),
  personPhysiologyUpdate: ({ physiology }, session) =>
    put(findIn(findPerson(session, physiology.pid).file.physiologies, physiology.id), physiology),
  personPhysiologyChange: ({ physiology }, session) =>
    change(session, findPerson(session, physiology.pid).file.physiologies, physiology),
  personEduAdd: ({ pid, edu }, session) =>
    void findPerson(session, pid).file.edus.unshift({ ...edu, pid, id: session.company.newId() }),
  personEduUpdate: ({ pid, edu }, session) => put(findIn(findPerson(session, pid).file.edus, edu.id), edu),
  personLinkmanGet({ id }, session) {
    const owner = ownerOf(session, ({ linkmen }) => linkmen, id);
    return joinNames(findIn(findPerson(session, owner?.pid).file.linkmen, id));
  },
  personLinkmanAdd({ pid, linkman }, session) {
    const { newId } = session.company;
    findPerson(session, pid).file.linkmen.unshift({ ...linkman, pid: newId(), id: newId() });
  },
  personLinkmanUpdate: ({ pid, linkman }, session) =>
    put(findIn(findPerson(session, pid).file.linkmen, linkman.id), linkman),
  personBankAcountAdd: ({ pid, bankAccount }, session) =>
    void findPerson(session, pid).file.accounts.push({
      ...bankAccount,
      id: session.company.newId(),
      isPrimary: 0,
    }),
  personBankAcountUpdate: ({ bankAccount }, session) =>
    put(findIn(findPerson(session, bankAccount.pid).file.accounts, bankAccount.id), bankAccount),
  personBasicChangeBack({ pid }, session) {
    const { employee, file } = findPerson(session, pid);
    changeBack(file.basics);
    rename(session, employee, file.basics[0]);
  },
  personAddressChangeBack({ pid }, session) {
    const { employee, file } = findPerson(session, pid);
    changeBack(file.addresses);
    put(employee, { mobile: file.addresses[0].mobile ?? employee.mobile });
  },
  personPhysiologyChangeBack: ({ pid }, session) => changeBack(findPerson(session, pid).file.physiologies),
  personDeleteHistoryBasic: ({ pid, recId }, session) =>
    drop(findPerson(session, pid).file.basics, ({ id, dateTo }) => id === String(recId) && Boolean(dateTo)),
  personEduDelete: ({ pid, eduId }, session) =>
    drop(findPerson(session, pid).file.edus, ({ id }) => id === String(eduId)),
  personLinkmanDelete: ({ pid, linkmanPid }, session) =>
    drop(findPerson(session, pid).file.linkmen, (linkman) => linkman.pid === String(linkmanPid)),
  personBankAcountDelete({ bankAccountId }, session) {
    const owner = ownerOf(session, ({ accounts }) => accounts, bankAccountId);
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
