import dayjs from 'dayjs';
import { Refusal } from '../refusal';
import type { Company, Named, Org } from './company';

interface Period {
  id: string;
  dateFrom: string;
  dateTo?: string;
}

interface History {
  /** How long the record has been what it is. */
  now: Period;
  /** What it was before, the newest first. */
  past: { period: Period; was: object }[];
}

const histories = new WeakMap<object, History>();

const day = (offset = 0) => dayjs().add(offset, 'day').format('YYYY-MM-DD');

/** Unless something is known of its past, a record is as old as its company. */
function historyOf(company: Company, record: object): History {
  const known = histories.get(record);
  if (known) return known;
  const history = { now: { id: company.newId(), dateFrom: company.regTime.slice(0, 10) }, past: [] };
  histories.set(record, history);
  return history;
}

/** A unit, a job or a position, as it is and as it was: the record itself is what it is today. */
export function versionsOf<R extends object>(company: Company, record: R): { period: Period; state: R }[] {
  const { now, past } = historyOf(company, record);
  return [{ period: now, state: record }, ...past.map(({ period, was }) => ({ period, state: was as R }))];
}

/** A record that has just been made. */
export function beginToday(company: Company, record: object) {
  histories.set(record, { now: { id: company.newId(), dateFrom: day() }, past: [] });
}

/** Ends the version in force, and begins the next. */
export function changeFrom(company: Company, record: object, fields: object, dateFrom = day()) {
  const history = historyOf(company, record);
  const dateTo = dayjs(dateFrom).subtract(1, 'day').format('YYYY-MM-DD');
  history.past.unshift({ period: { ...history.now, dateTo }, was: { ...record } });
  history.now = { id: company.newId(), dateFrom };
  Object.assign(record, fields);
}

/** The version before comes into force again. Where a unit stands is the tree's matter. */
export function changeBack(company: Company, record: object) {
  const history = historyOf(company, record);
  const last = history.past.shift();
  if (!last) throw new Refusal('没有可以撤销的变更');
  const { dateTo: _, ...period } = last.period;
  history.now = period;
  const { parentId } = record as Org;
  for (const field of Object.keys(record)) Reflect.deleteProperty(record, field);
  Object.assign(record, last.was, { parentId });
}

export function find<R extends Named>(list: R[], id: unknown, what: string): R {
  const record = list.find((one) => one.id === String(id));
  if (!record) throw new Refusal(`${what}不存在或已被删除`);
  return record;
}
