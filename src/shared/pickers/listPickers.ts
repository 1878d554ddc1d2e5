import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { DicRow } from '@vorund/korvo-basic-model/lib/records/dictionary';
import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PayMonth } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { Id, Json } from '@vorund/korvo-util';
import { isOn } from '../../components/form/flags';
import { isSameId } from '../../helpers/idString';
import { read, readList } from '../../helpers/read';
import type { ListPickerParams } from '../../navigation/params/pickers';
import { facilityIcon } from '../travel/facilityKinds';
import { limit, orNone } from './offers';
import type { ListPicker } from './SelectList';

type Params = ListPickerParams;
type Row<N extends keyof Params> = NonNullable<Parameters<NonNullable<Params[N]['onDone']>>[0]>;

const PROVINCE_TYPES = [12, 20, 21, 22, 23];

/** An employee has this role without being given it. */
const EMPLOYEE_ROLE = 2;

/** What is sealed is given to nobody any more, and stands only where it was given before. */
const inUse = <Row extends { id?: Id; timeSealed?: string }>(rows?: Row[], chosenId?: Id | null) =>
  rows?.filter(({ id, timeSealed }) => !timeSealed || isSameId(id, chosenId));

const monthOf = ({ year, seqInYear }: PayMonth) => Number(year) * 100 + Number(seqInYear);

/** Offers the rows of a table that the caller names. */
const ofTable = (rowsOf: typeof basic.basicListDicIdName): ListPicker<Params['DicSelectModal'], DicRow> => ({
  async load({ tableName, allowNull, ...limits }) {
    const rows = tableName ? await readList<DicRow>(rowsOf({ tableName })) : [];
    return orNone(limit(rows, limits), allowNull);
  },
});

/** Pickers that are one list with other words. */
export const listPickers: { [N in keyof Params]: ListPicker<Params[N], Row<N>> } = {
  DicSelectModal: ofTable(basic.basicListDicIdName),
  CodeSelectModal: ofTable(basic.basicListCodeIdName),
  CodeTmAskReasonSelectModal: {
    load: async ({ askTypeId, tmTypeId, allowNull, ...limits }) => {
      const rows = askTypeId
        ? await readList(basic.basicDicCodeTimeAskReasonListGet({ askTypeId, tmTypeId }))
        : [];
      const ofKind = rows?.filter((reason) => isSameId(reason.askTypeId, askTypeId));
      return orNone<Row<'CodeTmAskReasonSelectModal'>>(limit(ofKind, limits), allowNull);
    },
  },
  CodeRatingModelRateModal: {
    title: '选择级别',
    load: async ({ code, ...limits }) =>
      limit(await readList(hr.systemCodeRatingModelRateListGet({ code }), { isQuiet: true }), limits),
  },
  IdTypeSelectModal: {
    load: async (limits) => limit(await readList(basic.basicDicIdTypesGet()), limits),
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
    load: async ({ categoryIds = [] }) => {
      const types = await readList(time.timeSetupTimeTypeListGet());
      return types?.filter(
        ({ categoryId, nonRef }) =>
          !isOn(nonRef) && (categoryIds.length === 0 || categoryIds.some((id) => isSameId(id, categoryId))),
      );
    },
  },
  FacilityTypeSelectModal: {
    title: '选择类型',
    load: async (limits) =>
      limit(await readList(basic.basicListDicIdName({ tableName: 'dic_facility_type' })), limits),
    icon: ({ id }) => facilityIcon(id),
  },
  CountrySelectModal: {
    title: '选择国家',
    load: () => readList(basic.basicDicRowsGet({ tableName: 'dic_country_region' })),
  },
  ProvinceSelectModal: {
    title: '选择省份',
    load: () => readList(basic.basicRegionListGet({ regionTypeIds: PROVINCE_TYPES })),
  },
  CitySelectModal: {
    title: '选择市/区',
    load: ({ provinceId }) =>
      readList(basic.basicRegionChildListGet({ regionId: provinceId }), { isQuiet: true }),
  },
  CountySelectModal: {
    title: '选择县区',
    load: ({ cityId }) => readList(basic.basicRegionChildListGet({ regionId: cityId }), { isQuiet: true }),
  },
  JobSelectModal: {
    confirmsNothing: true,
    load: () => readList(hr.jobList(), { kept: ({ job }) => job.jobList }),
    key: ({ jobId }) => jobId,
  },
  PosSelectModal: {
    confirmsNothing: true,
    load: () => readList(hr.posList(), { kept: ({ pos }) => pos.posList }),
    key: ({ posId }) => posId,
  },
  GradeSelectModal: {
    confirmsNothing: true,
    load: async ({ value }) =>
      inUse(await readList(hr.gradeList(), { kept: ({ grade }) => grade.gradeList }), value),
    begin: ({ value }) => (value == null ? undefined : { id: value }),
  },
  LocSelectModal: {
    confirmsNothing: true,
    load: async ({ value }) =>
      inUse(
        await readList(hr.systemLocationList(), { kept: ({ system }) => system.locationList }),
        value?.id,
      ),
  },
  UserSelectModal: {
    title: '选择用户',
    load: () => readList(hr.systemUserList(), { kept: ({ system }) => system.userList }),
    label: ({ fullName }) => fullName,
  },
  UserRoleSelectModal: {
    confirmsNothing: true,
    load: async ({ value }) => {
      const roles = await readList(hr.systemRoleList(), { kept: ({ system }) => system.roleList });
      return roles?.filter(({ id }) => ![EMPLOYEE_ROLE, ...(value ?? [])].some((held) => isSameId(held, id)));
    },
    begin: () => undefined,
  },
  PayMonthListModal: {
    confirmsNothing: true,
    load: async () => {
      const answer = await read(payroll.payOrgPayMonthListGet({ effectDate: null }));
      return answer && [answer.data ?? []].flat().sort((a, b) => monthOf(b) - monthOf(a));
    },
    label: ({ year, seqInYear }) => `${year}年${seqInYear}月`,
    key: ({ year, seqInYear, selectedYear = year, selectedMonth = seqInYear }) =>
      `${selectedYear}-${selectedMonth}`,
  },
};
