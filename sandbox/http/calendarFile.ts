/*
 * Answers a request for `/calendar/<name>.ics` with the calendar that `writeCalendar` builds for
 * that name.
 */
import type { ServerResponse } from 'node:http';
import { writeCalendar } from '../host-calendar/calendarFeed';
import type { Marketplace } from '../marketplace';
import { HttpError } from './HttpError';

const FILE = /^\/calendar\/(\w+)\.ics$/;

export const isCalendarFile = (path: string) => FILE.test(path);

/** A listing's bookings, for other calendars. */
export function sendCalendarFile(
  response: ServerResponse,
  { world, now }: Pick<Marketplace, 'now' | 'world'>,
  path: string,
) {
  const calendar = writeCalendar(world, FILE.exec(path)?.[1] ?? '', now());
  // Thrown before the head is written, so that the caller can still answer with a 404.
  if (!calendar) throw new HttpError(404, 'No such calendar.');
  response.writeHead(200, { 'content-type': 'text/calendar; charset=utf-8' });
  response.end(calendar);
}
