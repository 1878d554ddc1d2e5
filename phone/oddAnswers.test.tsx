import { beforeAll, expect, jest, test } from '@jest/globals';
import { act, render, screen } from '@testing-library/react-native';
import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import { type Json, words } from '@vorund/korvo-util';
import { readList } from '../src/helpers/read';
import { navigation } from '../src/navigation/navigation';
import { stackOptions } from '../src/navigation/stackOptions';
import { startApp } from '../src/root/startApp';
import { openToApprove, openToRead } from '../src/shared/approval/transactions';
import { signIn } from './hand';
import { ALL_NULL, type Change, everyMember, ODDITIES } from './oddAnswers';

jest.setTimeout(3_600_000);

const LAST_YEAR = new Date().getFullYear() - 1;

/** Routes that need no parameters but whose records they show, and of which year. */
const SCREENS = words(`
  SelfTimePunch AddressBook SelfPf360dFeedback Application Approve TimeAskPrivateLeaveApply TimeAskDutyLeaveApply
  TimeAskOvertimeApply TimeAskPunchMendApply TimeAskShiftExchangeApply TimeAskOffExchangeApply
  SelfApplyBusinessTravel SelfExpenseApplyExpCashAdvance SelfExp SelfExpReportDraftModify Grade GradeEdit
  PaySheetPeriod PersonalData SelfPersonEntry AfNotify Notify PayAdvice ImailNotify ImailSend OrgSelectModal
  EmployeeSelectModal EmployeeSingleSelectModal RegionSelectModal SchoolSelectModal MajorSelectModal
  ExpenseTypeSelectModal JobSelectModal PosSelectModal GradeSelectModal LocSelectModal UserSelectModal
  UserRoleSelectModal PayMonthListModal TimeTypeSelectModal CountrySelectModal ProvinceSelectModal
  LoginSelectMyOneCompany LoginSelectMyOneRole LoginInviteList PersonalInfor PersonBasic PersonalIdentity
  PersonalAddress PersonEdu PersonalLinkman PersonalPhysiology PersonalBankAccount PersonalPicture EnoBasic
  EnoGeneral EnoEmploy EnoOrg SelfLaborContract SelfLaborContractDetail SelfPayroll SelfExpLoan
  SelfExpCashAdvanceRepay SelfExpenseLoanFLowQuery SelfExpenseSum MySmtp Feedback SelfTaxZxfjkc SelfTaxZxfjkcEntry
  SelfTaxZxfjkcLinkman SelfTaxZxfjkcChild SelfTaxZxfjkcChildEducation SelfTaxZxfjkcElderly SelfTaxZxfjkcHouseLease
  SelfTaxZxfjkcHouseLoan SelfTaxZxfjkcContinuingEducation ExpMgt ExpMonitor ExpReport TimeMgt TimeDashboard TimeSheet
  TimeSheetWorkGroup TimeSheetEno TimeSheetEnoLabel TimeQueryPunchDetail TimeQueryPunchResult TimeQueryAsk TimeSetup
  TimeSetupLocAdd TimeSetupWorkGroupShift TimeSetupWorkGroupSchedule TimeSetupWorkGroupCalendar
  Org OrgTree OrgTreeEdit Job Pos
  PayMgt PaySheetPeriodDetail PaySheetPeriodAddEno PaySheetPeriodEno
  HrMgt Employee Person PersonUserRole PersonTaxRelated PersonProfile EnoSalaryRatified EnoGeneralHistory
  EnoSalaryRatifiedEdit EnoEmployEdit EnoGeneralEdit EnoGeneralHistoryEdit EnoJobAdd EnoPosAdd EnoLocAdd
  EnoPayMethodAdd EnoOrgProportionsUpdate EnoJobProportionsUpdate EnoPosProportionsUpdate EnoLocProportionsUpdate
  OrgDetail OrgEdit OrgManagerEdit JobDetail JobEdit PosDetail PosEdit Report System PersonAdd PnoEdit
  PersonTaxRelatedEdit PersonalBasicHistory PersonalAddressEdit PersonalAddressChange PersonalAddressHistory
  PersonalBankAccountAdd PersonalBankAccountEdit PersonalBankAccountDetail PersonalIdentityEdit PersonalLinkmanAdd
  PersonalLinkmanEdit PersonalLinkmanDetail PersonEduEdit PersonalColorInfoEdit PersonalBWHInfoEdit
  PersonalBWHInfoChange PersonProfileEdu PersonHolo EnoJob EnoPos EnoReportTo EnoLoc EnoPayMethod MySetup MyAccount
  MyFullNameChange MyAccontMobile ChangeMyMobile Unbind MyCompany MyCompanyQR RegisterMyNewCompany PayReport
  SelfExpReceipts SelfExpReportDraftAdd SelfReceiptModify SelfTaxZxfjkcEntryLinkmanEdit SelfTaxZxfjkcEntryChild
  SelfTaxZxfjkcEntryChildEdit SelfTaxZxfjkcEntryChildEducation SelfTaxZxfjkcEntryChildEducationEdit
  SelfTaxZxfjkcEntryElderly SelfTaxZxfjkcEntryElderlyEdit SelfTaxZxfjkcEntryShareSupporterEdit
  SelfTaxZxfjkcEntrySupportShareEdit SelfTaxZxfjkcEntryHouseLease SelfTaxZxfjkcEntryHouseLeaseEdit
  SelfTaxZxfjkcEntryHouseLoan SelfTaxZxfjkcEntryHouseLoanEdit SelfTaxZxfjkcEntryContinuingEducation
  SelfTaxZxfjkcEntryDiplomaEducationEdit SelfTaxZxfjkcEntryQualiEducationEdit SelfPersonBasicEntry
  SelfPersonIdentityEntry SelfPersonAddressEntry SelfPersonEduEntry SelfPersonEduEntryEdit SelfPersonLinkMansEntry
  SelfPersonLinkMansDetailEntry SelfPersonLinkMansEntryEdit SelfPersonPhysiologyEntry SelfPersonPhysiologyEntryEdit
  SelfPersonBankAcountEntry SelfPersonBankAcountEntryEdit SelfPersonPictureEntry TimeQuery TimeQueryPunch
  TimeSetupWorkGroup TimeSetupWorkGroupAdd TimeSetupWorkGroupMode TimeSetupWorkGroupEnos TimeSetupWorkGroupAttend
  ManagementSetup ManagementSetupCompany LoginSearchCompany LoginRegisterCompany DicSelectModal CodeSelectModal
  CitySelectModal
`);

const blank = (value: object, names: string) => Object.fromEntries(words(names).map((name) => [name, value]));

/** What editors are opened with: nothing that has been filled in yet. */
const BLANK = {
  actionType: 'ADD',
  title: '',
  type: 'wechat',
  ...blank({}, 'enoBasic enoInstance basic birth physiology bank BankInfo linkman personIdentityInfor'),
  ...blank({}, 'personTaxRelated timeWorkGroups'),
  ...blank([], 'records assignments personLinkmanList personBankAcountList personPhysiologyList'),
};

/** What the services have answered, and which of their answers is odd. */
const answers = new Map<string, Json>();
let odd: { operation: string; change: Change } | undefined;
let running = 0;

const network = globalThis as never as { realFetch: typeof fetch };
const { realFetch } = network;
network.realFetch = async (url, init) => {
  const operation = String(url).split('/api')[1];
  // The chat asks, and waits for as long as it stands.
  if (!operation) return realFetch(url, init);
  running++;
  try {
    const response = await realFetch(url, init);
    const text = await response.text();
    if (!text.startsWith('{"code"')) return new Response(text, response);
    const answer = JSON.parse(text);
    answers.set(operation, answer.data);
    if (odd?.operation === operation) answer.data = odd.change(answer.data) ?? null;
    return new Response(JSON.stringify(answer));
  } finally {
    running--;
  }
};

Object.assign(stackOptions, { animation: 'none' });
const App = startApp();

/** The kinds and the texts of all that is drawn. */
const drawn = (node: Json): string =>
  Array.isArray(node)
    ? node.map(drawn).join(' ')
    : node?.type
      ? `<${node.type}>${drawn(node.children)}`
      : String(node ?? '');

/** Whether a text, or a 0 or NaN that was meant for no eye, stands where a phone can draw none. A browser can. */
const hasLooseText = (node: Json): boolean =>
  Array.isArray(node)
    ? node.some(hasLooseText)
    : typeof node === 'string' || (node?.type !== 'Text' && (node?.children ?? []).some(hasLooseText));

/** What is wrong with the screen in sight, once its answers have come. */
async function outcome() {
  let text = '';
  for (let quiet = 0, turn = 0; quiet < 2 && turn < 1000; turn++) {
    await act(() => new Promise<void>((resolve) => setTimeout(resolve, turn < 10 ? 5 : 30)));
    text = drawn(screen.toJSON());
    quiet = running || text.includes('<ActivityIndicator>') ? 0 : quiet + 1;
  }
  if (text.includes('出了点问题')) return 'blanks the client';
  if (text.includes('<ActivityIndicator>')) return 'waits for ever';
  if (hasLooseText(screen.toJSON())) return 'has a text outside any Text';
  return text.includes('未能显示') ? 'fails' : undefined;
}

const pause = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));

/** Goes back to the tabs, one screen after the other. Some have something to end on the service first. */
async function leave() {
  const depth = () => navigation.getRootState()?.index ?? 0;
  for (let presses = 0; depth() > 0 && presses < 10; presses++) {
    const before = depth();
    await act(async () => navigation.goBack());
    for (let turn = 0; depth() === before && turn < 20; turn++) await pause(25);
  }
  return depth() === 0;
}

/** One request of each kind, as its approver and others open it. */
async function requests() {
  const waiting = (await readList(basic.approveMySuspendedListGet())) ?? [];
  const kinds = [...new Map(waiting.map((one) => [one.transId, one])).values()];
  return kinds.flatMap((one: AfRequest): [string, () => void][] => [
    [`approving ${one.transId}`, () => openToApprove(one, () => {})],
    [`reading ${one.transId}`, () => openToRead(one, 'self-approve')],
  ]);
}

beforeAll(async () => {
  // React tells of each fault that a boundary has caught.
  for (const output of ['log', 'error'] as const) jest.spyOn(console, output).mockImplementation(() => {});
  render(<App />);
  await signIn('manager', '0002');
});

// `ODD=all` changes every single member: some thousand visits.
test('whatever a service answers, a screen can be read, tried again or left', async () => {
  const found: string[] = [];
  const tried = new Set<string>();
  const [person] = (await readList(hr.employeeList())) ?? [];
  const month = { year: LAST_YEAR, month: 12 };
  const [paySheetPeriod] = (await readList(payroll.payOrgMonthPaySheetPeriodListGet(month))) ?? [];
  const selectedDate = { selectedYear: LAST_YEAR, selectedMonth: 12, months: [] };
  const about = {
    context: 'self',
    year: LAST_YEAR,
    person,
    eno: { id: person.primaryEnoId },
    paySheetPeriod,
    selectedDate,
    payRows: [],
    employee: {},
    ...BLANK,
  };
  const openers = SCREENS.map((name): [string, () => void] => [
    name,
    () => navigation.navigate(...([name, name === 'AddressBook' ? undefined : about] as never)),
  ]);
  for (const [name, open] of [...openers, ...(await requests())]) {
    const visit = async (what: string, mayFail = false) => {
      await act(async () => open());
      const wrong = await outcome();
      if (wrong && !(mayFail && wrong === 'fails')) found.push(`${name} ${wrong} when ${what}`);
      if (!(await leave())) found.push(`${name} cannot be left when ${what}`);
    };
    answers.clear();
    await visit('all is well');
    for (const [operation, data] of [...answers]) {
      const all = process.env.ODD === 'all' ? everyMember(data) : ODDITIES;
      // What another screen makes of the same answer shows where the least is known.
      const oddities = tried.has(operation) ? [ALL_NULL] : all;
      tried.add(operation);
      for (const { what, change, mayFail } of oddities) {
        odd = { operation, change };
        await visit(`${operation} ${what}`, mayFail);
      }
      odd = undefined;
    }
  }
  expect(found).toEqual([]);
});
