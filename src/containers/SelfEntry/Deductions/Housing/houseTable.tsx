import type { HouseBuy } from '@vorund/korvo-payroll-model/lib/records/deduction';
import type { FormTable } from '../../../../components/form/formTable';
import { HeadingRow } from '../../../../components/form/HeadingRow';
import { Divider } from '../../../../components/Spacers';
import { pick } from '../../../../navigation/pick';
import { CERTIFICATES, HALVES, YES_OR_NO } from './houseOptions';
import { loanRows } from './loanRows';
import type { Loans } from './loans';

export type HouseValues = Omit<HouseBuy, 'houseRegion'> & Loans;

/** A house and its loans, to fill in. */
export const houseTable = (values: HouseValues): FormTable<HouseValues> => [
  <HeadingRow key="house" title="购房信息" />,
  {
    row: 'option',
    field: 'houseCertificateType',
    title: '证书类型',
    required: '请选择证书类型',
    options: CERTIFICATES,
  },
  { row: 'text', field: 'houseCertificateNo', title: '证书号码', required: '请填写证书号码' },
  <Divider key="above address" />,
  <HeadingRow key="address" title="房屋坐落地址" />,
  {
    row: 'named',
    field: 'houseRegion',
    title: '省市地区',
    required: '省市地区',
    pick: (value) => pick('RegionSelectModal', { value }),
  },
  { row: 'text', field: 'houseAddress', title: '详细地址', required: '请填写详细地址' },
  ...loanRows('fund', values),
  ...loanRows('bank', values),
  <Divider key="above share" />,
  <HeadingRow key="share" title="扣除比" />,
  { row: 'option', field: 'isBorrower', title: '本人是否借款', options: YES_OR_NO },
  {
    row: 'option',
    field: 'deductionRatio',
    title: '是否婚前首套贷款，且婚后分别扣除50%',
    titleWidth: '70%',
    options: HALVES,
  },
];
