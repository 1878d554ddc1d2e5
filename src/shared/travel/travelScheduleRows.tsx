import type { Session } from '@vorund/korvo-basic-model/lib/records/session';
import type { ScheduleLine } from '@vorund/korvo-exp-model/lib/records/schedule';
import { StyleSheet } from 'react-native';
import { v4 as uuid } from 'uuid';
import { type ChosenRow, choiceOf, membersOf } from '../../components/form/choices';
import { FormFieldRow } from '../../components/form/FormFieldRow';
import type { Bound, FormTable } from '../../components/form/formTable';
import { RemovableHeading } from '../../components/form/RemovableHeading';
import { Divider } from '../../components/Spacers';
import { TextButton } from '../../components/TextButton';
import { fromDictionary } from '../../navigation/fromDictionary';
import { pick } from '../../navigation/pick';
import { facilityIcon, facilityKind } from './facilityKinds';
import { companyDefaultCity, endOn, isHotel, nightsOf, startOn } from './scheduleLines';

type Choices = 'facilityType' | 'serviceGrade' | 'fromCity' | 'toCity';

/** A form holds the lines of a travel schedule, and has rows for what stands in each of them. */
export interface ScheduleFields {
  scheduleLines: ScheduleLine[];
  [line: `line#${string}`]: ScheduleLine | undefined;
  [date: `${'startTime' | 'endTime'}#${string}`]: string | null | undefined;
  [choice: `${Choices}#${string}`]: ChosenRow | null;
}

type Company = Session['company'];

const pickCity = (value: ChosenRow | null) => pick('RegionSelectModal', { value });

/** Edits a travel schedule. The lines are completed when they are sent. */
export const travelScheduleRows = (lines: ScheduleLine[], company: Company): FormTable<ScheduleFields> => [
  ...lines.flatMap((line, place) => rowsOfLine(line, `行程明细#${place + 1}`, lines, company)),
  {
    row: 'own',
    field: 'scheduleLines',
    title: '+ 添加行程明细',
    draw: ({ title, onChange }) => (
      <TextButton
        title={title}
        textStyle={styles.add}
        onPress={() => onChange([...lines, { _uid: uuid(), operation: 'ADD' }])}
      />
    ),
  },
];

function rowsOfLine(
  line: ScheduleLine,
  name: string,
  lines: ScheduleLine[],
  company: Company,
): FormTable<ScheduleFields> {
  const { _uid = line.id, startTime } = line;
  const kind = facilityKind(line.facilityTypeId);
  const grade = kind?.grade;
  const Icon = facilityIcon(line.facilityTypeId);

  const change = (patch: ScheduleLine) => ({
    scheduleLines: lines.map((one) => (one === line ? { ...line, ...patch } : one)),
  });
  const part = <F extends string>(field: F, title: string) => ({
    field: `${field}#${_uid}` as const,
    title,
    required: `${name}，务必选择${title}`,
  });
  const date = (field: 'startTime' | 'endTime', title: string, move: typeof startOn) => ({
    ...part(field, title),
    row: 'date' as const,
    value: line[field],
    disabled: !kind,
    changes: (day?: string | null) => (day ? change(move(line, day)) : undefined),
  });
  const choice = (field: Choices, title: string, open: (value: ChosenRow | null) => Promise<ChosenRow>) => ({
    ...part(field, title),
    row: 'choice' as const,
    value: choiceOf(line, field),
    pick: open,
    changes: (chosen: ChosenRow | null) => change(membersOf(field, chosen)),
  });

  return [
    <Divider key={`above#${_uid}`} />,
    {
      row: 'own',
      field: `line#${_uid}`,
      title: name,
      value: line,
      changes: () => ({ scheduleLines: lines.filter((one) => one !== line) }),
      draw: ({ onChange }: Bound<ScheduleLine | undefined>) => (
        <RemovableHeading title={name} onRemove={lines.length > 1 ? () => onChange(undefined) : undefined} />
      ),
    },
    {
      ...choice('facilityType', '类型', (value) => pick('FacilityTypeSelectModal', { value })),
      contentIcon: line.facilityTypeId ? <Icon width={20} /> : undefined,
      changes: (type: ChosenRow | null) =>
        change({
          ...membersOf('facilityType', type),
          // Each kind of travel has classes of its own.
          serviceGradeId: null,
          serviceGradeName: null,
        }),
    },
    date('startTime', '开始日期', startOn),
    {
      ...date('endTime', '结束日期', endOn),
      minDate: startTime ?? undefined,
      defaultDate: startTime ?? undefined,
    },
    grade &&
      choice(
        'serviceGrade',
        grade.title,
        fromDictionary('dic_service_grade', `选择${grade.title}`, grade.ids),
      ),
    kind &&
      !isHotel(line) && {
        ...choice('fromCity', '出发城市', pickCity),
        value: choiceOf(line, 'fromCity') ?? companyDefaultCity(company),
      },
    kind && choice('toCity', isHotel(line) ? '城市' : '目的城市', pickCity),
    isHotel(line) && <FormFieldRow key={`nights#${_uid}`} title="夜数" value={nightsOf(line) ?? 0} />,
  ];
}

const styles = StyleSheet.create({ add: { textAlign: 'center' } });
