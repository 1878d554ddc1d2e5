/** A service's JSON as it comes. Records that screens read are typed beside their model. */
// biome-ignore lint/suspicious/noExplicitAny: only the service knows what it sends
export type Json = any;

/** What every service operation answers, and what callbacks receive. */
export interface Envelope<D = Json> {
  /** "2000" is success; a number is an HTTP status that the client turned into a failure. */
  code: string | number;
  description?: string | null;
  data: D;
}

export const SUCCESS = '2000';
export const SESSION_INVALID = '4000';

export const succeeded = (answer: Pick<Envelope, 'code'>) => answer.code === SUCCESS;

/**
 * No answer, a broken one, or one of a server on the way: nobody knows whether the service has done what it was asked.
 */
export const isUnsure = ({ code }: Partial<Envelope>) =>
  code == null || code === '-1000' || code === '-9999' || Number(typeof code === 'number' && code) >= 500;
