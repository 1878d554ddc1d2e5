import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { FormTable } from '../../../components/form/formTable';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { perform } from '../../../helpers/perform';
import type { ScreenProps } from '../../../navigation/routes';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { elementAudit } from './audit';
import { columnName } from './columnName';

/** Renames a column. */
export default function NameConcept({ route }: ScreenProps<'NameConcept'>) {
  const { elementCol, value = '', readOnly } = route.params;
  const colId = elementCol.id;

  const table = (): FormTable<{ name: string }> => [
    {
      row: 'text',
      field: 'name',
      title: '项目名称',
      editable: !readOnly,
      autoFocus: !readOnly,
      ...columnName('请输入中文或英文,不包含数字和特殊符号'),
    },
  ];
  const form = useRecordForm({ name: value }, table);
  const { saveAndLeave } = useFormLeave(form, ({ name }) =>
    perform({
      action: payroll.elementVarRename({ colId, newName: name }),
      audit: elementAudit(1, '修改核算单元项目名称', `修改核算单元项目名称colId ${colId}, newName ${name}`),
      busy: '正在保存',
    }),
  );
  return (
    <RecordForm form={form}>{!readOnly && <SaveButton title="保存" onPress={saveAndLeave} />}</RecordForm>
  );
}
