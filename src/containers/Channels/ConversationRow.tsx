import type { Conversation } from '@vorund/korvo-basic-model/lib/records/chat';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { IconTile } from '../../components/IconTile';
import { IconDefaultAvatar } from '../../components/icons';
import { color, lineHeightOf, space, type } from '../../components/theme';
import { prettyChatListTimestamp } from '../../helpers/prettyTime';
import { NOTICE_KINDS } from './noticeKinds';

interface Props {
  chat: Conversation;
  title?: string;
  onPress(): void;
}

export function ConversationRow({ chat, title, onPress }: Props) {
  const { message, timestamp, unreadCount } = chat;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.picture}>
        <Picture type={chat.type} />
        {unreadCount > 0 && (
          <AppText
            accessibilityLabel={`${unreadCount}条未读`}
            // A greatest size would leave Android's line as high as the phone's letters are set, and cut the number.
            allowFontScaling={false}
            style={styles.unread}
          >
            {unreadCount}
          </AppText>
        )}
      </View>
      <View style={styles.texts}>
        <View style={styles.line}>
          <AppText numberOfLines={1} style={styles.title}>
            {title}
          </AppText>
          <AppText style={styles.small}>{prettyChatListTimestamp(timestamp)}</AppText>
        </View>
        <AppText numberOfLines={1} style={styles.small}>
          {message}
        </AppText>
      </View>
    </Pressable>
  );
}

function Picture({ type }: Pick<Conversation, 'type'>) {
  if (type === 'chat') return <IconDefaultAvatar width={PICTURE} />;
  return <IconTile Icon={NOTICE_KINDS[type].Icon} />;
}

const PICTURE = 44;
const BADGE = 18;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: space(4) },
  pressed: { backgroundColor: color.line },
  picture: { width: PICTURE, height: PICTURE },
  unread: {
    position: 'absolute',
    top: -space(1),
    right: -space(1),
    minWidth: BADGE,
    height: BADGE,
    lineHeight: BADGE,
    paddingHorizontal: space(1),
    borderRadius: BADGE / 2,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: type.small,
    color: color.surface,
    backgroundColor: color.red,
  },
  texts: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 72,
    marginLeft: space(3),
    paddingRight: space(4),
    gap: space(1),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: space(2) },
  // As high without a text, when the address book doesn't know the person.
  title: { flex: 1, minHeight: lineHeightOf(type.body) },
  small: { fontSize: type.small, color: color.label },
});
