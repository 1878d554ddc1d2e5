import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '../../../components/AppText';
import { largestLetters, type } from '../../../components/theme';

const timeNow = () => dayjs().format('HH:mm:ss');

export function Clock() {
  const [time, setTime] = useState(timeNow);
  useEffect(() => {
    const ticking = setInterval(() => setTime(timeNow()), 1000);
    return () => clearInterval(ticking);
  }, []);
  return (
    <AppText maxFontSizeMultiplier={largestLetters.bars} style={styles.time}>
      {time}
    </AppText>
  );
}

const styles = StyleSheet.create({
  time: { fontSize: type.large * 2, fontWeight: '600', fontVariant: ['tabular-nums'] },
});
