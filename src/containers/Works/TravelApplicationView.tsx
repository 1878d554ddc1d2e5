import type { TravelApplication } from '@vorund/korvo-exp-model/lib/records/application';
import { FormErrorItem } from '../../components/FormErrorItem';
import { Divider } from '../../components/Spacers';
import { ReadRows } from './ReadRows';
import { TravelScheduleView } from './TravelScheduleView';

/** A business trip that was asked for. */
export const TravelApplicationView = ({ head, schedule }: TravelApplication) => (
  <>
    <Divider />
    <ReadRows rows={[['出差原因', head?.purpose]]} />
    <FormErrorItem
      title="同行人"
      readonly
      dataSource={schedule?.attendees}
      idKey="attendeeId"
      nameKey="attendeeName"
    />
    <TravelScheduleView lines={schedule?.lines} />
  </>
);
