import type { Envelope } from '@vorund/korvo-util';
import { post } from './post';
import { joinStream } from './stream';

const PREFIX = '[@vorund/korvo-ws-api/lib/utils/request]';

/** Posts a JSON object and gives the service's envelope. */
export function request(url: string, body: object = {}): Promise<Envelope> {
  return post({
    prefix: PREFIX,
    url,
    fields: body,
    init: { headers: { 'Content-Type': 'application/json; charset=utf-8' }, body: JSON.stringify(body) },
    read: (text, response) => (isStreamedArray(response) ? joinStream(text) : JSON.parse(text)),
  });
}

const isStreamedArray = ({ headers }: Response) =>
  Boolean(headers.get('Content-Type')?.includes('application/stream+json')) &&
  headers.get('KORVO-Data-Type') === 'array';
