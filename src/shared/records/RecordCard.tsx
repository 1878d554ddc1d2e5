import { StyleSheet, View } from 'react-native';
import { HeadingRow } from '../../components/form/HeadingRow';
import type { Offer } from '../../components/frame/Offers';
import { IconPrimary } from '../../components/icons';
import { Divider } from '../../components/Spacers';
import { TextButton } from '../../components/TextButton';
import { color, space } from '../../components/theme';
import { type Field, FieldRows } from './FieldRows';
import { useIsOwn } from './useIsOwn';

interface Props<R> {
  record: R;
  heading?: string;
  /** The first among several. */
  isPrimary?: boolean;
  fields: Field<R>[];
  isPast?: boolean;
  /** Stands right below the name of its list. */
  isFirst?: boolean;
  /** Not offered to people for their own record. */
  actions?: Offer[];
}

/** One record of several, with what can be done with it. */
export function RecordCard<R extends object>(props: Props<R>) {
  const { record, heading, isPrimary, fields, isPast, isFirst, actions } = props;
  const isOwn = useIsOwn();
  const mark = isPrimary ? <IconPrimary style={styles.mark} /> : undefined;
  return (
    <>
      {!isFirst && <Divider />}
      {heading && <HeadingRow title={heading}>{mark}</HeadingRow>}
      <FieldRows record={record} fields={fields} isPast={isPast} mark={heading ? undefined : mark} />
      {!isOwn && actions && (
        <View style={styles.actions}>
          {actions.map(({ text, does, isDanger }) => (
            <View key={text} style={styles.action}>
              <TextButton title={text} onPress={does} textStyle={isDanger && { color: color.red }} />
            </View>
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  mark: { marginRight: space(1) },
  actions: { flexDirection: 'row', backgroundColor: color.surface },
  action: { flexGrow: 1, borderRightWidth: StyleSheet.hairlineWidth, borderColor: color.line },
});
