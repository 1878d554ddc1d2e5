import type { PayMonth, PaySheetPeriod } from '@vorund/korvo-payroll-model/lib/records/paySheet';

export type PayrollMgtParams = {
  PaySheetPeriod: undefined;
  PaySheetPeriodDetail: {
    paySheetPeriod: PaySheetPeriod;
    paySheetName?: string;
    selectedDate: { selectedYear: number; selectedMonth: number; months: PayMonth[] };
    onDone?(): void;
  };
};
