import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PaySheetPeriod } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { showFailure } from '../../../components/toast';
import { type Performance, perform, writeAudit } from '../../../helpers/perform';

type Action = (period: PaySheetPeriod) => Promise<boolean>;

const BAND = { open: 10, frozen: 50 };

export const bandOf = ({ statusId = 0 }: PaySheetPeriod) =>
  Number(statusId) <= BAND.open ? 'open' : Number(statusId) < BAND.frozen ? 'frozen' : 'paid';

const auditOf = ({ id }: PaySheetPeriod, uiOperationId: number, methodName: string, done = methodName) => ({
  uiId: 'Std.Desktop.Payroll',
  scId: 'Std.ClassPaySheet',
  uiOperationId,
  methodName,
  content: `手机端: 薪酬表paySheetPeriodId：${id}${done}`,
});

const ask = async (performance: Performance) => Boolean(await perform(performance));

const fields = ({ id }: PaySheetPeriod) => ({ paySheetPeriodId: id });

const isWorthNothing = ({ grossEarn, payRows }: PaySheetPeriod) =>
  grossEarn === 0 || !payRows || payRows.reduce((sum, { payAmount = 0 }) => sum + payAmount, 0) === 0;

export const freeze: Action = async (period) => {
  const audit = auditOf(period, 61, '薪酬表冻结', '冻结');
  if (isWorthNothing(period)) {
    writeAudit(audit);
    showFailure('应付金额不可为0');
    return false;
  }
  return ask({ action: payroll.paySheetPeriodStatusCloseSet(fields(period)), audit, busy: '正在冻结' });
};

export const unfreeze: Action = (period) =>
  ask({
    action: payroll.paySheetPeriodStatusOpenSet(fields(period)),
    audit: auditOf(period, 62, '薪酬表解冻', '解冻'),
    busy: '正在解冻',
  });

export const setPaid: Action = (period) =>
  ask({
    action: payroll.paySheetPeriodStatusClosePaidSet(fields(period)),
    audit: auditOf(period, 63, '置为已支付'),
    busy: '正在操作',
    done: '操作成功',
  });

export const setUnpaid: Action = (period) =>
  ask({
    action: payroll.paySheetPeriodStatusCloseUnPaidSet(fields(period)),
    audit: auditOf(period, 3, '置为未支付'),
    busy: '正在操作',
    done: '操作成功',
  });
