import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import type { TravelSchedule } from '@vorund/korvo-exp-model/lib/records/schedule';
import type { TimeAsk } from '@vorund/korvo-time-model/lib/records/timeAsk';
import dayjs from 'dayjs';
import { mailboxOf } from '../chat/mailbox';
import { APPROVED, DENIED, decide, openStep } from './approvals';
import { nameAuditors } from './auditors';
import { type Company, type Employee, type FiledReport, nameIn } from './company';
import { fileDocument } from './documents';
import { beginFeedback } from './feedback';
import { jidOf } from './jid';
import { sendMail } from './mails';
import { keepReceipt, readReceipt } from './receipts';
import { draftReport, submitReport } from './reports';
import { fileTimeAsk } from './timeAsks';

const day = (offset: number) => dayjs().add(offset, 'day').format('YYYY-MM-DD');

const leave = (tmTypeId: number, from: number, days: number, description: string): Partial<TimeAsk> => ({
  askTypeId: 'PRIVATE_LEAVE',
  tmTypeId,
  description,
  workDays: days,
  leave: {
    dateFrom: day(from),
    dateTo: day(from + days - 1),
    timeLengthType: days === 1 ? 3 : 4,
    partialDaysType: 0,
  },
});

const overtime = (from: number, hours: number, description: string): Partial<TimeAsk> => ({
  askTypeId: 'OVERTIME',
  tmTypeId: 300,
  description,
  workDays: hours / 8,
  overtime: { dateFrom: day(from), dateTo: day(from), wkDayHours: hours, offDayPartialType: 0 },
});

const ANNOUNCEMENT = {
  subject: '启用手机打卡',
  content: '各位同事：即日起可以用手机打卡。请在办公区内打开定位，忘记打卡的请当天补卡。',
};

/** What colleagues of one department asked their manager for lately: some decided, some waiting. */
export function addHistory(company: Company) {
  const department = company.orgs.find(({ name }) => name === '平台开发部')?.id;
  const colleagues = company.employees.filter(({ orgId }) => orgId === department);
  const [manager, me, second, third, fourth] = colleagues;
  const ask = (
    applicant: Employee,
    daysAgo: number,
    form: Partial<TimeAsk>,
    decision?: typeof APPROVED | typeof DENIED,
  ) => {
    const { enoId, pid } = applicant;
    const { request } = fileTimeAsk(company, applicant, {
      ask: { askTypeId: 'PRIVATE_LEAVE', reasonId: null, enoId, pid, ...form },
      enoIds: form.overtime ? [enoId] : [],
      approverUserIds: [manager.userId],
      reviewerUserIds: [],
    });
    request.timeInsert = dayjs().subtract(daysAgo, 'day').format('YYYY-MM-DD HH:mm:ss');
    const requestStepId = openStep(request)?.id;
    if (decision) decide(company, manager, decision, { requestStepId, processTime: request.timeInsert });
  };
  ask(me, 45, leave(420, -40, 3, '回家探望父母'), APPROVED);
  ask(me, 12, overtime(-12, 3, '版本上线'), APPROVED);
  ask(third, 6, leave(411, -3, 2, '搬家'), DENIED);
  ask(second, 2, leave(420, 5, 2, '带孩子出游'));
  ask(fourth, 1, overtime(1, 4, '客户现场联调前的测试'));
  ask(me, 0, leave(411, 3, 1, '办理证件'));
  askForPay(company, manager, fourth);
  sendMail(company, manager, ANNOUNCEMENT, colleagues);
  beginFeedback(company, [manager, me, second, third]);

  addExpenses(company, me, second);
  company.requests.sort((one, other) => other.timeInsert.localeCompare(one.timeInsert));
  const anHourAgo = dayjs().subtract(1, 'hour').toDate();
  for (const notice of mailboxOf(jidOf(company.id)).messages) notice.time = anHourAgo;
}

/** By train, with a colleague, for two nights. */
const tripToNanjing = ({ pid, fullname }: Employee): TravelSchedule => ({
  attendees: [{ attendeeId: pid, attendeeName: fullname }],
  lines: [
    {
      id: 1,
      facilityTypeId: '1',
      facilityTypeName: '铁路',
      serviceGradeId: '12',
      serviceGradeName: '二等座',
      fromCityId: '320500',
      fromCityName: '苏州市',
      toCityId: '320100',
      toCityName: '南京市',
      startTime: day(-10),
      endTime: day(-10),
    },
    {
      id: 2,
      facilityTypeId: '9',
      facilityTypeName: '住宿',
      serviceGradeId: '73',
      serviceGradeName: '三星级',
      toCityId: '320100',
      toCityName: '南京市',
      hotelNight: 2,
      startTime: day(-10),
      endTime: day(-8),
    },
  ],
});

/** Receipts of the last weeks; reports that are decided, on their way and still being written. */
function addExpenses(company: Company, me: Employee, companion: Employee) {
  nameAuditors(company);
  const keep = (daysAgo: number, ...turns: number[]) =>
    turns.map((turn) =>
      keepReceipt(
        company,
        me,
        readReceipt(company, turn, []),
        dayjs().subtract(daysAgo, 'day').format('YYYY-MM-DD HH:mm:ss'),
      ),
    );
  const report = (purpose: string, receipts: Receipt[], schedule: TravelSchedule | null = null) =>
    draftReport(company, me, { head: { purpose }, receipts, schedule });
  const decided = (filed: FiledReport, ...decisions: (typeof APPROVED | typeof DENIED)[]) => {
    const request = submitReport(company, filed);
    request.timeInsert = filed.content.receipts?.[0].head?.timeInsert ?? request.timeInsert;
    for (const decision of decisions) {
      const step = openStep(request);
      if (step)
        decide(company, step.approver, decision, { requestStepId: step.id, processTime: request.timeInsert });
    }
  };
  decided(report('拜访苏州供应商', keep(40, 1, 2)), APPROVED, APPROVED);
  decided(report('参加行业展会', keep(25, 1, 2, 3)), APPROVED);
  decided(report('部门聚餐', keep(15, 3)), DENIED);
  submitReport(company, report('南京客户现场联调', keep(6, 1, 2, 1), tripToNanjing(companion)));
  keep(1, 3);
  keep(0, 0);
  report('部门读书会', keep(3, 3));
}

/** What the payroll officer wants of a manager: last month's pay, and more of it for somebody. */
function askForPay(company: Company, manager: Employee, deserving: Employee) {
  const { employees, positions } = company;
  const officer = employees.find(({ posId }) => nameIn(positions, posId) === '人力资源部薪酬专员') ?? manager;
  const month = dayjs().subtract(1, 'month');
  const payAsk = { paySheetName: '平台开发部工资表', year: month.year(), seqInYear: month.month() + 1 };
  const proposal = {
    name: deserving.fullname,
    reasonName: '晋升',
    dateFrom: month.add(2, 'month').startOf('month').format('YYYY-MM-DD'),
    dateTo: null,
  };
  fileDocument(
    company,
    officer,
    {
      transId: 'PAY_ASK',
      kind: '发薪申请',
      summary: `${payAsk.paySheetName} ${payAsk.year}年${payAsk.seqInYear}月`,
      content: payAsk,
    },
    [manager.userId],
  );
  fileDocument(
    company,
    officer,
    {
      transId: 'SALARY_PROPOSAL',
      kind: '薪金建议',
      summary: `${proposal.name} ${proposal.reasonName}`,
      content: proposal,
    },
    [manager.userId],
  );
}
