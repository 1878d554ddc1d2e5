import type { ScreenProps } from '../../navigation/routes';
import { NoticeCardList } from './NoticeCardList';

export default function PayAdvice({ navigation }: ScreenProps<'PayAdvice'>) {
  return (
    <NoticeCardList
      type="pay-advice"
      noticeOf={(message) => ({
        label: '薪酬通知',
        onPress: () => navigation.navigate('PayAdviceReview', { message }),
      })}
    />
  );
}
