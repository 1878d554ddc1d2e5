// Loaded as one piece: a launch would load what two such pieces share.
export { decrypt } from '@vorund/korvo-util/lib/decrypt';
export { createLock } from './lock';
