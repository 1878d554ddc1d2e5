import type { RecordFormState } from '../components/form/useRecordForm';
import { useLeave } from './useLeave';

const QUESTION = { title: '是否保存？', message: '不保存将丢失编辑内容' };

/**
 * The ways out of a form. `keep` saves its values; if it gives nothing, that has failed and the form stays. Going back
 * from an edited form asks first. Gives what saves and leaves, and what leaves without asking.
 */
export function useFormLeave<V extends object>(form: RecordFormState<V>, keep: (values: V) => unknown) {
  async function save() {
    const values = form.validate();
    return values && keep(values);
  }
  return useLeave({ question: form.isEdited ? QUESTION : undefined, save });
}
