import type { Json } from '@vorund/korvo-util';
import { v4 as uuid } from 'uuid';
import { getWidthWithTitle } from './layout';

export interface ReportColumn {
  title?: string;
  width?: number;
  dataIndex: string;
  key: string;
  align: 'center';
  children?: ReportColumn[];
}

/** The grid, as the model of the reports keeps it. */
interface Grid {
  payrollReportMColumn: ReportColumn[];
  columnsWidth: number;
  payrollReportMDataSource: Json[];
  payrollReportMPersonCount: number;
}

type Amount = string | number;

/** What a record says of one column: the difference, the amount of last month and of this month. */
interface Change {
  name: string;
  nameConcept?: string;
  diffs?: Amount[];
  prevs?: Amount[];
  currs?: Amount[];
}

interface ElementChange {
  name: string;
  nameConcept?: string;
  dataColumns: Change[];
}

interface PayChange {
  pno?: string;
  name?: string;
  orgName?: string;
  sumObjectId?: unknown;
  sumObjectName?: string;
  enoCount?: Amount;
  elementDatas: ElementChange[];
}

/** A record's three rows. */
const MONTHS = [
  { month: '差异', amounts: 'diffs' },
  { month: '上月', amounts: 'prevs' },
  { month: '本月', amounts: 'currs' },
] as const;

type Month = (typeof MONTHS)[number];

const TOTAL = '合计';

/** The element that carries head counts. */
const isHeadCount = ({ name }: ElementChange) => name === 'eno';

/** Zero is shown as nothing. */
function shown(change: Change, { amounts }: Month) {
  const amount = change[amounts]?.[0];
  return Number.parseFloat(String(amount)) === 0 ? '' : amount;
}

const fixedColumn = (title: string | undefined, dataIndex: string): ReportColumn => ({
  width: 85,
  title,
  dataIndex,
  key: dataIndex,
  align: 'center',
});

const groupColumn = ({ name, nameConcept, dataColumns }: ElementChange): ReportColumn => ({
  title: nameConcept,
  dataIndex: name,
  key: name,
  align: 'center',
  children: [...dataColumns].reverse().map((column) => ({
    width: getWidthWithTitle(column.nameConcept),
    title: column.nameConcept,
    dataIndex: `${name}_${column.name}`,
    key: uuid(),
    align: 'center',
  })),
});

interface Table {
  fixed: ReportColumn[];
  group(element: ElementChange): ReportColumn;
  /** What the fixed columns show of a record in one of its rows. */
  identify(record: PayChange, month: Month): object;
}

function build<S extends Grid>(state: S, data: PayChange[] | null, { fixed, group, identify }: Table): S {
  const records = data ?? [];
  // The first record gives the columns their titles.
  const isComplete = records.every(({ elementDatas }, place) =>
    elementDatas?.every(({ dataColumns }) =>
      dataColumns?.every(({ nameConcept }) => place > 0 || nameConcept != null),
    ),
  );
  if (!isComplete) return state;

  const amountsOf = ({ elementDatas }: PayChange) => elementDatas.filter((element) => !isHeadCount(element));
  const groups = records.slice(0, 1).flatMap(amountsOf).map(group);
  const drawn = [...fixed, ...groups.flatMap(({ children = [] }) => children)];
  return {
    ...state,
    payrollReportMColumn: [...fixed, ...groups],
    columnsWidth: drawn.reduce((sum, { width = 0 }) => sum + width, 0),
    payrollReportMDataSource: records.flatMap((record) =>
      MONTHS.map((month) => ({
        ...identify(record, month),
        month: month.month,
        key: uuid(),
        ...Object.fromEntries(
          amountsOf(record).flatMap(({ name, dataColumns }) =>
            // Of two columns of one name the first counts.
            [...dataColumns].reverse().map((column) => [`${name}_${column.name}`, shown(column, month)]),
          ),
        ),
      })),
    ),
    // The total is a record too.
    payrollReportMPersonCount: Math.max(records.length - 1, 0),
  };
}

/** Turns the answers of the two pay change reports into the columns and rows of a grid. */
export const payChangeTableBuilder = {
  payChangesGetUpdate: <S extends Grid>(state: S, { data }: Json) =>
    build(state, data, {
      fixed: [
        fixedColumn('工号', 'pno'),
        fixedColumn('姓名', 'name'),
        fixedColumn('部门', 'orgName'),
        fixedColumn('月份', 'month'),
      ],
      group: (element) => ({ ...element, ...groupColumn(element) }),
      identify: ({ pno, name, orgName }) => ({
        pno: pno || TOTAL,
        name: name || TOTAL,
        orgName: orgName || TOTAL,
      }),
    }),
  payChangeSumGetUpdate: <S extends Grid>(state: S, { sumField, data }: Json) =>
    sumField
      ? build(state, data, {
          fixed: [
            fixedColumn(sumField.nameConcept, 'sumObjectName'),
            fixedColumn('月份', 'month'),
            fixedColumn('人数', 'enoCount'),
          ],
          group: groupColumn,
          identify({ sumObjectId, sumObjectName, enoCount, elementDatas }, month) {
            const counts = elementDatas.find(isHeadCount)?.dataColumns[0];
            const uncounted = month.amounts === 'diffs' ? enoCount : '-';
            return {
              sumObjectName: sumObjectId === -1 ? TOTAL : sumObjectName,
              enoCount: counts ? shown(counts, month) : uncounted,
            };
          },
        })
      : state,
};
