import type { ScheduleLine } from '@vorund/korvo-exp-model/lib/records/schedule';
import { Fragment } from 'react';
import { type ReadRow, ReadRows } from '../../components/form/ReadRows';
import { Divider } from '../../components/Spacers';
import { getDate } from '../../helpers/dates';
import { listOf } from '../../helpers/records';
import { facilityKind } from './facilityKinds';
import { isHotel } from './scheduleLines';

/** A travel schedule to read. */
export const TravelScheduleView = ({ lines }: { lines?: ScheduleLine[] | null }) =>
  listOf(lines).map((line, place) => (
    <Fragment key={line.id ?? line._uid}>
      <Divider />
      <ReadRows rows={[`行程明细 #${place + 1}`, ...rowsOfLine(line)]} />
    </Fragment>
  ));

function rowsOfLine(line: ScheduleLine): ReadRow[] {
  const kind = facilityKind(line.facilityTypeId);
  const rows: ReadRow[] = [
    ['类型', line.facilityTypeName],
    ['开始日期', getDate(line.startTime)],
    ['截止日期', getDate(line.endTime)],
  ];
  if (kind?.grade) rows.push([kind.grade.title, line.serviceGradeName]);
  if (isHotel(line)) rows.push(['城市', line.toCityName], ['夜数', line.hotelNight || null]);
  else if (kind) rows.push(['出发城市', line.fromCityName], ['目的城市', line.toCityName]);
  return rows;
}
