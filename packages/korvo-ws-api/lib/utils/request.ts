import type { Envelope } from '@vorund/korvo-util';
import { LONG_SECONDS, post } from './post';
import { joinStream } from './stream';

const PREFIX = '[@vorund/korvo-ws-api/lib/utils/request]';

/** Longer than a phone needs to find its network again. */
const SECONDS = 60;

/** What reads or reckons for a whole company. */
const LONG_TASK =
  /\/(payOrg|paySheetPeriod|paySheetCache)\/|\/(import|export|batch|calc|calulate|close|settle)[^/]*$/;

/** What only reads. Who asks for a code gets a message each time, and who asks for a receipt to enter takes it over. */
const READING = /\/(?!.*(VerificationInfo|oneRequest))[^/]*(get|list|query)$/i;

let repeatsReadings = false;

/** Has what only reads sent once more when its connection has died, as browsers do by themselves. */
export const repeatReadings = () => {
  repeatsReadings = true;
};

/** Posts a JSON object and gives the service's envelope. */
export function request(url: string, body: object = {}): Promise<Envelope> {
  return post({
    prefix: PREFIX,
    url,
    fields: body,
    seconds: LONG_TASK.test(url) ? LONG_SECONDS : SECONDS,
    isRepeated: repeatsReadings && READING.test(url),
    init: { headers: { 'Content-Type': 'application/json; charset=utf-8' }, body: JSON.stringify(body) },
    read: (text, response) => (isStreamedArray(response) ? joinStream(text) : JSON.parse(text)),
  });
}

function isStreamedArray({ headers, type }: Response) {
  // A browser hides what another host doesn't expose, and nothing but lists is streamed.
  const hidden = type === 'cors' ? 'array' : undefined;
  return (
    Boolean(headers.get('Content-Type')?.includes('application/stream+json')) &&
    (headers.get('KORVO-Data-Type') ?? hidden) === 'array'
  );
}
