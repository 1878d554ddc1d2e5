import type { PersonBasic } from '@vorund/korvo-hr-model/lib/records/person';
import { expect, test } from 'vitest';
import type { ChosenRow } from '../../../components/form/choices';
import { type PlacedRow, placedIn } from '../../../components/form/placedRows';
import { rememberEmptied } from '../../../components/form/rememberEmptied';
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
const CHINESE_CARD = { id: 1, countryRegionId: 156 };
const PERMIT = { id: '41', name: '外国人永久居留证', countryRegionId: 392 };

test('a document tells where its holder is from', () => {
  const asForeigner = { ...CARD, ...ofIdType(PERMIT, CARD) };
  expect(asForeigner).toMatchObject({ idTypeId: '41', nonMainlandResident: 1 });
  expect([asForeigner.countryRegionId, asForeigner.idno]).toEqual([undefined, undefined]);
  const ofHongKong = { id: '25', countryRegionId: 344 };
  expect(ofIdType(ofHongKong, CARD)).toMatchObject({ countryRegionId: 344, nonMainlandResident: 1 });
});

type Changes = (chosen: ChosenRow | null, values: PersonBasic) => Partial<PersonBasic> | undefined;

/** Chooses as a form does, which gives back what a choice has emptied. */
function choosing() {
  const giveBack = rememberEmptied();
  return (field: 'idType' | 'countryRegion', changes: Changes, chosen: ChosenRow, values: PersonBasic) => {
    const table = [{ row: 'named', field, title: '', pick: async () => chosen } as const];
    const [row] = placedIn<PersonBasic>(values, table) as PlacedRow[];
    return { ...values, ...giveBack<PersonBasic>(row, chosen, { ...changes(chosen, values) }, values) };
  };
}

test('a slip in the kind of document loses neither number', () => {
  const choose = choosing();
  const slipped = { ...choose('idType', ofIdType, PERMIT, CARD), idno: 'E12' };
  const back = choose('idType', ofIdType, CHINESE_CARD, slipped);
  expect(back).toMatchObject({ idTypeId: 1, idno: CARD.idno, countryRegionId: 156, nonMainlandResident: 0 });
  expect(choose('idType', ofIdType, PERMIT, back)).toMatchObject({ idno: 'E12' });
});

test('each country has its document and number back, and never that of another', () => {
  const choose = choosing();
  const [china, hongKong] = [{ id: 156 }, { id: 344 }];
  const inHongKong = choose('countryRegion', ofCountry, hongKong, CARD);
  expect([inHongKong.idTypeId, inHongKong.idno]).toEqual([undefined, undefined]);
  const withOwn = { ...choose('idType', ofIdType, { id: '25' }, inHongKong), idno: 'H12' };
  const back = choose('countryRegion', ofCountry, china, withOwn);
  expect(back).toMatchObject({ idTypeId: '1', idno: CARD.idno });
  const again = choose('countryRegion', ofCountry, hongKong, back);
  expect(again).toMatchObject({ idTypeId: '25', idno: 'H12' });
});

test.each([
  ['of an identity card goes', '1', CARD.idno, '41', undefined],
  ['of a residence permit, which looks alike, goes', '21', '810000199003070014', 1, undefined],
  ['typed while the form still said identity card stays', 1, 'E12', '41', 'E12'],
  ['of an identity card, typed while the form still said passport, stays', '41', CARD.idno, 1, CARD.idno],
  ['stays with the same kind', '41', 'E12', 41, 'E12'],
  ['typed before any kind was chosen stays', undefined, CARD.idno, '1', CARD.idno],
])('when a kind of document is chosen, a number %s', (_, idTypeId, idno, id, left) => {
  expect(chooseIdType({ id }, { idTypeId, idno }).idno).toBe(left);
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
