import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { IconArrowRightMb, IconBack, IconDownFill } from '../../../components/icons';
import { rowHeight, space, type } from '../../../components/theme';
import { StepBar } from './StepBar';

interface Props {
  year: number;
  month: number;
  onChoose(): void;
  /** Missing while the company cannot go there. */
  onNext?(): void;
  onPrevious?(): void;
}

/** Names the month, and has the steps to the next and the previous one. */
export const MonthBar = ({ year, month, onChoose, onNext, onPrevious }: Props) => (
  <View style={styles.bar}>
    <Pressable accessibilityRole="button" onPress={onChoose} style={styles.month}>
      <AppText style={styles.name}>
        {year}年{month}月
      </AppText>
      <IconDownFill />
    </Pressable>
    <StepBar
      steps={[
        { title: '转下月', Mark: IconArrowRightMb, onPress: onNext },
        { title: '回上月', Mark: IconBack, onPress: onPrevious },
      ]}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: { marginBottom: space(3) },
  month: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: space(2),
    minHeight: rowHeight,
    paddingHorizontal: space(4),
    paddingTop: space(2),
  },
  name: { fontSize: type.large },
});
