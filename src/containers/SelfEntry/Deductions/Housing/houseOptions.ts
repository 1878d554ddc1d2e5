import type { Option } from '../../../../components/form/OptionSelectRow';

const numbered = (labels: string[]): Option[] => labels.map((label, place) => ({ label, value: place + 1 }));

export const CERTIFICATES = numbered(['房产所有权证', '不动产权证', '房屋买卖合同', '房屋预售合同']);

export const LOANS = numbered(['公积金贷款', '商业贷款']);

export const YES_OR_NO: Option[] = [
  { label: '是', value: 1 },
  { label: '否', value: 0 },
];

/** Whether each spouse deducts half. */
export const HALVES: Option[] = [
  { label: '否', value: 1 },
  { label: '是', value: 0.5 },
];
