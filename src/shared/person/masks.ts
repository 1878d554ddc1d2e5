import type { Id } from '@vorund/korvo-util';
import { maskString } from '../../helpers/maskString';
import { isIdentityCard } from './identityDocument';

/** Taken apart, a text has its rare characters whole. */
const stars = (text: string) => '*'.repeat([...text].length - 1);

/** Leaves the last character of a name. */
export const hideName = (name: unknown) =>
  typeof name === 'string' && name ? stars(name) + [...name].at(-1) : undefined;

/** Leaves the first character, of an address as a rule. */
export const hideRest = (text: unknown) =>
  typeof text === 'string' && text ? [...text][0] + stars(text) : undefined;

export const hideMiddle = (text: unknown) =>
  typeof text === 'string' && text ? [...text][0] + stars(text) + [...text].at(-1) : undefined;

/** Only the number of an identity card is private; a passport's is shown as it is. */
export const hideIdentityCard = (number: unknown, { idTypeId }: { idTypeId?: Id | null }) =>
  isIdentityCard(idTypeId) ? maskString(number, 'idno') : (number as string);

export const hideNumber = (value: unknown) => (value ? '****' : undefined);
