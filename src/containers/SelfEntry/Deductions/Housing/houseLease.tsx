import type { HouseLease } from '@vorund/korvo-payroll-model/lib/records/deduction';
import type { Choice } from '@vorund/korvo-util';
import { membersOf } from '../../../../components/form/choices';
import { HeadingRow } from '../../../../components/form/HeadingRow';
import { Divider } from '../../../../components/Spacers';
import { pick } from '../../../../navigation/pick';
import type { FieldGroup } from '../../../../shared/records/RecordView';
import { DeductionRow } from '../DeductionRow';
import type { DeductionRecords } from '../deductionRecords';
import { labelOf } from '../labelOf';
import { deductedMonths, lastDayAfter, monthOf, period, yearsAround } from '../periods';
import { chosenRegion, regionPath, regionText } from './regions';

const LESSORS = [
  { label: '个人', value: 1 },
  { label: '组织', value: 2 },
];

const GROUPS: FieldGroup<HouseLease>[] = [
  {
    heading: '租赁住房坐落地址',
    fields: [
      { title: '省市地区', value: ({ houseRegion }) => regionText(houseRegion) },
      { title: '详细地址', value: 'houseAddress' },
    ],
  },
  {
    heading: '住房租金支出信息',
    fields: [
      { title: '租赁期起', value: ({ leaseStartMonth }) => monthOf(leaseStartMonth) },
      { title: '租赁期止', value: ({ leaseEndMonth }) => monthOf(leaseEndMonth) },
      { title: '住房租赁合同编号', value: 'leaseContractNo' },
      { title: '类型', value: ({ lessorType }) => labelOf(LESSORS, lessorType) },
    ],
  },
  {
    heading: '工作城市信息',
    fields: [{ title: '主要工作城市', value: ({ primaryWorkRegion }) => regionText(primaryWorkRegion) }],
  },
  { fields: [{ title: '扣除月份', value: deductedMonths }] },
];

/** Both regions are choices like any other in the form. */
type Values = HouseLease & Choice<'houseRegion' | 'primaryWorkRegion'>;

/** A rented home. */
export const houseLease: DeductionRecords<HouseLease, Values> = {
  editRoute: 'SelfTaxZxfjkcEntryHouseLeaseEdit',
  detailRoute: 'SelfTaxZxfjkcEntryHouseLeaseDetail',
  hasButtons: true,
  isMadeAnew: true,
  what: '住房租金支出',
  newest: 'last',
  draw: ({ record, open }) => (
    <DeductionRow
      title={period(record.leaseStartMonth, record.leaseEndMonth, ' 至 ')}
      detail={`${regionText(record.houseRegion) ?? ''}　${record.houseAddress ?? ''}`}
      onPress={open}
    />
  ),
  groupsOf: () => GROUPS,
  editor: {
    valuesOf: (record) => ({
      ...record,
      ...membersOf('houseRegion', chosenRegion(record.houseRegionId, record.houseRegion)),
      ...membersOf('primaryWorkRegion', chosenRegion(record.primaryWorkRegionId, record.primaryWorkRegion)),
    }),
    recordOf({ houseRegionName, primaryWorkRegionName, ...values }) {
      const { houseRegionId = null, primaryWorkRegionId = null } = values;
      return {
        ...values,
        houseRegion: regionPath({ id: houseRegionId, name: houseRegionName }),
        primaryWorkRegion: regionPath({ id: primaryWorkRegionId, name: primaryWorkRegionName }),
      };
    },
    table: ({ leaseStartMonth: start }) => [
      <HeadingRow key="home" title="租赁住房坐落地址" />,
      {
        row: 'named',
        field: 'houseRegion',
        title: '省市地区',
        required: '省市地区',
        pick: (value) => pick('RegionSelectModal', { value }),
      },
      { row: 'text', field: 'houseAddress', title: '详细地址', required: '请填写详细地址' },
      <Divider key="above lease" />,
      <HeadingRow key="lease" title="住房租金支出信息" />,
      {
        row: 'date',
        field: 'leaseStartMonth',
        title: '租赁期起',
        required: '请选择租赁期起',
        ...yearsAround(),
        changes: (leaseStartMonth) => ({ leaseStartMonth, leaseEndMonth: null }),
      },
      {
        ...lastDayAfter(start, '租赁期起', '租赁期止'),
        field: 'leaseEndMonth',
        title: '租赁期止',
        required: '请选择租赁期止',
      },
      { row: 'text', field: 'leaseContractNo', title: '住房租赁合同编号' },
      {
        row: 'option',
        field: 'lessorType',
        title: '出租方类型',
        required: '请选择出租方类型',
        options: LESSORS,
      },
      <Divider key="above work" />,
      <HeadingRow key="work" title="工作城市信息" />,
      {
        row: 'named',
        field: 'primaryWorkRegion',
        title: '主要工作城市',
        required: '请填写主要工作城市',
        pick: (value) => pick('RegionSelectModal', { value }),
      },
    ],
  },
};
