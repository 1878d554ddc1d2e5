import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Grade } from '@vorund/korvo-hr-model/lib/records/grade';
import { askToDelete } from '../../../components/ask';
import { idsAlone } from '../../../components/form/choices';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import type { FormTable } from '../../../components/form/formTable';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { numbersUpTo } from '../../../components/form/wheelRows';
import { Loaded } from '../../../components/list/Loaded';
import { checkBy } from '../../../helpers/checkBy';
import { perform } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import { nameValidator } from '../../../helpers/validators';
import { fromCode } from '../../../navigation/fromDictionary';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { useRecordEditor } from '../useRecordEditor';

type Props = ScreenProps<'GradeEdit'>;

const SERIES = 'code_grade_series';

/** One rank. */
export default function GradeEdit(props: Props) {
  useHeader({ title: props.route.params.grade ? '编辑职级' : '添加职级' });
  const load = async () => ({
    hasSeries: Boolean((await readList(basic.basicListCodeIdName({ tableName: SERIES })))?.length),
  });
  return <Loaded load={load}>{(loaded) => <Form {...props} {...loaded} />}</Loaded>;
}

function Form({ route, hasSeries }: Props & { hasSeries: boolean }) {
  const { grade, grade_step_enable } = route.params;

  const table = ({ gradeSeriesId }: Partial<Grade>): FormTable<Partial<Grade>> => [
    {
      row: 'text',
      field: 'name',
      title: '职级名称',
      required: true,
      autoFocus: true,
      check: checkBy(nameValidator, { max: 10, known: grade?.name }),
    },
    // A grade that has one keeps it, though the others could not be read.
    (hasSeries || gradeSeriesId != null) && {
      row: 'named',
      field: 'gradeSeries',
      title: '职级序列',
      pick: fromCode(SERIES, '选择职级序列', true),
    },
    { row: 'option', field: 'levelSeq', title: '等级序号', required: true, options: numbersUpTo(20) },
    grade_step_enable === 1 && {
      row: 'option',
      field: 'maxSteps',
      title: '职阶数',
      required: true,
      options: numbersUpTo(50),
    },
    grade && <FormFieldRow key="sealed" title="封存" value={grade.timeSealed ? '是' : '否'} />,
  ];
  const { form, saveAndLeave, leave } = useRecordEditor<Partial<Grade>>({
    editor: { valuesOf: (known) => known, table, recordOf: (values) => values },
    record: grade,
    keep(values) {
      const record = { grade: { id: grade?.id, ...idsAlone(values) } };
      return grade ? hr.gradeUpdate(record) : hr.gradeAdd(record);
    },
  });

  async function remove() {
    const action = hr.gradeDelete({ gradeId: grade?.id });
    if (await perform({ action, busy: '正在删除', done: '已删除' })) await leave();
  }

  return (
    <RecordForm form={form}>
      <SaveButton title="保存" onPress={saveAndLeave} />
      {grade && <SaveButton title="删除" kind="danger" onPress={() => askToDelete(grade.name, remove)} />}
    </RecordForm>
  );
}
