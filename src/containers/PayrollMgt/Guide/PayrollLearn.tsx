import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { offer } from '../../../components/ask';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';
import { HeaderIconButton } from '../../../components/HeaderButtons';
import { IconDownFill } from '../../../components/icons';
import { TapCover } from '../../../components/TapCover';
import { TextButton } from '../../../components/TextButton';
import { color, space, type } from '../../../components/theme';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';
import { cacheAudit } from '../audit';
import { CARDS } from './cards';

const STEPS = Object.values(CARDS);

/** Explains what a pay sheet consists of, card by card. */
export default function PayrollLearn({ navigation, route }: ScreenProps<'PayrollLearn'>) {
  const send = useSendAndLeave({ onSent: route.params.onDone });
  const [step, setStep] = useState(0);
  const [isForGood, setForGood] = useState(false);
  const { title, content, tips = [], isElement } = STEPS[step];
  const isLast = step === STEPS.length - 1;

  /** The guide stays away for a month. */
  const finish = () =>
    send({
      action: payroll.sysUserCookiesSet({
        varId: 'PAYROLL_LEARN_FLAG_MB',
        varValue: '1',
        timeExpired: dayjs().add(1, 'month').format('YYYY-MM-DD'),
      }),
      audit: cacheAudit(1, '获取是否学过标志', '薪酬表 获取是否学过标志'),
    });

  /** Where that fails, closing tries again. */
  function finishForGood() {
    setForGood(true);
    void finish();
  }
  const choose = () =>
    offer({ text: '以后不再显示', does: finishForGood }, { text: '以后继续显示', does: navigation.goBack });
  useHeader({ right: <Controls onClose={isForGood ? finish : navigation.goBack} onChoose={choose} /> });

  return (
    <>
      <ScrollView contentContainerStyle={styles.card}>
        {isElement && <AppText style={styles.caption}>核算单元</AppText>}
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
        <AppText>{content}</AppText>
        {tips.map((tip) => (
          <View key={tip} style={styles.tip}>
            <View style={styles.mark} />
            <AppText style={{ flex: 1 }}>{tip}</AppText>
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots} accessibilityLabel={`${step + 1}/${STEPS.length}`}>
        {Object.keys(CARDS).map((key, place) => (
          <View key={key} style={[styles.dot, place === step && styles.current]} />
        ))}
      </View>
      <BottomBar>
        <Button
          title={isLast ? '结束' : '下一步'}
          onPress={isLast ? finish : () => setStep(step + 1)}
          style={{ flex: 1 }}
        />
      </BottomBar>
      <TapCover top={step} />
    </>
  );
}

const Controls = ({ onClose, onChoose }: { onClose(): void; onChoose(): void }) => (
  <View style={styles.controls}>
    <TextButton title="关闭" onPress={onClose} />
    <HeaderIconButton icon={<IconDownFill />} label="以后是否显示" onPress={onChoose} />
  </View>
);

const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center' },
  card: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: space(3),
    padding: space(6),
    backgroundColor: color.surface,
  },
  caption: { color: color.label },
  title: { fontSize: type.large, fontWeight: '600' },
  tip: { flexDirection: 'row', gap: space(3) },
  mark: { width: 6, height: 6, marginTop: 8, borderRadius: 3, backgroundColor: color.faint },
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: space(2),
    paddingVertical: space(3),
    backgroundColor: color.surface,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: color.line },
  current: { backgroundColor: color.label },
});
