import { Linking, StyleSheet } from 'react-native';
import { AppText } from '../../components/AppText';
import { byLinks } from './links';

/** Text to read and copy, whose links open. */
export const LinkedText = ({ text }: { text: string }) => (
  <AppText selectable style={styles.text}>
    {byLinks(text).map((part, place) =>
      place % 2 ? (
        <AppText
          // biome-ignore lint/suspicious/noArrayIndexKey: what was said does not change
          key={place}
          accessibilityRole="link"
          onPress={() => Linking.openURL(part)}
          style={styles.link}
        >
          {part}
        </AppText>
      ) : (
        part
      ),
    )}
  </AppText>
);

const styles = StyleSheet.create({
  text: { lineHeight: 22 },
  link: { textDecorationLine: 'underline' },
});
