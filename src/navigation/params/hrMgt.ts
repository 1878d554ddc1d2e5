import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { PersonTax } from '@vorund/korvo-hr-model/lib/records/person';
import type { Id } from '@vorund/korvo-util';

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
  PersonUserRole: Listed;
  PersonTaxRelated: Listed;
  PersonTaxRelatedEdit: Listed & { personTaxRelated: PersonTax };
};
