import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ask } from '../components/ask';
import { isCovered } from '../components/busy';
import { noteScreen } from './navigation';

/** For each photo that is being processed: whether the screen that awaits it is in sight. */
const awaited = new Set<() => boolean>();

let closeQuestion: (() => void) | undefined;

/** Until a photo has been chosen the screen is not covered, and nothing would be lost. */
const findAwaited = () => (isCovered() ? [...awaited].find((isInSight) => isInSight()) : undefined);

/** Whether leaving would lose a photo. `AwaitedGuard` asks then. */
export const isAwaited = () => findAwaited() !== undefined;

/**
 * Waits for a photo that the screen in sight is to hold. Leaving the screen meanwhile asks first, and drops the photo: then
 * there is none.
 */
export async function awaitHere<T>(photo: Promise<T>): Promise<T | undefined> {
  const isInSight = noteScreen();
  awaited.add(isInSight);
  try {
    const result = await photo;
    return awaited.has(isInSight) ? result : undefined;
  } finally {
    awaited.delete(isInSight);
    closeQuestion?.();
  }
}

/** Stands in every screen. */
export function AwaitedGuard() {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const found = findAwaited();
        // The session has ended: no answer comes any more.
        if (!found || event.data.action.type === 'RESET') return;
        event.preventDefault();
        const giveUp = () => {
          awaited.delete(found);
          navigation.goBack();
        };
        const message = '现在返回，正在处理的照片将丢失';
        closeQuestion = ask('请稍候', message, { text: '继续等待' }, { text: '直接返回', does: giveUp });
      }),
    [navigation],
  );
  return null;
}
