import { ScrollView } from 'react-native';
import { TravelScheduleView } from '../../../shared/travel/TravelScheduleView';

const LINE = {
  _uid: 'train',
  facilityTypeId: '1',
  facilityTypeName: '铁路',
  serviceGradeName: '一等座',
  fromCityName: '上海',
  toCityName: '杭州',
};

export default function ScheduleLinesExample() {
  return (
    <ScrollView>
      <TravelScheduleView lines={[LINE]} />
    </ScrollView>
  );
}
