import SwipeAction from '@ant-design/react-native/es/swipe-action';
import { type ComponentRef, type ReactElement, useRef } from 'react';
import { View } from 'react-native';
import { color, space } from '../theme';
import { useSwipeAlone } from './useSwipeAlone';

interface Action {
  text: string;
  does(): void;
  isDanger?: boolean;
}

interface Props {
  /** What a swipe to the left uncovers, after "取消". */
  actions: Action[];
  children: ReactElement;
}

export function SwipeRow({ actions, children }: Props) {
  const row = useRef<View>(null);
  const frame = useRef<View>(null);
  const swipe = useRef<ComponentRef<typeof SwipeAction>>(null);
  useSwipeAlone(row, frame, swipe);
  const offers: Action[] = [{ text: '取消', does: () => {} }, ...actions];
  return (
    <View ref={frame}>
      <SwipeAction
        ref={swipe}
        closeOnAction
        right={offers.map(({ text, does, isDanger }, place) => ({
          text,
          onPress: does,
          style: { minWidth: space(18), textAlign: 'center' },
          color: color.surface,
          backgroundColor: isDanger ? color.red : place === 0 ? color.label : color.blue,
        }))}
      >
        <View ref={row}>{children}</View>
      </SwipeAction>
    </View>
  );
}
