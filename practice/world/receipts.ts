import type { Attachment, Receipt, ReceiptLine } from '@vorund/korvo-exp-model/lib/records/receipt';
import dayjs from 'dayjs';
import type { Company, Employee } from './company';
import { now } from './dates';
import { dicName } from './dictionaries';
import { expTypeName } from './expenseTypes';

type Sample = Omit<ReceiptLine, 'amount'> & { receiptTypeId: string; amount: number };

const dayAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD');

const samples: Sample[] = [
  { receiptTypeId: '6', expTypeId: 4010, amount: 46 },
  {
    receiptTypeId: '4',
    expTypeId: 1011,
    amount: 220.5,
    startTime: dayAgo(2),
    fromCityId: '320500',
    fromCityName: '苏州市',
    toCityId: '320100',
    toCityName: '南京市',
    serviceGradeId: '12',
    serviceGradeName: '二等座',
  },
  {
    receiptTypeId: '3',
    expTypeId: 2000,
    amount: 796,
    startTime: dayAgo(4),
    endTime: dayAgo(2),
    regionId: '320100',
    regionName: '南京市',
    hotelNights: 2,
    hotelRoomNumber: 1,
  },
  { receiptTypeId: '2', expTypeId: 3000, amount: 318 },
];

/** What the service reads from the next photo: the samples in turn. */
export function readReceipt({ newId }: Company, turn: number, attaches: Attachment[]): Receipt {
  const { receiptTypeId, amount, ...line } = samples[turn % samples.length];
  const billingDate = dayAgo(2);
  const head = {
    receiptTypeId,
    receiptTypeName: dicName('dic_receipt_type', receiptTypeId),
    receiptNo: String(37_120_000 + Number(newId())),
    billingDate,
  };
  const lines = [
    {
      ...line,
      amount: amount.toFixed(2),
      expTypeName: expTypeName(line.expTypeId),
      incurredDate: billingDate,
    },
  ];
  return withTotal({ head, lines, attaches });
}

/** Several lines have no one expense type: that is the type -1. */
function totalOf(lines: ReceiptLine[]) {
  const amount = lines.reduce((sum, line) => sum + Number(line.amount), 0);
  if (lines.length !== 1) return { amount, expTypeId: -1, expTypeName: '（明细）' };
  const [{ expTypeId, expTypeName }] = lines;
  return { amount, expTypeId, expTypeName };
}

export function keepReceipt(company: Company, owner: Employee, given: Receipt, timeInsert = now()): Receipt {
  const head = { ...given.head, id: company.newId(), timeInsert };
  const receipt = withTotal({ ...given, head });
  company.receipts.push({ owner, receipt });
  return receipt;
}

export const isReported = ({ reports }: Company, { head }: Receipt) =>
  reports.some(({ content }) => content.receipts?.some((one) => one.head?.id === head?.id));

export function withTotal({ head, lines: given, ...rest }: Receipt): Receipt {
  const lines = given ?? [];
  const total = totalOf(lines);
  return {
    ...rest,
    lines,
    head: {
      ...head,
      ...total,
      abstractDatabase: [head?.receiptTypeName, head?.receiptNo].filter(Boolean).join(' '),
    },
  };
}
