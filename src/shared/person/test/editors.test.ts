import { expect, test } from 'vitest';
import type { ChosenRow } from '../../../components/form/choices';
import { addressOf, levelsOf, regionOf } from '../addressLevels';
import { chooseIdType, hintFor, ofCountry, ofIdType } from '../identityDocument';

const SUZHOU = { countryId: 156, countryName: '中国', provinceId: 32, provinceName: '江苏省', cityId: 3205 };

test.each([
  ['the city, where no county is chosen', { region: SUZHOU }, 3205, undefined],
  ['the country abroad', { region: { countryId: 392 } }, 392, undefined],
  ['China, where nothing is known', {}, '156', undefined],
  ['no registration by the country alone', { domicileRegion: { countryId: '156' } }, '156', undefined],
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

const CARD = { idTypeId: 1, countryRegionId: 156, idno: '320500199001011234' };
const PERMIT = { id: '41', name: '外国人永久居留证', countryRegionId: 392 };

test('a document tells where its holder is from', () => {
  expect(ofIdType({ id: '1' }, CARD)).toBeUndefined();
  const asForeigner = { ...CARD, ...ofIdType(PERMIT, CARD) };
  expect(asForeigner).toMatchObject({ idTypeId: '41', nonMainlandResident: 1 });
  expect([asForeigner.countryRegionId, asForeigner.idno]).toEqual([undefined, undefined]);
  const ofHongKong = { id: '25', countryRegionId: 344 };
  expect(ofIdType(ofHongKong, CARD)).toMatchObject({ countryRegionId: 344, nonMainlandResident: 1 });
});

test('a slip in the kind of document loses neither number', () => {
  const slipped = { ...CARD, ...ofIdType(PERMIT, CARD), idno: 'E12' };
  const back = { ...slipped, ...ofIdType({ id: 1, countryRegionId: 156 } as ChosenRow, slipped) };
  expect(back).toMatchObject({ idTypeId: 1, idno: CARD.idno, countryRegionId: 156, nonMainlandResident: 0 });
  expect(ofIdType(PERMIT, back)).toMatchObject({ idno: 'E12' });
});

test.each([
  ['a passport', 1, 'C4XK81T29', PERMIT],
  ['an identity card', '41', CARD.idno, { id: 1 }],
])('who types the number of %s, and puts the kind right then, keeps it', (_, idTypeId, idno, right) => {
  expect(chooseIdType(right, { idTypeId, idno }).idno).toBe(idno);
});

test('the number of one document is not taken for that of another, though its kind was emptied between', () => {
  const inMacao = { ...CARD, ...ofCountry({ id: 446 }, CARD) };
  expect(chooseIdType({ id: '27' }, inMacao).idno).toBeUndefined();
  expect(chooseIdType({ id: '27' }, { ...inMacao, idno: 'M12' }).idno).toBe('M12');
});

test.each([
  ['Japan, with a passport', 392, PERMIT, 392],
  ['Macao, with a permit that both regions have', '446', { id: '21', countryRegionId: 344 }, '446'],
  ['Macao, with a document of Hong Kong', '446', { id: '25', countryRegionId: 344 }, 344],
  ['Hong Kong, with a passport', 344, PERMIT, undefined],
])('who chooses the country first: %s', (_, countryRegionId, document, kept) => {
  const values = { idTypeId: undefined, countryRegionId };
  expect(ofIdType(document, values)).toMatchObject({ countryRegionId: kept, nonMainlandResident: 1 });
});

test.each([
  ['Hong Kong with an identity card', 344, 1, undefined, true],
  ['Hong Kong with its own document', 344, '25', '25', false],
  ['Macao with that of Hong Kong', '446', 25, undefined, true],
  ['another country with any document', 392, 1, 1, false],
])('%s', (_, id, idTypeId, left, isHinted) => {
  const changed = { ...CARD, idTypeId, ...ofCountry({ id }, { idTypeId }) };
  expect(changed).toMatchObject({ nonMainlandResident: 1, countryRegionId: id });
  expect(changed.idTypeId).toBe(left);
  expect(Boolean(hintFor({ id }, idTypeId))).toBe(isHinted);
});

test.each([
  ['as typed', { idno: 'H12' }, 'H12'],
  ['as it was, where none has been typed since', {}, CARD.idno],
])('China brings its identity card back, and leaves the number %s', (_, typed, idno) => {
  const inHongKong = { ...CARD, ...ofCountry({ id: 344 }, CARD) };
  const values = { ...inHongKong, ...ofIdType({ id: '25' }, inHongKong), ...typed };
  expect({ ...values, ...ofCountry({ id: '156' }, values) }).toMatchObject({ idTypeId: '1', idno });
});
