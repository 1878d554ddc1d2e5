import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { DicRow } from '@vorund/korvo-basic-model/lib/records/dictionary';
import { useMemo, useState } from 'react';
import { IconCheckboxSelected, IconCheckboxUnselected, IconRight } from '../../../components/icons';
import { ChoiceRow } from '../../../components/list/ChoiceRow';
import { Loaded } from '../../../components/list/Loaded';
import { SearchField } from '../../../components/list/SearchField';
import { groupBy } from '../../../helpers/groupBy';
import { idString, isSameId } from '../../../helpers/idString';
import { readList } from '../../../helpers/read';
import { type Match, useReadings } from '../../../helpers/useReadings';
import type { ScreenProps } from '../../../navigation/routes';
import { orNone } from '../../../shared/pickers/offers';
import { RowList } from '../../../shared/pickers/RowList';
import { LevelHeader } from './ModalHeader';
import { PickerScreen } from './PickerScreen';

export default function DirDicSelectModal({
  navigation,
  route: { params },
}: ScreenProps<'DirDicSelectModal'>) {
  const { title, tableName, allowNull, value, onDone } = params;
  const [path, setPath] = useState<DicRow[]>([]);
  const [text, setText] = useState('');
  const [match, loadReadings] = useReadings();

  const load = async (): Promise<DicRow[] | undefined> =>
    tableName ? orNone(await readList(basic.basicDicRowsGet({ tableName })), allowNull) : [];

  function done(row: DicRow) {
    navigation.goBack();
    onDone?.(row);
  }

  return (
    <PickerScreen>
      <LevelHeader
        title={title}
        onPressBack={path.length > 0 ? () => setPath(path.slice(0, -1)) : undefined}
        onPressClose={navigation.goBack}
      />
      <SearchField value={text} onChange={setText} onFocus={loadReadings} />
      <Loaded load={load}>
        {(rows) => (
          <Rows
            rows={rows}
            parent={path.at(-1)}
            text={text}
            match={match}
            chosenId={value?.id}
            onOpen={(row) => setPath([...path, row])}
            onChoose={done}
          />
        )}
      </Loaded>
    </PickerScreen>
  );
}

interface Props {
  rows: DicRow[];
  parent?: DicRow;
  text: string;
  match: Match;
  chosenId?: DicRow['id'] | null;
  onOpen(row: DicRow): void;
  onChoose(row: DicRow): void;
}

/** One level of the dictionary, or what is found on all of them. Only a row with nothing below it can be chosen. */
function Rows({ rows, parent, text, match, chosenId, onOpen, onChoose }: Props) {
  const children = useMemo(() => groupBy(rows, ({ parentId }) => idString(parentId ?? undefined)), [rows]);
  const isFinal = ({ id }: DicRow) => !children.has(idString(id));
  const find = useMemo(
    () =>
      match(
        rows.filter(({ id }) => !children.has(idString(id))),
        ({ name }) => name,
      ),
    [match, rows, children],
  );

  function renderRow(row: DicRow) {
    if (!isFinal(row)) {
      return <ChoiceRow label={row.name} mark={<IconRight />} onPress={() => onOpen(row)} />;
    }
    const isChosen = isSameId(row.id, chosenId);
    return (
      <ChoiceRow
        label={row.name}
        isChosen={isChosen}
        icon={isChosen ? <IconCheckboxSelected /> : <IconCheckboxUnselected />}
        mark={null}
        onPress={() => onChoose(row)}
      />
    );
  }

  return (
    <RowList
      key={text || parent?.id}
      data={text ? find(text) : children.get(idString(parent?.id))}
      renderItem={({ item }) => renderRow(item)}
    />
  );
}
