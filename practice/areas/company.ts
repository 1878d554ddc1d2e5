import type { authApi } from '@vorund/korvo-ws-api';
import { play, playOpenly } from '../play';
import { Refusal } from '../refusal';
import { type Company, foundCompany, hire } from '../world/company';
import { now } from '../world/dates';
import { beginEmployment } from '../world/employmentFile';
import { findRegion } from '../world/regions';
import { ADMINISTRATOR, EMPLOYEE, type Role } from '../world/roles';
import type { Session } from '../world/sessions';
import { LOCATIONS } from '../world/staffing';
import { joinUsualHours } from '../world/workGroups';
import { companiesOf, companyId, findCompany, type Invitation, type User } from '../world/worlds';

const isFor =
  ({ user }: Session) =>
  ({ mobile }: Invitation) =>
    mobile === user.mobile;

function takeInvitation(id: unknown, session: Session): Invitation {
  const { invitations } = session.user.world;
  const place = invitations.findIndex((one) => one.id === String(id) && isFor(session)(one));
  if (place < 0) throw new Refusal('邀请已失效');
  return invitations.splice(place, 1)[0];
}

/** Whoever comes by themselves has their first day today. */
function begin(company: Company, { userId, mobile }: User, fullname: string, role: Role) {
  const since = now().slice(0, 10);
  const newcomer = hire(company, { userId, mobile, fullname, genderId: '1', roles: [role], since });
  beginEmployment(company, newcomer, since);
  return newcomer;
}

/** Invitations, and finding, joining, founding and leaving companies. */
export const company = play<typeof authApi>({
  plfuserCompanyInviteListGet: (_, session) =>
    session.user.world.invitations.filter(isFor(session)).map(({ id, company, inviteeFullname }) => ({
      id,
      companyId: company.id,
      companyName: company.name,
      inviteeFullname,
    })),
  plfuserCompanyInviteAccept({ companyInviteId }, session) {
    const { company, inviteeFullname } = takeInvitation(companyInviteId, session);
    joinUsualHours(company, begin(company, session.user, inviteeFullname, EMPLOYEE));
  },
  plfuserCompanyInviteRefuse: ({ companyInviteId }, session) => void takeInvitation(companyInviteId, session),

  plfuserSearchCompany: ({ searchText }, { user }) =>
    user.world.companies
      .filter(({ name, regUserMobile }) => name.includes(searchText) || regUserMobile === searchText)
      .map(({ id, name, regionId, regUserMobile }) => ({
        id,
        name,
        regionName: findRegion(regionId)?.name,
        regUserMobile,
      })),
  plfuserApplyCompanyJoin({ companyId, fullname }, { user }) {
    const company = findCompany(companyId);
    if (!company) throw new Refusal('该企业不存在');
    if (companiesOf(user).includes(company)) throw new Refusal('您已在该企业中');
    // Who has worked there before is let in at once.
    const former = company.employees.find(({ mobile }) => mobile === user.mobile);
    if (former) return void Object.assign(former, { userId: user.userId });
    if (company.applications.some(({ mobile }) => mobile === user.mobile)) {
      throw new Refusal('您已提交过申请，请等待企业审核');
    }
    company.applications.push({ mobile: user.mobile, fullname });
  },
  plfuserCompanyRegist({ company: { name, regUserFullname, regionId } }, { user }) {
    const { companies } = user.world;
    if (companies.some((one) => one.name === name)) throw new Refusal('该企业名称已被注册');
    const company = foundCompany({
      id: companyId(companies[0].id, companies.length + 1),
      name,
      regTime: now(),
      regionId,
      regUserMobile: user.mobile,
      completeExpenseInitSetup: 0,
    });
    companies.push(company);
    // Places are set up at a desk: one is there, so that people can punch in.
    company.locations.push({ id: company.newId(), ...LOCATIONS[0] });
    begin(company, user, regUserFullname, ADMINISTRATOR);
  },
  plfuserCompanyQuit(_, session) {
    session.me.userId = '';
    session.chosenCompany = undefined;
    session.role = undefined;
  },
});

export const companyWithoutSession = playOpenly<typeof authApi>({
  plfuserCompanyGet({ cid }) {
    const company = findCompany(cid);
    if (!company) throw new Refusal('该企业不存在');
    return { id: company.id, name: company.name, logo: null };
  },
});
