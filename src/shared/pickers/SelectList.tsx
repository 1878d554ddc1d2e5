import { useRef } from 'react';
import type { Icon } from '../../components/icons';
import { ChoiceRow } from '../../components/list/ChoiceRow';
import { Loaded } from '../../components/list/Loaded';
import { tellApart } from '../../components/tellApart';
import { idString } from '../../helpers/idString';
import { RowList } from './RowList';

/** The words of one list picker: where its rows come from, and how they differ from `{ id, name }`. */
export interface ListPicker<Params, Row> {
  /** Where the caller names none. */
  title?: string;
  /** Gives nothing when the reading fails. */
  load(params: Params): Promise<Row[] | undefined>;
  label?(row: Row, params: Params): string | undefined;
  icon?(row: Row): Icon;
  /** Tells the chosen row from the others. */
  key?(row: Row): unknown;
  /** What is chosen at first, where that is not `value`. It becomes the whole row once the rows are read. */
  begin?(params: Params): Row | undefined;
  /** "确定" is there from the start, so that the caller may get nothing. */
  confirmsNothing?: boolean;
}

interface Props<Params, Row> {
  picker: ListPicker<Params, Row>;
  params: Params;
  value?: Row | null;
  onSelect(row: Row): void;
}

export function SelectList<Params, Row>({ picker, params, value, onSelect }: Props<Params, Row>) {
  const {
    load,
    label = (row) => (row as { name?: string }).name,
    key = (row) => (row as { id?: unknown }).id,
    icon,
    begin,
  } = picker;
  const chosen = value == null ? undefined : idString(key(value));
  const isChosen = (row: Row) => chosen !== undefined && idString(key(row)) === chosen;

  const hasBegun = useRef(false);

  async function loadRows() {
    const rows = await load(params);
    // Read again, it takes back nothing that has been chosen since.
    const held = begin && !hasBegun.current && rows?.find(isChosen);
    if (held) onSelect(held);
    hasBegun.current ||= rows !== undefined;
    return rows;
  }

  function renderRow(row: Row, name?: string) {
    const RowIcon = icon?.(row);
    return (
      <ChoiceRow
        label={name}
        icon={RowIcon && <RowIcon width={20} />}
        isChosen={isChosen(row)}
        onPress={() => onSelect(row)}
      />
    );
  }

  return (
    <Loaded load={loadRows}>
      {(rows) => {
        const nameOf = tellApart(
          rows,
          (row) => label(row, params),
          (row) => [(row as { orgName?: string }).orgName],
        );
        return (
          <RowList
            data={rows}
            opensAt={rows.findIndex(isChosen)}
            extraData={chosen}
            renderItem={({ item }) => renderRow(item, nameOf(item))}
          />
        );
      }}
    </Loaded>
  );
}
