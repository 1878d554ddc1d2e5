import type { Choice } from '@vorund/korvo-util';
import type { ChosenRow } from '../../components/form/choices';
import { showHint } from '../../components/toast';
import { hintFor, ofCountry } from './identityDocument';

/** What a country that a person chooses changes in a form, beside itself: the identity document has to go with it. */
export function chooseCountry(country: ChosenRow | null, values: Choice<'idType'>) {
  const hint = hintFor(country, values.idTypeId);
  if (hint) showHint(hint);
  return ofCountry(country, values);
}
