import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PaySheetPeriod } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { askBefore } from '../../../components/ask';
import { noteChange } from '../../../components/list/changes';
import { showAlert } from '../../../components/showAlert';
import { showFailure, showHint } from '../../../components/toast';
import { writeAudit } from '../../../helpers/audit';
import { isSameId } from '../../../helpers/idString';
import { perform } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import { noteScreen } from '../../../navigation/navigation';
import type { Routes } from '../../../navigation/routes';
import { periodAudit } from '../audit';
import { inTurn, isWorkedOn, maySave, saveEdits, workOn } from './openSheet';

type SelectedDate = Routes['PaySheetPeriodDetail']['selectedDate'];

const OPEN = 10;
const LOCKED = 20;
const PAID = 50;

const statusOf = ({ statusId }: PaySheetPeriod) => Number(statusId ?? 0);

export const isOpen = (period: PaySheetPeriod) => statusOf(period) <= OPEN;

/** The month can only be left behind with all its sheets locked, and a locked sheet holds it. */
export const isLocked = (period: PaySheetPeriod) => statusOf(period) >= LOCKED;

const DEEDS = {
  freeze: {
    text: '冻结',
    ask: payroll.paySheetPeriodStatusCloseSet,
    busy: '正在冻结',
    done: '冻结成功',
    uiOperationId: 61,
    methodName: '薪酬表冻结',
  },
  unfreeze: {
    text: '解冻',
    ask: payroll.paySheetPeriodStatusOpenSet,
    busy: '正在解冻',
    done: '解冻成功',
    uiOperationId: 62,
    methodName: '薪酬表解冻',
  },
  pay: {
    text: '置为已支付',
    ask: payroll.paySheetPeriodStatusClosePaidSet,
    busy: '正在操作',
    done: '操作成功',
    uiOperationId: 63,
    methodName: '置为已支付',
  },
  unpay: {
    text: '置为未支付',
    ask: payroll.paySheetPeriodStatusCloseUnPaidSet,
    busy: '正在操作',
    done: '操作成功',
    uiOperationId: 3,
    methodName: '置为未支付',
  },
};
type Deed = keyof typeof DEEDS;

const remove = ({ id }: PaySheetPeriod) =>
  perform({
    action: payroll.paySheetPeriodDelete({ paySheetPeriodId: id }),
    audit: periodAudit(6, '删除薪酬表', `删除paySheetPeriodId：${id}薪酬表`),
  });

/** Only the newest month can lose a sheet, and never the default one. */
function isRemovable(period: PaySheetPeriod, date: SelectedDate, defaultPaySheetId: unknown) {
  const { selectedYear, selectedMonth, months } = date;
  const newest = months.at(-1);
  const isNewest = !newest || (newest.year === selectedYear && newest.seqInYear === selectedMonth);
  const isDefault =
    defaultPaySheetId !== null && Number(defaultPaySheetId) === Number(period.paySheetId ?? 0);
  // Any of them may be the default one while that is still being read.
  return isOpen(period) && isNewest && defaultPaySheetId !== undefined && !isDefault;
}

/** What its status allows. */
function deedsOf(period: PaySheetPeriod): Deed[] {
  if (isOpen(period)) return ['freeze'];
  return statusOf(period) < PAID ? ['unfreeze', 'pay'] : ['unpay'];
}

/**
 * Whether the sheet still allows it. If a colleague has just marked it as paid, all employees would get a second notice, or
 * the paid sheet would be open again.
 */
async function isStillAllowed(deed: Deed, { id }: PaySheetPeriod, date: SelectedDate) {
  const { selectedYear: year, selectedMonth: month } = date;
  const periods = await readList<PaySheetPeriod>(payroll.payOrgMonthPaySheetPeriodListGet({ year, month }));
  const now = periods?.find((one) => isSameId(one.id, id));
  if (now && deedsOf(now).includes(deed)) return true;
  if (!periods) return false;
  noteChange();
  showAlert('薪酬表的状态已经变化', '请核对后再操作');
  return false;
}

interface Ways {
  period: PaySheetPeriod;
  selectedDate: SelectedDate;
  defaultPaySheetId: unknown;
  /** Whether nobody is paid anything; such a sheet cannot be frozen. */
  isWorthNothing: boolean;
  setUp(readOnly: boolean): unknown;
  onChanged?(): unknown;
  onRemoved?(): unknown;
}

/** What can be done with a pay sheet of a month, for `offer`. */
export function periodOffers(ways: Ways) {
  const { period, selectedDate, defaultPaySheetId, setUp, onChanged, onRemoved } = ways;

  async function act(deed: Deed) {
    const { text, ask, busy, done, uiOperationId, methodName } = DEEDS[deed];
    const audit = periodAudit(uiOperationId, methodName, `薪酬表paySheetPeriodId：${period.id}${text}`);
    if (deed === 'freeze' && ways.isWorthNothing) {
      writeAudit(audit);
      return showFailure('应付金额不可为0');
    }
    // A second press on an old row would send all employees a second notice of their pay.
    if (isWorkedOn(period.id)) return showHint('请稍候');
    const isStillHere = noteScreen();
    if (deed === 'freeze' && !(await maySave(period.id))) return;
    await workOn(period.id, busy, async () => {
      if (!(await isStillAllowed(deed, period, selectedDate))) return onChanged?.();
      // A frozen sheet takes nothing any more, neither what is unsaved nor what is still being calculated.
      if (deed === 'freeze' && !(await saveEdits(period.id))) return;
      const action = ask({ paySheetPeriodId: period.id });
      await inTurn(period.id, () => perform({ action, audit, done, isStillHere }));
      // An answer that got lost may have changed it too.
      onChanged?.();
    });
  }

  return [
    ...deedsOf(period).map((deed) => ({ text: DEEDS[deed].text, does: () => void act(deed) })),
    { text: '设置', does: () => void setUp(!isOpen(period)) },
    isRemovable(period, selectedDate, defaultPaySheetId) && {
      text: '移除',
      isDanger: true,
      does: () =>
        askBefore('移除', period.paySheetName, async () => {
          if (await remove(period)) onRemoved?.();
        }),
    },
  ];
}
