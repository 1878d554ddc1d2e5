import { useLayoutEffect } from 'react';
import { ScrollView } from 'react-native';
import type { ScreenProps } from '../../navigation/routes';
import { PayAdviceView } from '../../shared/pay/PayAdviceView';

export default function PayAdviceReview({ navigation, route }: ScreenProps<'PayAdviceReview'>) {
  const { subject, pabId, advicePage } = route.params.message.event ?? {};
  useLayoutEffect(() => navigation.setOptions(subject ? { title: subject } : {}), [navigation, subject]);
  return (
    <ScrollView>
      <PayAdviceView isEarnPayAdvance={Boolean(pabId)} value={advicePage} />
    </ScrollView>
  );
}
