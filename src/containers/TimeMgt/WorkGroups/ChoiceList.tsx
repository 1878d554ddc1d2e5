import { useNavigation } from '@react-navigation/native';
import type { Id } from '@vorund/korvo-util';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { IconCheckboxSelected, IconCheckboxUnselected } from '../../../components/icons';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { Divider, ListFooter } from '../../../components/Spacers';
import { TextButton } from '../../../components/TextButton';
import { color, rowHeight, space, type } from '../../../components/theme';
import { isSameId } from '../../../helpers/idString';

export interface Offered<Choice> {
  id?: Id | null;
  title?: string;
  note?: string;
  /** What the desktop client calls what is edited there. */
  editOnPC?: string;
  choice: Choice;
}

interface Props<Choice> {
  load(): Promise<Offered<Choice>[] | undefined>;
  /** Of the present choice. */
  chosenId?: Id | null;
  onDone?(choice: Choice): void;
}

/** A list of which one is chosen, and handed back, by a tap. */
export function ChoiceList<Choice>({ load, chosenId, onDone }: Props<Choice>) {
  const navigation = useNavigation();

  function choose(choice: Choice, isChosen: boolean) {
    navigation.goBack();
    if (!isChosen) onDone?.(choice);
  }

  return (
    <Loaded load={load}>
      {(rows) => (
        <LongList
          data={rows}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: { id, title, note, editOnPC, choice } }) => {
            const isChosen = isSameId(id, chosenId);
            return (
              <View style={styles.row}>
                <Pressable
                  accessibilityRole="radio"
                  aria-checked={isChosen}
                  onPress={() => choose(choice, isChosen)}
                  style={({ pressed }) => [styles.offer, pressed && { opacity: 0.6 }]}
                >
                  {isChosen ? <IconCheckboxSelected /> : <IconCheckboxUnselected />}
                  <View style={styles.words}>
                    <AppText>{title}</AppText>
                    {note && <AppText style={styles.note}>{note}</AppText>}
                  </View>
                </Pressable>
                {editOnPC && (
                  <TextButton
                    title="编辑"
                    label={`编辑${title}`}
                    onPress={() => navigation.navigate('UseOnPC', { title: editOnPC })}
                  />
                )}
              </View>
            );
          }}
          ListHeaderComponent={Divider}
          ListFooterComponent={ListFooter}
        />
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space(4),
    backgroundColor: color.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  offer: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: rowHeight + space(2),
    paddingVertical: space(2),
    gap: space(3),
  },
  words: { flex: 1 },
  note: { fontSize: type.small, color: color.label },
});
