import type { Id } from '@vorund/korvo-util';
import { pick } from '../navigation/pick';
import type { ChosenRow } from './choices';

/** The `pick` of a row that is filled from a dictionary, or from the rows of it that are named. */
export const fromDictionary =
  (tableName: string, title: string, includeIds?: Id[]) => (value: ChosenRow | null) =>
    pick('DicSelectModal', { title, tableName, includeIds, value });
