import { HeaderTextButton } from '../../components/HeaderButtons';
import { useUser } from '../../helpers/session';
import type { ScreenProps } from '../../navigation/routes';
import { useHeader } from '../../navigation/useHeader';
import { NoticeCardList } from './NoticeCardList';

/** The company's announcements, those that the user wrote among them. */
export default function ImailNotify({ navigation }: ScreenProps<'ImailNotify'>) {
  const ownJid = useUser().session?.user?.jid;
  useHeader({ right: <HeaderTextButton title="发公告" onPress={() => navigation.navigate('ImailSend')} /> });

  return (
    <NoticeCardList
      type="imail-notify"
      noticeOf={({ event, timestamp }) => {
        const { imailId, subject, fromName, fromJid } = event ?? {};
        const onPress = () => navigation.navigate('ImailDetail', { imailId, subject, fromName, timestamp });
        return fromJid === ownJid
          ? { label: '发件', onPress }
          : { label: '收件', detail: `发件人：${fromName ?? ''}`, onPress };
      }}
    />
  );
}
