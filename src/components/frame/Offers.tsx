import type { ReactElement } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { color, rowHeight, space, type } from '../theme';

/** A word that does something. */
export interface Offer {
  text: string;
  does?(): void;
  isDanger?: boolean;
}

interface Props {
  title?: string;
  message?: string | ReactElement;
  offers: Offer[];
  onChoose(offer: Offer): void;
}

/** What a menu or a question offers, below what it says. Two answers stand side by side. */
export function Offers({ title, message, offers, onChoose }: Props) {
  const isPair = Boolean(title) && offers.length === 2;
  return (
    <>
      {title && (
        <ScrollView style={styles.scroll} contentContainerStyle={styles.head}>
          <AppText role="heading" style={styles.title}>
            {title}
          </AppText>
          {typeof message === 'string' ? <AppText style={styles.message}>{message}</AppText> : message}
        </ScrollView>
      )}
      <ScrollView style={title ? styles.answers : styles.scroll}>
        <View style={isPair && styles.pair}>
          {offers.map((offer, place) => (
            <Pressable
              key={offer.text}
              accessibilityRole="button"
              onPress={() => onChoose(offer)}
              style={({ pressed }) => [
                styles.offer,
                isPair && styles.half,
                isPair && place > 0 && styles.second,
                pressed && styles.pressed,
              ]}
            >
              <AppText style={[styles.word, offer.isDanger && { color: color.red }]}>{offer.text}</AppText>
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  answers: { flexGrow: 0, flexShrink: 0 },
  head: { padding: space(5), gap: space(2) },
  title: { fontSize: type.title, fontWeight: '600', textAlign: 'center' },
  message: { color: color.label, textAlign: 'center' },
  pair: { flexDirection: 'row' },
  offer: {
    minHeight: rowHeight,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space(4),
    paddingVertical: space(2),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  word: { color: color.blue, userSelect: 'none' },
  half: { flex: 1 },
  second: { borderLeftWidth: StyleSheet.hairlineWidth },
  pressed: { backgroundColor: color.ground },
});
