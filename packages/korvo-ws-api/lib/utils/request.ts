import type { Envelope } from '@vorund/korvo-util';
import { LONG_SECONDS, post } from './post';
import { joinStream } from './stream';

const PREFIX = '[@vorund/korvo-ws-api/lib/utils/request]';

/** Longer than a phone needs to find its network again. */
const SECONDS = 60;

/** What reads or reckons for a whole company. */
const LONG_TASK = /\/(import|export|batch|calc|calulate|close|settle)[^/]*$/;

/** Posts a JSON object and gives the service's envelope. */
export function request(url: string, body: object = {}): Promise<Envelope> {
  return post({
    prefix: PREFIX,
    url,
    fields: body,
    seconds: LONG_TASK.test(url) ? LONG_SECONDS : SECONDS,
    init: { headers: { 'Content-Type': 'application/json; charset=utf-8' }, body: JSON.stringify(body) },
    read: (text, response) => (isStreamedArray(response) ? joinStream(text) : JSON.parse(text)),
  });
}

const isStreamedArray = ({ headers }: Response) =>
  Boolean(headers.get('Content-Type')?.includes('application/stream+json')) &&
  headers.get('KORVO-Data-Type') === 'array';
