import type {
  EntryColumn,
  EntryColumnName,
  ExpenseType,
} from '@vorund/korvo-exp-model/lib/records/expenseType';

const heading = { nonRef: 1 };
const perDiem = { isPerDiem: 1 };

/** Clients draw these by their ids. */
const TYPES: [id: number, name: string, parentId?: number, more?: Partial<ExpenseType>][] = [
  [1000, '城际交通', undefined, heading],
  [1010, '飞机票', 1000],
  [1011, '火车票', 1000],
  [1012, '长途汽车票', 1000],
  [1013, '船票', 1000],
  [1020, '自驾里程', 1000],
  [1021, '过路过桥费', 1000],
  [1030, '交通保险', 1000],
  [2000, '住宿费'],
  [3000, '餐费'],
  [4000, '市内交通', undefined, heading],
  [4010, '出租车', 4000],
  [4011, '停车费', 4000],
  [4012, '燃油费', 4000],
  [4013, '公交地铁', 4000],
  [5000, '办公费', undefined, heading],
  [5010, '办公用品', 5000],
  [5011, '快递费', 5000],
  [5012, '图书资料', 5000],
  [6000, '通讯费'],
  [7000, '业务招待费'],
  [8000, '出差补贴', undefined, heading],
  [8010, '伙食补贴', 8000, perDiem],
  [8011, '市内交通补贴', 8000, perDiem],
];

type Entry = [colName: EntryColumnName, colLabel: string, more?: Partial<EntryColumn>];

const required = { notNull: 1 };
const day: Entry = ['incurred_date', '发生日期', required];
const remark: Entry = ['comment', '备注'];
const trip: Entry[] = [
  ['start_time', '出发日期', required],
  ['from_city_id', '出发城市', required],
  ['to_city_id', '到达城市', required],
];

/** What a type asks for beside the amount. The others ask for a day and a remark. */
const ENTRIES: Record<number, Entry[]> = {
  1010: [...trip, ['service_grade_id', '舱位', required], remark],
  1011: [...trip, ['service_grade_id', '席别', required], remark],
  1012: [...trip, remark],
  1013: [...trip, ['service_grade_id', '舱位'], remark],
  1020: [day, ['kilometers', '公里数', required], remark],
  2000: [
    ['incurred_region_id', '住宿城市', required],
    ['start_time', '入住日期', required],
    ['end_time', '离店日期', required],
    ['service_grade_id', '酒店星级'],
    ['hotel_nights', '住宿夜数', required],
    ['hotel_room_number', '房间数', required],
    remark,
  ],
  7000: [day, ['incurred_region_id', '招待城市', { hide: 1 }], ['comment', '招待对象', required]],
};

export const expenseTypes: ExpenseType[] = TYPES.map(([id, name, parentId, more]) => ({
  id,
  name,
  parentId,
  nonRef: 0,
  isPerDiem: 0,
  disabled: 0,
  ...more,
  entryCols: (ENTRIES[id] ?? [day, remark]).map(([colName, colLabel, rules]) => ({
    colName,
    colLabel,
    enabled: 1,
    hide: 0,
    notNull: 0,
    ...rules,
  })),
}));

export const expTypeName = (id: unknown) => expenseTypes.find((type) => String(type.id) === String(id))?.name;
