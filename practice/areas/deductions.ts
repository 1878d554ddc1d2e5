import type { DeductionCounts, Deductions } from '@vorund/korvo-payroll-model/lib/records/deduction';
import type { basicApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import { declaredBy } from '../world/deductions';
import { inAnotherOrder } from '../world/inAnotherOrder';
import type { Session } from '../world/sessions';

/** What each reading gives of a year, and what stands for nothing there. */
const READINGS: Record<string, [member: keyof Deductions, none: object]> = {
  SpouseGet: ['spouse', {}],
  ChildEducationListGet: ['znjys', []],
  ElderlyListGet: ['lrsyBsyrs', []],
  ShareSupporterListGet: ['lrsyGtsyrs', []],
  SupportShareGet: ['lrsyShare', {}],
  HouseLeaseGet: ['zfzjs', []],
  HouseBuyGet: ['dkzf', {}],
  HouseLoanListGet: ['zfdks', []],
  DiplomaEducationListGet: ['xljys', []],
  QualiEducationList: ['zyzgs', []],
};

type OfYear = { year: unknown };

const yearOf = ({ year }: OfYear, { me }: Session): Deductions => declaredBy(me).get(Number(year)) ?? {};

const readings = Object.fromEntries(
  Object.entries(READINGS).map(([name, [member, none]]) => [
    `myTaxZxfjkc${name}`,
    (asked: OfYear, session: Session) => yearOf(asked, session)[member] ?? none,
  ]),
);

/** Special deductions from the income tax, as the company has them on file. */
export const deductions = play<typeof basicApi>({
  ...readings,
  myTaxZxfjkcYearListGet: (_, { me }) => inAnotherOrder(me, [...declaredBy(me).keys()]),
  myTaxZxfjkcGet: yearOf,
  myTaxZxfjkcPersonGet(asked, session): DeductionCounts {
    const { spouse, znjys, lrsyBsyrs, zfzjs, dkzf, xljys, zyzgs } = yearOf(asked, session);
    return {
      spouseCount: spouse ? 1 : 0,
      childEduCount: znjys?.length ?? 0,
      oldCount: lrsyBsyrs?.length ?? 0,
      houseLeaseCount: zfzjs?.length ?? 0,
      buyHouseCount: dkzf ? 1 : 0,
      continueEduCount: (xljys?.length ?? 0) + (zyzgs?.length ?? 0),
    };
  },
  taxZxfjkcCopyAllFromPrevYear({ year }, { me }) {
    const declared = declaredBy(me);
    const before = declared.get(Number(year) - 1);
    if (!before) throw new Refusal('上一年度没有专项附加扣除信息');
    const inYear = (key: string, value: unknown) =>
      key.startsWith('deductMonth') ? String(value).replace(/^\d+/, String(year)) : value;
    declared.set(Number(year), JSON.parse(JSON.stringify(before), inYear));
  },
});
