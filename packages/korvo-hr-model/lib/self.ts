import type { Operation } from '@vorund/korvo-util';

/** People read their own record by another operation, which takes them from the session. */
export const self = (operation: Operation) => ({ context: { self: operation } });
