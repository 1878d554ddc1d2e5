import { beforeAll, expect, test } from 'vitest';
import { flatXml, readableXml } from '../lib/im/characters';
import { setEventBase } from '../lib/im/events';
import { MessageArchiveObject, MessageObject, xmlElementSerializeToString } from '../lib/im/stanzas';
import { BEN, COMPANY, EVENTS, element, ME } from './chatDevice';

beforeAll(() => setEventBase(EVENTS));

const event = (name: string, content = '') =>
  `<event xmlns="${EVENTS}/protocol/${name}"><subject>s</subject>${content}</event>`;

const read = (content: string) =>
  MessageObject(element(`<message id="1" type="headline" from="${COMPANY}/x">${content}</message>`), ME);

test('a notice belongs to the company that sends it, whatever it says itself', () => {
  const claim = '<company_jid>other@chat</company_jid>';
  expect(read(`${claim}${event('remind#auto')}`)?.companyJid).toBe(COMPANY);
  expect(read(`${claim}${event('something#else')}`)).toMatchObject({
    companyJid: 'other@chat',
    event: undefined,
  });
});

test.each([
  [
    'an approval',
    'af#afnotify',
    '<from_name>李雷</from_name><status_id>1</status_id>',
    { fromName: '李雷', statusId: '1' },
  ],
  ['a pay advice', 'pay#advice', '<advicePage>{"year":2020}</advicePage>', { advicePage: { year: 2020 } }],
  [
    'a broken pay advice',
    'pay#advice',
    '<enoId>6</enoId><advicePage>{</advicePage>',
    { enoId: '6', advicePage: null },
  ],
])('%s is read member by member', (_, name, content, members) => {
  expect(read(event(name, content))?.event).toMatchObject({ subject: 's', ...members });
});

test('the archive tells who wrote to whom, and when', () => {
  const archive = MessageArchiveObject(
    element(`<iq to="${ME}/phone"><chat start="2020-01-02T10:00:00Z">
      <from id="a" with="${BEN}/desk"><body>a</body></from>
      <to id="b" secs="90" with="${BEN}/phone"><body>b</body></to>
      <from id="c" secs="95" with="${COMPANY}"><delay stamp="2020-01-01T00:00:00Z"/>${event('remind#auto')}</from>
      <set><count>3</count></set></chat></iq>`),
  );
  expect(archive).toMatchObject({
    count: 3,
    messages: [
      { fromBareJid: BEN, toJid: ME, type: 'chat', timestamp: '2020-01-02T10:00:00.000Z' },
      { fromBareJid: ME, toJid: BEN, type: 'chat', timestamp: '2020-01-02T10:01:30.000Z' },
      { fromBareJid: COMPANY, toJid: ME, type: 'headline', timestamp: '2020-01-01T00:00:00Z' },
    ],
  });
});

test('characters that XML forbids leave blanks in an answer, also where references stand for them', () => {
  expect(readableXml('<a>\u000b&#xB;&#11;&#x1F600;&#38;\ud800😀\n</a>')).toBe(
    '<a>   &#x1F600;&#38; 😀\n</a>',
  );
});

test('what somebody has nested too deep for a browser is flat in an answer, and all else stays as it is', () => {
  const nested = (depth: number) => `${'<b c="/>">'.repeat(depth)}deep<d/>${'</b>'.repeat(depth)}`;
  const answer = (message: string) => `<a><m>${message}</m><m e='>'>next<d/><![CDATA[<b>]]></m></a>`;
  expect(flatXml(answer(nested(9_000)))).toBe(answer(nested(98).replace('<d/>', '')));
});

test('markup is kept as text', () => {
  const html = '<html a="1"><p>text<br/></p></html>';
  expect(xmlElementSerializeToString(element(html))).toBe('<html a="1"><p >text<br  /></p></html>');
});
