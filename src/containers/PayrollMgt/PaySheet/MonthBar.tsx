import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { IconArrowRightMb, IconBack, IconDownFill } from '../../../components/icons';
import { color, rowHeight, space, type } from '../../../components/theme';
import { StepBar } from './StepBar';

interface Props {
  year: number;
  month: number;
  onChoose(): void;
  /** Missing while the company cannot go there. */
  onNext?(): void;
  onPrevious?(): void;
  /** What has to be done before the company can go on. */
  hint?: string;
}

/** Names the month, and has the steps to the next and the previous one. */
export const MonthBar = ({ year, month, onChoose, onNext, onPrevious, hint }: Props) => (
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
    {hint && <AppText style={styles.hint}>{hint}</AppText>}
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
  hint: {
    marginTop: space(2),
    marginHorizontal: space(4),
    fontSize: type.small,
    color: color.label,
  },
});
