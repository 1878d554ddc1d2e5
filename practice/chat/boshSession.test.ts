import type { Element } from '@xmldom/xmldom';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { BoshSession } from './boshSession';
import { parse } from './xml';

beforeAll(() => void vi.useFakeTimers());
afterAll(() => void vi.useRealTimers());

/** A session whose first request has been answered, and the means to post the next ones by their numbers. */
async function begin() {
  const onEnd = vi.fn();
  const session = new BoshSession(1, 60, onEnd);
  const post = async (number: number, attributes = '') => {
    const answer = vi.fn();
    session.take(number, parse(`<body ${attributes}/>`) as Element, answer);
    await vi.advanceTimersByTimeAsync(1);
    return answer;
  };
  await post(1);
  return { post, onEnd };
}

const RESTART = 'xmlns:xmpp="urn:xmpp:xbosh" xmpp:restart="true"';

test('one request is held until there is something to say, another one comes, or its time is up', async () => {
  const { post } = await begin();
  const first = await post(2);
  expect(first).not.toHaveBeenCalled();
  const second = await post(3);
  expect(first).toHaveBeenCalledOnce();
  await vi.advanceTimersByTimeAsync(59_000);
  expect(second).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1000);
  expect(second).toHaveBeenCalledOnce();
  expect(await post(4, RESTART)).toHaveBeenCalledWith(expect.stringContaining('mechanism'));
});

test('a request that comes too early waits for its turn, and one that comes again gets the same answer', async () => {
  const { post } = await begin();
  const early = await post(3, RESTART);
  expect(early).not.toHaveBeenCalled();
  const due = await post(2);
  expect(due).toHaveBeenCalledWith(expect.stringContaining('mechanism'));
  expect(await post(2)).toHaveBeenCalledWith(due.mock.calls[0][0]);
});

test('the session ends when the client says so, or is silent for long', async () => {
  const polite = await begin();
  const held = await polite.post(2);
  const last = await polite.post(3, 'type="terminate"');
  for (const answer of [held, last]) expect(answer.mock.calls[0][0]).toContain('terminate');
  expect(polite.onEnd).toHaveBeenCalledOnce();

  const silent = await begin();
  await vi.advanceTimersByTimeAsync(119_000);
  expect(silent.onEnd).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1000);
  expect(silent.onEnd).toHaveBeenCalledOnce();
});
