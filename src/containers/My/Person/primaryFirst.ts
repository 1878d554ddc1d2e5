import { isOn } from '../../../components/form/flags';

/** The one that counts most stands first; the others keep their order. */
export function primaryFirst<T extends { isPrimary?: string | number | boolean }>(records: T[] = []): T[] {
  const primary = records.find(({ isPrimary }) => isOn(isPrimary));
  return primary ? [primary, ...records.filter((record) => record !== primary)] : records;
}
