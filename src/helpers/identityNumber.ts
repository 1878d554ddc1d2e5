import dayjs from 'dayjs';

/** The day of birth and the gender that a person's number of eighteen characters tells: 1 a woman, 2 a man. */
export function toldByIdentityNumber(idno?: string | null) {
  const [, digits, serial] = /^\d{6}(\d{8})\d\d(\d)[\dXx]$/.exec(idno ?? '') ?? [];
  const birthDate = digits?.replace(/(....)(..)/, '$1-$2-');
  const isDay = birthDate && dayjs(birthDate).format('YYYY-MM-DD') === birthDate;
  return isDay ? { birthDate, genderId: Number(serial) % 2 ? 2 : 1 } : undefined;
}

/** Six digits of a region, the day of birth, with or without the century, and four more characters. */
const IDENTITY_NUMBER = /^\d{6}(18|19|20)?\d{2}(0[1-9]|1[0-2])(0[1-9]|[12]\d|3[01])\d{3}[\dXx]$/;

/** Whether a number looks like that of an identity card. */
export const isOfIdentityCard = (idno: string) => IDENTITY_NUMBER.test(idno);
