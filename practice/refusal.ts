import { SESSION_INVALID } from '@vorund/korvo-util';

/** Thrown by whatever cannot do as asked: becomes the answer's code and description. */
export class Refusal extends Error {
  constructor(
    readonly description: string,
    readonly code = '3000',
  ) {
    super(description);
  }
}

export const sessionInvalid = () => new Refusal('会话已失效，请重新登录', SESSION_INVALID);
