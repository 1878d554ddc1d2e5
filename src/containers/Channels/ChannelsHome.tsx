import { useFocusEffect } from '@react-navigation/native';
import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { Conversation } from '@vorund/korvo-basic-model/lib/records/chat';
import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { succeeded } from '@vorund/korvo-util';
import { useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LongList } from '../../components/list/LongList';
import { color } from '../../components/theme';
import { nodesOf } from '../../helpers/addressBookNodes';
import { useUser } from '../../helpers/session';
import { dispatch, run, useStore } from '../../helpers/store';
import { navigation } from '../../navigation/navigation';
import { ConversationRow } from './ConversationRow';
import { conversationsOf } from './conversations';
import { namesOf } from './namesOf';
import { NOTICE_KINDS } from './noticeKinds';
import { useChat } from './useChat';
import { useMinutes } from './useMinutes';

/** All conversations of the company, with people and with the services. */
export default function ChannelsHome() {
  const { session } = useUser();
  const chats = useChat('chats');
  const rows = useMemo(() => conversationsOf(chats, session), [chats, session]);
  const nameOf = useNames(rows);
  const minutes = useMinutes();

  // Each message changes the list, be it in sight or below a conversation. Only the rows that it changes are drawn again.
  const renderItem = useCallback(
    ({ item: chat }: { item: Conversation }) => {
      const title = chat.type === 'chat' ? nameOf(chat.withJid) : chat.title;
      return <ConversationRow chat={chat} title={title} onPress={() => open(chat, title)} />;
    },
    [nameOf],
  );

  return (
    <LongList
      data={rows}
      extraData={minutes}
      keyExtractor={({ type, withJid }) => `${type} ${withJid}`}
      renderItem={renderItem}
      style={styles.list}
    />
  );
}

function open(chat: Conversation, withName?: string) {
  if (chat.type === 'chat') navigation.navigate('Chat', { chat, withName });
  else navigation.navigate(NOTICE_KINDS[chat.type].route);
  dispatch(basic.imFocusChat({ chat }));
}

/** Gives the names in the company's address book, by chat identity. */
function useNames(chats: Conversation[]) {
  const book = useStore(({ addressBook }) => addressBook.primary?.book);
  const names = useMemo(() => namesOf(nodesOf(book)), [book]);
  const asked = useRef(new Set<string>());
  /** Missing in the book though it was read again: they have left the company. */
  const [strangers, setStrangers] = useState(new Set<string>());
  // The session has begun with reading it. Where that got lost, or for who has joined since, there would be no name.
  useFocusEffect(
    useCallback(() => {
      const unnamed = chats.filter(
        ({ type, withJid }) => type === 'chat' && !names.has(withJid) && !asked.current.has(withJid),
      );
      if (!unnamed.length) return;
      for (const { withJid } of unnamed) asked.current.add(withJid);
      void run(hr.addressBookPrimaryGet()).then((answer) => {
        if (!succeeded(answer)) return asked.current.clear();
        setStrangers((known) => new Set([...known, ...unnamed.map(({ withJid }) => withJid)]));
      });
    }, [chats, names]),
  );
  return useCallback(
    (jid: string) => names.get(jid) ?? (strangers.has(jid) ? '不在通讯录中' : undefined),
    [names, strangers],
  );
}

const styles = StyleSheet.create({ list: { backgroundColor: color.surface } });
