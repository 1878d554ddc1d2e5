import { useState } from 'react';
import { Loaded } from '../../../components/list/Loaded';
import { SegmentedFilter } from '../../../components/list/SegmentedFilter';
import { AttendanceShares } from './AttendanceShares';
import { RANGES, type Range } from './attendance';
import { readAttendance } from './readAttendance';

/** Who is here, who is away, and why. */
export default function TimeDashboard() {
  const [range, setRange] = useState<Range>('today');
  // Only the range in sight has its page, so that opening one reads it anew.
  return (
    <SegmentedFilter tabs={[...RANGES]} activeKey={range} onChange={(key) => setRange(key as Range)}>
      {RANGES.map(
        ({ key, title }) =>
          key === range && (
            <Loaded key={key} load={() => readAttendance(key)}>
              {(attendance, again) => <AttendanceShares {...{ title, attendance, again }} />}
            </Loaded>
          ),
      )}
    </SegmentedFilter>
  );
}
