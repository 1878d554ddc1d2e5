/**
 * Who can sign in. The first seven digits of a mobile number say who it is, the last four choose the company: people
 * whose numbers end alike are colleagues, and every other ending is a company of its own that nobody has touched yet.
 */
export const PEOPLE = {
  employee: { head: '1380000', label: '员工 · one company, one role' },
  manager: { head: '1330000', label: '部门经理 · decides what the employee asks for' },
  administrator: { head: '1390000', label: '管理员 · every right, every product' },
  groupOfficer: { head: '1320000', label: '集团人事专员 · keeps the records of 5,000 people' },
  several: { head: '1370000', label: '两个企业，各两个角色 · two companies, two roles in each' },
  invited: { head: '1360000', label: '一个企业邀请 · one invitation' },
  invitedTwice: { head: '1350000', label: '两个企业邀请 · two invitations' },
  newcomer: { head: '1340000', label: '未加入企业 · no company yet' },
} as const;

export type Person = keyof typeof PEOPLE;

export const mobileOf = (person: Person, lastFour = '0001') => PEOPLE[person].head + lastFour;

/** What the start command prints. */
export const signInNumbers = (Object.keys(PEOPLE) as Person[]).map((person) => ({
  mobile: mobileOf(person),
  label: PEOPLE[person].label,
}));
