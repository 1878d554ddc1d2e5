import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../../../../components/AppText';
import { ListFooter } from '../../../../components/Spacers';
import { color, space, touch } from '../../../../components/theme';
import { AddButton } from '../../../../shared/records/RecordHeader';
import { inPlace, type Part } from '../part';

interface Props {
  diplomas: Part;
  qualifications: Part;
}

/** What somebody has learned beside the work. */
export const ContinuingSections = ({ diplomas, qualifications }: Props) => (
  <ScrollView>
    <Section title="学历（学位）继续教育" {...diplomas} />
    <Section title="职业资格继续教育" {...qualifications} />
    <ListFooter />
  </ScrollView>
);

const Section = ({ title, rows, add }: Part & { title: string }) => (
  <>
    <View style={styles.heading}>
      <AppText style={styles.title}>{title}</AppText>
      {add && <AddButton what={title} onPress={add} />}
    </View>
    {inPlace(rows)}
  </>
);

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: touch,
    marginTop: space(2),
    paddingLeft: space(4),
  },
  title: { flex: 1, color: color.label },
});
