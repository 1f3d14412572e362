/*
 * Walks one open checkout through a table of visits and checks that the listing page and the three
 * booking steps say of the pass what the server does with it. For each row the test prepares the
 * sandbox world, asks the server for the cover and the price, puts the same choice into the
 * checkout, and compares the texts with expectations worked out from those answers. World and
 * checkout are shared by the rows, so their order matters. A second test moves the date from
 * within the checkout.
 */
import { PAGE, POOL, STEPS, textOf, walkAgain, walkToCheckout } from '@testing/walkToCheckout';
import { act, screen, waitFor } from '@testing-library/react-native';
import { convertDateTimeToIso } from '@/components/utils/time/convertDateTimeToIso';
import { askServer } from '@/core/graphql/askServer';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { guestPassPricing } from '@/domain/passes/booking/guestPassPricingQuery';
import {
  guestPassFromListingPassesQuery,
  passesForListing,
  passesForListingVariables,
} from '@/domain/passes/listingPassesQueries';
import { pricingSummary } from '@/domain/pricing/pricingSummaryQueries';
import { type Booking, BookingStatus } from '../../sandbox/data/Booking';
import { demoUser, listingById } from '../../sandbox/data/lookups';
import type { GuestPass } from '../../sandbox/data/Pass';
import type { World } from '../../sandbox/data/World';
import { hourBundle } from '../../sandbox/passes/passKinds';

const NOW = new Date('2031-07-02T19:00Z');

/** A month of eight hours at the demo pool, for five people from 8 to 6, where towels cost extra. */
function sellBundle(world: World): GuestPass {
  const pool = listingById(world, POOL);
  pool.instantUpTo = pool.maxGuests;
  // With only the amenities priced per guest left, a row that asks for towels can switch on
  // whatever the pool still offers.
  pool.amenities = pool.amenities.filter(({ priceType }) => priceType === 'PerGuest');
  const [other] = world.passes;
  const [held] = world.guestPasses;
  if (!other || !held) throw new Error('There is no pass.');
  const terms = { maxGuests: 5, maxVisitHours: 4, hours: { from: 8, to: 18 }, state: 'ACTIVE' } as const;
  // Later spreads win: the copied pass takes the fields of the hour bundle, then the terms, then
  // its own id and pool. Whatever is not named here stays as in the sandbox's first pass.
  const hostPass = { ...other, ...hourBundle(8, 20), ...terms, id: 901, listingId: POOL };
  // NOW lies inside this month, and of the days in the table only the 28th comes after its end.
  const month = { start: new Date('2031-06-25T19:00Z'), end: new Date('2031-07-25T19:00Z') };
  const guestId = demoUser(world, 'guest').id;
  const bought = { ...held, ...month, id: 902, guestId, passId: hostPass.id, hoursLeft: 8, pastMonths: [] };
  world.passes.push(hostPass);
  world.guestPasses.push({ ...bought, state: 'PAID' });
  // The world holds a copy of `bought`, so the stored object is read back. The rows change it in
  // place, and a change to `bought` would never reach the server.
  return world.guestPasses.at(-1) as GuestPass;
}

const openCheckout = () =>
  walkToCheckout({
    now: NOW,
    visit: { selectedDate: '2031-07-09', startTime: 10, endTime: 12 },
    prepare: sellBundle,
  });

/**
 * One row of the table. Without hours the visit runs from 10 to 12, without adults it is for two,
 * and half hours are decimals: 12.5 is half past twelve.
 */
type Visit = {
  day: number;
  hours?: [from: number, to: number];
  adults?: number;
  withTowels?: boolean;
  withoutPass?: boolean;
  /** Why the pass pays for nothing. */
  reason?: RegExp;
  /**
   * Runs just before the row is priced. Nothing undoes it, so its change also holds for the rows
   * below.
   */
  prepare?(bundle: GuestPass, world: World): void;
};

/** Another visit of theirs with the pass, on the 17th. */
function visitOn17th({ id, guestId }: GuestPass, { bookings }: World) {
  const [some] = bookings;
  const time = { start: new Date('2031-07-17T15:00Z'), end: new Date('2031-07-17T17:00Z') };
  const paid = { guestId, listingId: POOL, guestPassId: id, passHours: 2, status: BookingStatus.Confirmed };
  // The copied booking may carry a change of its own, which would not belong to this visit, so it
  // is cleared.
  bookings.push({ ...some, ...time, ...paid, id: 903, change: undefined } as Booking);
}

/**
 * The terms of the bundle decide what each row tests: 10 to 16 is six hours against a limit of
 * four, six adults stand against five, and 18 to 20 begins when the pass hours end. The half hour
 * left from the 21st still holds on the 22nd, so a row that needs the full eight hours must stand
 * above them.
 */
const VISITS: Record<string, Visit> = {
  'fully covered': { day: 9 },
  'with an extra per guest': { day: 10, withTowels: true },
  'too long': { day: 11, hours: [10, 16] },
  'one guest too many': { day: 15, adults: 6 },
  'on a holiday': { day: 4 },
  'outside the hours of the pass': { day: 16, hours: [18, 20] },
  'after its month': { day: 28 },
  'the second on its day': { day: 17, prepare: visitOn17th },
  'with the pass taken off': { day: 18, withoutPass: true },
  'with half an hour left': {
    day: 21,
    hours: [10, 12.5],
    prepare: (bundle) => void Object.assign(bundle, { hoursLeft: 0.5 }),
  },
  'with a pass that has yet to begin': {
    day: 22,
    reason: /You can book with it from 07\/25/,
    prepare: (bundle) => void Object.assign(bundle, { state: 'PENDING' }),
  },
};

/**
 * Has no words for a visit that is too long or has a guest too many. A reason is expected only
 * where the pass covers no minute at all, so those rows pass only if it covers a part.
 */
const REASONS =
  /Ineligible (day|time)|Pass expires 07\/25|Already made a booking with this pass|You're out of hours/;

test('on every step, a guest reads of their pass what the marketplace does with it', async () => {
  const { client, world, prepared: bundle } = await openCheckout();
  const zone = listingById(world, POOL).timeZone;

  for (const [what, visit] of Object.entries(VISITS)) {
    const { day, hours: [startTime, endTime] = [10, 12], adults = 2, withoutPass, reason = REASONS } = visit;
    visit.prepare?.(bundle, world);
    const selectedDate = `2031-07-${`${day}`.padStart(2, '0')}`;
    // The hours are wall-clock time at the pool, so they are converted in the pool's zone and not
    // in that of the machine.
    const [from, to] = [startTime, endTime].map((time) => convertDateTimeToIso(selectedDate, time, zone));
    const extras = visit.withTowels ? listingById(world, POOL).amenities.map(({ id }) => `${id}`) : [];

    const passes = await askServer(client, passesForListing, passesForListingVariables(POOL));
    const guestPass = guestPassFromListingPassesQuery(passes);
    // Asked even for the row with the pass taken off. The minutes then say what the pass could
    // have paid for, so no reason is expected there, though the pass is not used.
    const cover = await askServer(
      client,
      guestPassPricing,
      { input: { guestPassId: bundle.id, adultGuests: adults, flatPremiumAmenityIds: extras, from, to } },
      'no-cache',
    );
    const price = await askServer(
      client,
      pricingSummary,
      {
        data: {
          pool_id: POOL,
          adult_guests: adults,
          pool_premium_amenity_ids: extras,
          guest_pass_id: withoutPass ? undefined : bundle.id,
          start_datetime: from,
          end_datetime: to,
        },
      },
      'no-cache',
    );
    if (cover?.guestPassPricing.__typename !== 'GetGuestPassPricingResponse' || !price || !guestPass)
      throw new Error(`The marketplace says nothing of a visit ${what}.`);

    const choice = { selectedDate, startTime, endTime, adults };
    // Every amenity gets its flag set anew, which also switches off the towels that an earlier row
    // had chosen.
    const premiumAmenities = checkoutStore
      .getState()
      .amenities.map((each) => ({ ...each, active: extras.includes(each.id) }));
    await walkAgain({ ...choice, premiumAmenities, guestPass, withoutPass });

    const total = price.pricingSummary.guest_price;
    const minutes = cover.guestPassPricing.includedMinutes ?? 0;
    // Two covered hours of eight leave 8 - 120 / 60 = 6. With half an hour left and 30 minutes
    // covered, the result is 0, for which the checkout has a wording of its own.
    const left = guestPass.hoursLeft && guestPass.hoursLeft - minutes / 60;
    const isUsed = minutes > 0 && !withoutPass;
    const saysLeft = (text: string, who: string) =>
      text.includes(`${who} ${left} hours left`) ||
      (left === 0 && text.includes("You're using your remaining hours"));

    // The screens catch up in their own time, so the whole record is read and compared again until
    // it fits or four seconds are over. `what` stands on both sides to name the row in a failure.
    await waitFor(
      () => {
        const [page, time, party, checkout] = [PAGE, ...STEPS].map(textOf) as [
          string,
          string,
          string,
          string,
        ];
        expect({
          what,
          total: / • \$([\d.]+)/.exec(checkout)?.[1],
          isAnytime: checkout.includes('Cancel and reschedule anytime'),
          isByTheHour: total === 0 && page.includes('/hr'),
          hoursLeft: [saysLeft(time, 'You have'), saysLeft(checkout, "You'll have")],
          reasons: [reason.test(time), reason.test(checkout)],
          tellsLimit: party.includes('guests allowed|Extra guest'),
        }).toEqual({
          what,
          total: total.toFixed(2),
          isAnytime: total === 0 && isUsed,
          isByTheHour: false,
          hoursLeft: [isUsed, isUsed],
          reasons: [minutes === 0, minutes === 0],
          tellsLimit: isUsed,
        });
      },
      { timeout: 4000, interval: 200 },
    );
  }
});

test('monthly hours pay again once the checkout moves the visit to a day that they cover', async () => {
  await openCheckout();
  // Read once, so each change below starts from the same visit and differs from it only in its
  // date.
  const { bookingConfig, updateBookingConfig } = checkoutStore.getState();
  // The 4th is the holiday, when the pass pays nothing and keeps its eight hours. The 10th comes
  // after it to show that the pass returns by itself: two hours are used again and six are left.
  for (const [day, total, hours] of [
    ['09', '$0.00', "You'll have 6 hours left"],
    ['04', '$132.00', 'You have 8 hours left'],
    ['10', '$0.00', "You'll have 6 hours left"],
  ] as const) {
    act(() => updateBookingConfig({ ...bookingConfig, selectedDate: `2031-07-${day}` }));
    await screen.findByRole('button', { name: `Confirm and pay • ${total}`, disabled: false });
    expect(await screen.findByText(hours)).toBeOnTheScreen();
  }
});
