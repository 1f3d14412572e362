/*
 * Checks which hours of one pool can be booked, and by whom, through the marketplace's GraphQL
 * fields. `openPool` builds a fresh marketplace with a fixed clock and exactly two bookings, and
 * hands back the pool with its readers, so a test can change the pool and ask again. The readers
 * give either the answer or the error's text, and `startsOf` shortens slots to their clock times.
 * Most questions are about the Sunday on which the clocks go forward.
 */
import { BookingStatus } from '../data/Booking';
import { ListingStatus } from '../data/Listing';
import { demoUser, listingById } from '../data/lookups';
import { dayIn, instantIn } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

/**
 * `timeSlots` is missing when the answer is another type, such as `ListingNotFoundError`.
 */
interface Slots {
  __typename: string;
  timeSlots?: { start: string; end: string }[];
}

// Saturday, 9:10 in Los Angeles. The clocks go forward in the night.
const now = new Date('2027-03-13T17:10:00Z');

/**
 * The demo pool, open from 1 to 6, booked by the demo guest tomorrow from 4 to 5, with half an hour between bookings.
 */
function openPool() {
  const marketplace = createMarketplace({ now });
  const { world } = marketplace;
  const pool = listingById(world, 1);
  // From 1 to 6 by the clock is four real hours on that Sunday, as 2 to 3 doesn't exist. That
  // makes eight slots of half an hour before the booking takes its share.
  Object.assign(pool.availability, { opens: 1, closes: 6, minHours: 0.5, bufferMinutes: 30, windowDays: 3 });
  const tomorrow = dayIn(pool.timeZone, now) + 1;
  const [template] = world.bookings;
  if (!template) throw new Error('There are no bookings.');
  const booking = {
    ...template,
    id: 9001,
    listingId: 1,
    guestId: demoUser(world, 'guest').id,
    status: BookingStatus.Confirmed,
    start: instantIn(pool.timeZone, tomorrow, 4),
    end: instantIn(pool.timeZone, tomorrow, 5),
  };
  // Somebody else's booking at another listing, to show that the demo guest can't look through it.
  const elsewhere = { ...booking, id: 9002, listingId: 50, guestId: 50 };
  world.bookings = [booking, elsewhere];

  // Without `as` no token is sent, which asks as somebody signed out. An answer of null gives way
  // to the error too.
  const read = async <Answer>(field: string, selection: string, as?: DemoRole) => {
    const token = as && marketplace.signIn(as);
    const { data, error } = await ask<{ answer: Answer }>(
      marketplace,
      `{ answer: ${field} { ${selection} } }`,
      { token },
    );
    return data?.answer ?? error;
  };
  const slots = (field: string, as?: DemoRole) =>
    read<Slots>(
      field,
      '__typename ... on GetDailyListingAvailabilityDetailResponse { timeSlots { start end } }',
      as,
    );
  return { pool, read, slots };
}

const startsOf = (answer: Slots | string | undefined) =>
  typeof answer === 'object' ? answer.timeSlots?.map(({ start }) => start.slice(11, 16)) : answer;

/**
 * `more` lands inside the input object. The offset may stay at -08:00 after the change of clocks,
 * since the resolver doesn't read it.
 */
const onSunday = (more = '') =>
  `dailyListingAvailabilityDetail(input: { listingId: 1, day: "2027-03-14", offset: "-08:00" ${more} })`;

test('slots follow the clocks across their change, each where the last one ended', async () => {
  // The slot from 01:30-08:00 to 03:00-07:00 is half an hour long, 09:30 to 10:00 in UTC. The
  // booking starts at 4 and needs its half hour before, so the last slot ahead of it ends at 3:30.
  // The next one begins at 5:30, half an hour after its end.
  const answer = (await openPool().slots(onSunday())) as Required<Slots>;
  expect(answer.timeSlots).toEqual([
    { start: '2027-03-14T01:00:00-08:00', end: '2027-03-14T01:30:00-08:00' },
    { start: '2027-03-14T01:30:00-08:00', end: '2027-03-14T03:00:00-07:00' },
    { start: '2027-03-14T03:00:00-07:00', end: '2027-03-14T03:30:00-07:00' },
    { start: '2027-03-14T05:30:00-07:00', end: '2027-03-14T06:00:00-07:00' },
  ]);
});

test('a booking’s own time is free to its guest and its host, and to nobody else', async () => {
  const { pool, slots } = openPool();
  const withIt = ['01:00', '01:30', '03:00', '03:30', '04:00', '04:30', '05:00', '05:30'];
  const without = ['01:00', '01:30', '03:00', '05:30'];
  const ofBooking = 'dailyBookingAvailabilityDetail(input: { bookingId: 9001, day: "2027-03-14" })';

  expect(startsOf(await slots(ofBooking, 'guest'))).toEqual(withIt);
  expect(startsOf(await slots(ofBooking, 'host'))).toEqual(withIt);
  expect(await slots(ofBooking)).toBe('Unauthenticated.');
  // Booking 9002 exists, but the viewer is neither its guest nor its host, so the answer is the
  // same as for a listing that isn't there.
  expect(await slots(ofBooking.replace('9001', '9002'), 'guest')).toEqual({
    __typename: 'ListingNotFoundError',
  });
  expect(startsOf(await slots(onSunday('ignoreBookingId: 9001'), 'guest'))).toEqual(withIt);
  // Signed out, `ignoreBookingId` is passed over without an error, and the booking's time stays
  // taken.
  expect(startsOf(await slots(onSunday('ignoreBookingId: 9001')))).toEqual(without);

  // The guest's claim to the booking is looked at before the listing's visibility, which is why
  // the two questions below end differently.
  pool.status = ListingStatus.Deactivated;
  expect(startsOf(await slots(onSunday('ignoreBookingId: 9001'), 'guest'))).toEqual(withIt);
  expect(await slots(onSunday(), 'guest')).toEqual({ __typename: 'ListingNotFoundError' });
});

test('the summary names each day of the stretch, and the first with room', async () => {
  const { pool, read } = openPool();
  const summary = (id: number) =>
    read(
      `dailyListingAvailabilitySummary(input: { listingId: ${id}, from: "2027-03-13", to: "2027-03-17", offset: "-08:00" })`,
      '__typename ... on GetDailyListingAvailabilitySummaryResponse { nextAvailableDay summaries { day hasTimeSlots } }',
    );
  // The block covers all opening hours of the 14th. With a window of 3 days from the 13th, the
  // 16th is the last day that can have room.
  pool.availability.blocks = [{ id: 1, day: '2027-03-14', from: 1, to: 6 }];

  expect(await summary(1)).toMatchObject({
    nextAvailableDay: '2027-03-15',
    // Today's hours are over, tomorrow's are the host's own, and the last day is beyond the window.
    summaries: [false, false, true, true, false].map((hasTimeSlots, index) => ({
      day: `2027-03-${13 + index}`,
      hasTimeSlots,
    })),
  });
  expect(await summary(99999)).toEqual({ __typename: 'ListingNotFoundError' });
});

// biome-ignore format: a table reads best one row a line
test.each([
  ['the largest party that books at once', 'T05:30:00-07:00', 'T06:00:00-07:00', 8, 1, true],
  ['one guest more', 'T05:30:00-07:00', 'T06:00:00-07:00', 9, 1, false],
  ['time that is taken, which is for the booking to say', 'T04:30:00-07:00', 'T05:30:00-07:00', 2, 0, true],
  ['the same instants, written at another offset', 'T07:30:00-05:00', 'T08:00:00-05:00', 2, 0, true],
])('whether it books instantly: %s', async (_name, start, end, adults, pets, isInstant) => {
  // Of the two times, the start alone goes into the decision, together with the party. In the last
  // row 07:30 at -05:00 is 12:30 in UTC, the same instant as 05:30 at -07:00.
  const answer = await openPool().read(
    `preBookingChecks(data: { pool_id: 1, start_datetime: "2027-03-14${start}", end_datetime: "2027-03-14${end}",
      adult_guests: ${adults}, child_guests: 0, infant_guests: 1, pet_guests: ${pets} })`,
    'is_instant',
  );
  expect(answer).toEqual({ is_instant: isInstant });
});
