import type { ReactNode } from 'react';
import { TapCover } from '../components/TapCover';

interface Props {
  state: { index: number; routes: { key: string }[] };
  children: ReactNode;
}

/** No tap reaches a screen while another moves over it. */
export const TapGuard = ({ state, children }: Props) => (
  <>
    {children}
    <TapCover top={state.routes[state.index].key} />
  </>
);
