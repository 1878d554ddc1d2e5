import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { TapCover } from '../TapCover';
import { FramePanel } from './FramePanel';
import { closeFrames, useFrames } from './frames';
import { useHold } from './useHold';

/** The place over all screens where wheels, menus and questions stand. */
export function FrameHost({ children }: { children: ReactNode }) {
  const frames = useFrames();
  const isOpen = frames.length > 0;
  const screens = useRef<View>(null);
  useHold(isOpen, screens);
  // Android draws the client anew when the system's language or letters change: then nobody can answer any more.
  useEffect(() => closeFrames, []);
  return (
    <>
      <View ref={screens} aria-hidden={isOpen || undefined} collapsable={false} style={{ flex: 1 }}>
        {children}
      </View>
      {frames.map(({ key, ...frame }) => (
        <FramePanel key={key} {...frame} />
      ))}
      <TapCover top={frames.at(-1)?.key ?? 0} />
    </>
  );
}
