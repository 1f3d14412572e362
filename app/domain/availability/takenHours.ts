import { toDayText } from '@/components/utils/time/serverTimes';
import { filterBookings } from '@/domain/bookings/filterBookings';
import { getFormattedTime } from '@/domain/bookings/getFormattedTime';

/** Days are "yyyy-MM-dd", times "HH:mm:ss". */
type BookedTime = { date: string; from: string; to: string };
export type Booking = BookedTime & { status: number };
export type Block = { date: string; time: string };

/** Decimal hours by day. One may come up twice. */
type TakenHours = Record<string, number[]>;

/** A midnight that begins something is 0; only one that ends it is 24. */
export const asStart = (hour: number) => hour % 24;
export const readStart = (time: string) => asStart(readEnd(time));
export const readEnd = (time: string) => getFormattedTime(time).timeNumber;

/** In steps of an hour, of which the last covers the end. */
export const hoursFrom = (start: number, end: number) =>
  Array.from({ length: Math.ceil(end - start) + 1 }, (_, step) => start + step);

/** A booking keeps one more hour free behind it. */
const takenBy = ({ from, to }: BookedTime) => hoursFrom(readStart(from), readEnd(to) + 1);

export const takenByAll = (bookings: readonly BookedTime[]) => [...new Set(bookings.flatMap(takenBy))];

/** From today on. `now` is what the clocks show that count. */
export function getSortedBookings(bookings?: readonly Booking[] | null, now = new Date()): TakenHours {
  const today = toDayText(now);
  const taken: TakenHours = {};
  for (const booking of filterBookings(bookings ?? [])) {
    if (booking.date >= today) taken[booking.date] = [...(taken[booking.date] ?? []), ...takenBy(booking)];
  }
  return taken;
}

export function getSortedBlockTimes(blocks?: readonly Block[] | null): TakenHours {
  const taken: TakenHours = {};
  for (const { date, time } of blocks ?? []) taken[date] = [...(taken[date] ?? []), readStart(time)];
  return taken;
}
