import type { IdType } from '@vorund/korvo-basic-model/lib/records/dictionary';
import type { PersonBasic } from '@vorund/korvo-hr-model/lib/records/person';
import type { Id } from '@vorund/korvo-util';
import { type ChosenRow, choiceOf, membersOf } from '../../components/form/choices';
import { isOfIdentityCard } from '../../helpers/identityNumber';
import { isSameId } from '../../helpers/idString';
import { CHINA, isChina } from './china';

export const IDENTITY_CARD = { id: '1', name: '居民身份证' };

/** The number of an identity card may end in X, never in x. A pasted one may come in groups. */
export const inCapitals = {
  autoCapitalize: 'characters',
  changes: (idno?: string | null) => ({ idno: idno?.replace(/\s/g, '').replace(/x$/, 'X') }),
} as const;

interface Numbered {
  idTypeName?: string | null;
}

export const isIdentityCard = (idTypeId?: Id | null) => isSameId(idTypeId, IDENTITY_CARD.id);
export const hasIdentityCard = ({ idTypeName }: Numbered) => idTypeName === IDENTITY_CARD.name;

/** Tells what is wrong with a number, if it is: those of identity cards have a form, those of other documents none. */
export const checkNumberOf = (holder: Numbered, fault: string) => (idno?: string | null) =>
  idno && hasIdentityCard(holder) && !isOfIdentityCard(idno) ? fault : undefined;

/** The documents of people from outside the mainland. */
const FOREIGN_ID_TYPES = ['41', '42', '43', '44'];

export const isForeign = (idTypeId?: Id | null) => FOREIGN_ID_TYPES.includes(String(idTypeId));

/** Regions whose people have documents of their own. */
const REGIONS: Record<string, { idTypes: string[]; hint: string }> = {
  344: {
    idTypes: ['21', '23', '25'],
    hint: '[证件类型]需为"港澳居民居住证"、"港澳居民来往内地通行证"或"香港永久性居民身份证"',
  },
  446: {
    idTypes: ['21', '23', '27'],
    hint: '[证件类型]需为"港澳居民居住证"、"港澳居民来往内地通行证"或"澳门特别行政区永久性居民身份证"',
  },
};

type Chosen = ChosenRow | null;

export interface Documented {
  idTypeId?: Id | null;
  idno?: string | null;
}

/** Those of residence permits look alike, but begin with 8 or 9. */
const isNumberOfCard = (idno: string) => isOfIdentityCard(idno) && !/^[89]/.test(idno);

/**
 * Another kind of document has another number. One that the former kind cannot have was typed for the new one, before the
 * kind was put right.
 */
export function chooseIdType(chosen: Chosen, { idTypeId, idno }: Documented) {
  const isOfFormer = idTypeId != null && isIdentityCard(idTypeId) === isNumberOfCard(idno ?? '');
  const isKept = isSameId(chosen?.id, idTypeId) || !isOfFormer;
  return { ...membersOf('idType', chosen), idno: (isKept && idno) || undefined };
}

/** A document tells where its holder is from, unless the country that was chosen has it too. */
function countryBy({ id, countryRegionId, countryRegionName: name }: IdType, chosen: Chosen): Chosen {
  const region = REGIONS[String(chosen?.id)];
  const isTheirs = region ? region.idTypes.includes(String(id)) : isForeign(id) && !isChina(chosen?.id);
  if (isTheirs) return chosen;
  return isForeign(id) ? null : { id: countryRegionId ?? null, name };
}

/** What a kind of document changes in a person's basic data. */
export function ofIdType(chosen: Chosen, values: PersonBasic) {
  if (!chosen) return;
  const country = countryBy(chosen as IdType, choiceOf(values, 'countryRegion'));
  const isFromElsewhere = isForeign(chosen.id) || (country?.id && !isChina(country.id));
  return {
    ...chooseIdType(chosen, values),
    ...membersOf('countryRegion', country),
    nonMainlandResident: isFromElsewhere ? (1 as const) : (0 as const),
  };
}

/** What to tell whose document is none of the region's. */
export function hintFor(country: Chosen, idTypeId: unknown) {
  const region = REGIONS[String(country?.id)];
  return region?.idTypes.includes(String(idTypeId)) ? undefined : region?.hint;
}

/** What a country changes; a document that is none of its people's has to be chosen anew. */
export function ofCountry(chosen: Chosen, document: Documented) {
  if (isChina(chosen?.id))
    return {
      ...membersOf('countryRegion', CHINA),
      ...chooseIdType(IDENTITY_CARD, document),
      nonMainlandResident: 0 as const,
    };
  return {
    ...membersOf('countryRegion', chosen),
    // The number goes, and comes back, with its kind.
    ...(hintFor(chosen, document.idTypeId) && chooseIdType(null, document)),
    nonMainlandResident: 1 as const,
  };
}
