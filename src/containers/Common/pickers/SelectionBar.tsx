import { ScrollView } from 'react-native';
import { AppText } from '../../../components/AppText';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';

interface Props {
  /** Who or what is chosen, shown beside the button. */
  text: string;
  title: string;
  disabled: boolean;
  onPress(): void;
}

/** Stays under the list while several are chosen. */
export const SelectionBar = ({ text, title, disabled, onPress }: Props) => (
  <BottomBar>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ alignItems: 'center' }}
    >
      <AppText>{text}</AppText>
    </ScrollView>
    <Button title={title} disabled={disabled} onPress={onPress} style={{ minWidth: 96 }} />
  </BottomBar>
);
