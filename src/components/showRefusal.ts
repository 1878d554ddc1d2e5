import type { Envelope } from '@vorund/korvo-util';
import { showAlert } from './showAlert';
import { showErrorToast } from './toast';

/**
 * Tells why a service has refused something, in its own words. `deed` names it for who has gone on to another screen, and
 * who takes it for done until they have read this.
 */
export const showRefusal = (refusal: Envelope, deed?: string) =>
  deed ? showAlert(`${deed}失败`, `${refusal.code} ${refusal.description ?? ''}`) : showErrorToast(refusal);
