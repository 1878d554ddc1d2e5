import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText, fontFamily } from '../../components/AppText';
import { keepsFocus } from '../../components/keepsFocus';
import { TextButton } from '../../components/TextButton';
import { color, largestLetters, lineHeightOf, space, touch, type } from '../../components/theme';

/** What was written and not sent yet, for who comes back from looking at something else. */
const drafts = new Map<string, string>();

interface Props {
  /** Whose text it is, and to whom. */
  draftOf: string;
  onSend(text: string): void;
}

/** Where a message is written. It grows with its text, and then scrolls. */
export function ChatInput({ draftOf, onSend }: Props) {
  const [text, setText] = useState(drafts.get(draftOf) ?? '');
  const { bottom } = useSafeAreaInsets();

  function write(given: string) {
    drafts.set(draftOf, given);
    setText(given);
  }

  function send() {
    // Known before it is drawn: the second of two taps finds nothing to send.
    const written = drafts.get(draftOf) ?? '';
    if (!written.trim()) return;
    onSend(written);
    write('');
  }

  return (
    <View style={[styles.panel, { paddingBottom: bottom }]}>
      <View style={styles.grown}>
        {/* Unseen, it is as high as the text; an input in a browser would keep its height. */}
        <AppText aria-hidden style={[styles.text, styles.unseen]}>{`${text}\u200b`}</AppText>
        <TextInput
          multiline
          placeholder="写点什么..."
          placeholderTextColor={color.placeholder}
          maxFontSizeMultiplier={largestLetters.text}
          value={text}
          onChangeText={write}
          style={[StyleSheet.absoluteFill, styles.text, styles.input]}
        />
      </View>
      <View {...keepsFocus}>
        <TextButton title="发送" onPress={send} textStyle={styles.send} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
    backgroundColor: color.surface,
  },
  grown: { flex: 1, minHeight: touch, maxHeight: 200, overflow: 'hidden' },
  text: {
    paddingHorizontal: space(4),
    paddingTop: space(3),
    paddingBottom: space(2),
    fontFamily,
    fontSize: type.body,
    lineHeight: lineHeightOf(type.body),
  },
  unseen: { opacity: 0 },
  input: { color: color.text, textAlignVertical: 'top', outlineStyle: 'solid', outlineWidth: 0 },
  send: { paddingHorizontal: space(4), fontWeight: '600' },
});
