import { createActions } from '@vorund/korvo-util';
import { user } from './user';

/** Apart from the others, as signing in needs no other model. */
export const userActions = createActions({ user });
