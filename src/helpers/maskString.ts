import dayjs from 'dayjs';

const stars = (count: number) => '*'.repeat(count);
const hideAll = (text: string) => text.replace(/./gsu, '*');
const hideDigits = (text: string, count: number) => text.replace(RegExp(`\\d{${count}}`), stars(count));

const MASKS: Record<string, (text: string) => string | null> = {
  all: hideAll,
  idno: (text) => (text.length === 18 || text.length === 15 ? hideDigits(text, text.length - 4) : null),
  mobile: (text) => text.replace(/(\d{3})\d{4}/, '$1****'),
  email: (text) => text.replace(/(\w?)(\w+)(\w)(@\w+\.[a-z]+(\.[a-z]+)?)/, '$1****$3$4'),
  // However it is written: in groups of four digits, it would else be shown whole.
  bank: (text) => (text.length < 4 ? hideAll(text) : stars(text.length - 4) + text.slice(-4)),
  birthdate: (text) => (dayjs(text).isValid() ? dayjs(text).format('****-MM-DD') : null),
};

/** Shows a personal detail without revealing it whole. */
export function maskString(text: unknown, kind: string): string | null {
  if (typeof text !== 'string') return null;
  const mask = MASKS[kind];
  return mask ? mask(text) : text;
}
