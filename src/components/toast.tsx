import Toast from '@ant-design/react-native/es/toast';
import type { Envelope } from '@vorund/korvo-util';
import { AccessibilityInfo, Keyboard, StyleSheet } from 'react-native';
import { AppText } from './AppText';
import { cover } from './busy';
import type { Icon } from './icon';
import { IconCheckFill, IconCloseFill } from './marks';
import { color, radius, space, type } from './theme';

const SECONDS = 3;
/** A slow reading speed: messages come unexpectedly. */
const CHARACTERS_PER_SECOND = 6;

let shown: number | undefined;

/** Takes away what was told last. */
export const hideMessage = () => void (shown !== undefined && Toast.remove(shown));

/** A message takes the place of the one before. */
function show(text: string, duration: number, Mark?: Icon) {
  hideMessage();
  // So a browser reads it aloud.
  const content = (
    <AppText role="status" style={styles.content}>
      {text}
    </AppText>
  );
  // The kit's own marks would need its icon font.
  const icon = Mark && <Mark width={22} fill={color.surface} />;
  // Low, where it hides neither the first row that is wrong nor the buttons.
  shown = Toast.info({
    content,
    // As long as it takes to read: nothing else may tell the same.
    duration: Math.max(duration, text.length / CHARACTERS_PER_SECOND),
    mask: false,
    icon,
    position: 'bottom',
    styles: { ...styles, ...aboveKeyboard() },
  });
  // A phone reads nothing aloud that only appears.
  AccessibilityInfo.announceForAccessibility(text);
}

/** A phone's keyboard lies over the client, and over whatever stands low. A browser has none to tell of. */
const aboveKeyboard = () =>
  Keyboard.isVisible() && { container: { height: (Keyboard.metrics()?.screenY ?? 0) - space(4) } };

export const showFailure = (text: string) => show(text, SECONDS, IconCloseFill);
export const showSuccess = (text: string, duration = SECONDS / 2) => show(text, duration, IconCheckFill);
/** Tells what is still to do, where nothing has gone wrong. */
export const showHint = (text: string) => show(text, SECONDS / 2);

/** Shows a failed answer in the service's own words. */
export function showErrorToast(answer?: Partial<Envelope>, caption?: string) {
  const text = `${answer?.code ?? ''} ${answer?.description ?? ''}`;
  showFailure(caption ? `${caption} \r\n ${text}` : text);
}

/** Covers the screen until the work is done. Without a text nobody notices the work. */
export async function whileBusy<T>(text: string | undefined, work: () => Promise<T>): Promise<T> {
  if (text === undefined) return work();
  // What was told before is out of date.
  hideMessage();
  // A phone's keyboard stays above the cover, and what is typed on it now would not be sent.
  Keyboard.dismiss();
  const uncover = cover(text);
  try {
    return await work();
  } finally {
    uncover();
  }
}

/** Tells the first thing that is wrong in a form: `errors` has the messages of each field, in the form's order. */
export const handleFormError = (errors: Record<string, string[]>) =>
  showFailure(Object.values(errors).flat()[0] ?? '');

const room = { paddingVertical: space(3), paddingHorizontal: space(4), borderRadius: radius };

const styles = StyleSheet.create({
  // Presses go to what lies below.
  innerContainer: { marginHorizontal: space(6), pointerEvents: 'none' },
  innerWrap: { flexDirection: 'row', gap: space(2), minWidth: 0, backgroundColor: color.text },
  iconToast: room,
  textToast: room,
  content: { flexShrink: 1, fontSize: type.body, color: color.surface },
});
