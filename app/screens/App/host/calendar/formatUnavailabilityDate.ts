import { formatInZone } from '@/components/utils/time/formatInZone';
import { readIso, type TimeText } from '@/components/utils/time/readTime';
import { isoToFormat } from '@/components/utils/time/serverTimes';
import type { Zone } from '@/components/utils/time/zones';

type Moment = { date: TimeText; timezone: Zone; spansTwoDays: boolean };

/** "2:00 PM", or "Mon, Jun 21, 11:00 PM" where the other end falls on another day. */
export const formatUnavailabilityDate = ({ date, timezone, spansTwoDays }: Moment) =>
  isoToFormat({ date, zone: timezone, format: spansTwoDays ? 'EEE, MMM d, h:mm a' : 'h:mm a' });

/** From when to when, by the listing's clocks. The midnight that ends a day belongs to it. */
export function formatUnavailability({ from, to }: { from: string; to: string }, timezone: Zone): string {
  const dayOf = (instant: number) => formatInZone(instant, timezone, 'yyyy-MM-dd');
  const spansTwoDays = dayOf(readIso(from)) !== dayOf(readIso(to) - 1);
  return [from, to].map((date) => formatUnavailabilityDate({ date, timezone, spansTwoDays })).join(' - ');
}
