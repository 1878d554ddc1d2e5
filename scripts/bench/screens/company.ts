import { payCalculator, payElements, usualPay } from '../../../practice/world/payElements';

const SURNAMES = [...'王李张刘陈杨赵黄周吴徐孙胡朱高林何郭马罗梁宋郑谢韩唐冯于董萧程曹袁邓许傅沈曾彭吕'];
const GIVEN = [...'敏静丽艳娟霞秀英玉兰桂晓燕雪梅婷丹雅琴思伟强磊军勇杰涛超刚建国志文博子轩浩然俊宇'];
const UNITS = 400;

/** 20,000 people, whose names all end alike so that the first one to appear is noticed. */
export const people = Array.from({ length: 20_000 }, (_, place) => ({
  pid: String(place),
  userId: String(place),
  pno: String(place).padStart(6, '0'),
  fullname: `${SURNAMES[(place * 7) % SURNAMES.length]}${GIVEN[(place * 13) % GIVEN.length]}明`,
  genderId: String((place % 2) + 1),
  orgId: String(place % UNITS),
}));

/** Each unit has eight below it. */
export const nodes = Array.from({ length: UNITS }, (_, place) => ({
  objectId: String(place),
  objectName: `部门${place}`,
  parentObjectId: place === 0 ? undefined : String(Math.floor((place - 1) / 8)),
}));

/** What waits for a busy manager. */
export const requests = Array.from({ length: 500 }, (_, place) => ({
  requestId: String(place),
  transId: 'TIME_ASK',
  transKeys: [{ colName: 'id', value: place }],
  subject: `${people[place].fullname}的请假申请`,
  abstractDatabase: `年休假，从3月${(place % 28) + 1}日起两天`,
  timeInsert: '2021-03-01 09:00:00',
}));

const elements = payElements();
const calculate = payCalculator(elements, undefined);

/** Everybody's pay of a month, in 60 columns. */
export const paySheet = {
  paySheetPeriod: { id: 1, statusId: 10 },
  showElements: elements,
  payRows: people.slice(0, 5000).map(({ pid, pno, fullname, orgId }, place) =>
    calculate({
      ...{ enoId: pid, pno, name: fullname, orgName: `部门${orgId}` },
      elementDatas: usualPay(place),
    }),
  ),
};

/** A report that is being written. */
export const reportOf = (expenses: number) => ({
  head: { id: expenses, purpose: '客户现场联调' },
  lines: Array.from({ length: expenses }, (_, place) => ({
    uid: String(place),
    detail: { name: '市内交通', grossAmount: 46 },
  })),
});
