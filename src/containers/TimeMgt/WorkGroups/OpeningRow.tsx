import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormRow } from '../../../components/form/FormRow';
import { IconRight } from '../../../components/icons';
import { space } from '../../../components/theme';

interface Props {
  title: string;
  onPress(): void;
  /** Stands under the title, if there is any. */
  children: ReactNode;
}

/** A field that is filled on a screen of its own. */
export const OpeningRow = ({ children, ...row }: Props) =>
  Children.toArray(children).length === 0 ? (
    <FormRow {...row} align="right">
      <IconRight />
    </FormRow>
  ) : (
    <FormRow {...row} stacked>
      <View style={styles.line}>
        <View style={styles.content}>{children}</View>
        <IconRight />
      </View>
    </FormRow>
  );

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space(2) },
  content: { flex: 1 },
});
