import { expect, test } from 'vitest';
import { addressOf, levelsOf, regionOf } from '../addressLevels';
import { hintFor, ofCountry, ofIdType } from '../identityDocument';

const SUZHOU = { countryId: 156, countryName: '中国', provinceId: 32, provinceName: '江苏省', cityId: 3205 };

test.each([
  ['the city, where no county is chosen', { region: SUZHOU }, 3205, undefined],
  ['the country abroad', { region: { countryId: 392 } }, 392, undefined],
  ['China, where nothing is known', {}, 156, undefined],
  ['the registration by its own levels', { region: SUZHOU, domicileRegion: { provinceId: 34 } }, 3205, 34],
])('an address goes by its narrowest region: %s', (_, address, regionId, domicileRegionId) => {
  const saved = addressOf(levelsOf(address), address);
  expect(saved).toMatchObject({ regionId, ...address });
  expect(saved.domicileRegionId).toBe(domicileRegionId);
});

test('a form that asks for the province alone keeps the city, until another is chosen', () => {
  const inProvince = (provinceId: number) => regionOf({ countryId: 156, provinceId }, SUZHOU, 3205);
  expect(inProvince(32)).toEqual({ region: SUZHOU, regionId: 3205 });
  expect(inProvince(34).regionId).toBe(34);
});

const CARD = { idTypeId: 1, countryRegionId: 156, idno: '32', knownIdno: '3205' };
const PERMIT = { id: '41', name: '外国人永久居留证', countryRegionId: 392 };

test('a document tells where its holder is from', () => {
  expect(ofIdType({ id: '1' }, CARD)).toBeUndefined();
  const asForeigner = { ...CARD, ...ofIdType(PERMIT, CARD) };
  expect(asForeigner).toMatchObject({ idTypeId: '41', nonMainlandResident: 1 });
  expect([asForeigner.countryRegionId, asForeigner.idno]).toEqual([undefined, undefined]);
  const ofHongKong = { id: '25', countryRegionId: 344 };
  expect(ofIdType(ofHongKong, CARD)).toMatchObject({ countryRegionId: 344, nonMainlandResident: 1 });
  expect(ofIdType({ id: 1 }, asForeigner)).toMatchObject({ idno: '3205', nonMainlandResident: 0 });
});

test.each([
  ['Hong Kong with an identity card', 344, 1, undefined, true],
  ['Hong Kong with its own document', 344, '25', '25', false],
  ['Macao with that of Hong Kong', '446', 25, undefined, true],
  ['another country with any document', 392, 1, 1, false],
])('%s', (_, id, idTypeId, left, isHinted) => {
  const changed = { ...CARD, idTypeId, ...ofCountry({ id }, idTypeId) };
  expect(changed).toMatchObject({ nonMainlandResident: 1, countryRegionId: id });
  expect(changed.idTypeId).toBe(left);
  expect(Boolean(hintFor({ id }, idTypeId))).toBe(isHinted);
});

test('China brings its identity card back, and leaves the number as typed', () => {
  const values = { ...CARD, countryRegionId: 344, idTypeId: 25 };
  expect({ ...values, ...ofCountry({ id: '156' }, values.idTypeId) }).toMatchObject({
    idTypeId: 1,
    idno: '32',
  });
});
