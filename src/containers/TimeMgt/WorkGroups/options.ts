import type { ChosenRow } from '../../../components/form/choices';
import { isSameId } from '../../../helpers/idString';

interface Option {
  key: number;
  title: string;
  note?: string;
}

/** The fixed choices of a work group, by the kind that a picker is opened with. */
export const OPTIONS = {
  WORK: [
    { key: 1, title: '主流上班模式', note: '(周一至周五白天同一时间上班)' },
    { key: 2, title: '白天上班模式', note: '(周末可能上班)' },
    { key: 3, title: '其他上班模式' },
  ],
  TCP: [
    { key: 1, title: '手机', note: '(通过位置或WIFI打卡)' },
    { key: 2, title: 'U盘导入', note: '(定期导入打卡数据文件)' },
  ],
  REPORTTYPE: [
    { key: 1, title: '打卡', note: '(上班打卡，并需要请假申请等)' },
    { key: 2, title: '例外报告', note: '(不打卡，只需要请假申请等)' },
  ],
} satisfies Record<string, Option[]>;

export type OptionKind = keyof typeof OPTIONS;

/** A choice as a form holds it: services and pickers write keys as numbers or as texts. */
export function optionOf(kind: OptionKind, key?: number | string | null): ChosenRow | null {
  if (key == null || key === '') return null;
  const option = OPTIONS[kind].find((one) => isSameId(one.key, key));
  // Some companies have choices that only the desktop client offers.
  return { id: String(key), name: option?.title ?? '其他' };
}
