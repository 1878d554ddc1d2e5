import { useMemo } from 'react';
import { useUser } from '../../helpers/session';
import { newestFirst, type TimedMessage, withMinutes } from './chronology';
import { useChat } from './useChat';

/** What the user and another person wrote to each other in this company, the newest first. */
export function useConversation(withJid: string): TimedMessage[] {
  const { session } = useUser();
  const messages = useChat('messages');
  const ownJid = session?.user?.jid;
  const companyJid = session?.company?.jid;
  return useMemo(() => {
    const said = messages.filter(
      (message) =>
        message.type === 'chat' &&
        message.myJid === ownJid &&
        message.companyJid === companyJid &&
        (message.toJid === withJid
          ? message.fromBareJid === ownJid
          : message.toJid === ownJid && message.fromBareJid === withJid),
    );
    return newestFirst(withMinutes(said), ({ message }) => Date.parse(message.timestamp));
  }, [messages, ownJid, companyJid, withJid]);
}
