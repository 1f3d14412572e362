import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import { addMonths } from 'date-fns/addMonths';
import { addYears } from 'date-fns/addYears';
import { millisecondsInHour } from 'date-fns/constants';
import { max } from 'date-fns/max';
import { startOfMonth } from 'date-fns/startOfMonth';
import { dayAfter, toDayText, toLocalIsoTime } from '@/components/utils/time/serverTimes';
import { WallClock } from '@/components/utils/time/WallClock';
import { getZoneOffset, type Zone } from '@/components/utils/time/zones';
import { filterBookings } from '@/domain/bookings/filterBookings';
import { getFormattedTime } from '@/domain/bookings/getFormattedTime';

type Season = { months: readonly { month_number: number; is_available?: boolean | null }[] };
type Notice = {
  /** In hours. */
  advance_notice: number;
};
type Horizon = {
  /** In days. */
  availability_window: number;
};

/** Days are "yyyy-MM-dd", times "HH:mm:ss". */
type BookedTime = { date: string; from: string; to: string };
type Booking = BookedTime & { status: number };
type Block = { date: string; time: string };

/** Decimal hours by day. One may come up twice. */
type TakenHours = Record<string, number[]>;

type Listing = Season &
  Notice &
  Horizon & {
    time_zone?: Zone;
    /** "HH:mm:ss". */
    available_from: string;
    available_to: string;
    unavailable_dates: readonly string[];
    bookings?: readonly Booking[] | null;
    pool_unavailabilities?: readonly Block[] | null;
  };

type WithExtras = {
  enabled_premium_amenities?: readonly { enable?: boolean | null; price_amount?: number | null }[] | null;
};

const MONTHS_AHEAD = 13;

/** What the zone's clocks show, now or some hours from now. The device's, where the zone is unknown to it. */
function readClock(zone: Zone, hoursAhead = 0) {
  const instant = Date.now() + hoursAhead * millisecondsInHour;
  const offset = getZoneOffset(instant, zone);
  return new WallClock(instant + (Number.isNaN(offset) ? getZoneOffset(instant, undefined) : offset));
}

const getMaxDate = ({ availability_window }: Horizon, now = new Date()) => addDays(now, availability_window);

/** Now, or the first moment of the next month that the listing names. */
function getMinDate({ months }: Season, now = new Date()) {
  const isNamed = (date: Date) => months.some(({ month_number }) => month_number === date.getMonth() + 1);
  if (isNamed(now)) return now;
  let month = startOfMonth(now);
  for (let step = 0; step < MONTHS_AHEAD && !isNamed(month); step++) month = addMonths(month, 1);
  return month;
}

const getMinDateWithAdvanceNotice = (listing: Season & Notice, now = new Date()) =>
  max([getMinDate(listing, now), addHours(now, listing.advance_notice)]);

/** Whether a start still leaves the host their notice. */
function isInAdvanceNotice(
  { advance_notice, time_zone }: Notice & { time_zone?: Zone },
  day: string,
  start: number,
) {
  const earliest = readClock(time_zone, advance_notice);
  const earliestDay = toDayText(earliest);
  return day === earliestDay ? Math.trunc(asStart(start)) > earliest.getHours() : day > earliestDay;
}

/** Start and end are decimal hours of the listing's day. */
function isAvailableDate(
  listing: Listing,
  day: string,
  start: number,
  end: number,
  bookingsMap = getSortedBookings(listing.bookings, readClock(listing.time_zone)),
  blocksMap = getSortedBlockTimes(listing.pool_unavailabilities),
) {
  const now = readClock(listing.time_zone);
  const month = Number(day.slice(5, 7));
  const from = asStart(start);
  const isClosed =
    listing.unavailable_dates.includes(day) ||
    listing.months.some(
      ({ month_number, is_available }) => month_number === month && is_available === false,
    ) ||
    day > toDayText(getMaxDate(listing, now)) ||
    day < toDayText(getMinDateWithAdvanceNotice(listing, now)) ||
    from < readStart(listing.available_from) ||
    end > readEnd(listing.available_to);

  const taken = [...(bookingsMap[day] ?? []), ...(blocksMap[day] ?? [])];
  const isTaken = hoursFrom(from, end).some((hour) => taken.some((other) => Math.abs(other - hour) < 1));
  return !isClosed && !isTaken && isInAdvanceNotice(listing, day, start);
}

/** A midnight that begins something is 0; only one that ends it is 24. */
const asStart = (hour: number) => hour % 24;
const readStart = (time: string) => asStart(readEnd(time));
const readEnd = (time: string) => getFormattedTime(time).timeNumber;

/** In steps of an hour, of which the last covers the end. */
const hoursFrom = (start: number, end: number) =>
  Array.from({ length: Math.ceil(end - start) + 1 }, (_, step) => start + step);

/** A booking keeps one more hour free behind it. */
const takenBy = ({ from, to }: BookedTime) => hoursFrom(readStart(from), readEnd(to) + 1);

const takenByAll = (bookings: readonly BookedTime[]) => [...new Set(bookings.flatMap(takenBy))];

/** The hours that bookings take from today on. `now` is what the clocks of the listing's zone show. */
function getSortedBookings(bookings?: readonly Booking[] | null, now = new Date()): TakenHours {
  const today = toDayText(now);
  const taken: TakenHours = {};
  for (const booking of filterBookings(bookings ?? [])) {
    if (booking.date >= today) taken[booking.date] = [...(taken[booking.date] ?? []), ...takenBy(booking)];
  }
  return taken;
}

function getSortedBlockTimes(blocks?: readonly Block[] | null): TakenHours {
  const taken: TakenHours = {};
  for (const { date, time } of blocks ?? []) taken[date] = [...(taken[date] ?? []), readStart(time)];
  return taken;
}

/** Answers from a listing's record alone. Where a rule takes `now`, that is the device's unless given. */
export const PoolAvailability = {
  /** The largest party that books without asking. */
  getInstantGroupSize: (listing: { max_guests: number; instant_group_size: number }) =>
    Math.min(listing.max_guests, listing.instant_group_size),
  getMaxDate,
  getMinDate,
  getMinDateWithAdvanceNotice,
  getWhiteList: () => [{ start: toLocalIsoTime(new Date()), end: toLocalIsoTime(addYears(new Date(), 1)) }],

  /** Both ends included. */
  getDisabledDates(first: string, last: string) {
    const dates: Record<string, { disabled: true }> = {};
    for (let day = first; day <= last; day = dayAfter(day, 1)) {
      dates[day] = { disabled: true };
    }
    return dates;
  },

  filterBookings,
  getSortedBookings,
  getSortedBlockTimes,
  /** The hours that bookings take. For half hours with the listing's buffer see `domain/bookings/getBookingsTimes`. */
  getBookingsTimes: takenByAll,
  isAvailableDate,
  isInAdvanceNotice,

  /** Whether any of its extras costs something. */
  isExistPremiumAmenities: (listing?: WithExtras | null) =>
    !!listing?.enabled_premium_amenities?.some(
      ({ enable, price_amount }) => enable && (price_amount ?? 0) > 0,
    ),
};
