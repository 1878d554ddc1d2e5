import type { RegionPath } from '@vorund/korvo-basic-model/lib/records/dictionary';
import type { PersonAddress } from '@vorund/korvo-hr-model/lib/records/person';
import { type Choice, type Id, isSame } from '@vorund/korvo-util';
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

/** The `changes` of a region's row: another region empties the levels below. */
export const emptying =
  (level: string, ...below: string[]) =>
  (chosen: ChosenRow | null) =>
    Object.assign(membersOf(level, chosen), ...below.map((other) => membersOf(other)));

/** A region goes by the id of its narrowest level. */
const idOf = ({ countryId, provinceId, cityId, countyId }: RegionPath) =>
  countyId || cityId || provinceId || countryId || undefined;

/** The region that was chosen. While it is still the known one, that stays, with the levels that a form doesn't ask for. */
export function regionOf(chosen: RegionPath, known?: RegionPath, knownId?: Id) {
  const isKnown = isSame({ ...known, ...chosen }, { ...known });
  const region = isKnown ? known : chosen;
  return { region, regionId: (isKnown && knownId) || idOf({ ...region }) };
}

export function addressOf(values: AddressLevels, known: PersonAddress): PersonAddress {
  const { mobile, email, phone, wechat, address, postCode, domicileAddress } = values;
  const home = {
    ...membersOf('country', choiceOf(values, 'country')),
    ...membersOf('province', choiceOf(values, 'province')),
    ...membersOf('city', choiceOf(values, 'city')),
    ...membersOf('county', choiceOf(values, 'county')),
  };
  const domicile = {
    ...membersOf('province', choiceOf(values, 'domicileProvince')),
    ...membersOf('city', choiceOf(values, 'domicileCity')),
    ...membersOf('county', choiceOf(values, 'domicileCounty')),
  };
  const registered = regionOf(domicile, known.domicileRegion, known.domicileRegionId);
  return {
    mobile,
    email,
    phone,
    wechat,
    address,
    postCode,
    domicileAddress,
    ...regionOf(home, known.region, known.regionId),
    domicileRegion: registered.region,
    // Where nobody has chosen a place, a service may tell the country alone.
    domicileRegionId: domicile.provinceId ? registered.regionId : undefined,
  };
}
