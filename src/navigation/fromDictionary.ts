import type { Id } from '@vorund/korvo-util';
import type { ChosenRow } from '../components/form/choices';
import { pick } from './pick';

/** The `pick` of a row that is filled from a dictionary, or from the rows of it that are named. */
export const fromDictionary =
  (tableName: string, title: string, includeIds?: Id[]) => (value: ChosenRow | null) =>
    pick('DicSelectModal', { title, tableName, includeIds, value });

/** The same, where the choice can be taken back. */
export const fromDictionaryOrNone = (tableName: string, title: string) => (value: ChosenRow | null) =>
  pick('DicSelectModal', { title, tableName, allowNull: true, value });

/** The same for the codes that a company keeps itself. With `allowNull` the choice can be taken back. */
export const fromCode =
  (tableName: string, title: string, allowNull?: boolean) => (value: ChosenRow | null) =>
    pick('CodeSelectModal', { title, tableName, allowNull, value });
