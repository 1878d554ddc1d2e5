import type { Envelope } from '@vorund/korvo-util';
import { v4 as uuid } from 'uuid';
import { checkStatus, type HttpError } from './httpStatus';
import { masked, maskedAnswer } from './masked';

interface Post {
  /** What each log line begins with. */
  prefix: string;
  url: string;
  /** The fields sent, as the log shows them. */
  fields: unknown;
  init: RequestInit;
  /** Makes the envelope of the answer's text. */
  read?(text: string, response: Response): Envelope;
}

/** Of a longer answer the log tells the length alone: thousands of records take seconds to print. */
const LONGEST_SHOWN = 20_000;

/** One POST, with a log line for the request and one for its answer. Failures pass through unchanged. */
export async function post({
  prefix,
  url,
  fields,
  init,
  read = (text) => JSON.parse(text),
}: Post): Promise<Envelope> {
  const uid = uuid();
  console.log(`${prefix}[REQ uid:${uid} POST ${url} ${masked(fields)}]`);
  try {
    const response = checkStatus(await reach(url, init));
    const text = await response.text();
    const answer = read(text, response);
    const shown = text.length > LONGEST_SHOWN ? `${text.length} characters` : maskedAnswer(answer, fields);
    console.log(`${prefix}[RES uid:${uid} POST ${url} status:200 ${shown}]`);
    return answer;
  } catch (error) {
    const status = (error as HttpError).response?.status ?? null;
    console.error(`${prefix}[RES uid:${uid} status:${status} ${error}]`);
    throw error;
  }
}

/** Phones and browsers each word a transport failure in their own way. */
async function reach(url: string, init: RequestInit): Promise<Response> {
  try {
    return await fetch(url, { method: 'POST', ...init });
  } catch (cause) {
    throw new Error('Failed to fetch', { cause });
  }
}
