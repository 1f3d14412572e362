/*
 * Checks the whole RSVP sentence for full days, short days, open ends and unreadable dates. An
 * hour of 0 drops its part, while 24 reads as 12:00 AM.
 */
import { type InvitedStay, writeRsvpMessage } from './writeRsvpMessage';

// "Jul 4" takes its year from the clock, and July 4th is a Friday in 2025.
jest.useFakeTimers({ now: new Date('2025-03-01T12:00Z') });

const July4 = 'Friday, July 4th';

test.each<[InvitedStay, string]>([
  [{ date: '2025-07-04', startTime: 13.5, endTime: 16 }, `${July4} from 1:30 PM to 4:00 PM`],
  [{ date: 'Jul 4', startTime: 9 + 20 / 60, endTime: 24 }, `${July4} from 9:20 AM to 12:00 AM`],
  [{ date: '2025-07-04', startTime: 0, endTime: 16 }, `${July4}  to 4:00 PM`],
  [{ date: '2025-07-04', startTime: 20, endTime: 0 }, `${July4} from 8:00 PM`],
  [{ date: '04/07/2025', startTime: 0, endTime: 0 }, ' '],
  [{}, ' '],
])('%j reads "%s"', (stay, when) => {
  expect(writeRsvpMessage(stay)).toBe(
    `I’m inviting you to a lagunex on ${when}! RSVP using the link below!\n\n`,
  );
});
