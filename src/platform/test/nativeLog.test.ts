import { expect, test, vi } from 'vitest';
import { routeLog } from '../nativeLog';

const lines = vi.hoisted(() => [] as string[]);

vi.mock('react-native', () => ({
  NativeModules: { NativeLogModule: { logDebug: (line: string) => lines.push(line) } },
  Platform: { OS: 'ios' },
}));

test("an iPhone's log has one line for each call, whatever it is given", () => {
  const { log, error } = console;
  routeLog();
  const ring: Record<string, unknown> = {};
  ring.ring = ring;
  console.log('config', { STAGE: 'pre' }, 7, undefined);
  console.log('[storage]', new TypeError('full'));
  console.log(ring);
  Object.assign(console, { log, error });
  expect(lines).toEqual(['config {"STAGE":"pre"} ', '[storage] TypeError: full ', '[object Object] ']);
});
