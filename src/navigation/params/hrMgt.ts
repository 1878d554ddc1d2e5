import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { EnoBasic, PastBasic } from '@vorund/korvo-hr-model/lib/records/eno';
import type { PersonTax } from '@vorund/korvo-hr-model/lib/records/person';
import type { ProfileEntry } from '@vorund/korvo-hr-model/lib/records/profile';
import type { EnoSalary } from '@vorund/korvo-hr-model/lib/records/salary';
import type { Id } from '@vorund/korvo-util';
import type { EmploymentRecord } from './my';
import type { DatedEditor } from './organisation';

/** One of the employees of the list. */
interface Listed {
  person: Employee;
}

export type HrMgtParams = {
  HrMgt: undefined;
  Employee: undefined;
  Person: Listed;
  PersonAdd: undefined;
  PnoEdit: { pid?: Id; pno?: string };
  PersonPnoEdit: Listed;
  PersonUserRole: Listed;
  PersonTaxRelated: Listed;
  /** As it stands on a day, or today. */
  PersonTaxRelatedEdit: Listed & { personTaxRelated: PersonTax; effectDate?: string };
  EnoGeneralHistory: EmploymentRecord;
  EnoGeneralHistoryEdit: DatedEditor<EnoBasic>;
  EnoGeneralHistoryDetail: { item: { basic: PastBasic } };
  EnoSalaryRatified: EmploymentRecord;
  EnoSalaryRatifiedEdit: DatedEditor<EnoSalary>;
  PersonProfile: Listed;
  PersonProfileEdu: Listed & { title?: string };
  PersonProfileEduEdit: Listed & { entry: ProfileEntry; objectTypeId: string };
};
