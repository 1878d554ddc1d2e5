import type { ChosenRow } from '../../components/form/choices';
import { showHint } from '../../components/toast';
import { type Documented, hintFor, ofCountry } from './identityDocument';

/** What a country that a person chooses changes in a form, beside itself: the identity document has to go with it. */
export function chooseCountry(country: ChosenRow | null, values: Documented) {
  const hint = hintFor(country, values.idTypeId);
  if (hint) showHint(hint);
  return ofCountry(country, values);
}
