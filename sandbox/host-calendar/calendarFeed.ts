import { randomBytes } from 'node:crypto';
import { areaState } from '../data/areaState';
import { type Booking, isPaid } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { listingById, userById } from '../data/lookups';
import { publicName } from '../data/User';
import type { World } from '../data/World';

const tokensOf = areaState(() => new Map<number, string>());

/** Nobody can guess it: whoever has the address reads the bookings. */
export function calendarTokenOf(world: World, { id }: Listing): string {
  const tokens = tokensOf(world);
  const token = tokens.get(id) ?? randomBytes(16).toString('hex');
  tokens.set(id, token);
  return token;
}

/** In these files, some signs have a meaning of their own. */
const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r\n?|\n/g, '\\n');

const stamp = (instant: Date) => instant.toISOString().replace(/[-:]|\.\d+/g, '');

/** What other calendars subscribe to; undefined for an address that was never given out. */
export function writeCalendar(world: World, token: string, now: Date): string | undefined {
  const [listingId] = [...tokensOf(world)].find(([, known]) => known === token) ?? [];
  if (listingId === undefined) return undefined;
  const describe = ({ id, guestId, start, end }: Booking) => [
    'BEGIN:VEVENT',
    `UID:${id}@lagunex`,
    `DTSTAMP:${stamp(now)}`,
    `DTSTART:${stamp(start)}`,
    `DTEND:${stamp(end)}`,
    `SUMMARY:${escaped(publicName(userById(world, guestId)))}`,
    'END:VEVENT',
  ];
  const booked = world.bookings.filter((booking) => booking.listingId === listingId && isPaid(booking));
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Lagunex//EN',
    `X-WR-CALNAME:${escaped(listingById(world, listingId).title)}`,
    ...booked.flatMap(describe),
    'END:VCALENDAR',
    '',
  ].join('\r\n');
}
