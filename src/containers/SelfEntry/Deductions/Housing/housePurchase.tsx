import type { HouseLoan } from '@vorund/korvo-payroll-model/lib/records/deduction';
import { getDate } from '../../../../helpers/dates';
import { listOf } from '../../../../helpers/records';
import type { HousePurchase } from '../../../../navigation/params/deductions';
import type { FieldGroup } from '../../../../shared/records/RecordView';
import type { HeldForm } from '../../Held/heldKind';
import { labelOf } from '../labelOf';
import { deductedMonths } from '../periods';
import { CERTIFICATES, HALVES, LOANS, YES_OR_NO } from './houseOptions';
import { type HouseValues, houseTable } from './houseTable';
import { loanOf } from './loans';
import { regionPath } from './regions';

const loanGroup = (loan: HouseLoan): FieldGroup<HousePurchase> => ({
  heading: labelOf(LOANS, loan.loanType) ?? '贷款',
  fields: [
    { title: '贷款银行', value: () => loan.bankTypeName },
    { title: '贷款合同编号', value: () => loan.loanContractNo },
    { title: '首次还款日期', value: () => getDate(loan.firstRepaymentDate) },
    { title: '贷款期限', value: () => loan.loanMonthes && `${loan.loanMonthes}个月` },
    { title: '扣除月份', value: () => deductedMonths(loan) },
  ],
});

/** A house that was bought with one loan or two. */
export const housePurchase: HeldForm<HousePurchase, HouseValues> = {
  editRoute: 'SelfTaxZxfjkcEntryHouseLoanEdit',
  hasButtons: true,
  isMadeAnew: true,
  none: {},
  groupsOf: ({ zfdks }) => [
    {
      heading: '购房信息',
      fields: [
        { title: '产权证明', value: ({ dkzf }) => labelOf(CERTIFICATES, dkzf?.houseCertificateType) },
        { title: '证书号码', value: ({ dkzf }) => dkzf?.houseCertificateNo },
      ],
    },
    {
      heading: '房屋坐落地址',
      fields: [
        { title: '省市地区', value: ({ dkzf }) => dkzf?.houseRegionName },
        { title: '详细地址', value: ({ dkzf }) => dkzf?.houseAddress },
      ],
    },
    ...listOf(zfdks).map(loanGroup),
    {
      heading: '扣除比例',
      fields: [
        { title: '本人是否借款人', value: ({ dkzf }) => labelOf(YES_OR_NO, dkzf?.isBorrower) },
        {
          title: '是否婚前首套贷款，且婚后分别扣除50%',
          value: ({ dkzf }) => labelOf(HALVES, dkzf?.deductionRatio),
        },
      ],
    },
  ],
  editor: {
    valuesOf: ({ dkzf, zfdks }) => ({
      ...dkzf,
      isBorrower: dkzf?.isBorrower ?? 1,
      deductionRatio: dkzf?.deductionRatio ?? 0.5,
      fund: loanOf('fund', listOf(zfdks)),
      bank: loanOf('bank', listOf(zfdks)),
    }),
    table: houseTable,
    recordOf(values) {
      const { houseCertificateType, houseCertificateNo, houseAddress, isBorrower, deductionRatio } = values;
      const { houseRegionId = null, houseRegionName, fund, bank } = values;
      return {
        dkzf: {
          houseCertificateType,
          houseCertificateNo,
          houseAddress,
          isBorrower,
          deductionRatio,
          houseRegionId,
          houseRegionName,
          houseRegion: regionPath({ id: houseRegionId, name: houseRegionName }),
        },
        zfdks: [fund, bank].filter((loan) => loan != null),
      };
    },
  },
};
