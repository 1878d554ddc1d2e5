import type {
  ProfileColumn,
  ProfileContent,
  ProfileEntry,
  ProfileSection,
  ProfileSummary,
} from '@vorund/korvo-hr-model/lib/records/profile';
import type { Json } from '@vorund/korvo-util';
import { isOn } from '../../../components/form/flags';
import { getDate } from '../../../helpers/dates';
import { isSameId } from '../../../helpers/idString';
import { listOf } from '../../../helpers/records';

const ID = 'id';

/** The fields that a section asks for, in its own order. */
function columnsOf({ flds }: ProfileSection, { content }: ProfileContent) {
  const columns = listOf(content?.columns);
  if (!flds) return columns.filter(({ name }) => name !== ID);
  return flds.flatMap(({ colName }) => columns.filter(({ name }) => name === colName));
}

const contentOf = ({ contents }: ProfileSummary, { contentTypeId }: ProfileSection) =>
  listOf(contents).find(({ contentType }) => isSameId(contentType.id, contentTypeId));

/** An entry of a section with nothing in it; none for a section that has no table. */
export function newEntry(profile: ProfileSummary, section: ProfileSection): ProfileEntry | undefined {
  const content = contentOf(profile, section);
  if (!content) return;
  const { id, name, tableName, ratingModelCodeLike } = content.contentType;
  return {
    name: name ?? section.name ?? '',
    tableName,
    ratingModelCodeLike,
    sectionId: section.id,
    contentTypeId: id,
    columns: columnsOf(section, content),
    values: {},
  };
}

/** What a person has in a section. */
export function entriesOf(profile: ProfileSummary, section: ProfileSection): ProfileEntry[] {
  const empty = newEntry(profile, section);
  const { columns, rows } = contentOf(profile, section)?.content ?? {};
  if (!empty) return [];
  return listOf(rows).map(({ cells }) => {
    const values = Object.fromEntries(
      listOf(cells).map(({ index, value }) => [columns?.find((one) => one.index === index)?.name, value]),
    );
    return { ...empty, id: values[ID], values };
  });
}

export function textOf({ datatypeName }: ProfileColumn, value: Json): string {
  if (datatypeName === 'bool') return isOn(value) ? '是' : '否';
  if (datatypeName === 'dateTime') return getDate(value) ?? '';
  return String((typeof value === 'object' ? value?.name : value) ?? '');
}

const MONTH = 'YYYY.MM';

function periodOf({ date_from: from, date_to: to }: ProfileEntry['values']) {
  return from || to ? `${getDate(from, MONTH) ?? ''}~${getDate(to, MONTH) ?? ''}` : '';
}

/** What an entry is in short, by its table. */
const GISTS: Record<string, { fields: string[]; hasPeriod: boolean }> = {
  object_edu: { fields: ['degree_id'], hasPeriod: false },
  object_project: { fields: ['project_name'], hasPeriod: true },
  object_lang_skill: { fields: ['language_id', 'rates_id'], hasPeriod: true },
  object_certificate: { fields: ['certificate_id'], hasPeriod: true },
};

export function gistOf({ tableName = '', values }: ProfileEntry): string {
  const { fields, hasPeriod } = GISTS[tableName] ?? { fields: [], hasPeriod: false };
  const title = fields.map((name) => textOf({ index: 0, name }, values[name])).join('');
  return [title, hasPeriod && periodOf(values)].filter(Boolean).join('  ');
}
