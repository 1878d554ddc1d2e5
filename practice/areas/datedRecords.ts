import { capitalize } from '@vorund/korvo-util';
import type { hrApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import { type Company, type Named, nameIn } from '../world/company';
import { dicName } from '../world/dictionaries';
import type { Session } from '../world/sessions';
import { beginToday, changeBack, changeFrom, find, versionsOf } from '../world/versions';

type Body = Record<string, never>;

/** Units, jobs and positions are kept in the same way. */
const KINDS = {
  org: { what: '部门', listIn: ({ orgs }: Company): Named[] => orgs, history: 'basicHistGet' },
  job: { what: '职位', listIn: ({ jobs }: Company): Named[] => jobs, history: 'basicHistoryGet' },
  pos: { what: '岗位', listIn: ({ positions }: Company): Named[] => positions, history: 'basicHistoryGet' },
};

type Kind = keyof typeof KINDS;

/** Every version of a record with the names of what it refers to, the one in force first. */
function versions(kind: Kind, company: Company, record: Named) {
  const { orgs, jobs, employees } = company;
  return versionsOf(company, record).map(({ period, state: { id, ...state } }) => {
    const { orgId, jobId, managerLevelId, supervisorEnoId } = state as Record<string, string | undefined>;
    return {
      ...state,
      ...period,
      [`${kind}Id`]: id,
      ...(kind === 'org' && { orgTypeId: record === orgs[0] ? '0' : '1' }),
      ...(orgId && { orgName: nameIn(orgs, orgId) }),
      ...(jobId && { jobName: nameIn(jobs, jobId) }),
      ...(managerLevelId && { managerLevelName: dicName('code_manager_level', managerLevelId) }),
      ...(supervisorEnoId && {
        supervisorEnoName: employees.find(({ enoId }) => enoId === String(supervisorEnoId))?.fullname,
      }),
    };
  });
}

/** What a record keeps of what was posted: neither the ids nor the dates, which are the service's. */
function fieldsOf(kind: Kind, posted: Record<string, unknown>) {
  const { id, [`${kind}Id`]: _, domainId, dateFrom, dateTo, ...fields } = posted;
  return fields;
}

function refuseWhileInUse(company: Company, kind: Kind, { id }: Named) {
  const { orgs, positions, employees } = company;
  if (kind === 'org' && orgs.some(({ parentId }) => parentId === id))
    throw new Refusal('部门还有下级部门，不能删除');
  if (kind === 'org' && positions.some(({ orgId }) => orgId === id))
    throw new Refusal('部门还有岗位，不能删除');
  if (employees.some((employee) => employee[`${kind}Id`] === id))
    throw new Refusal(`${KINDS[kind].what}还有人员，不能删除`);
}

function operationsOf(kind: Kind) {
  const { what, listIn, history } = KINDS[kind];
  const key = `${kind}Id`;
  const meant = (id: unknown, { company }: Session) => find(listIn(company), id, what);
  const posted = (body: Body) => body[kind === 'org' && body.orgNode ? 'orgNode' : `${kind}Basic`];

  const operations: Record<string, (body: Body, session: Session) => unknown> = {
    listGet: (_, { company }) => listIn(company).map((record) => versions(kind, company, record)[0]),
    basicGet: (body, session) => versions(kind, session.company, meant(body[key], session))[0],
    [history]: (body, session) => versions(kind, session.company, meant(body[key], session)),
    add(body, { company }) {
      // A new unit stands right below the top, until somebody moves it.
      const place = kind === 'org' && { parentId: company.orgs[0].id };
      const record = { id: company.newId(), ...fieldsOf(kind, posted(body)), ...place } as Named;
      if (listIn(company).some(({ name }) => name === record.name)) throw new Refusal(`已有同名的${what}`);
      beginToday(company, record);
      listIn(company).push(record);
    },
    basicUpdate: (body, session) =>
      void Object.assign(meant(posted(body)[key], session), fieldsOf(kind, posted(body))),
    basicChange: (body, session) =>
      changeFrom(session.company, meant(posted(body)[key], session), fieldsOf(kind, posted(body))),
    basicChangeBack: (body, session) => changeBack(session.company, meant(body[key], session)),
    delete(body, session) {
      const record = meant(body[key], session);
      refuseWhileInUse(session.company, kind, record);
      const list = listIn(session.company);
      list.splice(list.indexOf(record), 1);
    },
  };
  return Object.entries(operations).map(([name, play]) => [kind + capitalize(name), play]);
}

export const datedRecords = play<typeof hrApi>(
  Object.fromEntries((Object.keys(KINDS) as Kind[]).flatMap(operationsOf)),
);
