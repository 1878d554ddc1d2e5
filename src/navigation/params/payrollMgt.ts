import type {
  Column,
  ElementVariable,
  PayElement,
  PayMonth,
  PayRow,
  PaySheetPeriod,
  Pipe,
} from '@vorund/korvo-payroll-model/lib/records/paySheet';
import type { Id } from '@vorund/korvo-util';

interface OfPeriod {
  paySheetPeriod: PaySheetPeriod;
}

type PaySheetParams = {
  PayMgt: undefined;
  PaySheetPeriod: undefined;
  PaySheetPeriodDetail: OfPeriod & {
    paySheetName?: string;
    /** The months with the current one last. */
    selectedDate: { selectedYear: number; selectedMonth: number; months: PayMonth[] };
  };
  PaySheetPeriodAddEno: OfPeriod;
  PaySheetPeriodEno: OfPeriod & { employee: PayRow };
  PaySheetPeriodField: OfPeriod & {
    itemField: ElementVariable;
    itemElement: PayElement;
    selectEmployee: PayRow;
  };
  PayReport: undefined;
};

/** A column of a pay sheet, and its element as the layout groups it. */
interface OfColumn {
  elementCol: Column;
  element: Column;
  readOnly: boolean;
}

type PaySheetColumnParams = {
  /** `isFromPeriod` where the sheet is not open for editing yet. */
  PaySheetCols: OfPeriod & { readOnly: boolean; isFromPeriod?: boolean };
  PaySheetCol: OfColumn & { paySheetId?: Id; paySheetPeriodId?: Id };
  /** `formulaText` is "=" and the column's expression, or empty; `pipe` has the formulas of the whole element. */
  FormulaText: Omit<OfColumn, 'elementCol'> & {
    pipe?: Pipe;
    paySheetPeriodId?: Id;
    elementId?: Id;
    elementNameConcept?: string;
    formulaText?: string;
  };
  NameConcept: OfColumn & { value?: string };
  ElementVarAdd: Pick<OfColumn, 'element'>;
  PayrollLearn: { onDone?(): void };
};

export type PayrollMgtParams = PaySheetParams & PaySheetColumnParams;
