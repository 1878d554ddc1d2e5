import { randomUUID } from 'node:crypto';
import type { DicRow, Region } from '@vorund/korvo-basic-model/lib/records/dictionary';
import type { basicApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import { dictionaries, idTypes } from '../world/dictionaries';
import { allSchools, isMajor, majors, schoolsIn } from '../world/education';
import { REGIONS } from '../world/regions';
import { TIME_ASK_REASONS, TIME_TYPES } from '../world/timeTypes';

function rowsOf(tableName: string): DicRow[] {
  const rows = dictionaries.get(tableName);
  if (!rows) throw new Refusal(`没有这个字典：${tableName}`);
  return rows;
}

const provinces = REGIONS.filter(({ parentId }) => !parentId);
dictionaries.set(
  'dic_province',
  provinces.map(({ id, name }) => ({ id, name, code: id })),
);

dictionaries.set(
  'code_tm_type',
  TIME_TYPES.map(({ id, name }) => ({ id, name })),
);

/** `pinyin-pro` is slow to load, and few requests need it. */
async function withInitials(regions: DicRow[]): Promise<Region[]> {
  const { pinyin } = await import('pinyin-pro');
  return regions.map(({ id, name }) => ({
    id,
    code: String(id),
    name,
    pysx: pinyin(name, { pattern: 'first', toneType: 'none', separator: '' }).toUpperCase(),
  }));
}

const matching = (rows: DicRow[], text: string) =>
  rows.filter(({ name }) => name.includes(text.trim())).slice(0, 100);

export const dictionaryLists = play<typeof basicApi>({
  sysFilesSave: ({ files }) => files.map((file: object) => ({ id: randomUUID(), ...file })),
  sysListDicIdName: ({ tableName }) => rowsOf(tableName).map(({ id, name }) => ({ id, name })),
  sysDicRowsGet: ({ tableName }) => rowsOf(tableName),
  sysListCodeIdName: ({ tableName }) => rowsOf(tableName).map(({ id, name }) => ({ id, name })),
  sysDicIdTypesGet: () => idTypes,
  sysCodeRatingModelRateListGet: () => rowsOf('code_rating_model_rate'),

  dicCodeListGet({ regionTypeIds }) {
    const types = new Set(regionTypeIds.map(Number));
    return withInitials(REGIONS.filter(({ regionTypeId }) => types.has(regionTypeId)));
  },
  dicCodeChildListGet: ({ regionId }) =>
    withInitials(REGIONS.filter(({ parentId }) => parentId === String(regionId))),

  dicCodeSchoolListInProvinceGet: ({ provinceRegionCode }) =>
    schoolsIn(String(provinceRegionCode).slice(0, 2)),
  dicCodeSchoolSearch: ({ searchText }) => matching(allSchools, searchText),
  dicCodeMajorClassListGet: () => majors.filter(({ parentId }) => !parentId),
  dicCodeMajorFirstDirListGet: ({ parentId }) => majors.filter((row) => row.parentId === String(parentId)),
  dicCodeMajorSearch: ({ searchText }) => matching(majors.filter(isMajor), searchText),
  dicCodeTimeAskReasonListGet: ({ askTypeId }) =>
    TIME_ASK_REASONS.filter((reason) => reason.askTypeId === askTypeId),
});
