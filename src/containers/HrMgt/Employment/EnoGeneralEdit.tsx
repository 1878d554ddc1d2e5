import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { EnoBasic } from '@vorund/korvo-hr-model/lib/records/eno';
import { idsAlone } from '../../../components/form/choices';
import type { FormTable } from '../../../components/form/formTable';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { getToday } from '../../../helpers/dates';
import { fromDictionary } from '../../../navigation/fromDictionary';
import type { ScreenProps } from '../../../navigation/routes';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';
import { statusText } from '../../../shared/employment/statusText';

const EARLIEST = '1800-01-01';
const WORKS = 1;
const DOES_NOT_WORK = 2;

const formOf = ({ statusId, ...basic }: EnoBasic) => ({
  workTimeTypeId: basic.workTimeTypeId,
  workTimeTypeName: basic.workTimeTypeName,
  statusId: statusId === WORKS ? WORKS : DOES_NOT_WORK,
  jobInjuryGradeId: basic.jobInjuryGradeId,
  jobInjuryGradeName: basic.jobInjuryGradeName,
  jobInjuryDate: basic.jobInjuryDate ?? null,
});

const table = (): FormTable<ReturnType<typeof formOf>> => [
  {
    row: 'named',
    field: 'workTimeType',
    title: '工时类型',
    pick: fromDictionary('dic_work_time_type', '选择工时类型'),
  },
  {
    row: 'option',
    field: 'statusId',
    title: '在职状态',
    options: [WORKS, DOES_NOT_WORK].map((value) => ({ label: statusText(value), value })),
  },
  {
    row: 'named',
    field: 'jobInjuryGrade',
    title: '工伤等级',
    pick: fromDictionary('dic_job_injury_grade', '选择工伤等级'),
  },
  {
    row: 'date',
    field: 'jobInjuryDate',
    title: '工伤日期',
    minDate: EARLIEST,
    check: (date) => (getToday().isBefore(date, 'day') ? '工伤日期须小于当前日期' : undefined),
  },
];

/** Changes how a person works, and whether. */
export default function EnoGeneralEdit({ route }: ScreenProps<'EnoGeneralEdit'>) {
  const { person, eno, enoBasic } = route.params;
  const form = useRecordForm(formOf(enoBasic), table);
  const send = useSendAndLeave();

  function save() {
    const values = form.validate();
    if (!values) return;
    const employment = { enoId: eno?.id, pid: eno?.pid, name: eno?.name, payOrgId: person?.orgId };
    const changed = { id: enoBasic.id, ...employment, ...idsAlone(values) };
    void send({ action: hr.enoBasicUpdate({ enoBasic: changed }), busy: '正在保存' });
  }

  return (
    <RecordForm form={form}>
      <SaveButton title="保存" onPress={save} />
    </RecordForm>
  );
}
