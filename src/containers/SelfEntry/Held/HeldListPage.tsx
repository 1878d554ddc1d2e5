import { useState } from 'react';
import { ScrollView } from 'react-native';
import { offer } from '../../../components/ask';
import { EmptyList } from '../../../components/list/EmptyList';
import { ListFooter } from '../../../components/Spacers';
import { TapCover } from '../../../components/TapCover';
import type { HeldList } from '../../../navigation/params/held';
import { useHeader } from '../../../navigation/useHeader';
import { AddButton } from '../../../shared/records/RecordHeader';
import { addHeld, type HeldKind, heldItems } from './heldKind';
import { inPlace } from './inPlace';

type Props<R extends object, V extends object> = HeldList<R> & { kind: HeldKind<R, V> };

/** All records of a kind. Each change is handed back at once, so leaving loses nothing. */
export function HeldListPage<R extends object, V extends object>(props: Props<R, V>) {
  const { kind, records, onChange, beginnings } = props;
  const [list, setList] = useState(records);
  const keep = (changed: R[]) => {
    const settled = kind.settle?.(list, changed) ?? changed;
    setList(settled);
    onChange(settled);
  };
  const begin = (beginning?: R) => addHeld(kind, list, keep, beginning);
  function add() {
    const offers = beginnings?.(list).map(({ text, record }) => ({ text, does: () => begin(record) }));
    if (offers?.length) offer(...offers, { text: '其他', does: () => begin() });
    else begin();
  }
  useHeader({ right: <AddButton what={kind.what} onPress={add} /> });

  return (
    <>
      {list.length ? (
        <ScrollView>
          {inPlace(heldItems(kind, list, keep).map(kind.draw))}
          <ListFooter />
        </ScrollView>
      ) : (
        <EmptyList onAdd={add} />
      )}
      <TapCover top={list} />
    </>
  );
}
