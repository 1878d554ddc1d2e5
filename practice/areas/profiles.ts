import type { ProfileContent, ProfileSummary } from '@vorund/korvo-hr-model/lib/records/profile';
import type { Json } from '@vorund/korvo-util';
import type { basicApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import type { Company } from '../world/company';
import { dicName } from '../world/dictionaries';
import { allSchools } from '../world/education';
import { fileOf } from '../world/personFile';

type Entry = Record<string, Json> & { id: string };

/** What the company asks of its people, table by table: "name concept datatype look-up-table", a star where it must be. */
const TABLES: Record<string, { tab: string; name: string; columns: string[]; first: object }> = {
  object_edu: {
    tab: '教育与项目',
    name: '教育经历',
    columns: [
      'degree_id 学位 lookUp dic_degree *',
      'school_id 学校 lookUpEffect code_school',
      'date_from 开始日期 dateTime',
      'date_to 截止日期 dateTime',
    ],
    first: { degree_id: '4', school_id: allSchools[0].id, date_from: '2011-09-01', date_to: '2015-06-30' },
  },
  object_project: {
    tab: '教育与项目',
    name: '项目经历',
    columns: [
      'project_name 项目名称 string - *',
      'date_from 开始日期 dateTime',
      'date_to 截止日期 dateTime',
      'is_lead 担任负责人 bool',
    ],
    first: { project_name: '智能仓储一期', date_from: '2015-09-01', date_to: '2017-06-30', is_lead: 1 },
  },
  object_lang_skill: {
    tab: '语言与证书',
    name: '语言能力',
    columns: [
      'language_id 语言 lookUp dic_language *',
      'rates_id 水平 lookUp code_rating_model_rate',
      'date_from 开始日期 dateTime',
    ],
    first: { language_id: 'en', rates_id: '2', date_from: '2015-07-01' },
  },
};

const tables = Object.entries(TABLES).map(([tableName, table], place) => ({
  ...table,
  tableName,
  id: String(place + 1),
  columns: ['id - number', ...table.columns].map((text, index) => {
    const [name, nameConcept, datatypeName, table, star] = text.split(' ');
    const lookUpTab = table === '-' ? undefined : table;
    return { index, name, nameConcept, datatypeName, lookUpTab, notNull: star === '*' ? 1 : 0 };
  }),
}));

function chosen(table: string | undefined, id: Json) {
  if (!id || !table) return id;
  const name =
    table === 'code_school' ? allSchools.find((school) => school.id === id)?.name : dicName(table, id);
  return { id, name };
}

const kept = new WeakMap<Company, Map<string, Map<string, Entry[]>>>();

/** By the table, for one person. */
function entriesOf(company: Company, pid: unknown) {
  const people = kept.get(company) ?? new Map<string, Map<string, Entry[]>>();
  kept.set(company, people);
  const known = people.get(String(pid));
  if (known) return known;
  const employee = company.employees.find((one) => one.pid === String(pid));
  // Of a newcomer nothing is known yet.
  const isKnown = employee && fileOf(company, employee).edus.length > 0;
  const entries = new Map<string, Entry[]>(
    tables.map(({ id, first }) => [id, isKnown ? [{ ...first, id: company.newId() }] : []]),
  );
  people.set(String(pid), entries);
  return entries;
}

/** People's education, projects and languages, in tables that the company defines. */
export const profiles = play<typeof basicApi>({
  profileGet({ objectId }, { company }): ProfileSummary {
    const entries = entriesOf(company, objectId);
    const contents = tables.map(({ id, name, tableName, columns }): ProfileContent => {
      const rows = (entries.get(id) ?? []).map((entry) => ({
        cells: columns.map(({ index, name, lookUpTab }) => ({
          index,
          value: chosen(lookUpTab, entry[name]),
        })),
      }));
      return { contentType: { id, name, tableName }, content: { columns, rows } };
    });
    const tabs = [...new Set(tables.map(({ tab }) => tab))].map((name) => ({
      name,
      sections: tables
        .filter(({ tab }) => tab === name)
        .map(({ id, name, tableName, columns }) => ({
          id: `${id}0`,
          name,
          contentTypeId: id,
          contentTableName: tableName,
          flds: columns.slice(1).map((column) => ({ colName: column.name })),
        })),
    }));
    return { contents, template: { tabs, types: [{ objectTypeId: 'person' }] } };
  },
  profileContentUpdate({ profileItem: { id, values }, profileTypeId, objectId }, { company }) {
    const entries = entriesOf(company, objectId).get(String(profileTypeId));
    if (!entries) throw new Refusal('没有这个描述类型');
    const fields = Object.fromEntries(
      values.map(({ fieldName, value }: Record<string, Json>) => [fieldName, value]),
    );
    const known = entries.find((entry) => entry.id === id);
    if (known) Object.assign(known, fields);
    else entries.push({ ...fields, id: company.newId() });
  },
  profileContentDelete({ id }, { company }) {
    for (const person of kept.get(company)?.values() ?? []) {
      for (const entries of person.values()) {
        const place = entries.findIndex((entry) => entry.id === String(id));
        if (place >= 0) return void entries.splice(place, 1);
      }
    }
    throw new Refusal('记录不存在或已被删除');
  },
});
