import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../components/AppText';
import { color, radius, space, type } from '../components/theme';

interface Props {
  /** Its logo, or its code. */
  picture: ReactElement;
  name?: string;
  /** Stands below the name. */
  children?: ReactNode;
}

/** A company that a page is about. */
export const CompanyCard = ({ picture, name, children }: Props) => (
  <View style={styles.card}>
    {picture}
    <AppText style={styles.name}>{name}</AppText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: space(3),
    padding: space(6),
    borderRadius: radius,
    backgroundColor: color.surface,
  },
  name: { fontSize: type.title, textAlign: 'center' },
});
