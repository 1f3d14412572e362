import { formatInZone } from '@/components/utils/time/formatInZone';
import type { Zone } from '@/components/utils/time/zones';

/** "June 01, 2024 • 10:00 PM - 11:30 PM", on the listing's calendar and clocks. */
export function formatVisit(start: number, end: number, zone: Zone): string {
  const [from, to] = [start, end].map((instant) => formatInZone(instant, zone, 'hh:mm a'));
  return `${formatInZone(start, zone, 'MMMM dd, yyyy')} • ${from} - ${to}`;
}
