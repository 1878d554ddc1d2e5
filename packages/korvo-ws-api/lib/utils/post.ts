import type { Envelope } from '@vorund/korvo-util';
import { v4 as uuid } from 'uuid';
import { checkStatus, type HttpError } from './httpStatus';
import { maskedAnswer, maskedRequest } from './masked';

interface Post {
  /** What each log line begins with. */
  prefix: string;
  url: string;
  /** The fields sent, as the log shows them. */
  fields: unknown;
  init: RequestInit;
  /** How long to wait for the answer: by default as long as a large file takes. */
  seconds?: number;
  /** It goes out once more when its connection has died: nothing changes by it. */
  isRepeated?: boolean;
  /** Makes the envelope of the answer's text. */
  read?(text: string, response: Response): Envelope;
}

/** For what moves or computes much. */
export const LONG_SECONDS = 600;

/** Of a longer answer the log tells the length alone: thousands of records take seconds to print. */
const LONGEST_SHOWN = 20_000;

/** One POST, with a log line for the request and one for its answer. Failures pass through unchanged. */
export async function post({
  prefix,
  url,
  fields,
  init,
  seconds = LONG_SECONDS,
  isRepeated = false,
  read = (text) => JSON.parse(text),
}: Post): Promise<Envelope> {
  const uid = uuid();
  console.log(`${prefix}[REQ uid:${uid} POST ${url} ${maskedRequest(fields)}]`);
  try {
    const { response, text } = await reach(url, init, seconds, isRepeated);
    checkStatus(response);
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

/**
 * Phones and browsers each word a transport failure in their own way, and some wait for ever for an answer that has got
 * lost.
 */
async function reach(url: string, init: RequestInit, seconds: number, isRepeated: boolean) {
  const aborter = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let response: Response | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      // An Android phone keeps what comes while the person is elsewhere until they return, when this is long due.
      if (!response) reject(new Error(`no answer in ${seconds} s`));
      aborter.abort();
    }, seconds * 1000);
  });
  const send = () => fetch(url, { method: 'POST', ...init, signal: aborter.signal });
  const answer = async () => {
    // While it was locked a phone has lost its connections, which it only finds out by the next request on each.
    response = await (isRepeated ? send().catch(send) : send());
    return { response, text: await response.text() };
  };
  try {
    return await Promise.race([answer(), timeout]);
  } catch (cause) {
    throw new Error('Failed to fetch', { cause });
  } finally {
    clearTimeout(timer);
  }
}
