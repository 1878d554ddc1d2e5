import { useEffect } from 'react';
import { noteChange } from '../components/list/changes';
import { useStore } from '../helpers/store';

/** The chat tells when a request waits for the user, and what has become of theirs: what shows it is read again. */
export function useApprovalNews() {
  const latest = useStore(({ im }) => im.chats.find(({ type }) => type === 'af-notify')?.timestamp);
  useEffect(() => {
    if (latest) noteChange();
  }, [latest]);
}
