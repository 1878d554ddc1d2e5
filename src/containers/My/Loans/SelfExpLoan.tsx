import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { Button } from '../../../components/Button';
import { Loaded } from '../../../components/list/Loaded';
import { TextButton } from '../../../components/TextButton';
import { color, space, type } from '../../../components/theme';
import type { ScreenProps } from '../../../navigation/routes';
import { balanceText, readBalance } from './balance';

/** What a person has borrowed from the company. */
export default function SelfExpLoan({ navigation }: ScreenProps<'SelfExpLoan'>) {
  return (
    <Loaded load={readBalance}>
      {({ balance }) => (
        <ScrollView contentContainerStyle={styles.content}>
          <AppText style={styles.label}>借款余额</AppText>
          <AppText style={styles.balance}>{balanceText(balance)}</AppText>
          <View style={styles.buttons}>
            <Button
              title="还款"
              disabled={balance <= 0}
              onPress={() => navigation.navigate('SelfExpCashAdvanceRepay')}
            />
            <TextButton
              title="借款还款流水"
              onPress={() => navigation.navigate('SelfExpenseLoanFLowQuery')}
            />
          </View>
        </ScrollView>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: space(12), paddingHorizontal: space(6) },
  label: { color: color.label },
  balance: { marginTop: space(2), fontSize: type.large, fontWeight: '600', fontVariant: ['tabular-nums'] },
  buttons: { alignSelf: 'stretch', marginTop: space(10), gap: space(2) },
});
