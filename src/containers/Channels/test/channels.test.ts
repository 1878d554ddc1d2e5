import type { ChatMessage, Conversation } from '@vorund/korvo-basic-model/lib/records/chat';
import type { AddressBookNode } from '@vorund/korvo-hr-model/lib/records/addressBook';
import { expect, test } from 'vitest';
import { newestFirst, withMinutes } from '../chronology';
import { conversationsOf } from '../conversations';
import { byLinks } from '../links';
import { namesOf } from '../namesOf';

test('the notices to come stand below what was said, until the first one is there', () => {
  const session = { user: { jid: 'me' }, company: { jid: 'company', regTime: '2015-03-18 09:30:00' } };
  const typesOf = (chats: Partial<Conversation>[]) =>
    conversationsOf(chats as Conversation[], session).map(({ type }) => type);

  expect(typesOf([])).toEqual(['notify', 'pay-advice', 'af-notify']);
  expect(
    typesOf([
      { type: 'af-notify', timestamp: '2020-09-01T08:00:00.000Z' },
      { type: 'chat', timestamp: '2020-09-01T16:30:00+08:00' },
    ]),
  ).toEqual(['chat', 'af-notify', 'notify', 'pay-advice']);
});

test('colleagues of one name are told apart by their units', () => {
  const person = (jid: string, name: string, unit: string): AddressBookNode => ({
    id: jid,
    type: 'item',
    jid,
    name,
    orgs: [{ name: unit }],
  });
  const li = person('2', '李安', '财务部');
  const nodes = [person('1', '王敏', '财务部'), li, li, person('3', '王敏', '品质部')];
  expect([...namesOf(nodes).values()]).toEqual(['王敏（财务部）', '李安', '王敏（品质部）']);
});

test('messages of one minute share its time, and of one moment the last saved is the newest', () => {
  const times = ['10:00:05', '10:00:59', '10:01:00', '10:01:00'];
  const messages = times.map(
    (time, i) => ({ messageId: String(i), timestamp: `2020-09-01T${time}.000Z` }) as ChatMessage,
  );
  expect(withMinutes(messages).map(({ showsTime }) => showsTime)).toEqual([true, false, true, false]);
  const newest = newestFirst(messages, ({ timestamp }) => Date.parse(timestamp));
  expect(newest.map(({ messageId }) => messageId).join('')).toBe('3210');
});

test.each([
  ['见 https://a.example/x?y=1&z=2。谢谢', 'https://a.example/x?y=1&z=2'],
  ['(http://a.example/).', 'http://a.example/'],
  ['HTTPS://A.example/路', 'HTTPS://A.example/'],
  ['javascript:alert(1) ftp://a http://', undefined],
])('%s', (text, link) => {
  expect(byLinks(text)[1]).toBe(link);
  expect(byLinks(text).join('')).toBe(text);
});
