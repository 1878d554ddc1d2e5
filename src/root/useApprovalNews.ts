import type { Conversation } from '@vorund/korvo-basic-model/lib/records/chat';
import { useEffect, useRef } from 'react';
import { noteChange } from '../components/list/changes';
import { useStore } from '../helpers/store';

/** When the chat last told of a request; nothing before it has told anything. */
const latestIn = (chats: Conversation[]) =>
  chats.length > 0 ? (chats.find(({ type }) => type === 'af-notify')?.timestamp ?? '') : undefined;

/** The chat tells when a request waits for the user, and what has become of theirs: what shows it is read again. */
export function useApprovalNews() {
  const latest = useStore(({ im }) => latestIn(im.chats));
  const known = useRef(latest);
  useEffect(() => {
    // What it begins with is no news.
    if (known.current !== undefined && latest !== known.current) noteChange();
    known.current = latest;
  }, [latest]);
}
