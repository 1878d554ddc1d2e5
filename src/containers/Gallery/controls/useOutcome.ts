import { useEffect } from 'react';
import type { RecordFormState } from '../../../components/form/useRecordForm';
import { showAlert } from '../../../components/showAlert';

/** Gives what checks a form and shows its values, or all that is wrong with them. */
export function useOutcome<V extends object>(form: RecordFormState<V>) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the errors are told after a check, not when one is put right
  useEffect(() => {
    if (Object.keys(form.errors).length) showAlert('err', JSON.stringify(form.errors));
  }, [form.refused]);

  return () => {
    const values = form.validate();
    if (values) showAlert('Ok', JSON.stringify(values));
  };
}
