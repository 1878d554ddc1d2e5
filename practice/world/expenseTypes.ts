import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';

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

export const expenseTypes: ExpenseType[] = TYPES.map(([id, name, parentId, more]) => ({
  id,
  name,
  parentId,
  nonRef: 0,
  isPerDiem: 0,
  disabled: 0,
  ...more,
}));

export const expTypeName = (id: unknown) => expenseTypes.find((type) => String(type.id) === String(id))?.name;
