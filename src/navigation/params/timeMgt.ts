import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { Schedule, Shift } from '@vorund/korvo-time-model/lib/records/shift';
import type { GraceTimes, PunchPlace, WorkGroup } from '@vorund/korvo-time-model/lib/records/workGroup';
import type { Id } from '@vorund/korvo-util';
import type { ChosenRow } from '../../components/form/choices';

interface Titled {
  title: string;
}

type TimeSheetParams = {
  TimeMgt: undefined;
  TimeDashboard: Titled;
  TimeSheet: Titled;
  /** `objectId` names the work group. */
  TimeSheetWorkGroup: Titled & { objectId?: Id };
  TimeSheetEno: Titled & { enoId?: Id; objectId?: Id };
  /** `formalId` is the record's, and `tmTypeId` what it counts as so far. */
  TimeSheetEnoLabel: Titled & { tmTypeId?: number; formalId: Id };
  TimeQuery: Titled;
  TimeQueryPunch: Titled;
  TimeQueryPunchResult: Titled & { dateString: string };
  TimeQueryPunchDetail: Titled & { enoId?: Id };
  TimeQueryAsk: Titled;
  TimeQuerySettle: Titled;
  TimeQuerySettleResult: Titled;
  TimeQuerySettleDetail: Titled;
};

/** Hands back a choice. */
type Picker<Choice, Value = Choice | null> = Titled & { value?: Value; onDone?(choice: Choice): void };

type TimeSetupParams = {
  TimeSetup: Titled;
  /** `excludeIds` names the places that are not offered. */
  TimeSetupLocAdd: Titled & { excludeIds?: Id[]; onDone?(place: PunchPlace): void };
  TimeSetupWorkGroup: Titled & { timeWorkGroups: WorkGroup };
  TimeSetupWorkGroupAdd: Titled;
  /** How people work when `type` is absent. */
  TimeSetupWorkGroupMode: Picker<number, Id | null> & { type?: 'WORK' | 'TCP' | 'REPORTTYPE' };
  TimeSetupWorkGroupShift: Picker<Shift>;
  TimeSetupWorkGroupSchedule: Picker<Schedule>;
  TimeSetupWorkGroupCalendar: Picker<ChosenRow>;
  /** `onDone` is told every change. */
  TimeSetupWorkGroupEnos: Picker<Employee[]> & { excludeIds?: (Id | undefined)[] };
  TimeSetupWorkGroupAttend: Picker<GraceTimes, GraceTimes>;
  TimeSetupWorkGroupReportTo: Titled;
};

type ManagementSetupParams = {
  ManagementSetup: undefined;
  ManagementSetupCompany: undefined;
  ManagementSetupAuth: undefined;
  ManagementSetupCode: undefined;
  ManagementSetupPay: undefined;
  ManagementSetupExpense: undefined;
};

export type TimeMgtParams = TimeSheetParams & TimeSetupParams & ManagementSetupParams;
