import { useNavigation } from '@react-navigation/native';
import { type ReactElement, useLayoutEffect } from 'react';

interface Header {
  title?: string;
  /** The control at the right end, such as a `HeaderTextButton`. */
  right?: ReactElement;
}

/** What a screen puts into its header. Drawn with the screen, so its buttons always mean the screen as it stands. */
export function useHeader({ title, right }: Header) {
  const navigation = useNavigation();
  useLayoutEffect(() =>
    navigation.setOptions({ ...(title !== undefined && { title }), headerRight: right && (() => right) }),
  );
}
