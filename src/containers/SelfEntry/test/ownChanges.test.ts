import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { expect, test } from 'vitest';
import { changedParts, type Entry, replay } from '../ownChanges';

interface Own {
  address?: { mobile?: string | null; wechat?: string; phone?: string };
  accounts?: { id?: number; account: string }[];
  spouse?: { name: string };
}

const [DRAFT, WAITING, ACCEPTED, REFUSED] = [0, 1, 2, 3];

const replayOwn = (company: Own, events: WorkEvent[], given?: Entry<Own>) =>
  replay(company, events, given, ({ id }) => id);

/** Somebody enters the records one after the other, each on top of the one before. */
function eventsOf(company: Own, ...entered: [status: number, Own][]) {
  const events: { status: number; dataText: string; submitTime?: string; timeInsert: string }[] = [];
  for (const [status, record] of entered) {
    const entry = { ...record, before: changedParts(replayOwn(company, events).known, record) };
    const time = `2026-03-0${events.length + 1} 09:00:00`;
    // All that was submitted waits at first.
    events.push({
      status: Math.min(status, WAITING),
      dataText: JSON.stringify(entry),
      submitTime: time,
      timeInsert: time,
    });
  }
  return events.map((event, place) => ({ ...event, status: entered[place]?.[0] }));
}

const old = { address: { mobile: '139', phone: '8' }, accounts: [{ id: 1, account: '6222' }] };
const [wrong, right] = [{ account: '0123' }, { account: '0124' }];

test.each<[string, Own, [number, Own][], Own, Own]>([
  [
    'a correction of what waited counts once that is accepted',
    {},
    [
      [ACCEPTED, { accounts: [wrong], spouse: { name: '周雅宁' } }],
      [WAITING, { accounts: [right] }],
    ],
    { accounts: [{ id: 5, ...wrong }], spouse: { name: '周雅宁' } },
    { accounts: [right] },
  ],
  [
    'a correction of what waited counts while both wait',
    old,
    [
      [WAITING, { ...old, accounts: [...old.accounts, wrong] }],
      [WAITING, { ...old, accounts: [...old.accounts, right] }],
    ],
    old,
    { ...old, accounts: [...old.accounts, right] },
  ],
  [
    'what was refused is over, and what was entered beside it stays',
    old,
    [
      [REFUSED, { ...old, address: { mobile: '137', phone: '8' } }],
      [DRAFT, { ...old, address: { mobile: '137', phone: '8', wechat: 'a' } }],
    ],
    old,
    { ...old, address: { mobile: '139', phone: '8', wechat: 'a' } },
  ],
  [
    'what a colleague changes in a list stays, beside a corrected row that waits',
    old,
    [
      [WAITING, { ...old, accounts: [...old.accounts, wrong] }],
      [WAITING, { ...old, accounts: [...old.accounts, right] }],
    ],
    {
      ...old,
      accounts: [
        { id: 1, account: '6229' },
        { id: 9, account: '3333' },
      ],
    },
    { ...old, accounts: [{ id: 1, account: '6229' }, right, { id: 9, account: '3333' }] },
  ],
  [
    'a last zero is a correction',
    { address: { wechat: '2026.1' } },
    [[WAITING, { address: { wechat: '2026.10' } }]],
    { address: { wechat: '2026.1' } },
    { address: { wechat: '2026.10' } },
  ],
  [
    'a draft takes back nothing that the company has changed since',
    old,
    [[DRAFT, { ...old, accounts: [...old.accounts, right] }]],
    { address: { mobile: '138' }, accounts: [{ id: 1, account: '6217' }] },
    { address: { mobile: '138' }, accounts: [{ id: 1, account: '6217' }, right] },
  ],
])('%s', (_, before, entered, company, whole) => {
  expect(replayOwn(company, eventsOf(before, ...entered)).entered).toEqual(whole);
});

test('another client does not tell what was changed: all counts, unless it was refused', () => {
  const events = [WAITING, REFUSED].map((status) => [{ status, dataText: '{"accounts":[]}' }]);
  expect(events.map((event) => replayOwn(old, event).entered)).toEqual([{ accounts: [] }, old]);
});

test('rows from two forms that were open at once are kept, each once', () => {
  const events = eventsOf(old, [WAITING, { ...old, accounts: [...old.accounts, wrong] }]);
  const whole = (added: object) => {
    const given = { ...old, accounts: [...old.accounts, added], before: { accounts: old.accounts } };
    return replayOwn(old, events, given as Entry<Own>).entered.accounts;
  };
  expect(whole(right)).toEqual([...old.accounts, right, wrong]);
  expect(whole(wrong)).toEqual([...old.accounts, wrong]);
});

test('where no row has an id, what was entered takes the place of the list', () => {
  const entered = { accounts: [{ account: '0124' }] };
  const dataText = JSON.stringify({ ...entered, before: { accounts: null } });
  const company: Own = { accounts: [{ account: '0123' }] };
  expect(replay(company, [{ status: DRAFT, dataText }]).entered).toEqual(entered);
});
