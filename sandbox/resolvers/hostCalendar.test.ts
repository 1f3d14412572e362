/*
 * Tests the host's calendar through GraphQL requests: blocking hours and days, overlaps with
 * bookings, the monthly summary and the prices of days. openCalendar makes a fresh marketplace
 * with a single booking and returns run for any request and save for the override mutation. Tests
 * check the answers, and often the stored pool as well, since a refusal must leave it unchanged.
 */
import { BookingStatus } from '../data/Booking';
import { demoUser, listingById } from '../data/lookups';
import { dayIn, instantIn } from '../data/time';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

// Wednesday in Los Angeles. The clocks go forward on Sunday, 14 March.
const now = new Date('2027-03-10T18:00:00Z');
const SUNDAY = '2027-03-14';
/**
 * A Saturday at -08:00 and a Sunday whose daytime is at -07:00, so one request spans the change of
 * the clocks.
 */
const DAYS = `days: ["2027-03-13", "${SUNDAY}"]`;

/** The demo pool, open from 9 to 9, booked on Sunday from 10 to 12. */
function openCalendar() {
  const marketplace = createMarketplace({ now });
  const { world } = marketplace;
  const pool = listingById(world, 1);
  // Weekdays count from Monday as 1, so the missing 5 keeps Friday closed.
  Object.assign(pool.availability, { opens: 9, closes: 21, windowDays: 30, days: [1, 2, 3, 4, 6, 7] });
  const [template] = world.bookings;
  if (!template) throw new Error('There are no bookings.');
  // Days are plain numbers here: Wednesday plus 4 is Sunday.
  const sunday = dayIn(pool.timeZone, now) + 4;
  // The template fills in the fields that do not matter here. instantIn reads 10 and 12 on the
  // pool's own clock, after the change.
  const booking = {
    ...template,
    id: 9001,
    listingId: 1,
    guestId: demoUser(world, 'guest').id,
    status: BookingStatus.Confirmed,
    start: instantIn(pool.timeZone, sunday, 10),
    end: instantIn(pool.timeZone, sunday, 12),
  };
  // Replaces all other bookings, so that only this one can overlap a block.
  world.bookings = [booking];
  // Gives the aliased answer, or the error wrapped in an object, so that tests can match either in
  // the same way.
  const run = async (request: string, as: 'guest' | 'host' = 'host') => {
    const { data, error } = await ask<{ answer: Record<string, unknown> }>(marketplace, request, {
      token: marketplace.signIn(as),
    });
    return data?.answer ?? { error };
  };
  const save = (input: string, as?: 'guest' | 'host') =>
    run(
      `mutation { answer: saveListingAvailabilityOverride(input: { listingId: 1, ${input} }) {
        __typename
        ... on SaveListingAvailabilityOverrideResponse {
          availabilityStatus bookingStatus
          schedules { date events { from to bookingId unavailabilityEventId isAllDay } }
        }
        ... on OverlappingBookingError { bookings { id from } unavailabilityEvent { from to } }
      } }`,
      as,
    );
  return { world, pool, run, save };
}

/**
 * The offset is -08:00 even when the hours are used for Sunday. The tests expect the hours to be
 * kept as clock time on each day, not as the same instant.
 */
const hours = (from: string, to: string) =>
  `listingStatus: PARTIALLY_UNAVAILABLE, unavailableTimes: [{ unavailableFrom: "${from}:00-08:00", unavailableTo: "${to}:00-08:00" }]`;

// 13:00 to 15:00 and 14:30 to 16:00 overlap and become one block until 16:00. Sunday gets the same
// clock hours, at -07:00.
test('blocked hours follow the clock of their day, join, and come off one by one', async () => {
  const { pool, run, save } = openCalendar();
  expect(await save(`${DAYS}, ${hours('13:00', '15:00')}`)).toMatchObject({ availabilityStatus: 'PARTIAL' });
  const answer = await save(`${DAYS}, ${hours('14:30', '16:00')}`);
  expect(answer.schedules).toMatchObject([
    {
      date: 'Saturday, March 13',
      events: [{ from: '2027-03-13T13:00:00-08:00', to: '2027-03-13T16:00:00-08:00' }],
    },
    {
      date: 'Sunday, March 14',
      events: [{ bookingId: '9001' }, { from: '2027-03-14T13:00:00-07:00', to: '2027-03-14T16:00:00-07:00' }],
    },
  ]);

  // There is one block for each day, and the first is Saturday's.
  const [first] = pool.availability.blocks;
  const remove = `mutation { answer: deleteUnavailabilityEvent(id: ${first?.id}) { ... on MutationResult { succeeded } } }`;
  // A block of somebody else and an id that was never given out get the same words.
  const notTheirs = { error: "We couldn't find this block." };
  expect(await run(remove, 'guest')).toEqual(notTheirs);
  // The id is the first number in the request text, so replace changes just that.
  expect(await run(remove.replace(/\d+/, '99999'))).toEqual(notTheirs);
  expect(pool.availability.blocks).toHaveLength(2);
  expect(await run(remove)).toEqual({ succeeded: true });
  // The first answer may have been lost.
  expect(await run(remove)).toEqual({ succeeded: true });
  expect(pool.availability.blocks).toMatchObject([{ day: SUNDAY }]);
});

// Only Sunday's part, from 11:30, meets the booking that lasts until 12:00. Saturday is free, yet
// it is not blocked either until the host insists.
test('a block over a booking is refused as a whole, until the host insists; the booking stands', async () => {
  const { world, pool, save } = openCalendar();
  const block = `${DAYS}, ${hours('11:30', '14:00')}`;
  expect(await save(block)).toMatchObject({
    __typename: 'OverlappingBookingError',
    bookings: [{ id: '9001' }],
    unavailabilityEvent: { from: '2027-03-14T11:30:00-07:00', to: '2027-03-14T14:00:00-07:00' },
  });
  const [start, end] = [new Date('2027-03-13T13:00-08:00'), new Date('2027-03-13T15:00-08:00')];
  world.bookings.push(...world.bookings.map((booking) => ({ ...booking, id: 9002, start, end })));
  // Saturday's booking was added last but comes first, so the answer goes by time.
  expect(await save(block)).toMatchObject({ bookings: [{ id: '9002' }, { id: '9001' }] });
  expect(pool.availability.blocks).toEqual([]);
  expect(await save(`${block}, ignoreOverlappingBookings: true`)).toMatchObject({
    __typename: 'SaveListingAvailabilityOverrideResponse',
  });
  expect(pool.availability.blocks).toHaveLength(2);
});

test('a booking that may move holds both times, and is listed where it is booked', async () => {
  const { world, pool, save } = openCalendar();
  const [booking] = world.bookings;
  if (!booking) throw new Error('There is no booking.');
  // Wednesday plus 3 is Saturday. The proposal would move the booking there from Sunday, at 15:00
  // to 17:00.
  const saturday = dayIn(pool.timeZone, now) + 3;
  const [start, end] = [15, 17].map((hour) => instantIn(pool.timeZone, saturday, hour)) as [Date, Date];
  booking.change = {
    ...{ id: 1, by: 'guest', at: now, isUnpaid: false, needsAnswer: true, paidWith: null, note: null },
    hostDiscount: 0,
    terms: { ...booking, start, end },
  };
  // The block from 16:00 meets only the proposed time, and the overlap is reported with that
  // time's start.
  expect(await save(`${DAYS}, ${hours('16:00', '18:00')}`)).toMatchObject({
    bookings: [{ id: '9001', from: '2027-03-13T15:00:00-08:00' }],
  });
  // A price modifier of 0 blocks nothing, so this save serves to read the schedules. Only Sunday,
  // where the booking still stands, has an entry.
  expect((await save(`${DAYS}, priceModifier: 0`)).schedules).toMatchObject([
    {
      date: 'Sunday, March 14',
      events: [{ from: '2027-03-14T10:00:00-07:00', to: '2027-03-14T12:00:00-07:00' }],
    },
  ]);
});

// The block from 16:00 to 18:00 misses the booking's own hours, 10:00 to 12:00, but a daily
// booking holds the entire day.
test('a day that is booked whole is blocked over its booking, whichever hours are', async () => {
  const { world, save } = openCalendar();
  const [booking] = world.bookings;
  if (booking) booking.price = { ...booking.price, isDaily: true };
  expect(await save(`${DAYS}, ${hours('16:00', '18:00')}`)).toMatchObject({ bookings: [{ id: '9001' }] });
});

test('a month tells why each day is closed, and opening a blocked day keeps its blocked hours', async () => {
  const { pool, run, save } = openCalendar();
  // Closes only the 17th: the end of a pause is the first day that is open again.
  pool.availability.pause = { from: '2027-03-17', to: '2027-03-18' };
  await save(`days: ["2027-03-11"], ${hours('13:00', '15:00')}, priceModifier: -20`);
  await save('days: ["2027-03-11", "2027-03-13"], listingStatus: UNAVAILABLE');
  // The day was closed as a whole after its hours were blocked. PARTIAL shows that reopening lifts
  // the first and keeps the second.
  expect(await save('days: ["2027-03-11"], listingStatus: REQUEST_BOOK')).toMatchObject({
    availabilityStatus: 'PARTIAL',
    bookingStatus: 'REQUEST_BOOK',
  });

  const month = await run(`{ answer: summaryScheduleForListing(
    input: { listingId: 1, from: "2027-03-11", to: "2027-04-10", offset: "-08:00" }) {
      ... on GetSummaryScheduleForListingResponse {
        summaries { day status unavailabilitySource hasBookings priceModifier } } } }`);
  const summaries = month.summaries as { day: string }[];
  const on = (day: string) => summaries.find((each) => each.day === day);
  expect(on('2027-03-11')).toMatchObject({
    status: 'PARTIAL',
    unavailabilitySource: null,
    priceModifier: -20,
  });
  // A Friday, the weekday that openCalendar left out.
  expect(on('2027-03-12')).toMatchObject({ status: 'UNAVAILABLE', unavailabilitySource: 'AVAILABLE_DAYS' });
  expect(on('2027-03-13')).toMatchObject({ status: 'UNAVAILABLE', unavailabilitySource: 'OVERRIDE' });
  expect(on(SUNDAY)).toMatchObject({ status: 'OPEN', hasBookings: true });
  expect(on('2027-03-17')).toMatchObject({ status: 'UNAVAILABLE', unavailabilitySource: 'PAUSED' });
  expect(on('2027-03-18')).toMatchObject({ status: 'OPEN' });
  // 30 days from 10 March reach 9 April, so this is the first day beyond the booking window.
  expect(on('2027-04-10')).toMatchObject({ unavailabilitySource: 'FUTURE_BOOKING_LIMIT' });
});

test('a day that was reopened follows its listing again, and one that is to differ does', async () => {
  const { pool, save } = openCalendar();
  const change = async (input: string) => (await save(`days: ["${SUNDAY}"], ${input}`)).bookingStatus;
  pool.instantUpTo = 10;
  // The day now differs from its listing. Setting it back to what the listing does should remove
  // the difference instead of storing a second one.
  expect(await change('listingStatus: REQUEST_BOOK')).toBe('REQUEST_BOOK');
  expect(await change('listingStatus: INSTANT_BOOK')).toBe('INSTANT_BOOK');
  pool.instantUpTo = 0;
  // The day was last set to instant, yet it turns to requests along with the listing, because
  // nothing of its own was left on it.
  expect(await change('priceModifier: 0')).toBe('REQUEST_BOOK');
  // The same input now does differ from the listing, so this time it has to be stored for the day.
  expect(await change('listingStatus: INSTANT_BOOK')).toBe('INSTANT_BOOK');
});

// The 500 days are one day repeated, so what counts is the number sent, not the number of
// different days.
test.each([
  ['somebody else', `${DAYS}, listingStatus: UNAVAILABLE`, 'guest', /among yours/],
  ['no hours', `${DAYS}, listingStatus: PARTIALLY_UNAVAILABLE`, 'host', /hours/],
  ['hours that end before they begin', `${DAYS}, ${hours('15:00', '13:00')}`, 'host', /end after/],
  ['a day that is over', 'days: ["2027-03-09"], listingStatus: UNAVAILABLE', 'host', /are over/],
  [
    'more days than can be booked',
    `days: [${Array.from({ length: 500 }, () => `"${SUNDAY}"`)}], listingStatus: UNAVAILABLE`,
    'host',
    /too many/,
  ],
  ['more than the price', `${DAYS}, priceModifier: -100`, 'host', /at most/],
] as const)('refused, with nothing changed: %s', async (_name, input, as, reason) => {
  const { pool, save } = openCalendar();
  expect(await save(input, as)).toEqual({ error: expect.stringMatching(reason) });
  // dayPrices must still be undefined: a refused price does not even leave an empty record behind.
  expect([pool.availability.blocks, pool.dayPrices]).toEqual([[], undefined]);
});
