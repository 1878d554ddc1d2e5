import Grid from '@ant-design/react-native/es/grid';
import { ScrollView, Text, type ViewStyle } from 'react-native';
import { showAlert } from '../../../components/showAlert';
import { space } from '../../../components/theme';
import { ICON } from '../samples';

const CELLS = Array.from({ length: 9 }, (_, place) => ({ icon: ICON, text: `Name${place}` }));

const TALL: ViewStyle = { height: 150, backgroundColor: 'yellow' };

const Caption = ({ text }: { text: string }) => <Text style={{ margin: space(2) }}>{text}</Text>;

export default function KitGridExample() {
  return (
    <ScrollView>
      <Caption text="Simple" />
      <Grid data={CELLS} hasLine={false} />
      <Caption text="Carousel" />
      <Grid
        data={CELLS}
        columnNum={3}
        isCarousel
        carouselProps={{ style: { height: 280 } }}
        onPress={(_, place) => showAlert(String(place))}
      />
      <Caption text="Custom GridCell Style" />
      <Grid data={CELLS} columnNum={3} itemStyle={TALL} />
    </ScrollView>
  );
}
