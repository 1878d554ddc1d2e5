import type { Session } from '@vorund/korvo-basic-model/lib/records/session';
import type { ScheduleLine } from '@vorund/korvo-exp-model/lib/records/schedule';
import { type ChosenRow, choiceOf } from '../../components/form/choices';
import { getDateDuration } from '../../helpers/dates';
import { idString, isSameId } from '../../helpers/idString';

type Company = Session['company'];

const HOTEL = '9';

export const isHotel = ({ facilityTypeId }: ScheduleLine) => isSameId(facilityTypeId, HOTEL);

/** Where the company's people set out from. */
export function companyDefaultCity({ regionResult, ...region }: Company = {}): ChosenRow | null {
  if (!regionResult) return choiceOf({ ...region, regionId: idString(region.regionId) }, 'region');
  return choiceOf(regionResult, 'city') ?? choiceOf(regionResult, 'province');
}

export const calculateHotelNights = (start: string, end: string) => Math.abs(getDateDuration(start, end));

/** By their count or, where there is none, by the days of the stay. */
export function nightsOf({ hotelNight, startTime, endTime }: ScheduleLine) {
  if (Number(hotelNight)) return hotelNight;
  return startTime && endTime ? calculateHotelNights(startTime, endTime) : undefined;
}

/** The last day of what begins on another day than before: no earlier one, and still the same if it was a single day. */
export const lastDayOf = ({ startTime, endTime }: ScheduleLine, start: string) =>
  endTime && endTime !== startTime && endTime >= start ? endTime : start;

/** A hotel stay has its end chosen anew. */
export function startOn(line: ScheduleLine, startTime: string): ScheduleLine {
  return { startTime, endTime: isHotel(line) ? null : lastDayOf(line, startTime) };
}

export function endOn(line: ScheduleLine, endTime: string): ScheduleLine {
  const { startTime } = line;
  if (!isHotel(line) || !startTime) return { endTime };
  return { endTime, hotelNight: calculateHotelNights(startTime, endTime) };
}

/** Fills in what the service wants of each line, and nobody has to enter. */
export function completeScheduleLines(lines: ScheduleLine[], company: Company): ScheduleLine[] {
  const city = companyDefaultCity(company);
  return lines.map((line) => {
    if (isHotel(line)) return { ...line, hotelNight: nightsOf(line) ?? 1 };
    if (choiceOf(line, 'fromCity')) return line;
    const hotelNight = line.hotelNight && 0;
    return { ...line, hotelNight, fromCityId: city?.id ?? null, fromCityName: city?.name ?? null };
  });
}
