import type { SupportShare } from '@vorund/korvo-payroll-model/lib/records/deduction';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { listOf } from '../../../helpers/records';
import type { ElderlySupport } from '../../../navigation/params/deductions';
import type { HeldForm } from '../Held/heldKind';

const ONLY_CHILD = 1;
const EVENLY = 1;

/** Yuan that all children together deduct in a month, and the most that one of several may. */
const ALL = 2000;
const MOST = 1000;

const WAYS = [
  { label: '赡养人平均分摊', value: EVENLY },
  { label: '赡养人约定分摊', value: 2 },
  { label: '被赡养人指定分摊', value: 3 },
];

/** How a support is shared, in one line. */
export function shareText(share: SupportShare = {}) {
  const { isOnlyChild, proportionType, deduction } = share;
  if (Object.keys(share).length === 0) return '';
  if (isOnlyChild === ONLY_CHILD) return '独生子女，全部由本人扣除';
  const child = isOnlyChild === 0 ? '非独生子女' : '';
  const way = WAYS.find(({ value }) => value === proportionType)?.label ?? '';
  return `${child}，${way}，本年度月扣除金额${deduction ?? 0}元`;
}

/** What follows from how many support the elderly: an only child shares with nobody, and even shares are reckoned. */
export function settled(support: ElderlySupport): ElderlySupport {
  const { lrsyShare = {} } = support;
  const lrsyGtsyrs = lrsyShare.isOnlyChild === ONLY_CHILD ? [] : listOf(support.lrsyGtsyrs);
  if (lrsyShare.proportionType !== EVENLY) return { ...support, lrsyGtsyrs };
  const deduction = Math.floor(ALL / (lrsyGtsyrs.length + 1));
  return { ...support, lrsyGtsyrs, lrsyShare: { ...lrsyShare, deduction } };
}

const NOTHING = '金额必须大于零';

function faultOf(typed?: string | null) {
  const amount = Number(typed || Number.NaN);
  if (amount <= 0) return NOTHING;
  if (amount > MOST) return `分摊金额不得大于${MOST}`;
}

const ALL_OF_IT = <FormFieldRow key="all" title="分配比例" value="全部由我扣除" />;

/** The amount is a text while it is typed. */
type Values = Omit<SupportShare, 'deduction'> & { deduction?: string | null };

export const supportShare: HeldForm<SupportShare, Values> = {
  editRoute: 'SelfTaxZxfjkcEntrySupportShareEdit',
  hasButtons: true,
  editor: {
    valuesOf: ({ isOnlyChild = 0, proportionType, deduction }) => ({
      isOnlyChild,
      proportionType,
      deduction: deduction == null ? '' : String(deduction),
    }),
    recordOf: ({ isOnlyChild, proportionType = null, deduction }) => ({
      isOnlyChild,
      proportionType,
      deduction: deduction ? Number(deduction) : null,
    }),
    table: ({ isOnlyChild, proportionType }) => [
      {
        row: 'option',
        field: 'isOnlyChild',
        title: '是否独生子女',
        required: true,
        options: [
          { label: '否', value: 0 },
          { label: '是', value: ONLY_CHILD },
        ],
      },
      isOnlyChild !== ONLY_CHILD && {
        row: 'option',
        field: 'proportionType',
        title: '分摊方式',
        required: '务必选择分摊方式',
        options: WAYS,
      },
      isOnlyChild !== ONLY_CHILD &&
        proportionType !== EVENLY && {
          row: 'amount',
          field: 'deduction',
          title: '本年度月扣除金额',
          required: NOTHING,
          check: faultOf,
        },
      isOnlyChild === ONLY_CHILD && ALL_OF_IT,
    ],
  },
};
