import type { Session } from '@vorund/korvo-basic-model/lib/records/session';
import type { ScheduleLine } from '@vorund/korvo-exp-model/lib/records/schedule';
import { StyleSheet } from 'react-native';
import { v4 as uuid } from 'uuid';
import { type ChosenRow, choiceOf, membersOf } from '../../components/form/choices';
import { FormFieldRow } from '../../components/form/FormFieldRow';
import type { FormTable } from '../../components/form/formTable';
import { partRows } from '../../components/form/partRows';
import { RemovableHeading } from '../../components/form/RemovableHeading';
import { Divider } from '../../components/Spacers';
import { TextButton } from '../../components/TextButton';
import { fromDictionary } from '../../navigation/fromDictionary';
import { pick } from '../../navigation/pick';
import { facilityIcon, facilityKind } from './facilityKinds';
import { companyDefaultCity, endOn, isHotel, nightsOf, startOn } from './scheduleLines';

/** A form holds the lines of a travel schedule. */
export interface ScheduleFields {
  scheduleLines: ScheduleLine[];
}

type Company = Session['company'];

/** Edits a travel schedule. The lines are completed when they are sent. Its last one goes only where it `mayBeEmpty`. */
export const travelScheduleRows = (
  lines: ScheduleLine[],
  company: Company,
  { mayBeEmpty = false } = {},
): FormTable<ScheduleFields> => [
  ...lines.flatMap((line, place): FormTable<ScheduleFields> => {
    const title = `行程明细#${place + 1}`;
    const part = line._uid ?? line.id;
    const others = lines.filter((one) => one !== line);
    return [
      <Divider key={`above ${part}`} />,
      {
        row: 'own',
        field: 'scheduleLines',
        part,
        title,
        draw: ({ onChange }) => (
          <RemovableHeading
            title={title}
            onRemove={mayBeEmpty || others.length > 0 ? () => onChange(others) : undefined}
          />
        ),
      },
      ...partRows({
        field: 'scheduleLines',
        part,
        // Whoever chooses no other city sets out from the company's.
        values: {
          ...line,
          ...membersOf('fromCity', choiceOf(line, 'fromCity') ?? companyDefaultCity(company)),
        },
        rows: rowsOfLine(line, title),
        put: (patch) => lines.map((one) => (one === line ? { ...line, ...patch } : one)),
      }),
    ];
  }),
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

const pickCity = (value: ChosenRow | null) => pick('RegionSelectModal', { value });

function rowsOfLine(line: ScheduleLine, name: string): FormTable<ScheduleLine> {
  const { facilityTypeId, startTime } = line;
  const kind = facilityKind(facilityTypeId);
  const Icon = facilityIcon(facilityTypeId);
  const titled = (title: string) => ({ title, required: `${name}，务必选择${title}` });
  const ofDay = { row: 'date' as const, disabled: !facilityTypeId };

  return [
    {
      row: 'named',
      field: 'facilityType',
      ...titled('类型'),
      contentIcon: facilityTypeId ? <Icon width={20} /> : undefined,
      pick: (value) => pick('FacilityTypeSelectModal', { value }),
      // Each kind of travel has classes of its own, and the nights of a stay are counted by its days.
      changes: (type) => ({
        ...membersOf('facilityType', type),
        serviceGradeId: null,
        serviceGradeName: null,
        hotelNight: undefined,
      }),
    },
    {
      ...ofDay,
      field: 'startTime',
      ...titled('开始日期'),
      changes: (day) => (day ? startOn(line, day) : undefined),
    },
    {
      ...ofDay,
      field: 'endTime',
      ...titled('结束日期'),
      minDate: startTime ?? undefined,
      defaultDate: startTime ?? undefined,
      changes: (day) => (day ? endOn(line, day) : undefined),
    },
    kind?.grade && {
      row: 'named',
      field: 'serviceGrade',
      ...titled(kind.grade.title),
      pick: fromDictionary('dic_service_grade', `选择${kind.grade.title}`, kind.grade.ids),
    },
    kind && !isHotel(line) && { row: 'named', field: 'fromCity', ...titled('出发城市'), pick: pickCity },
    kind && { row: 'named', field: 'toCity', ...titled(isHotel(line) ? '城市' : '目的城市'), pick: pickCity },
    isHotel(line) && <FormFieldRow key="nights" title="夜数" value={nightsOf(line) ?? 0} />,
  ];
}

const styles = StyleSheet.create({ add: { textAlign: 'center' } });
