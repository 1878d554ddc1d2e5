import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Job } from '@vorund/korvo-hr-model/lib/records/job';
import { type ChosenRow, idsAlone } from '../../../components/form/choices';
import { checkBy } from '../../../helpers/checkBy';
import { codeValidator, nameValidator } from '../../../helpers/validators';
import { fromCode } from '../../../navigation/fromDictionary';
import { fromUnits } from '../../../navigation/fromUnits';
import { pick } from '../../../navigation/pick';
import { type DatedKind, readVersions } from '../Dated/datedKind';
import { datedScreens } from '../Dated/datedScreens';

async function pickSupervisor(value: ChosenRow | null): Promise<ChosenRow> {
  const { primaryEnoId, fullname } = await pick('EmployeeSelectModal', {
    indexKey: 'primaryEnoId',
    allowNull: true,
    value: { primaryEnoId: value?.id ?? undefined },
  });
  return { id: primaryEnoId ?? null, name: fullname };
}

/** The service takes a level back when it gets null, and keeps it when it gets nothing. */
const sentOf = (values: Job) => ({
  domainId: 1,
  ...idsAlone(values),
  managerLevelId: values.managerLevelId ?? null,
});

const jobKind: DatedKind<Job> = {
  nameOf: () => '职位',
  read: (jobId) => readVersions(hr.jobDetail({ jobId }), hr.jobHistory({ jobId })),
  fieldsOf: () => [
    { title: '职位名称', value: 'name' },
    { title: '职位代码', value: 'code' },
    { title: '部门', value: 'orgName' },
    { title: '主管', value: 'supervisorEnoName' },
    { title: '干部层级', value: 'managerLevelName' },
  ],
  pastTitle: '停用的',
  changeBack: (jobId) => hr.jobChangeBack({ jobId }),
  editRoute: 'JobEdit',
  table: (_, known) => [
    {
      row: 'text',
      field: 'code',
      title: '职位代码',
      required: true,
      autoFocus: true,
      check: checkBy(codeValidator, { max: 5, known: known.code }),
    },
    {
      row: 'text',
      field: 'name',
      title: '职位名称',
      required: true,
      check: checkBy(nameValidator, { max: 10, known: known.name }),
    },
    { row: 'named', field: 'org', title: '部门', pick: fromUnits },
    { row: 'named', field: 'supervisorEno', title: '主管', pick: pickSupervisor },
    {
      row: 'named',
      field: 'managerLevel',
      title: '干部层级',
      pick: fromCode('code_manager_level', '选择干部层级', true),
    },
  ],
  send: {
    ADD: (values) => hr.jobAdd({ jobBasic: sentOf(values) }),
    EDIT: (values, { id, jobId, dateFrom, dateTo }) =>
      hr.jobUpdate({ jobBasic: { ...sentOf(values), id, jobId, dateFrom, dateTo } }),
    CHANGE: (values, { id, jobId }) => hr.jobChange({ jobBasic: { ...sentOf(values), id, jobId } }),
  },
  remove: { title: '彻底删除该职位', action: ({ jobId }) => hr.jobDelete({ jobId }) },
};

export const jobs = datedScreens(jobKind, 'jobId');
