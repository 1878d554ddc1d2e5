import { useNavigation } from '@react-navigation/native';
import { cloneElement, createElement, type ReactElement, useLayoutEffect, useRef } from 'react';
import { HeaderBackButton } from '../components/HeaderButtons';
import { looksAlike } from '../components/looksAlike';

interface Header {
  title?: string;
  /** The control at the right end, such as a `HeaderTextButton`. */
  right?: ReactElement;
  /** Takes the place of the way back; null leaves it empty. */
  left?: ReactElement | null;
  /** What pressing the way back does, where that is more than to leave. */
  back?(): unknown;
}

/** What a screen puts into its header. Its buttons always mean the screen as it stands. */
export function useHeader({ title, right, left, back }: Header) {
  const navigation = useNavigation();
  const control = useControl(right);
  const leftControl = useControl(left ?? undefined);
  const hasLeft = left !== undefined;
  const backControl = useControl(back && createElement(HeaderBackButton, { onPress: back }));
  useLayoutEffect(
    () =>
      navigation.setOptions({
        // A service may send a record for a name. Drawn over every screen, it would blank them all.
        ...(title !== undefined && { title: typeof title === 'string' ? title : '' }),
        headerRight: control && (() => control),
        // The way back stands nearer to the edge than anything else.
        ...(backControl && { headerLeft: () => backControl }),
        ...(hasLeft && { headerLeft: () => leftControl, headerLeftContainerStyle: { marginLeft: 0 } }),
      }),
    [navigation, title, control, hasLeft, leftControl, backControl],
  );
}

type Props = Record<string, unknown>;
type Handler = (...told: unknown[]) => unknown;

/** Stays the same element while it looks the same: a new one would draw every screen again, at every keystroke. */
function useControl(given?: ReactElement) {
  const latest = useRef<Props>({});
  latest.current = (given?.props ?? {}) as Props;
  const handlers = Object.keys(latest.current)
    .filter((name) => typeof latest.current[name] === 'function')
    .map((name) => [name, (...told: unknown[]) => (latest.current[name] as Handler)(...told)]);

  const shown = useRef<{ named?: ReactElement; control?: ReactElement }>({});
  // What is pressed is looked up then, and compared by its name alone.
  const named = given && cloneElement(given, Object.fromEntries(handlers.map(([name]) => [name, name])));
  if (!looksAlike(shown.current.named, named))
    shown.current = { named, control: given && cloneElement(given, Object.fromEntries(handlers)) };
  return shown.current.control;
}
