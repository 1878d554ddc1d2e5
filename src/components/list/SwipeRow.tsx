import SwipeAction from '@ant-design/react-native/es/swipe-action';
import type { ReactElement } from 'react';
import { color, space } from '../theme';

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

export const SwipeRow = ({ actions, children }: Props) => (
  <SwipeAction
    closeOnAction
    right={[{ text: '取消', does: () => {} }, ...actions].map(({ text, does, ...action }: Action, place) => ({
      text,
      onPress: does,
      style: { minWidth: space(18), textAlign: 'center' },
      color: color.surface,
      backgroundColor: action.isDanger ? color.red : place === 0 ? color.label : color.blue,
    }))}
  >
    {children}
  </SwipeAction>
);
