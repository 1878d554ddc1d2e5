import { type ChosenRow, membersOf } from '../../components/form/choices';
import { showHint } from '../../components/toast';
import { idString } from '../../helpers/idString';

export const CHINA = { id: 156, name: '中华人民共和国' };
export const IDENTITY_CARD = { id: 1, name: '居民身份证' };

const SHARED_DOCUMENTS = '"港澳居民居住证"、"港澳居民来往内地通行证"';

/** The documents of people from Hong Kong and Macao. */
const DOCUMENTS: Record<string, { ids: string[]; names: string }> = {
  344: { ids: ['21', '23', '25'], names: `${SHARED_DOCUMENTS}或"香港永久性居民身份证"` },
  446: { ids: ['21', '23', '27'], names: `${SHARED_DOCUMENTS}或"澳门特别行政区永久性居民身份证"` },
};

/** What a country that a person chooses changes in a form, beside itself: the identity document has to go with it. */
export function chooseCountry(country: ChosenRow | null, idTypeId: unknown) {
  const countryId = idString(country?.id);
  if (countryId === idString(CHINA.id)) {
    return {
      ...membersOf('countryRegion', CHINA),
      ...membersOf('idType', IDENTITY_CARD),
      nonMainlandResident: 0 as const,
    };
  }
  const documents = DOCUMENTS[String(countryId)];
  const isOther = documents && !documents.ids.includes(String(idTypeId));
  if (isOther) showHint(`[证件类型]需为${documents.names}`);
  return {
    ...membersOf('countryRegion', country),
    ...(isOther && membersOf('idType')),
    nonMainlandResident: 1 as const,
  };
}
