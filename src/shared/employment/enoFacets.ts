import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { EnoAssignment } from '@vorund/korvo-hr-model/lib/records/eno';
import type { Id } from '@vorund/korvo-util';
import type { ChosenRow } from '../../components/form/choices';
import { isOn } from '../../components/form/flags';
import { showHint } from '../../components/toast';
import { today } from '../../helpers/dates';
import { isSameId } from '../../helpers/idString';
import { perform } from '../../helpers/perform';
import { listOf } from '../../helpers/records';
import { fromPositions } from '../../navigation/fromPositions';
import { fromUnits } from '../../navigation/fromUnits';
import { pick } from '../../navigation/pick';
import { isInUse } from '../records/versions';

export interface EnoFacet {
  /** In the names of its actions, and of its screens: `enoOrgList`, `EnoOrg`. */
  word: 'Org' | 'Job' | 'Pos' | 'Loc' | 'ReportTo' | 'PayMethod';
  title: string;
  /** Where the summary of an employment has it. */
  summary: 'orgs' | 'jobs' | 'poses' | 'reportTos' | 'locs' | 'payMethods';
  /** The field that says what is assigned, and the one that a change sends it in, where that differs. */
  key: keyof EnoAssignment;
  sentAs?: string;
  nameOf(row: EnoAssignment): string | undefined;
  /** What can be assigned instead of `current`, or beside the others. */
  choose(current?: ChosenRow | null): Promise<ChosenRow | null>;
  primary: string;
  /** Told where the same is added, or taken up again, while it is in force. */
  sameAdded: string;
  sameActive: string;
  leavesWhenSame?: boolean;
  /** Where several can share the cost of an employment. */
  shares?: string;
  /** Said while the service works. */
  busy: Record<'Inactive' | 'Active' | 'PrimarySet' | 'Delete', string>;
}

const busy = (primary: string, end = ''): EnoFacet['busy'] => ({
  Inactive: `正在停用${end}`,
  Active: `正在启用${end}`,
  PrimarySet: `正在置为${primary}${end}`,
  Delete: `正在删除${end}`,
});

/** Each picker has the id under a name of its own. */
function chosen<Row extends { name?: string }>(row: Row | undefined, key: keyof Row): ChosenRow | null {
  const id = row?.[key] as Id | undefined;
  return id == null ? null : { id, name: row?.name };
}

/** The six kinds of things that an employment is assigned to, each from a date on. */
export const enoFacets: Record<'org' | 'job' | 'pos' | 'reportTo' | 'loc' | 'payMethod', EnoFacet> = {
  org: {
    word: 'Org',
    title: '部门',
    summary: 'orgs',
    key: 'orgId',
    nameOf: ({ orgName }) => orgName,
    choose: fromUnits,
    primary: '主部门',
    sameAdded: '已存在相同的[雇佣号，部门]',
    sameActive: '已存在相同部门',
    shares: '修改分摊比列',
    busy: busy('主部门'),
  },
  job: {
    word: 'Job',
    title: '职位',
    summary: 'jobs',
    key: 'jobId',
    nameOf: ({ jobName }) => jobName,
    choose: async (current) =>
      chosen(
        await pick('JobSelectModal', {
          title: '选择职位',
          value: current && { jobId: current.id, name: current.name },
        }),
        'jobId',
      ),
    primary: '主职位',
    sameAdded: '已存在相同的[雇佣号，职位]',
    sameActive: '已存在相同职位',
    shares: '修改分摊比列',
    busy: busy('主职位', '...'),
  },
  pos: {
    word: 'Pos',
    title: '岗位',
    summary: 'poses',
    key: 'posId',
    nameOf: ({ posName }) => posName,
    choose: fromPositions,
    primary: '主岗位',
    sameAdded: '已存在相同的[雇佣号，岗位]',
    sameActive: '已存在相同岗位',
    leavesWhenSame: true,
    shares: '修改分摊比例',
    busy: busy('主岗位', '...'),
  },
  reportTo: {
    word: 'ReportTo',
    title: '汇报人',
    summary: 'reportTos',
    key: 'reportToPid',
    sentAs: 'reportToId',
    nameOf: ({ reportToPersonName }) => reportToPersonName,
    async choose(current) {
      const excludedIdList = current && [current.id];
      const boss = await pick('EmployeeSingleSelectModal', { excludedIdList });
      return chosen({ ...boss, name: boss.fullname }, 'pid');
    },
    primary: '主汇报人',
    sameAdded: '已存在相同的[雇佣号，汇报人]',
    sameActive: '已存在相同汇报人',
    leavesWhenSame: true,
    busy: busy('主汇报人'),
  },
  loc: {
    word: 'Loc',
    title: '地点',
    summary: 'locs',
    key: 'locId',
    nameOf: ({ locName }) => locName,
    async choose(current) {
      const place = await pick('LocSelectModal', {
        title: '选择地点',
        value: current && { id: String(current.id), name: current.name },
      });
      return chosen(place && { ...place, name: place.address || place.name }, 'id');
    },
    primary: '主地点',
    sameAdded: '已存在相同的地点',
    sameActive: '已存在相同工作地点',
    shares: '修改分摊比例',
    busy: busy('主工作地点', '...'),
  },
  payMethod: {
    word: 'PayMethod',
    title: '支付方式',
    summary: 'payMethods',
    key: 'payMethodId',
    nameOf: ({ payMethodName }) => payMethodName,
    choose: (value) => pick('DicSelectModal', { title: '选择支付方式', tableName: 'dic_pay_method', value }),
    primary: '主支付方式',
    sameAdded: '已存在相同的[雇佣号，支付方式]',
    sameActive: '已存在相同的支付方式',
    leavesWhenSame: true,
    busy: {
      ...busy('主支付方式', '...'),
      PrimarySet: '正在被置为主支付方式...',
      Delete: '正在被删除...',
    },
  },
};

/** The one that counts most among those in use. */
export const primaryOf = (rows?: EnoAssignment[] | null) =>
  listOf(rows).find((row) => isOn(row.isPrimary) && isInUse(row));

export const findSame = ({ key }: EnoFacet, rows: EnoAssignment[], id?: Id) =>
  rows.find((row) => isInUse(row) && isSameId(row[key], id));

/** The service dates a place itself. */
export const addition = ({ word, key, sentAs = key }: EnoFacet, enoId: Id | undefined, id: Id) =>
  hr[`eno${word}Add`]({ enoId, [sentAs]: id, ...(word !== 'Loc' && { effectDate: today() }) });

/** Asks what to add, and adds it unless it is there already. */
export async function chooseAndAdd(facet: EnoFacet, enoId: Id | undefined, rows: EnoAssignment[]) {
  const id = (await facet.choose())?.id;
  if (id == null) return;
  if (findSame(facet, rows, id)) return showHint(facet.sameAdded);
  await perform({ busy: '正在添加', action: addition(facet, enoId, id) });
}
