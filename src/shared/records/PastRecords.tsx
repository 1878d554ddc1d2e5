import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import type { Offer } from '../../components/frame/Offers';
import { IconDownFill } from '../../components/icons';
import { color, space, touch } from '../../components/theme';
import type { Field } from './FieldRows';
import { RecordCard } from './RecordCard';
import { hasEnded, type Version } from './versions';

interface Props<R> {
  title: string;
  /** Those still in force are passed over. */
  records: R[];
  /** Of all, or of each. */
  fields: Field<R>[] | ((record: R) => Field<R>[]);
  headingOf?(record: R): string;
  actionsOf?(record: R): Offer[];
}

/** What was in force before. It can be folded away. */
export function PastRecords<R extends Version>(props: Props<R>) {
  const { title, records, fields, headingOf, actionsOf } = props;
  const [isOpen, setOpen] = useState(true);
  const ended = records.filter(hasEnded);
  if (!ended.length) return null;
  return (
    <>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.toggle}
      >
        <View style={!isOpen && styles.closed}>
          <IconDownFill />
        </View>
        <AppText style={styles.title}>{`${title} (${ended.length})`}</AppText>
      </Pressable>
      {isOpen &&
        ended.map((record, place) => (
          <RecordCard
            key={record.id}
            record={record}
            heading={headingOf?.(record)}
            fields={typeof fields === 'function' ? fields(record) : fields}
            isPast
            isFirst={place === 0}
            actions={actionsOf?.(record)}
          />
        ))}
    </>
  );
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space(2),
    minHeight: touch,
    marginTop: space(2),
    paddingHorizontal: space(4),
  },
  closed: { transform: [{ rotate: '-90deg' }] },
  title: { color: color.label },
});
