export type Value = string | number | null;
export type Row = Record<string, Value>;

/** To write many rows, hand them over as one JSON text: each statement is a journey to the database and back. */
export interface Statement {
  sql: string;
  params?: Value[];
}

/** The open file, as a back-end offers it. */
export interface Storage {
  /** Keeps everything or nothing. */
  write(statements: Statement[]): Promise<void>;
  query(statement: Statement): Promise<Row[]>;
}

/** A back-end: it opens the file. */
export type Platform = () => Promise<Storage>;
