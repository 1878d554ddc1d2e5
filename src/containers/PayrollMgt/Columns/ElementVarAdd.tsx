import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { FormTable } from '../../../components/form/formTable';
import type { Option } from '../../../components/form/OptionSelectRow';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { Loaded } from '../../../components/list/Loaded';
import { showFailure } from '../../../components/toast';
import { perform } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { elementAudit, sheetAudit } from './audit';
import { columnName } from './columnName';

interface DataType {
  name: string;
  nameConcept: string;
}

const initial = {
  nameConcept: '',
  datatypeName: undefined as string | undefined,
  recurring: 0,
  entryDisabled: 0,
};

/** Adds a column to an element. */
export default function ElementVarAdd(props: ScreenProps<'ElementVarAdd'>) {
  async function load() {
    const types = await readList<DataType>({
      action: basic.basicDataTypeListGet({}),
      audit: sheetAudit(1, '获取数据类型'),
    });
    return types && { types: types.map(({ name, nameConcept }) => ({ label: nameConcept, value: name })) };
  }
  return <Loaded load={load}>{(loaded) => <Form {...props} {...loaded} />}</Loaded>;
}

function Form({ route, types }: ScreenProps<'ElementVarAdd'> & { types: Option[] }) {
  const { tableId, tableName } = route.params.element;

  const table = (): FormTable<typeof initial> => [
    { row: 'text', field: 'nameConcept', title: '项目名称：', ...columnName('请填写元素项目名称') },
    { row: 'option', field: 'datatypeName', title: '格式', required: '请选择格式', options: types },
    { row: 'flag', field: 'recurring', title: '从上期复制数据' },
    { row: 'flag', field: 'entryDisabled', title: '禁止录入' },
  ];
  const form = useRecordForm(initial, table);
  const { saveAndLeave } = useFormLeave(form, (values) =>
    perform({
      action: payroll.elementVarAdd({ elementVar: { tableId, tableName, ...values } }),
      audit: elementAudit(2, '元素项目添加'),
      busy: '正在添加',
      done: '添加成功',
      refused: () => showFailure('添加失败'),
    }),
  );
  return (
    <RecordForm form={form}>
      <SaveButton title="增加项目" onPress={saveAndLeave} />
    </RecordForm>
  );
}
