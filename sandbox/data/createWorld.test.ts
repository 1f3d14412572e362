/*
 * Checks that the seeded world is full enough, repeatable and consistent with its own rules. The
 * first tests share one world made for a summer noon. The later ones run again for three moments,
 * each with a world of its own, since bookings and reviews are dated around the present. Many of
 * them collect the offenders and expect an empty list, so that a failure shows which records are
 * wrong.
 */
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { type Booking, BookingStatus, holdsItsTime, isAhead, partySize } from './Booking';
import { createWorld } from './createWorld';
import { isLive } from './Listing';
import { bookingById, bookingsOfGuest, bookingsOfHost, demoUser, listingById, userById } from './lookups';
import { listingTypes } from './tables/listingTypes';
import { DAY, dayIn, HOUR, hourIn, shifted, weekdayOf } from './time';

/**
 * Noon in Los Angeles, which is seven hours behind UTC in June.
 */
const NOON = new Date('2027-06-21T19:00:00Z');
const world = createWorld(NOON);

/**
 * Keeps the second and later occurrences: a, b, a gives a.
 */
const repeats = <T>(values: T[]) => values.filter((value, index) => values.indexOf(value) !== index);

test('Los Angeles has 40 live listings of every searchable type, and there is some of everything else', () => {
  for (const [type, { spaceTypeSlug }] of Object.entries(listingTypes)) {
    const listings = world.listings.filter((each) => each.type === type && each.address.country === 'US');
    // Types that can be searched for need 40 live listings; for the others, two in any state will
    // do.
    const count = spaceTypeSlug ? listings.filter(isLive).length : listings.length;
    // The type is part of the pair only so that a failure names it.
    expect([type, count >= (spaceTypeSlug ? 40 : 2)]).toEqual([type, true]);
  }
  for (const country of ['CA', 'AU']) {
    expect(world.listings.filter(({ address }) => address.country === country).length).toBeGreaterThan(24);
  }
});

test('nothing that tells records apart is shared', () => {
  expect(repeats(world.users.flatMap(({ email, phone }) => [email, phone]))).toEqual([]);
  // Titles need to differ only within a country, while photo paths must differ across all
  // listings.
  expect(repeats(world.listings.map(({ address, title }) => `${address.country} ${title}`))).toEqual([]);
  expect(repeats(world.listings.flatMap(({ photos }) => photos.map(({ path }) => path)))).toEqual([]);
});

test('a world is the same at each start, whatever was done to the last one', () => {
  // The loop below changes nested objects of a second world. If `createWorld` handed out objects
  // shared between worlds, those changes would show in the third one, which is compared with this
  // text.
  const before = JSON.stringify(world);
  for (const listing of createWorld(NOON).listings) {
    if (listing.pricing.scheme === 'TIERED') listing.pricing.tiers[0].hourly = 1;
    listing.details.courtCount = 9;
    listing.arrival.parkingSpaces = 9;
  }
  // Compared before `expect`, so a failure prints a boolean instead of two whole worlds. The
  // contents of `areas` are not covered, as a Map turns into an empty object in JSON.
  expect(JSON.stringify(createWorld(NOON)) === before).toBe(true);
});

// In Los Angeles these are 12:00, 0:10 and 23:30, the last one less than three hours before the
// clocks go forward. Near midnight, a mistake between the UTC day and the local one shows up.
describe.each([
  ['at noon', NOON],
  ['just after midnight', new Date('2027-01-05T08:10:00Z')],
  ['late on the eve of a clock change', new Date('2027-03-14T07:30:00Z')],
])('%s', (_when, now) => {
  const world = createWorld(now);

  test('the listings are those of any other day', () => {
    const titles = (of: typeof world) => of.listings.map(({ title }) => title);
    expect(titles(world)).toEqual(titles(createWorld(NOON)));
  });

  test.each([
    ['guest', bookingsOfGuest],
    ['host', bookingsOfHost],
  ] as const)('the demo %s has a booking today and one in every status', (role, bookingsOf) => {
    const bookings = bookingsOf(world, demoUser(world, role).id);
    const day = (instant: Date) => dayIn('America/Los_Angeles', instant);
    // A payment is under way for minutes at most.
    const { PaymentProcessing: _brief, ...lasting } = BookingStatus;
    // Equal sets work both ways: every lasting status must occur, and a payment still under way
    // must not.
    expect(new Set(bookings.map(({ status }) => status))).toEqual(new Set(Object.values(lasting)));
    expect(bookings.some(({ start }) => day(start) === day(now))).toBe(true);
  });

  test('the demo guest has a stay that can go on for an hour, and one to check in to', async () => {
    // A marketplace of its own, because the mutations below change its world and the other tests
    // read the outer one.
    const marketplace = createMarketplace({ now });
    const stays = bookingsOfGuest(marketplace.world, demoUser(marketplace.world, 'guest').id).filter(
      ({ status }) => status === BookingStatus.Confirmed,
    );
    const running = stays.find(({ start, end }) => start <= now && now < end);
    const coming = stays.find(({ start }) => start > now && start < shifted(now, DAY));
    const token = marketplace.signIn('guest');
    const send = (mutation: string) =>
      ask(marketplace, `mutation { answer: ${mutation} { status } }`, { token });

    // If no stay is running, the mutation carries the word "undefined" and the expectation below
    // fails.
    const later = running && shifted(running.end, HOUR).toISOString();
    expect(await send(`editBooking(data: { booking_id: ${running?.id}, end_datetime: "${later}" })`)).toEqual(
      {
        data: { answer: { status: 'EDIT_BOOKING_INSTANT_CHANGE_SUCCESSFUL' } },
      },
    );
    expect(await send(`checkInBooking(data: { booking_id: ${coming?.id} })`)).toEqual({
      data: { answer: { status: 'CHECKED_IN_SUCCESS' } },
    });
  });

  test('every booking is one that its listing could have taken', () => {
    // Names each broken rule after the booking's id, such as "12 fits", so one run shows all
    // faults of all bookings.
    const faultsOf = (booking: Booking) => {
      const { availability, timeZone, maxGuests, createdAt, address } = listingById(world, booking.listingId);
      const guest = userById(world, booking.guestId);
      // The two rules about status hold by themselves for bookings in any other status.
      const holds = {
        openThatDay: availability.days.includes(weekdayOf(dayIn(timeZone, booking.start))),
        afterOpening: hourIn(timeZone, booking.start) >= availability.opens,
        beforeClosing: hourIn(timeZone, booking.end) <= availability.closes,
        longEnough: booking.price.hours >= availability.minHours,
        fits: booking.party.adults >= 1 && partySize(booking.party) <= maxGuests,
        madeInTime:
          booking.createdAt > createdAt && booking.createdAt < booking.start && booking.createdAt < now,
        // The demo guest travels.
        byALocal:
          (guest.country === address.country || guest.id === 1) && guest.createdAt < booking.createdAt,
        overIfCompleted: booking.status !== BookingStatus.Completed || booking.end <= now,
        aheadIfConfirmed: booking.status !== BookingStatus.Confirmed || isAhead(booking, now),
      };
      return Object.entries(holds).flatMap(([rule, held]) => (held ? [] : `${booking.id} ${rule}`));
    };
    expect(world.bookings.flatMap(faultsOf)).toEqual([]);
  });

  test('no two bookings hold the same hour, or a day that one has booked whole', () => {
    // Sorted by listing and then by start, bookings that could clash stand side by side, so
    // comparing each with the next is enough to find out whether there is any overlap.
    const held = world.bookings
      .filter(holdsItsTime)
      .sort((a, b) => a.listingId - b.listingId || a.start.getTime() - b.start.getTime());
    const overlaps = held.filter((booking, index) => {
      const next = held[index + 1];
      // The last booking has no next one, and ends here too.
      if (next?.listingId !== booking.listingId) return false;
      const [day, nextDay] = [booking, next].map(({ start }) =>
        dayIn(listingById(world, next.listingId).timeZone, start),
      );
      // One that starts at the very moment the other ends is no overlap. If either is booked by
      // the day, sharing the date is enough: a daily one from 8 to 11 clashes with another at 14.
      return next.start < booking.end || ((booking.price.isDaily || next.price.isDaily) && day === nextDay);
    });
    expect(overlaps).toEqual([]);
  });

  test('a review follows a completed visit, and has its names filled in', () => {
    const unsound = world.reviews.filter(({ bookingId, createdAt, comment, response }) => {
      const { status, end } = bookingById(world, bookingId);
      // Where the host has not answered, the review's own date must lie before the present;
      // otherwise the answer's date must.
      const inOrder = end < createdAt && (response?.at ?? createdAt) < now;
      // A brace or the word "undefined" in the text means that a name was not filled in.
      return (
        status !== BookingStatus.Completed ||
        !inOrder ||
        /[{}]|undefined/.test(comment + (response?.text ?? ''))
      );
    });
    expect(unsound).toEqual([]);
  });
});
