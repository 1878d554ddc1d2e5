import type { Session } from '@vorund/korvo-basic-model/lib/records/session';
import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { FormRow } from '../../../components/form/FormRow';
import type { FormTable } from '../../../components/form/formTable';
import { RadioGroup, type RadioItem } from '../../../components/form/RadioGroup';
import { pick } from '../../../navigation/pick';
import { type CompanionField, companionsRow } from '../../../shared/travel/companionsRow';
import { type ScheduleFields, travelScheduleRows } from '../../../shared/travel/travelScheduleRows';
import type { Step } from './steps';

export interface NewReportFields extends CompanionField, ScheduleFields {
  trip: 'noSchedule' | 'hasSchedule';
  travellers: 'self' | 'hasAttendees';
  /** Follows the trip until somebody writes their own. */
  purpose?: string | null;
  payee: Pick<Employee, 'pid' | 'fullname' | 'primaryEnoId'> | null;
}

const TRIPS: RadioItem[] = [
  { key: 'noSchedule', title: '无出差' },
  { key: 'hasSchedule', title: '有出差' },
];

const TRAVELLERS: RadioItem[] = [
  { key: 'self', title: '仅我本人' },
  { key: 'hasAttendees', title: '出差同行人' },
];

export const purposeOf = ({ trip, purpose }: Partial<NewReportFields>) =>
  purpose ?? (trip === 'hasSchedule' ? '出差' : '市内办事');

const radio = (title: string, items: RadioItem[]) => ({
  row: 'own' as const,
  title,
  draw: ({ value, onChange }: { value: string; onChange(value: never): void }) => (
    <FormRow title={title} stacked>
      <RadioGroup
        label={title}
        items={items}
        value={value}
        onChange={(key) => onChange(key as never)}
        style={{ paddingHorizontal: 0 }}
      />
    </FormRow>
  ),
});

/** What one step of a new report asks for. */
export function newReportRows(
  step: Step,
  fields: NewReportFields,
  total: string,
  session?: Session | null,
): FormTable<NewReportFields> {
  if (step === 'trip') return [{ ...radio('有出差吗？', TRIPS), field: 'trip' }];
  if (step === 'companions') {
    return [
      { ...radio('出差同行人', TRAVELLERS), field: 'travellers' },
      fields.travellers === 'hasAttendees' && {
        ...companionsRow('同行人', session?.pid),
        required: '必须添加至少一个同行人',
      },
    ];
  }
  if (step === 'schedule') {
    // A form has a gap above its first row already.
    const [, ...rows] = travelScheduleRows(fields.scheduleLines, session?.company);
    return rows;
  }
  return [
    {
      row: 'longText',
      field: 'purpose',
      title: '费用用途',
      required: '请填写费用用途',
      value: purposeOf(fields),
      changes: (purpose) => ({ purpose: purpose ?? '' }),
    },
    <FormFieldRow key="total" title="金额合计" value={total} />,
    {
      row: 'choice',
      field: 'payee',
      title: '收款人',
      required: '请选择收款人',
      showKey: 'fullname',
      pick: (value) => pick('EmployeeSelectModal', { indexKey: 'pid', value }),
    },
  ];
}
