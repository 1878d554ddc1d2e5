import type { Session } from '@vorund/korvo-basic-model/lib/records/session';
import * as Icons from '../../components/icons';
import { isSameId } from '../../helpers/idString';
import type { RouteName } from '../../navigation/routes';

export interface Entry {
  title: string;
  Icon: Icons.Icon;
  route: RouteName;
  params?: object;
}

/** What people do most, in reach of the first tap. */
export const SHORTCUTS: Entry[] = [
  { title: '打卡', Icon: Icons.IconTimePunch, route: 'SelfTimePunch' },
  { title: '请假', Icon: Icons.IconLeave, route: 'TimeAskPrivateLeaveApply' },
  { title: '补卡', Icon: Icons.IconPunchMend, route: 'TimeAskPunchMendApply' },
  { title: '加班', Icon: Icons.IconOvertime, route: 'TimeAskOvertimeApply' },
  { title: '因公缺勤', Icon: Icons.IconDutyLeave, route: 'TimeAskDutyLeaveApply' },
  { title: '调班', Icon: Icons.IconShiftExchange, route: 'TimeAskShiftExchangeApply' },
  { title: '调休', Icon: Icons.IconOffExchange, route: 'TimeAskOffExchangeApply' },
  { title: '通讯录', Icon: Icons.IconAddressBook, route: 'AddressBook' },
  { title: '考评打分', Icon: Icons.IconFeedback, route: 'SelfPf360dFeedback' },
];

/** An icon is filled for who has a product of the company's at hand. */
export const SELF_SERVICE: (Entry & { FilledIcon: Icons.Icon })[] = [
  {
    title: '申请',
    Icon: Icons.IconWorkApplication,
    FilledIcon: Icons.IconWorkApplicationSolid,
    route: 'Application',
  },
  {
    title: '审批',
    Icon: Icons.IconWorkApprove,
    FilledIcon: Icons.IconWorkApproveSolid,
    route: 'Approve',
  },
  {
    title: '费用发票',
    Icon: Icons.IconWorkExpenseReceipt,
    FilledIcon: Icons.IconWorkExpenseReceiptSolid,
    route: 'SelfExpReceipts',
  },
  {
    title: '费用报销',
    Icon: Icons.IconWorkExpense,
    FilledIcon: Icons.IconWorkExpenseSolid,
    route: 'SelfExp',
    params: { switchToKey: 'receipt' },
  },
  {
    title: '填报个人资料',
    Icon: Icons.IconWorkPersonalData,
    FilledIcon: Icons.IconWorkPersonalDataSolid,
    route: 'PersonalData',
  },
];

/** Each is for who has the product, or the role. */
const MANAGEMENT: (Entry & { productId?: string; roleId?: number })[] = [
  { productId: 'PERSON', title: 'ruvi', Icon: Icons.IconHrMgt, route: 'HrMgt' },
  { productId: 'PAYROLL', title: '超级工资表', Icon: Icons.IconPayrollMgt, route: 'PayMgt' },
  { productId: 'EXPENSE', title: '报销管控', Icon: Icons.IconExpMgt, route: 'ExpMgt' },
  { productId: 'TIME', title: '超级考勤', Icon: Icons.IconTimeMgt, route: 'TimeMgt' },
  { roleId: 1, title: '管理设置', Icon: Icons.IconManagementSetup, route: 'ManagementSetup' },
];

export const managementOf = (session?: Session | null): Entry[] =>
  MANAGEMENT.filter(({ productId, roleId }) =>
    productId
      ? session?.availableProducts?.some((product) => isSameId(product.productId, productId))
      : isSameId(session?.roleId, roleId),
  );
