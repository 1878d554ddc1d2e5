import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { IconDefaultAvatar } from '../../components/icons';
import { color, radius, space, type } from '../../components/theme';
import { prettyMessageTimestamp } from '../../helpers/prettyTime';
import { LinkedText } from './LinkedText';
import { TimeLabel } from './TimeLabel';
import { useMinutes } from './useMinutes';

interface Props {
  text: string;
  isOwn: boolean;
  /** Not sent yet, for want of a connection. */
  isWaiting: boolean;
  /** Stands above, where another minute begins. */
  timestamp?: string;
}

/** One message of a conversation. Those that stand already are not drawn again when another one comes. */
export const MessageBubble = memo(({ text, isOwn, isWaiting, timestamp }: Props) => (
  <View>
    {timestamp !== undefined && <MessageTime timestamp={timestamp} />}
    <View style={[styles.line, isOwn && styles.own]}>
      <IconDefaultAvatar width={AVATAR} />
      <View style={[styles.bubble, isOwn && styles.ownBubble]}>
        <LinkedText text={text} />
      </View>
    </View>
    {isWaiting && <AppText style={styles.waiting}>等待发送</AppText>}
  </View>
));

function MessageTime({ timestamp }: { timestamp: string }) {
  useMinutes();
  return <TimeLabel time={prettyMessageTimestamp(timestamp)} />;
}

const AVATAR = 32;

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: space(2),
    padding: space(3),
    paddingBottom: 0,
  },
  own: { flexDirection: 'row-reverse' },
  bubble: {
    flexShrink: 1,
    minWidth: AVATAR,
    minHeight: AVATAR + space(1),
    marginRight: AVATAR + space(2),
    paddingHorizontal: space(3),
    paddingVertical: space(2),
    borderRadius: radius,
    backgroundColor: color.surface,
  },
  ownBubble: { marginRight: 0, marginLeft: AVATAR + space(2), backgroundColor: color.blueFaint },
  waiting: {
    alignSelf: 'flex-end',
    marginTop: space(1),
    marginRight: AVATAR + space(5),
    fontSize: type.small,
    color: color.orange,
  },
});
