/*
 * Checks that a listing's title, once escaped, stays on its own line of the calendar.
 */
import { listingById } from '../data/lookups';
import { createMarketplace } from '../marketplace';
import { calendarTokenOf, writeCalendar } from './calendarFeed';

test('a title cannot write lines of its own into the calendar', () => {
  const { world, now } = createMarketplace();
  const listing = listingById(world, 1);
  listing.title = 'Sun, sea; \\o/\nEND:VCALENDAR';
  const calendar = writeCalendar(world, calendarTokenOf(world, listing), now());
  const lines = calendar?.split('\r\n') ?? [];
  expect(lines).toContain('X-WR-CALNAME:Sun\\, sea\\; \\\\o/\\nEND:VCALENDAR');
  // The last item is empty because the text ends in a line break.
  expect(lines.slice(-2)).toEqual(['END:VCALENDAR', '']);
});
