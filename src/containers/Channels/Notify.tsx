import { eventName } from '@vorund/korvo-basic-model/lib/im/events';
import type { ScreenProps } from '../../navigation/routes';
import { NoticeCardList } from './NoticeCardList';

/** What the company reminds of, and asks its people to fill in. */
export default function Notify({ navigation }: ScreenProps<'Notify'>) {
  function fillIn() {
    navigation.popTo('App', { screen: 'Works' });
    navigation.navigate('PersonalData');
    navigation.navigate('SelfPersonEntry');
  }

  return (
    <NoticeCardList
      type="notify"
      noticeOf={({ event, eventXmlns }) =>
        eventName(eventXmlns) === 'remind#auto'
          ? { label: '提醒通知' }
          : { label: '填报通知', detail: event?.summary, onPress: fillIn }
      }
    />
  );
}
