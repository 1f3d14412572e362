import { readIso, type TimeText } from '@/components/utils/time/readTime';
import { toDayInZone } from '@/components/utils/time/serverTimes';
import { writeInstant } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';

type Moment = { date: TimeText; timezone: Zone; spansTwoDays: boolean };

/** "2:00 PM", or "Mon, Jun 21, 11:00 PM" where the other end falls on another day. */
export const formatUnavailabilityDate = ({ date, timezone, spansTwoDays }: Moment) =>
  writeInstant(date, spansTwoDays ? 'Thu, Jul 4, 9:05 AM' : '9:05 AM', timezone);

/** The hours in the listing's time zone. A block that ends at midnight counts as ending on the day before. */
export function formatUnavailability({ from, to }: { from: string; to: string }, timezone: Zone): string {
  const spansTwoDays = toDayInZone(from, timezone) !== toDayInZone(readIso(to) - 1, timezone);
  return [from, to].map((date) => formatUnavailabilityDate({ date, timezone, spansTwoDays })).join(' - ');
}
