import { EmployeeChips, type EmployeeChipsProps } from '../EmployeeChips';
import { FormRow, type FormRowProps } from './FormRow';

/** A field that holds people. */
export const PeopleRow = (props: FormRowProps & EmployeeChipsProps) => (
  <FormRow {...props} stacked>
    <EmployeeChips {...props} />
  </FormRow>
);
