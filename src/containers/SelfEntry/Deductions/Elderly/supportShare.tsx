import type { SupportShare } from '@vorund/korvo-payroll-model/lib/records/deduction';
import { FormFieldRow } from '../../../../components/form/FormFieldRow';
import type { HeldForm } from '../../Held/heldKind';
import { EVENLY, isEven, MOST, ONLY_CHILD, WAYS } from './sharing';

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
    valuesOf: ({ isOnlyChild, proportionType, deduction }) => ({
      isOnlyChild: Number(isOnlyChild ?? 0),
      proportionType: proportionType && Number(proportionType),
      // An even share was reckoned. What people agree on is typed.
      deduction: deduction == null || isEven({ proportionType }) ? '' : String(deduction),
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
