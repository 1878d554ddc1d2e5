import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { useEffect, useMemo, useRef } from 'react';
import { type FlatList, StyleSheet } from 'react-native';
import { KeyboardAwareContainer } from '../../components/KeyboardAwareContainer';
import { LongList } from '../../components/list/LongList';
import { space } from '../../components/theme';
import { nodesOf } from '../../helpers/addressBookNodes';
import { useUser } from '../../helpers/session';
import { dispatch, useStore } from '../../helpers/store';
import type { ScreenProps } from '../../navigation/routes';
import { useHeader } from '../../navigation/useHeader';
import { ChatInput } from './ChatInput';
import { MessageBubble } from './MessageBubble';
import { namesOf } from './namesOf';
import { useChat } from './useChat';
import { useConversation } from './useConversation';
import { useEndOfFocus } from './useEndOfFocus';

/** What two people write to each other, the newest at the bottom. */
export default function Chat({ route }: ScreenProps<'Chat'>) {
  const { chat, withName } = route.params;
  const { sessionId, session } = useUser();
  const messages = useConversation(chat.withJid);
  const waiting = useChat('waiting');
  const list = useRef<FlatList>(null);
  const offset = useRef(0);
  const newest = messages[0]?.message.messageId;
  const book = useStore(({ addressBook }) => addressBook.primary?.book);
  // Right after the launch, a conversation may be opened before the address book has been read.
  const name = useMemo(
    () => withName ?? namesOf(nodesOf(book)).get(chat.withJid),
    [withName, book, chat.withJid],
  );
  // Without any title, the header would show the route's name.
  useHeader({ title: name ?? '' });
  useEndOfFocus();

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what was just said can be out of sight
  useEffect(() => {
    if (offset.current < NEAR) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [newest]);

  function send(body: string) {
    // What one says oneself is always shown.
    offset.current = 0;
    dispatch(basic.imSendChatMessage({ toJid: chat.withJid, body }));
  }

  return (
    <KeyboardAwareContainer offset={space(2)} animatedAuration={300}>
      <LongList
        ref={list}
        inverted
        data={messages}
        keyExtractor={({ message }) => message.messageId}
        renderItem={({ item: { message, showsTime } }) => (
          <MessageBubble
            text={message.body}
            isOwn={message.toJid === chat.withJid}
            isWaiting={waiting.includes(message.messageId)}
            timestamp={showsTime ? message.timestamp : undefined}
          />
        )}
        initialNumToRender={20}
        // An Android phone scrolls before it adds a row. Without the threshold, what is new would stay out of sight.
        maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: NEAR }}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
        contentContainerStyle={styles.list}
      />
      <ChatInput draftOf={[sessionId, session?.company?.jid, chat.withJid].join(' ')} onSend={send} />
    </KeyboardAwareContainer>
  );
}

/** Scrolled up no further than this, the list follows new messages. */
const NEAR = 100;

const styles = StyleSheet.create({ list: { paddingVertical: space(3) } });
