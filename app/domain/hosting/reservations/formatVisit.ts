import { writeInstant } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';

/** "June 01, 2024 • 10:00 PM - 11:30 PM", on the listing's calendar and clocks. */
export function formatVisit(start: number, end: number, zone: Zone): string {
  const [from, to] = [start, end].map((instant) => writeInstant(instant, '09:05 AM', zone));
  return `${writeInstant(start, 'July 04, 2024', zone)} • ${from} - ${to}`;
}
