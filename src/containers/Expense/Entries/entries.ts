import type {
  EntryColumn,
  EntryColumnName,
  EntryValues,
  ExpenseType,
} from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { Choice, Id } from '@vorund/korvo-util';
import { choiceOf, membersOf } from '../../../components/form/choices';
import { isOn } from '../../../components/form/flags';
import { dayText } from '../../../components/form/period';
import { isSameId } from '../../../helpers/idString';
import { listOf } from '../../../helpers/records';
import { isHotel, lastDayOf, nightsOf } from '../../../shared/travel/scheduleLines';
import { GRADES } from '../../../shared/travel/serviceGrades';

/** Receipts keep the region of an expense under another name than the lines of a report. */
export type Owner = 'receipt' | 'line';

export type Entries = EntryValues & Choice<'region' | 'incurredRegion'>;

type DateEntry = 'incurredDate' | 'startTime' | 'endTime';
type ChoiceEntry = 'region' | 'incurredRegion' | 'facilityType' | 'serviceGrade' | 'fromCity' | 'toCity';
type TypedEntry = 'kilometers' | 'hotelNights' | 'hotelRoomNumber' | 'comment';

type Entry = { missing: string; pickerTitle?: string } & (
  | { kind: 'date'; member: DateEntry }
  | { kind: 'choice'; member: ChoiceEntry; tableName?: string }
  | { kind: 'typed'; member: TypedEntry; isNumber?: boolean; otherwise?: number }
);

/** How what an expense type asks for is entered, and what is told when it is missing. */
const ENTRIES: Record<EntryColumnName, Entry> = {
  incurred_date: { kind: 'date', member: 'incurredDate', missing: '请选择日期' },
  incurred_region_id: { kind: 'choice', member: 'region', missing: '请选择城市' },
  start_time: { kind: 'date', member: 'startTime', missing: '请选择日期' },
  end_time: { kind: 'date', member: 'endTime', missing: '请选择日期' },
  facility_type_id: {
    kind: 'choice',
    member: 'facilityType',
    tableName: 'dic_facility_type',
    pickerTitle: '选择设施类型',
    missing: '请选择设施类型',
  },
  service_grade_id: {
    kind: 'choice',
    member: 'serviceGrade',
    tableName: 'dic_service_grade',
    pickerTitle: '选择服务等级',
    missing: '请选择服务等级',
  },
  from_city_id: { kind: 'choice', member: 'fromCity', missing: '请选择城市' },
  to_city_id: { kind: 'choice', member: 'toCity', missing: '请选择城市' },
  kilometers: { kind: 'typed', member: 'kilometers', isNumber: true, missing: '请填写公里数' },
  hotel_nights: {
    kind: 'typed',
    member: 'hotelNights',
    isNumber: true,
    otherwise: 1,
    missing: '请填写住宿夜数',
  },
  hotel_room_number: {
    kind: 'typed',
    member: 'hotelRoomNumber',
    isNumber: true,
    otherwise: 1,
    missing: '请填写房间数',
  },
  comment: { kind: 'typed', member: 'comment', missing: '请填写备注' },
};

/** A saved receipt's form says what is missing by the company's own name for it. */
export function inOwnWords({ colName, colLabel = '' }: EntryColumn): Partial<Entry> {
  const missing = `请选择${colLabel}`;
  if (colName === 'service_grade_id') return { missing, pickerTitle: colLabel };
  if (colName === 'facility_type_id') return { missing, pickerTitle: '选择设施' };
  return colName === 'incurred_date' || colName === 'start_time' ? { missing } : {};
}

/** What a type asks for, in its order. Receipts leave out what is hidden. */
export const shownEntries = (columns: EntryColumn[] | null | undefined, owner: Owner) =>
  listOf(columns)
    .filter(
      ({ colName, enabled, hide }) =>
        colName in ENTRIES && isOn(enabled) && (owner === 'line' || !isOn(hide)),
    )
    .map((column) => {
      const entry = ENTRIES[column.colName];
      if (owner === 'receipt') return { column, entry };
      if (entry.kind === 'date') return { column, entry: { ...entry, missing: '请填写日期' } };
      // In a report nobody has driven until they say so.
      if (column.colName === 'kilometers') return { column, entry: { ...entry, otherwise: 0 } };
      const isRegion = entry.kind === 'choice' && entry.member === 'region';
      return { column, entry: isRegion ? { ...entry, member: 'incurredRegion' as const } : entry };
    });

/** What an expense type asks for. */
export const columnsOf = (types: ExpenseType[], expTypeId?: Id | null) =>
  types.find(({ id }) => isSameId(id, expTypeId))?.entryCols;

/** The entries with what the company fills in for whoever leaves them out. What a form shows is what it saves. */
export function withDefaults<E extends Entries>(
  values: E,
  columns: EntryColumn[] | null | undefined,
  owner: Owner,
): E {
  const filled: Entries = { ...values };
  for (const { column, entry } of shownEntries(columns, owner)) {
    const { defaultValue: id, defaultValueName: name } = column;
    if (entry.kind === 'typed') {
      const counted = entry.member === 'hotelNights' && nightsOf(filled);
      Object.assign(filled, { [entry.member]: filled[entry.member] ?? (counted || id) ?? entry.otherwise });
    } else if (entry.kind === 'choice') {
      if (id && !choiceOf(filled, entry.member)) Object.assign(filled, membersOf(entry.member, { id, name }));
    } else {
      const lastsADay = entry.member === 'endTime' && owner === 'receipt';
      filled[entry.member] ||= (id as string) || (lastsADay ? filled.startTime : undefined);
    }
  }
  return filled as E;
}

/**
 * The entries as the service gets them, which may have given a time with a day. Who has paid for a stay has paid for a
 * night and a room at least.
 */
export function completeEntries<E extends Entries>(
  { hotelNights, hotelRoomNumber, ...others }: E,
  columns: EntryColumn[] | null | undefined,
  owner: Owner,
): E {
  const stay = {
    ...(Number(hotelNights) > 0 && { hotelNights }),
    ...(Number(hotelRoomNumber) > 0 && { hotelRoomNumber }),
  };
  const completed = withDefaults({ ...others, ...stay } as E, columns, owner);
  for (const date of ['incurredDate', 'startTime', 'endTime'] as const) {
    const day = completed[date];
    if (day) completed[date] = dayText(day);
  }
  return completed;
}

const GRADES_OF_TYPE: Record<string, string[]> = {
  1010: GRADES.plane,
  1011: GRADES.train,
  1013: GRADES.ship,
  2000: GRADES.hotel,
};

/** The classes of service that go with an expense type; all of them where it has none of its own. */
export const gradesOf = (expTypeId?: Id | null) => GRADES_OF_TYPE[String(expTypeId)];

/** A receipt ends no earlier than it starts; a stay in a hotel has an end of its own. */
export function startOn(values: Entries & { expTypeId?: Id | null }, startTime: string): Entries {
  const isStay = isHotel(values) || gradesOf(values.expTypeId) === GRADES.hotel;
  return isStay ? { startTime } : { startTime, endTime: lastDayOf(values, startTime) };
}
