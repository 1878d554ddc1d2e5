import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { ReadonlyFieldRow } from '../../../components/form/ReadonlyFieldRow';
import { chooseOption } from '../../../components/form/wheels';
import { IconDownFill } from '../../../components/icons';
import { Divider, ListFooter } from '../../../components/Spacers';
import { color, space, touch, type } from '../../../components/theme';
import { type Counts, DEDUCTIONS, type DeductionKind } from './deductionKinds';

interface Props {
  year: number;
  /** Those that can be chosen. */
  years: number[];
  onYear(year: number): void;
  /** Stands beside the year. */
  aside?: ReactNode;
  /** Whom the year tells of, beside its deductions. */
  family: DeductionKind[];
  counts: Counts;
  open(kind: DeductionKind): void;
  children?: ReactNode;
}

/** The deductions of one year, by kind. */
export function DeductionYearPage({ year, years, onYear, aside, family, counts, open, children }: Props) {
  async function choose() {
    const options = years.map((value) => ({ label: String(value), value }));
    const chosen = Number(await chooseOption({ title: '年份', options, value: year }));
    if (chosen !== year) onYear(chosen);
  }

  const rowOf = (kind: DeductionKind) => {
    const {
      title,
      Icon,
      count: [counted, unit],
    } = kind;
    return (
      <ReadonlyFieldRow
        key={title}
        icon={<Icon />}
        title={title}
        value={counts[counted] ? `${counts[counted]}${unit}` : '无'}
        onPress={() => open(kind)}
      />
    );
  };

  return (
    <ScrollView>
      <View style={styles.head}>
        <AppText style={styles.caption}>我的个税专项附加扣除信息</AppText>
        <View style={styles.line}>
          <View style={styles.aside} />
          <Pressable
            accessibilityRole="button"
            disabled={years.length === 0}
            onPress={choose}
            style={styles.year}
          >
            <AppText style={styles.number}>{`${year}年度`}</AppText>
            {years.length > 0 && <IconDownFill />}
          </Pressable>
          <View style={styles.aside}>{aside}</View>
        </View>
      </View>
      {DEDUCTIONS.map(rowOf)}
      <Divider />
      {family.map(rowOf)}
      {children}
      <ListFooter />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', paddingTop: space(5), paddingBottom: space(3) },
  caption: { color: color.label },
  line: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  year: { flexDirection: 'row', alignItems: 'center', gap: space(2), minHeight: touch },
  number: { fontSize: type.large, fontWeight: '600', lineHeight: touch },
  aside: { flex: 1, alignItems: 'center' },
});
