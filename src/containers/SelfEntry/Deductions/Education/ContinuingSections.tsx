import { ScrollView } from 'react-native';
import { ListFooter } from '../../../../components/Spacers';
import { PartSection } from '../PartSection';
import type { Part } from '../part';

interface Props {
  diplomas: Part;
  qualifications: Part;
}

/** What somebody has learned beside the work. */
export const ContinuingSections = ({ diplomas, qualifications }: Props) => (
  <ScrollView>
    <PartSection title="学历（学位）继续教育" {...diplomas} />
    <PartSection title="职业资格继续教育" {...qualifications} />
    <ListFooter />
  </ScrollView>
);
