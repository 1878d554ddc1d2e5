import { expect, test } from 'vitest';
import { ontoNewest } from '../ontoNewest';

const [salary, expenses] = [
  { id: '1', account: '6214', comment: '工资' },
  { id: '2', account: '6222', comment: '报销' },
];
const added = { account: '6217', dateFrom: '2026-12-31' };

test.each([
  [
    'of one record, each has changed something',
    { id: 1, wechat: 'a' },
    { id: 1, wechat: 'b' },
    { id: 2, mobile: '139' },
    { id: 2, mobile: '139', wechat: 'b' },
  ],
  [
    'what was emptied stays empty',
    { phone: '8' },
    { phone: null },
    { phone: '8', mobile: '139' },
    { phone: null, mobile: '139' },
  ],
  ['nothing was known', null, { height: '170' }, null, { height: '170' }],
  [
    'one is added, another one corrected',
    [salary],
    [salary, added],
    [{ ...salary, account: '6215' }],
    [{ ...salary, account: '6215' }, added],
  ],
  [
    'one is corrected, by both',
    [salary],
    [{ ...salary, id: 1, comment: '' }],
    [{ ...salary, account: '6215' }],
    [{ id: '1', account: '6215', comment: '' }],
  ],
  ['each has deleted one', [salary, expenses], [salary], [expenses], []],
  ['each has added one', [salary], [added, salary], [salary, expenses], [added, salary, expenses]],
  [
    'what was added has arrived already',
    [salary],
    [salary, added],
    [salary, { id: '3', ...added, dateFrom: '2026-12-31 00:00:00' }],
    [salary, added],
  ],
  ['what is deleted has got its id since', [added], [], [{ id: '3', ...added }, salary], [salary]],
  [
    'one is added that says less of the same',
    [salary],
    [salary, { account: '6214' }],
    [salary],
    [salary, { account: '6214' }],
  ],
  [
    'what was added elsewhere has no id yet, either',
    [],
    [added],
    [{ account: '6228' }],
    [added, { account: '6228' }],
  ],
])('%s', (_, opened, edited, newest, whole) => {
  expect(ontoNewest<object>(newest, opened, edited, ({ id }) => id)).toEqual(whole);
});
