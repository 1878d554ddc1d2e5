import type { DicRow, IdType, Region, TimeAskReason } from '@vorund/korvo-basic-model/lib/records/dictionary';
import type { Role } from '@vorund/korvo-basic-model/lib/records/session';
import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { Grade } from '@vorund/korvo-hr-model/lib/records/grade';
import type { Job } from '@vorund/korvo-hr-model/lib/records/job';
import type { Pos } from '@vorund/korvo-hr-model/lib/records/pos';
import type { CompanyUser, WorkLocation } from '@vorund/korvo-hr-model/lib/records/system';
import type { PayMonth } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import type { TimeType } from '@vorund/korvo-time-model/lib/records/timeType';
import type { Id, Json } from '@vorund/korvo-util';

/** What a form's field holds: a chosen row, or as much of one as the field knows. */
type Held<Row> = { [K in keyof Row]?: Row[K] | null } | null;

interface Picker<Choice, Value = Held<NonNullable<Choice>>> {
  value?: Value;
  onDone?(choice: Choice): void;
}

type Titled<P> = P & { title?: string };

/** Ids are compared as they come, so the text "70" leaves the number 70 out. An empty list limits nothing. */
export interface Limits {
  includeIds?: Id[] | null;
  excludeIds?: Id[] | null;
}

/** With `allowNull` the list begins with "无", whose id is null. */
type OrNone<Row> = Omit<Row, 'id'> & { id: Id | null };

/** Pickers that are one list, in which a row is marked and then confirmed. Some may be confirmed without any. */
export type ListPickerParams = {
  DicSelectModal: Titled<Picker<OrNone<DicRow>>> & Limits & { tableName?: string; allowNull?: boolean };
  CodeSelectModal: Titled<Picker<OrNone<DicRow>>> & Limits & { tableName?: string; allowNull?: boolean };
  CodeTmAskReasonSelectModal: Titled<Picker<OrNone<TimeAskReason>>> &
    Limits & { askTypeId?: string; tmTypeId?: Id | null; allowNull?: boolean };
  CodeRatingModelRateModal: Picker<DicRow> & Limits & { code?: string };
  IdTypeSelectModal: Titled<Picker<IdType>> & Limits;
  TypeSelectModal: Titled<Picker<Json, Json>> &
    Limits & {
      dataSource?: object[] | null;
      /** The field that names a row; "name" when absent. */
      showKey?: string;
      /** The picker shows that it waits, for as long as it is open. */
      loading?: boolean;
      allowNull?: boolean;
    };
  TimeTypeSelectModal: Titled<Picker<TimeType | undefined>> & { categoryIds?: number[] };
  FacilityTypeSelectModal: Picker<DicRow> & Limits;
  CountrySelectModal: Picker<DicRow>;
  ProvinceSelectModal: Picker<Region>;
  CitySelectModal: Picker<Region> & { provinceId?: Id | null };
  CountySelectModal: Picker<Region> & { cityId?: Id | null };
  JobSelectModal: Titled<Picker<Job | undefined>>;
  PosSelectModal: Titled<Picker<Pos | undefined>>;
  /** Takes the id of the current grade, and gives a record of that id alone when no other is chosen. */
  GradeSelectModal: Titled<Picker<Grade | undefined, Id | null>>;
  LocSelectModal: Titled<Picker<WorkLocation | undefined>>;
  UserSelectModal: Titled<Picker<CompanyUser>>;
  /** Takes the ids of the roles that are not offered. */
  UserRoleSelectModal: Titled<Picker<Role | undefined, Id[] | null>>;
  /** Gives its `value` back, which has no `year` and no `seqInYear`, when no month is chosen. */
  PayMonthListModal: Titled<Picker<Partial<PayMonth & CurrentMonth> | undefined, CurrentMonth | null>>;
};

interface CurrentMonth {
  selectedYear?: Id;
  selectedMonth?: Id;
}

export interface OrgChoice {
  orgId?: Id;
  name?: string;
}

interface EmployeePickerOptions {
  /** The field that tells employees apart; `pid` when absent. */
  indexKey?: 'pid' | 'userId' | 'primaryEnoId';
  /** True when absent: only employees with a user account are offered. */
  excludeNonUser?: boolean;
  /** Who is left out, by the `indexKey` field. */
  excludedIdList?: (Id | null | undefined)[] | null;
}

type EmployeePicker = EmployeePickerOptions &
  (
    | (Picker<Employee> & {
        multiple?: false;
        keepsOrder?: false;
        /** Who is chosen can be taken back. Nobody is a record without members. */
        allowNull?: boolean;
      })
    | (Picker<Employee[], Held<Employee>[] | null> & {
        multiple: true;
        allowNull?: false;
        /** Those chosen before keep their places, as it matters who comes first. Else they stand as in the company's list. */
        keepsOrder?: boolean;
      })
  );

export type PickerParams = ListPickerParams & {
  DirDicSelectModal: Titled<Picker<OrNone<DicRow>>> & { tableName?: string; allowNull?: boolean };
  RegionSelectModal: Picker<Region>;
  SchoolSelectModal: Picker<DicRow>;
  MajorSelectModal: Picker<DicRow>;
  ExpenseTypeSelectModal: Titled<Picker<ExpenseType>> &
    Limits & {
      excludePerdiem?: boolean;
      /** Offers "(明细)" first, whose id is -1. */
      showCompoundExpType?: boolean;
    };
  OrgSelectModal:
    | {
        multiple?: false;
        value?: Held<OrgChoice>;
        onDone?(orgId: OrgChoice['orgId'], org: OrgChoice | undefined): void;
      }
    | {
        multiple: true;
        value?: Held<OrgChoice>[] | null;
        onDone?(orgIds: OrgChoice['orgId'][], orgs: OrgChoice[]): void;
      };
  EmployeeSelectModal: EmployeePicker;
  EmployeeSingleSelectModal: EmployeePicker;
};
