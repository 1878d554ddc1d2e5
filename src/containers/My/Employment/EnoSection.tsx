import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { IconPrimary } from '../../../components/icons';
import { Divider } from '../../../components/Spacers';
import { color, space } from '../../../components/theme';
import { AddButton } from '../../../shared/records/RecordHeader';
import { useIsOwn } from '../../../shared/records/useIsOwn';

interface Props {
  title: string;
  onPress(): void;
  /** Not for people in their own records. */
  onAdd?(): void;
  /** Its lines. */
  children: ReactNode;
}

/** The gist of one side of an employment, and the way to it. */
export function EnoSection({ title, onPress, onAdd, children }: Props) {
  const isOwn = useIsOwn();
  return (
    <>
      <Divider />
      <View style={styles.row}>
        <View style={styles.section}>
          <FormFieldRow
            title={title}
            titleWidth={80}
            borderBottomEnable={false}
            renderValue={() => <View style={styles.lines}>{children}</View>}
            onPress={onPress}
          />
        </View>
        {/* No room is kept where there is nothing to add: "综合计算工时制" needs it. */}
        {!isOwn && onAdd && <AddButton what={title} onPress={onAdd} />}
      </View>
    </>
  );
}

interface LineProps {
  text?: string;
  isPrimary?: boolean;
  /** Stands in a column of its own. */
  more?: string | null;
}

export const SectionLine = ({ text, isPrimary, more }: LineProps) => (
  <View style={styles.line}>
    <View style={styles.name}>
      {isPrimary && <IconPrimary />}
      <AppText numberOfLines={1} style={styles.text}>
        {text}
      </AppText>
    </View>
    {more && (
      <AppText numberOfLines={1} style={styles.text}>
        {more}
      </AppText>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: color.surface },
  section: { flex: 1 },
  lines: { flex: 1, paddingVertical: space(3), gap: space(1) },
  line: { flexDirection: 'row', alignItems: 'center', gap: space(2) },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space(1) },
  text: { flex: 1 },
});
