/*
 * Checks how pending edits become the change that is sent, and when there is a change at all. The
 * new end has to carry the offset of the pool's time zone, and whatever the guest left alone has
 * to stay out of the wish.
 */
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { extend, getWish, hasChanges, type PendingEdits } from './pendingEdits';

const inLosAngeles = (end_datetime_utc: string) =>
  ({
    end_datetime_utc,
    adult_guests: 2,
    children_guests: 1,
    infant_guests: 0,
    pet_guests: 1,
    current_premium_amenities: [{ id: '7' }],
    poolPrivate: { time_zone: 'America/Los_Angeles' },
  }) as Reservation;

// In the third case 08:00 UTC is 01:00 at -07:00. An hour later the clocks have gone back, so it
// is 01:00 again, now at -08:00.
test.each([
  ['on the same day', '2031-07-03 00:00:00', 17, [30], '2031-07-02T17:30:00-07:00'],
  ['twice, from midnight on', '2031-07-03 07:00:00', 24, [30, 60], '2031-07-03T01:30:00-07:00'],
  ['by the hour that the clocks repeat', '2031-11-02 08:00:00', 25, [60], '2031-11-02T01:00:00-08:00'],
])('a stay goes on %s', (_, end, endTime, extensions, expected) => {
  // endTime counts in hours and runs past midnight: 24 is midnight and 25 is 1:00. The third case
  // keeps a selectedDate in July and still expects November, so the date has to come from the end
  // of the stay.
  const edits: PendingEdits = { bookingConfig: { selectedDate: '2031-07-02', startTime: 15, endTime } };
  for (const minutes of extensions) edits.pendingTimeEdits = extend(edits, minutes);
  expect(getWish(inLosAngeles(end), edits).end_datetime).toBe(expected);
});

test('more people alone leave the times and extras as they are', () => {
  // The empty list of extras must not ask for the booked '7' to be removed.
  const pendingGuestEdits = { adults: 3, children: 1, infants: 0, pets: 1 };
  expect(
    getWish(inLosAngeles('2031-07-03 00:00:00'), { pendingGuestEdits, pendingAmenityEdits: [] }),
  ).toEqual({
    adult_guests: 3,
    child_guests: 1,
    infant_guests: 0,
    pet_guests: 1,
  });
});

const oneMore = { pendingGuestEdits: { adults: 3, children: 1, infants: 0, pets: 1 } };
/**
 * Both end times are 15:10, reached by different sums, and 22:10 UTC is 15:10 in Los Angeles.
 * Every edit is present but equal to the booking, so being set is not enough to count as a change.
 */
const asBooked = {
  bookingConfig: { endTime: 15 + 1 / 6 },
  pendingTimeEdits: { endTime: 14 + 2 / 3 + 0.5 },
  pendingGuestEdits: { adults: 2, children: 1, infants: 0, pets: 1 },
  pendingAmenityEdits: ['7'],
};

test.each([
  ['safe', oneMore, false],
  ['details', oneMore, true],
  ['details', { pendingAmenityEdits: ['7', '8'] }, false],
  ['amenities', { pendingAmenityEdits: ['7', '8'] }, true],
  // As after a change that was paid before a check-in that failed.
  ['amenities', asBooked, false],
] as const)('on %s, with %j, there is something to change: %s', (step, edits, expected) => {
  expect(hasChanges(step, inLosAngeles('2031-07-02 22:10:00'), edits as PendingEdits)).toBe(expected);
});
