import type { RegionPath } from '@vorund/korvo-basic-model/lib/records/dictionary';
import type { PersonAddress } from '@vorund/korvo-hr-model/lib/records/person';
import type { Choice } from '@vorund/korvo-util';
import { type ChosenRow, choiceOf, membersOf } from '../../components/form/choices';
import { CHINA } from './china';

/** An address whose regions are chosen level by level: where a person lives, and where they are registered. */
export type AddressLevels = Omit<PersonAddress, 'region' | 'domicileRegion'> &
  RegionPath &
  Choice<'domicileProvince' | 'domicileCity' | 'domicileCounty'>;

export const levelsOf = ({ region, domicileRegion, ...address }: PersonAddress): AddressLevels => ({
  ...address,
  ...region,
  ...membersOf('country', choiceOf(region ?? {}, 'country') ?? CHINA),
  ...membersOf('domicileProvince', choiceOf(domicileRegion ?? {}, 'province')),
  ...membersOf('domicileCity', choiceOf(domicileRegion ?? {}, 'city')),
  ...membersOf('domicileCounty', choiceOf(domicileRegion ?? {}, 'county')),
});

type Way = Partial<Record<'country' | 'province' | 'city' | 'county', ChosenRow | null>>;

const pathOf = ({ country, province, city, county }: Way): RegionPath => ({
  ...membersOf('country', country),
  ...membersOf('province', province),
  ...membersOf('city', city),
  ...membersOf('county', county),
});

/** A region goes by the id of its narrowest level. */
const idOf = ({ country, province, city, county }: Way) =>
  (county ?? city ?? province ?? country)?.id ?? undefined;

export function addressOf(values: AddressLevels): PersonAddress {
  const { mobile, email, phone, wechat, address, postCode, domicileAddress } = values;
  const home = {
    country: choiceOf(values, 'country'),
    province: choiceOf(values, 'province'),
    city: choiceOf(values, 'city'),
    county: choiceOf(values, 'county'),
  };
  const domicile = {
    province: choiceOf(values, 'domicileProvince'),
    city: choiceOf(values, 'domicileCity'),
    county: choiceOf(values, 'domicileCounty'),
  };
  return {
    mobile,
    email,
    phone,
    wechat,
    address,
    postCode,
    domicileAddress,
    region: pathOf(home),
    regionId: idOf(home),
    domicileRegion: pathOf(domicile),
    domicileRegionId: idOf(domicile),
  };
}
