import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { ChosenRow } from '../../../components/form/choices';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import type { FieldRow, FormTable } from '../../../components/form/formTable';
import { Divider } from '../../../components/Spacers';
import { idString } from '../../../helpers/idString';
import { pick } from '../../../navigation/pick';
import { GraceRow } from './GraceRow';
import { MembersRow } from './MembersRow';
import { type OptionKind, optionOf } from './options';
import { PlacesRow } from './PlacesRow';
import { hasShift, punches, type WorkGroupFields } from './workGroupFields';

type Rows = FormTable<WorkGroupFields>;

const fromOptions = (type: OptionKind, title: string) => async (value: ChosenRow | null) =>
  optionOf(type, await pick('TimeSetupWorkGroupMode', { type, title, value: value?.id }));

const name: FieldRow<WorkGroupFields> = {
  row: 'text',
  field: 'name',
  title: '上班组名',
  autoFocus: true,
};

const hours = (values: WorkGroupFields): Rows => [
  punches(values) && {
    row: 'choice',
    field: 'workMode',
    title: '上班模式',
    pick: fromOptions('WORK', '上班模式'),
  },
  hasShift(values)
    ? {
        row: 'choice',
        field: 'shift',
        title: '班次',
        pick: (value) => pick('TimeSetupWorkGroupShift', { title: '班次', value }),
      }
    : {
        row: 'choice',
        field: 'schedule',
        title: '排班表',
        pick: (value) => pick('TimeSetupWorkGroupSchedule', { title: '排班表', value }),
      },
];

const idsOf = (employees: Employee[]) => employees.map(({ primaryEnoId }) => primaryEnoId);

function without(employees: Employee[], others: Employee[]) {
  const ids = new Set(idsOf(others).map(idString));
  return employees.filter(({ primaryEnoId }) => !ids.has(idString(primaryEnoId)));
}

const people = ({ enoObjects, enoExcObjects }: WorkGroupFields): Rows => [
  <Divider key="people" />,
  {
    row: 'own',
    field: 'enoObjects',
    title: '人员',
    // A member can't be excluded at the same time.
    changes: (members) => ({ enoObjects: members, enoExcObjects: without(enoExcObjects, members) }),
    draw: (bound) => <MembersRow {...bound} />,
  },
  {
    row: 'own',
    field: 'enoExcObjects',
    title: '不包括人员',
    draw: (bound) => <MembersRow {...bound} excludeIds={idsOf(enoObjects)} />,
  },
];

const places: Rows = [
  <Divider key="places" />,
  { row: 'own', field: 'locObjects', title: '上班地点', draw: (bound) => <PlacesRow {...bound} /> },
];

const punchMethod: FieldRow<WorkGroupFields> = {
  row: 'choice',
  field: 'tcdTypeId',
  title: '打卡方式',
  pick: fromOptions('TCP', '打卡方式'),
};

export const newGroupRows = (values: WorkGroupFields): Rows => [
  name,
  {
    row: 'choice',
    field: 'reportType',
    title: '考勤类型',
    pick: fromOptions('REPORTTYPE', '上班模式'),
  },
  ...(punches(values) ? [...hours(values), ...people(values), punchMethod, ...places] : []),
];

/** How attendance is kept is settled once and for all when the group begins. */
export const groupRows = (values: WorkGroupFields): Rows => [
  name,
  <FormFieldRow key="reportType" title="考勤类型" value={values.reportType?.name ?? ''} />,
  ...hours(values),
  ...people(values),
  {
    row: 'people',
    field: 'reportTo',
    title: '汇报对象',
    idKey: 'userId',
    async pick(value) {
      const chosen = await pick('EmployeeSelectModal', {
        multiple: true,
        indexKey: 'userId',
        value,
        keepsOrder: true,
      });
      return chosen.map(({ userId, fullname }) => ({ userId, fullname }));
    },
  },
  ...(punches(values)
    ? [
        ...places,
        <Divider key="punching" />,
        {
          row: 'own',
          field: 'attendProgram',
          title: '上班违规宽限',
          draw: (bound) => <GraceRow {...bound} />,
        } satisfies FieldRow<WorkGroupFields>,
        punchMethod,
        {
          row: 'choice',
          field: 'calendar',
          title: '节假日历',
          pick: (value) => pick('TimeSetupWorkGroupCalendar', { title: '节假日历', value }),
        } satisfies FieldRow<WorkGroupFields>,
      ]
    : []),
];
