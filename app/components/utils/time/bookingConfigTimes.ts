import { convertNumberToTimeString } from './clockTimes';
import { readIso } from './readTime';
import { toExactIsoTime } from './serverTimes';
import { getInstantInZone, type Zone } from './zones';

export type BookingTimeConfig = {
  /** "yyyy-MM-dd". */
  selectedDate?: string | null;
  /** Decimal hours in the listing's zone; 0 counts as none. */
  startTime?: number | null;
  /** 24 is 00:00 of `selectedDate` itself: a caller that books until midnight moves the date on. */
  endTime?: number | null;
};

type BookingPeriod = { start_datetime: string | undefined; end_datetime: string | undefined };

type Request = { config: BookingTimeConfig | null | undefined; zone?: Zone };

function toIso(
  date: BookingTimeConfig['selectedDate'],
  hours: BookingTimeConfig['startTime'],
  zone: Zone,
  writtenIn: Zone,
) {
  const time = convertNumberToTimeString(hours, { format: 'HH:mm' });
  if (!date || !time) return undefined;
  return toExactIsoTime(getInstantInZone(readIso(`${date}T${time}`), zone), writtenIn) || undefined;
}

function toPeriod({ config, zone }: Request, writtenIn: Zone): BookingPeriod {
  const start = toIso(config?.selectedDate, config?.startTime, zone, writtenIn);
  const end = toIso(config?.selectedDate, config?.endTime, zone, writtenIn);
  return { start_datetime: end && start, end_datetime: start && end };
}

/** With the zone's own offset, whatever the name says: "2024-07-04T09:30:00.000-07:00". */
export const convertBookingConfigToUtc = (request: Request) => toPeriod(request, request.zone);

/** In UTC: "2024-07-04T16:30:00.000Z". */
export const convertBookingConfigToIso = (request: Request) => toPeriod(request, 'UTC');

/** In UTC. Nothing without a zone: the device's is no guide to the listing's. */
export const getBookingStartTimeForQuery = (config: Request['config'], zone: Zone) =>
  zone ? toIso(config?.selectedDate, config?.startTime, zone, 'UTC') : undefined;
