import { useNavigation } from '@react-navigation/native';
import { cloneElement, createElement, type ReactElement, useLayoutEffect, useRef } from 'react';
import { isCovered } from '../components/busy';
import { HeaderBackButton, HeaderCloseButton } from '../components/HeaderButtons';
import { looksAlike } from '../components/looksAlike';

interface Header {
  title?: string;
  /**
   * The control at the right end, such as a `HeaderTextButton`. It doesn't overtake what the screen is busy with, unless it
   * is the way out: nobody has to wait.
   */
  right?: ReactElement;
  /** In place of the back button; null leaves that place empty. */
  left?: ReactElement | null;
  /** What the back button does, if more than to leave. */
  back?(): unknown;
}

/** Sets the header of a screen. Its buttons always run their newest handlers. */
export function useHeader({ title, right, left, back }: Header) {
  const navigation = useNavigation();
  const control = useControl(right, right?.type === HeaderCloseButton ? undefined : isCovered);
  const leftControl = useControl(left ?? undefined);
  const hasLeft = left !== undefined;
  const backControl = useControl(back && createElement(HeaderBackButton, { onPress: back }));
  // Apart from the controls, which another component of the screen may have set.
  useLayoutEffect(() => {
    // A service may send a record for a name. The header would fail over it, and with it every screen.
    if (title !== undefined) navigation.setOptions({ title: typeof title === 'string' ? title : '' });
  }, [navigation, title]);
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: control && (() => control),
        // The back button stands nearer to the edge than anything else.
        ...(backControl && { headerLeft: () => backControl }),
        ...(hasLeft && { headerLeft: () => leftControl, headerLeftContainerStyle: { marginLeft: 0 } }),
      }),
    [navigation, control, hasLeft, leftControl, backControl],
  );
  // What takes its place on the screen may have no controls.
  useLayoutEffect(() => () => navigation.setOptions({ headerRight: undefined }), [navigation]);
}

type Props = Record<string, unknown>;
type Handler = (...told: unknown[]) => unknown;

/** Gives the same element while it looks the same: a new one would render every screen again, at every keystroke. */
function useControl(given?: ReactElement, isOff = () => false) {
  const latest = useRef<Props>({});
  latest.current = (given?.props ?? {}) as Props;
  const handlers = Object.keys(latest.current)
    .filter((name) => typeof latest.current[name] === 'function')
    .map((name) => [name, (...told: unknown[]) => !isOff() && (latest.current[name] as Handler)(...told)]);

  const shown = useRef<{ named?: ReactElement; control?: ReactElement }>({});
  // Handlers are new in every render: they are compared by name, and looked up when they are pressed.
  const named = given && cloneElement(given, Object.fromEntries(handlers.map(([name]) => [name, name])));
  if (!looksAlike(shown.current.named, named))
    shown.current = { named, control: given && cloneElement(given, Object.fromEntries(handlers)) };
  return shown.current.control;
}
