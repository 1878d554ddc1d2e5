import { mobileOf, PEOPLE } from '../people';
import { Refusal } from '../refusal';
import { seatCast } from './cast';
import { type Company, type Employee, foundCompany } from './company';
import { addHistory } from './history';
import { openBranches, staffCompany, staffGroup } from './staffCompany';

/** An account of the platform. Which companies it belongs to is told by their employees. */
export interface User {
  userId: string;
  mobile: string;
  fullname: string;
  loginWays: string[];
  avatarFileId?: string;
  world: World;
}

export interface Invitation {
  id: string;
  company: Company;
  mobile: string;
  inviteeFullname: string;
}

/** Companies that know each other, and everyone who can sign in to them. */
export interface World {
  companies: Company[];
  invitations: Invitation[];
}

const GROUP = 90;

const worlds = new Map<string, World>();
const users = new Map<string, User>();

function worldOf(lastFour: string): World {
  let world = worlds.get(lastFour);
  if (!world) {
    world = createWorld(lastFour);
    worlds.set(lastFour, world);
  }
  return world;
}

/** The account of a mobile number, opened when the number is first seen. */
export function userOf(mobile: string, world = worldOfMobile(mobile)): User {
  let user = users.get(mobile);
  if (!user) {
    if (mobile.startsWith(PEOPLE.groupOfficer.head)) foundGroup(world, mobile);
    const employments = world.companies.flatMap(({ employees }) =>
      employees.filter((one) => one.mobile === mobile),
    );
    user = {
      userId: employments[0]?.userId || String(80000 + users.size),
      mobile,
      fullname: employments[0]?.fullname ?? '',
      loginWays: ['wechat'],
      world,
    };
    // Some had work here before they had an account.
    for (const employment of employments) employment.userId = user.userId;
    users.set(mobile, user);
  }
  return user;
}

/** Unlike `userOf`, this opens no account for the number. */
export const worldOfMobile = (mobile: string) => users.get(mobile)?.world ?? worldOf(mobile.slice(-4));

/** The picture that an employee has given the account. */
export const avatarIdOf = ({ mobile }: Employee) => users.get(mobile)?.avatarFileId;

const employmentsOf = ({ userId, world }: User) =>
  world.companies.flatMap(({ employees }) => employees.filter((one) => one.userId === userId));

/** The account keeps its world, though the new number may end otherwise. */
export function changeMobile(user: User, mobile: string) {
  if (users.has(mobile)) throw new Refusal('该手机号已被使用');
  users.delete(user.mobile);
  users.set(mobile, user);
  for (const known of [user, ...employmentsOf(user)]) known.mobile = mobile;
}

export const companiesOf = ({ userId, world }: User) =>
  world.companies.filter(({ employees }) => employees.some((one) => one.userId === userId));

/** A company's id begins with the four digits of its world. */
export const companyId = (world: string, number: number) =>
  world.slice(0, 4) + String(number).padStart(2, '0');

export const findWorld = (companyId: unknown) => worldOf(String(companyId).slice(0, 4));

export const findCompany = (id: unknown) =>
  findWorld(id).companies.find((company) => company.id === String(id));

/** A company so large that it is made only for who signs in to it. */
function foundGroup({ companies }: World, mobile: string) {
  const lastFour = mobile.slice(-4);
  const group = foundCompany({
    id: companyId(lastFour, GROUP),
    name: '澄湖控股集团有限公司',
    regionId: '320500',
    regTime: '2009-05-20 10:00:00',
    regUserMobile: mobile,
    completeExpenseInitSetup: 1,
  });
  staffGroup(group, mobile);
  companies.push(group);
}

function createWorld(lastFour: string): World {
  const company = (number: number, name: string, regTime: string, regionId: string) => {
    const founded = foundCompany({
      id: companyId(lastFour, number),
      name,
      regTime,
      regionId,
      regUserMobile: mobileOf('administrator', lastFour),
      completeExpenseInitSetup: 1,
    });
    staffCompany(founded, lastFour, number * 1000);
    return founded;
  };
  const main = company(1, '澄湖智能装备有限公司', '2015-03-18 09:30:00', '320500');
  const sister = company(2, '澄湖软件技术有限公司', '2019-08-06 14:12:00', '310100');
  const stranger = company(3, '远岫建筑设计有限公司', '2012-11-22 10:05:00', '330100');
  openBranches(sister);
  sister.options.pos_management_model = 1;
  seatCast([main, sister], lastFour);
  addHistory(main);

  const invite = (mobile: string, company: Company, inviteeFullname: string) => ({
    id: `${company.id}${mobile.slice(0, 3)}`,
    company,
    mobile,
    inviteeFullname,
  });
  return {
    companies: [main, sister, stranger],
    invitations: [
      invite(mobileOf('invited', lastFour), stranger, '沈嘉禾'),
      invite(mobileOf('invitedTwice', lastFour), main, '顾南星'),
      invite(mobileOf('invitedTwice', lastFour), stranger, '顾南星'),
    ],
  };
}
