import type { ChatMessage, NoticeType } from '@vorund/korvo-basic-model/lib/records/chat';
import { type ReactElement, useMemo } from 'react';
import { LoadingView } from '../../components/LoadingView';
import { EmptyList } from '../../components/list/EmptyList';
import { LongList } from '../../components/list/LongList';
import { ListFooter } from '../../components/Spacers';
import { prettyMessageTimestamp } from '../../helpers/prettyTime';
import { withMinutes } from './chronology';
import { type Notice, NoticeCard } from './NoticeCard';
import { NOTICE_KINDS } from './noticeKinds';
import { TimeLabel } from './TimeLabel';
import { useEndOfFocus } from './useEndOfFocus';
import { useMinutes } from './useMinutes';
import { useNotices } from './useNotices';

interface Props {
  type: NoticeType;
  noticeOf(message: ChatMessage): Notice;
  /** Stands above the notices. */
  header?: ReactElement | false;
  /** The cards cannot be told yet. */
  isLoading?: boolean;
}

/** All notices of one kind, as they come. */
export function NoticeCardList({ type, noticeOf, header, isLoading }: Props) {
  const notices = useNotices(type);
  const cards = useMemo(() => withMinutes(notices), [notices]);
  useEndOfFocus();
  useMinutes();
  if (cards.length === 0) return <EmptyList />;
  if (isLoading) return <LoadingView loading />;
  return (
    <LongList
      data={cards}
      keyExtractor={({ message }) => message.messageId}
      renderItem={({ item: { message, showsTime } }) => (
        <>
          {showsTime && <TimeLabel time={prettyMessageTimestamp(message.timestamp)} />}
          <NoticeCard
            Icon={NOTICE_KINDS[type].Icon}
            subject={message.event?.subject}
            {...noticeOf(message)}
          />
        </>
      )}
      ListHeaderComponent={header || undefined}
      ListFooterComponent={ListFooter}
    />
  );
}
