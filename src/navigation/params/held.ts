/** What a new record can begin with, so that nobody enters it twice. */
export interface Beginning<R> {
  text: string;
  record: R;
}

/** Records that the opening screen holds until it is saved. It receives each change at once. */
export interface HeldList<R> {
  records: R[];
  onChange(records: R[]): void;
  /** Offered before one is added to the list. */
  beginnings?(list: R[]): Beginning<R>[];
}

/** One such record, to read or to edit; there is none yet while it is being added. */
export interface HeldRecord<R> {
  record?: R;
  /** What a new one begins with. */
  beginning?: R;
  onDone(record: R): void;
  /** Missing where it cannot be deleted. */
  onRemove?(): void;
}
