import type { TravelApplication } from '@vorund/korvo-exp-model/lib/records/application';
import { PeopleRow } from '../../../components/form/PeopleRow';
import { ReadRows } from '../../../components/form/ReadRows';
import { Divider } from '../../../components/Spacers';
import { listOf } from '../../../helpers/records';
import { TravelScheduleView } from '../../../shared/travel/TravelScheduleView';

/** A business trip that was asked for. */
export const TravelApplicationView = ({ head, schedule }: TravelApplication) => (
  <>
    <Divider />
    <ReadRows rows={[['出差原因', head?.purpose]]} />
    <PeopleRow
      title="同行人"
      readonly
      dataSource={listOf(schedule?.attendees)}
      idKey="attendeeId"
      nameKey="attendeeName"
    />
    <TravelScheduleView lines={schedule?.lines} />
  </>
);
