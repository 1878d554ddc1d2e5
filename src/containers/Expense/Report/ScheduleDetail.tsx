import { ScrollView } from 'react-native';
import { PeopleRow } from '../../../components/form/PeopleRow';
import { Divider, ListFooter } from '../../../components/Spacers';
import type { ScreenProps } from '../../../navigation/routes';
import { TravelScheduleView } from '../../../shared/travel/TravelScheduleView';

/** Where a report's trip went, and who went along. */
export default function ScheduleDetail({ route }: ScreenProps<'ScheduleDetail'>) {
  const { attendees, lines } = route.params.schedule;
  return (
    <ScrollView>
      {attendees && attendees.length > 0 && (
        <>
          <Divider />
          <PeopleRow
            title="同行人"
            readonly
            idKey="attendeeId"
            nameKey="attendeeName"
            dataSource={attendees}
          />
        </>
      )}
      <TravelScheduleView lines={lines} />
      <ListFooter />
    </ScrollView>
  );
}
