import type { Id, Json } from '@vorund/korvo-util';

/** The entries of one content type, as a table whose columns the company defines. */
export interface ProfileContent {
  contentType: { id: Id; name?: string; tableId?: Id; tableName?: string; ratingModelCodeLike?: string };
  /** Null where a person has no entry yet. */
  content: { columns: ProfileColumn[]; rows: { cells: ProfileCell[] }[] } | null;
}

export interface ProfileColumn {
  index: number;
  name: string;
  nameConcept?: string;
  datatypeName?: string;
  lookUpTab?: string;
  notNull?: number;
}

/** Belongs to the column of the same index. The value is plain, or a record with `id` and `name`. */
interface ProfileCell {
  index: number;
  value?: Json;
}

export interface ProfileSummary {
  contents?: ProfileContent[] | null;
  template?: { tabs?: { name?: string; sections?: ProfileSection[] }[]; types?: { objectTypeId?: string }[] };
}

export interface ProfileSection {
  id: Id;
  name?: string;
  contentTypeId?: Id;
  contentTableName?: string;
  contentTableId?: Id;
  flds?: { colName: string }[];
}

/** One entry of a profile; without an id a new one. The company decides which fields it has. */
export interface ProfileEntry {
  id?: Id;
  /** As in "项目经历". */
  name: string;
  tableName?: string;
  sectionId: Id;
  contentTypeId: Id;
  ratingModelCodeLike?: string;
  columns: ProfileColumn[];
  /** By the names of their columns. A choice is a record with `id` and `name`. */
  values: Record<string, Json>;
}
