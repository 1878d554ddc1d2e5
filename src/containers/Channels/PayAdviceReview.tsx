import { ScrollView } from 'react-native';
import type { ScreenProps } from '../../navigation/routes';
import { useHeader } from '../../navigation/useHeader';
import { PayAdviceView } from '../../shared/pay/PayAdviceView';

export default function PayAdviceReview({ route }: ScreenProps<'PayAdviceReview'>) {
  const { subject, pabId, advicePage } = route.params.message.event ?? {};
  useHeader({ title: subject || undefined });
  return (
    <ScrollView>
      <PayAdviceView isEarnPayAdvance={Boolean(pabId)} value={advicePage} />
    </ScrollView>
  );
}
