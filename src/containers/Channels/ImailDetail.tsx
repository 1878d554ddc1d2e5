import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Imail } from '@vorund/korvo-hr-model/lib/imail';
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { AppText } from '../../components/AppText';
import { ListFooter } from '../../components/Spacers';
import { color, space, type } from '../../components/theme';
import { useLatest } from '../../components/useLatest';
import { readRecord } from '../../helpers/read';
import type { ScreenProps } from '../../navigation/routes';
import { LinkedText } from './LinkedText';

/** One announcement. Its notice brings everything but the text. */
export default function ImailDetail({ route }: ScreenProps<'ImailDetail'>) {
  const { imailId, subject, fromName, timestamp } = route.params;
  const [mail, setMail] = useState<Imail | null>();
  const [isLoading, setLoading] = useState(Boolean(imailId));
  const latest = useLatest();

  useEffect(() => {
    if (!imailId) return;
    void latest(readRecord(hr.imailGet({ id: imailId })), (answer) => {
      setMail(answer);
      setLoading(false);
    });
  }, [imailId, latest]);

  const sendTime = mail?.sendTime ?? timestamp;
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.mail}>
      <AppText accessibilityRole="header" style={styles.subject}>
        {mail?.subject ?? subject}
      </AppText>
      <AppText style={styles.small}>
        {sendTime && `${dayjs(sendTime).format('MM-DD HH:mm')}  `}
        发件人：{mail?.fromName ?? fromName}
      </AppText>
      {isLoading ? <ActivityIndicator color={color.label} /> : <LinkedText text={mail?.content ?? ''} />}
      <ListFooter />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: color.surface },
  mail: { padding: space(4), gap: space(3) },
  subject: { fontSize: type.title, fontWeight: '600' },
  small: { fontSize: type.small, color: color.label },
});
