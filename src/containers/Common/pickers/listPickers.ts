import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { DicRow } from '@vorund/korvo-basic-model/lib/records/dictionary';
import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { Json } from '@vorund/korvo-util';
import { answerOf, read, readOrKept, readQuietly } from '../../../helpers/read';
import type { ListPickerParams } from '../../../navigation/params/pickers';
import { defineListPicker } from './defineListPicker';
import { facilityIcon } from './facilityKinds';
import { limit, orNone } from './offers';
import type { ListPicker } from './SelectList';

type Params = ListPickerParams;
type Row<N extends keyof Params> = NonNullable<Parameters<NonNullable<Params[N]['onDone']>>[0]>;

const PROVINCE_TYPES = [12, 20, 21, 22, 23];

/** An employee has this role without being given it. */
const EMPLOYEE_ROLE = 2;

/** Pickers that are one list with other words. */
export const listPickers: { [N in keyof Params]: ListPicker<Params[N], Row<N>> } = {
  DicSelectModal: {
    load: async ({ sessionId, tableName, ...limits }) =>
      tableName ? limit(await read(basic.basicListDicIdName({ sessionId, tableName })), limits) : [],
  },
  CodeSelectModal: {
    load: async ({ sessionId, tableName, allowNull, ...limits }) => {
      const rows = tableName ? await read<DicRow>(basic.basicListCodeIdName({ sessionId, tableName })) : [];
      return orNone(limit(rows, limits), allowNull);
    },
  },
  CodeTmAskReasonSelectModal: {
    load: async ({ sessionId, askTypeId, tmTypeId, allowNull, ...limits }) => {
      const rows = askTypeId
        ? await read(basic.basicDicCodeTimeAskReasonListGet({ sessionId, askTypeId, tmTypeId }))
        : [];
      const ofKind = rows?.filter((reason) => reason.askTypeId === askTypeId);
      return orNone<Row<'CodeTmAskReasonSelectModal'>>(limit(ofKind, limits), allowNull);
    },
  },
  CodeRatingModelRateModal: {
    title: '选择级别',
    load: async ({ sessionId, code, ...limits }) =>
      limit(await readQuietly(hr.systemCodeRatingModelRateListGet({ sessionId, code })), limits),
  },
  IdTypeSelectModal: {
    load: async ({ sessionId, ...limits }) =>
      limit(await read(basic.basicDicIdTypesGet({ sessionId })), limits),
  },
  TypeSelectModal: {
    load: async ({ dataSource, loading, allowNull, showKey, ...limits }) =>
      loading === true
        ? new Promise<never>(() => {})
        : orNone<Json>(limit(dataSource ?? [], limits), allowNull, showKey),
    label: (row, { showKey = 'name' }) => row[showKey],
  },
  TimeTypeSelectModal: {
    confirmsNothing: true,
    load: async ({ sessionId, categoryIds = [] }) => {
      const types = await read(time.timeSetupTimeTypeListGet({ sessionId }));
      return types?.filter(
        ({ categoryId, nonRef }) =>
          nonRef !== 1 && (categoryIds.length === 0 || categoryIds.some((id) => id === categoryId)),
      );
    },
  },
  FacilityTypeSelectModal: {
    title: '选择类型',
    load: async ({ sessionId, ...limits }) =>
      limit(await read(basic.basicListDicIdName({ sessionId, tableName: 'dic_facility_type' })), limits),
    icon: ({ id }) => facilityIcon(id),
  },
  CountrySelectModal: {
    title: '选择国家',
    load: ({ sessionId }) => read(basic.basicDicRowsGet({ sessionId, tableName: 'dic_country_region' })),
  },
  ProvinceSelectModal: {
    title: '选择省份',
    load: ({ sessionId }) => read(basic.basicRegionListGet({ sessionId, regionTypeIds: PROVINCE_TYPES })),
  },
  CitySelectModal: {
    title: '选择市/区',
    load: ({ sessionId, provinceId }) =>
      readQuietly(basic.basicRegionChildListGet({ sessionId, regionId: provinceId })),
  },
  CountySelectModal: {
    title: '选择县区',
    load: ({ sessionId, cityId }) =>
      readQuietly(basic.basicRegionChildListGet({ sessionId, regionId: cityId })),
  },
  JobSelectModal: {
    confirmsNothing: true,
    load: ({ sessionId }) => readOrKept(hr.jobList({ sessionId }), ({ job }) => job.jobList),
    key: ({ jobId }) => jobId,
  },
  PosSelectModal: {
    confirmsNothing: true,
    load: ({ sessionId }) => readOrKept(hr.posList({ sessionId }), ({ pos }) => pos.posList),
    key: ({ posId }) => posId,
  },
  GradeSelectModal: {
    confirmsNothing: true,
    load: ({ sessionId }) => readOrKept(hr.gradeList({ sessionId }), ({ grade }) => grade.gradeList),
    begin: ({ value }) => (value == null ? undefined : { id: value }),
  },
  LocSelectModal: {
    confirmsNothing: true,
    load: ({ sessionId }) =>
      readOrKept(hr.systemLocationList({ sessionId }), ({ system }) => system.locationList),
  },
  UserSelectModal: {
    title: ({ title }) => title || '选择用户',
    load: ({ sessionId }) => readOrKept(hr.systemUserList({ sessionId }), ({ system }) => system.userList),
    label: ({ fullName }) => fullName,
  },
  UserRoleSelectModal: {
    confirmsNothing: true,
    load: async ({ sessionId, value }) => {
      const roles = await readOrKept(hr.systemRoleList({ sessionId }), ({ system }) => system.roleList);
      return roles?.filter(({ id }) => id !== EMPLOYEE_ROLE && !value?.includes(id));
    },
    begin: () => undefined,
  },
  PayMonthListModal: {
    confirmsNothing: true,
    load: async ({ sessionId }) => {
      const months = await answerOf(payroll.payOrgPayMonthListGet({ sessionId, effectDate: null }));
      return months === undefined ? undefined : [months ?? []].flat().reverse();
    },
    label: ({ year, seqInYear }) => `${year}年${seqInYear}月`,
    key: ({ year, seqInYear, selectedYear = year, selectedMonth = seqInYear }) =>
      `${selectedYear}-${selectedMonth}`,
  },
};

export const listPickerScreen = (name: keyof Params) => defineListPicker(listPickers[name] as never);
