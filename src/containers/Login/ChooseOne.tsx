import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomBar } from '../../components/BottomBar';
import { Button } from '../../components/Button';
import { IconCheckFill, IconRadioUnselected } from '../../components/icons';
import { LongList } from '../../components/list/LongList';
import { color, space } from '../../components/theme';
import { isSameId } from '../../helpers/idString';
import { Card } from './Card';

interface Choice {
  id: string | number;
  name: string;
}

interface Props<T> {
  rows: T[];
  nameLines?: number;
  detail?(row: T): string | undefined;
  action: string;
  onConfirm(row: T): void;
}

/** One of at least one row is taken: the first, unless the person says otherwise. */
export function ChooseOne<T extends Choice>({ rows, nameLines, detail, action, onConfirm }: Props<T>) {
  const [selectedId, select] = useState(rows[0].id);
  // The rows may have been read again.
  const selected = rows.find(({ id }) => isSameId(id, selectedId)) ?? rows[0];
  return (
    <View style={styles.screen}>
      <LongList
        data={rows}
        keyExtractor={({ id }) => String(id)}
        extraData={selected}
        contentContainerStyle={styles.list}
        renderItem={({ item: row }) => (
          <Card
            title={row.name}
            titleLines={nameLines}
            detail={detail?.(row)}
            isSelected={row === selected}
            mark={
              row === selected ? (
                <IconCheckFill fill={color.blue} />
              ) : (
                <IconRadioUnselected fill={color.placeholder} />
              )
            }
            onPress={() => select(row.id)}
          />
        )}
      />
      <BottomBar isStacked>
        <Button title={action} onPress={() => onConfirm(selected)} />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { padding: space(4), gap: space(3) },
});
