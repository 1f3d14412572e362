/*
 * Takes changes to bookings from the wish to the money, for a stay that runs and for two that are
 * still to come. Each test gets fresh stays, sets the listing, the booking or the clock directly,
 * and then speaks to the API as guest or host. What counts is the booking afterwards together with
 * the ledger's movements: a hold while a change waits, then a charge, a release or a refund. Clock
 * steps matter, because open changes and requests lapse with time.
 */
import { MONDAY_NOON, openStays, shortened, speakTo } from '../../testing/changeStays';
import { type Booking, BookingStatus } from '../data/Booking';
import { isOffered } from '../data/Listing';
import { demoUser, listingById } from '../data/lookups';
import { dayIn, dayText, HOUR, MINUTE, shifted } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import type { Marketplace } from '../marketplace';
import { startTrial } from '../passes/trialPass';
import { keepRates } from '../pricing/keepRates';
import { priceBooking } from '../pricing/priceBooking';
import { enterFor } from './enterFor';
import { paymentIntentsOf, settlePayment } from './paymentIntents';

/**
 * Read by the marketplace through a function, so an assignment moves its clock too.
 */
let now: Date;
let marketplace: Marketplace;
let running: Booking;
let ahead: Booking;
let between: Booking;

beforeEach(() => {
  now = MONDAY_NOON;
  ({ marketplace, running, ahead, between } = openStays(() => now));
});

const { send, read, priceOf, movements } = speakTo(() => marketplace);
const cardOf = () => demoUser(marketplace.world, 'guest').cards[0]?.id;

test('a stay that runs goes on for an hour, which is paid once however often it is asked for', async () => {
  const before = running.price.total;
  // The host takes requests only, yet a stay that already runs is extended at once.
  listingById(marketplace.world, running.listingId).instantUpTo = 0;
  const wish = {
    booking_id: running.id,
    end_datetime: shifted(running.end, HOUR).toISOString(),
    payment_source_id: cardOf(),
    // Only a host sets these.
    special_offer_price: 1,
    host_discount: 100,
  };
  expect(await send('editBooking', wish)).toMatchObject({ status: 'EDIT_BOOKING_INSTANT_CHANGE_SUCCESSFUL' });
  // The booking already has this end, so the same wish succeeds again with nothing left to pay.
  expect(await send('editBooking', wish)).toMatchObject({ status: 'EDIT_BOOKING_INSTANT_CHANGE_SUCCESSFUL' });
  expect(running.price.total).toBeGreaterThan(before);
  // A single charge of the difference. The two fields that belong to a host had no effect, or the
  // total would not have risen.
  expect(movements()).toEqual([['charge', running.price.total - before]]);
  expect(running.former?.terms.price.total).toBe(before);
});

test('a payment on the phone decides whether the change comes about', async () => {
  const wish = { booking_id: running.id, adult_guests: running.party.adults + 3, is_apple_google_pay: true };
  // Asks for the change and settles its payment in one go. A secret works once, so settling it a
  // second time returns false.
  const pay = async (outcome: 'approved' | 'declined') => {
    const { status, payment_client_secret: secret } = await send('editBooking', wish);
    expect([status, settlePayment(marketplace, secret ?? '', outcome)]).toEqual([
      'WAITING_FOR_GOOGLE_APPLE_PAYMENT',
      true,
    ]);
    expect(settlePayment(marketplace, secret ?? '', outcome)).toBe(false);
  };
  const before = running.price.total;
  await pay('declined');
  // A payment that is declined leaves neither a change nor a movement behind.
  expect([running.party.adults, running.change, movements()]).toEqual([2, undefined, []]);
  // Asking again replaces the payment that was open, so the former secret no longer settles
  // anything.
  const { payment_client_secret: former } = await send('editBooking', wish);
  await send('editBooking', wish);
  expect(settlePayment(marketplace, former ?? '', 'approved')).toBe(false);
  now = shifted(now, 10 * MINUTE);
  await send('cancelEditReservationRequest', { booking_id: running.id });
  // Withdrawing before the payment has nothing to release, for no money was held yet.
  expect([running.party.adults, running.change, movements()]).toEqual([2, undefined, []]);
  await pay('approved');
  // The wish was built when there were 2 adults, so 2 + 3 = 5, whichever attempt succeeds.
  expect(running.party.adults).toBe(5);
  expect(movements()).toEqual([['charge', running.price.total - before]]);
  expect(paymentIntentsOf(marketplace.world).at(-1)?.amount).toBe(running.price.total - before);
});

test('what was booked stays open to its guest, whatever the host has closed since', async () => {
  const { start, end, party } = between;
  const listing = listingById(marketplace.world, between.listingId);
  // The booked day in June is now out of season and the party is above the limit, so a new booking
  // like this one would be refused.
  listing.availability.season = { from: '01-01', to: '01-31' };
  listing.maxGuests = 1;
  // Let by the day since, which somebody else's hours would take.
  keepRates(marketplace.world, listing);
  listing.pricing = { scheme: 'DAILY', daily: 40000 };
  // A stranger's hour, from three to two hours before the stay. It leaves the booked hours
  // themselves free.
  const before = { start: shifted(start, -3 * HOUR), end: shifted(start, -2 * HOUR) };
  marketplace.world.bookings.push({ ...between, id: 9999, guestId: 77, ...before });

  const input = { bookingId: `${between.id}`, day: dayText(dayIn(listing.timeZone, start)) };
  const { timeSlots } = await read<{ timeSlots: { start: string; end: string }[] }>(
    `query ($input: GetDailyBookingAvailabilityInput!) { answer: dailyBookingAvailabilityDetail(input: $input) {
      ... on GetDailyListingAvailabilityDetailResponse { timeSlots { start end } } } }`,
    { input },
    'guest',
  );
  // The first slot opens with the stay and the last one closes with it, so nothing beyond the
  // booked hours is on offer.
  const times = [timeSlots.at(0)?.start, timeSlots.at(-1)?.end];
  expect(times.map((time) => new Date(time ?? ''))).toEqual([start, end]);

  const edit = (wish: object) => send('editBooking', { booking_id: between.id, ...wish });
  // Keeping or giving up booked hours is allowed, as the last case shows. Anything added, an hour
  // or a guest, has to meet the listing's present rules.
  expect(await edit({ end_datetime: shifted(end, HOUR).toISOString() })).toMatchObject({
    message: 'This space is closed at that time. Please choose another one.',
  });
  expect(await edit({ adult_guests: party.adults + 1 })).toMatchObject({ status: 'EDIT_BOOKING_FAILED' });
  expect(await edit({ ...shortened(between), adult_guests: party.adults })).toMatchObject({
    status: 'EDIT_BOOKING_INSTANT_CHANGE_SUCCESSFUL',
  });
});

// Each row gives the mutations that a host saves after the booking was made. They have to raise
// the price by more than half, or the last check fails.
test.each<[string, (listingId: number, day: string) => string[]]>([
  [
    'the host charges',
    (id) =>
      [5000, 6000].map(
        (price) => `saveDailyPricing(data: { listing_id: ${id}, daily_price: ${price} }) { id }`,
      ),
  ],
  [
    'that day costs',
    (id, day) => [
      `saveListingAvailabilityOverride(input: { listingId: ${id}, days: ["${day}"], priceModifier: 100,
        ignoreOverlappingBookings: true }) { __typename }`,
    ],
  ],
])('a change costs what it would have on the day of the booking, whatever %s since', async (_name, saves) => {
  const { id: booking_id, listingId, start, party } = between;
  const terms = {
    booking_id,
    pool_id: listingId,
    adult_guests: party.adults + 1,
    start_datetime: start.toISOString(),
    end_datetime: shifted(start, HOUR).toISOString(),
  };
  // Taken before the host saves anything. With a booking_id, the price goes by the rates of the
  // day of booking.
  const former = await priceOf(terms, 'guest');
  const day = dayText(dayIn(listingById(marketplace.world, listingId).timeZone, start));
  for (const save of saves(listingId, day)) await read(`mutation { answer: ${save} }`, {}, 'host');
  expect(await priceOf(terms, 'guest')).toEqual(former);
  // The same terms without the booking are a new booking, which pays today's price.
  const { booking_id: _booking, ...anew } = terms;
  expect((await priceOf(anew, 'guest')).guest_price).toBeGreaterThan(1.5 * former.guest_price);
});

test('the other side answers a change, and nobody their own', async () => {
  const total = between.price.total;
  const wish = { booking_id: between.id, adult_guests: 14, payment_source_id: cardOf() };
  expect((await send('editBooking', wish)).status).toBe('EDIT_BOOKING_REQUEST_CHANGE_SUCCESSFUL');
  // Until the host answers, the rise is only held.
  expect(movements()).toEqual([['hold', expect.any(Number)]]);
  const yes = { booking_id: between.id };
  // Guests can't accept their own change, and hosts can't withdraw what the guest asked for.
  expect((await send('approveEditReservation', yes)).status).toBe('APPROVE_BOOKING_FAILED');
  expect((await send('cancelEditReservationRequest', yes, 'host')).status).toBe(
    'CANCEL_BOOKING_UPDATE_FAILED',
  );

  now = shifted(now, HOUR);
  expect((await send('declineEditReservation', yes, 'host')).status).toBe('EDIT_BOOKING_DECLINED_SUCCESSFUL');
  // Declining restores the price and releases the hold.
  expect([between.price.total, movements().at(-1)?.[0]]).toEqual([total, 'release']);

  // While the guest has yet to pay on the phone, the host has nothing to answer. Once the payment
  // is approved, the same yes goes through.
  const { payment_client_secret: secret } = await send('editBooking', { ...wish, is_apple_google_pay: true });
  expect((await send('approveEditReservation', yes, 'host')).message).toMatch(/no longer open/);
  expect(settlePayment(marketplace, secret ?? '', 'approved')).toBe(true);
  expect(settlePayment(marketplace, secret ?? '', 'declined')).toBe(false);
  expect((await send('approveEditReservation', yes, 'host')).status).toBe('APPROVE_BOOKING_SUCCESSFUL');
  // Only the difference to the old total is charged, and a second yes finds no change to accept.
  expect(movements().at(-1)).toEqual(['charge', between.price.total - total]);
  expect((await send('approveEditReservation', yes, 'host')).message).toMatch(/no longer open/);

  const fewer = { booking_id: between.id, adult_guests: 2 };
  // A host's change always waits for the guest here: the party stays at 14 until the guest agrees,
  // and the guest can't send a change of their own meanwhile.
  expect((await send('editBooking', fewer, 'host')).status).toBe('EDIT_BOOKING_REQUEST_CHANGE_SUCCESSFUL');
  expect(between.party.adults).toBe(14);
  expect((await send('editBooking', fewer)).message).toMatch(/already waiting/);
  expect((await send('approveEditReservation', yes)).status).toBe('APPROVE_BOOKING_SUCCESSFUL');
  expect(between.party.adults).toBe(2);

  // This proposal raises the price, so the guest's yes needs a saved card. When it fails, the
  // booking keeps its 2 adults.
  await send('editBooking', { booking_id: between.id, adult_guests: 14 }, 'host');
  const unpaid = { ...yes, payment_source_id: 'made-up' };
  expect((await send('approveEditReservation', unpaid)).message).toMatch(/saved cards/);
  expect(between.party.adults).toBe(2);
});

test('a host answers a change with one of their own, but not while it is being paid', async () => {
  const more = { booking_id: between.id, adult_guests: 14, payment_source_id: cardOf() };
  const fewer = { booking_id: between.id, adult_guests: 2 };
  // Not paid yet, so the host can't put a proposal in its place.
  await send('editBooking', { ...more, is_apple_google_pay: true });
  expect((await send('editBooking', fewer, 'host')).message).toMatch(/already waiting/);

  // Sent again with a saved card, the change reaches the host. The counterproposal then takes its
  // place, and the money held for it is released.
  await send('editBooking', more);
  expect((await send('editBooking', fewer, 'host')).status).toBe('EDIT_BOOKING_REQUEST_CHANGE_SUCCESSFUL');
  expect(movements().map(([kind]) => kind)).toEqual(['hold', 'release']);
  expect(between.change).toMatchObject({ by: 'host', terms: { party: { adults: 2 } } });
});

test('a host answers a request with terms of their own, and the yes of its guest confirms these', async () => {
  const yes = { booking_id: between.id };
  const { hours } = between.price;
  // Turns the booking back into a request made at this moment. Its hold is entered by hand,
  // because setting the status writes nothing to the ledger.
  const askAgain = () => {
    Object.assign(between, { status: BookingStatus.Pending, createdAt: now });
    enterFor(marketplace.world, between, {
      kind: 'hold',
      purpose: 'booking',
      amount: between.price.total,
      at: now,
    });
  };
  askAgain();
  const offer = { ...yes, ...shortened(between), host_discount: 50 };
  // An hour before the request would lapse. Two hours later it is 25 hours old, and only the
  // proposal keeps it open.
  now = shifted(now, 23 * HOUR);
  expect((await send('editBooking', offer, 'host')).status).toBe('EDIT_BOOKING_REQUEST_CHANGE_SUCCESSFUL');
  // The guest has a day of their own to answer.
  now = shifted(now, 2 * HOUR);
  // What the guest is shown for the pending proposal, in whole units. Times 100, it has to be
  // exactly what the yes charges.
  const { guest_price } = await priceOf(
    { ...yes, pool_id: between.listingId, include_pending_change: true },
    'guest',
  );
  expect((await send('approveEditReservation', yes)).status).toBe('APPROVE_BOOKING_SUCCESSFUL');
  expect([between.status, between.price.hours]).toEqual([BookingStatus.Confirmed, hours - 1]);
  expect(movements().at(-1)).toEqual(['charge', guest_price * 100]);

  // A host who says yes to the request itself gives up the proposal.
  askAgain();
  // Approving the request instead of waiting for the guest must drop this proposal, so the party
  // doesn't become 1.
  await send('editBooking', { ...yes, adult_guests: 1 }, 'host');
  await read(
    'mutation ($id: Int!) { answer: approveReservation(data: { booking_id: $id }) { status } }',
    { id: between.id },
    'host',
  );
  expect([between.status, between.change, between.party.adults === 1]).toEqual([
    BookingStatus.Confirmed,
    undefined,
    false,
  ]);
});

// The proposal is made 23.5 hours after the request. Withdrawn or declined at 25.5, it leaves
// another 24 hours: 49.5, rounded up to 50. Left to lapse, it ends at 47.5, and 24 more make 71.5,
// so 72. In the last row the visit starts at 40 hours, which ends the request before its limit of
// 50.
test.each<[string, (booking_id: number) => unknown, startsIn: number, limit: number, endsAfter: number]>([
  ['withdrawn', (booking_id) => send('cancelEditReservationRequest', { booking_id }, 'host'), 200, 50, 50],
  ['declined', (booking_id) => send('declineEditReservation', { booking_id }), 200, 50, 50],
  ['expired', () => undefined, 200, 72, 72],
  ['declined a few hours before', (booking_id) => send('declineEditReservation', { booking_id }), 40, 50, 40],
])(
  'a host whose proposal is %s has another day for the request, or until the visit',
  async (_how, end, startsIn, limit, endsAfter) => {
    const createdAt = now;
    const after = (hours: number) => shifted(createdAt, hours * HOUR);
    const request = {
      status: BookingStatus.Pending,
      createdAt,
      start: after(startsIn),
      end: after(startsIn + 3),
    };
    // The booking itself is changed, since Object.assign returns its first argument.
    const { id } = Object.assign(between, request);
    const look = () =>
      read(
        'query ($id: Int!) { answer: reservationDetails(id: $id) { status expiration_limit } }',
        { id },
        'host',
      );
    now = after(23.5);
    await send('editBooking', { booking_id: id, adult_guests: 1 }, 'host');
    now = after(25.5);
    await end(id);

    // One millisecond before its end the request is still pending, and on the hour it has expired.
    // The limit then reads 24 again.
    now = shifted(after(endsAfter), -1);
    expect(await look()).toMatchObject({ status: BookingStatus.Pending, expiration_limit: limit });
    now = after(endsAfter);
    expect(await look()).toMatchObject({ status: BookingStatus.Expired, expiration_limit: 24 });
  },
);

test('a change that nobody answers is forgotten after a day, and its money released', async () => {
  await send('editBooking', { booking_id: between.id, adult_guests: 14, payment_source_id: cardOf() });
  // Exactly 24 hours are enough: the change is gone before the host's yes is looked at.
  now = shifted(now, 24 * HOUR);
  const late = await send('approveEditReservation', { booking_id: between.id }, 'host');
  expect(late.message).toMatch(/no longer open/);
  expect(movements().map(([kind]) => kind)).toEqual(['hold', 'release']);
});

test('nobody agrees to an earlier beginning once it is over', async () => {
  const { start } = between;
  // Three hours before the booked start the guest asks to come an hour earlier, which is still two
  // hours ahead.
  now = shifted(start, -3 * HOUR);
  const earlier = shifted(start, -HOUR);
  await send('editBooking', { booking_id: between.id, start_datetime: earlier.toISOString() });
  expect(between.change?.terms.start).toEqual(earlier);
  // At the very instant of the proposed beginning the change is closed, and the booked start
  // stands.
  now = earlier;
  const late = await send('approveEditReservation', { booking_id: between.id }, 'host');
  expect([late.message, between.start]).toEqual([expect.stringMatching(/no longer open/), start]);
});

test('a shorter stay gives the difference back, and the clock answers for hosts who are not there', async () => {
  const total = ahead.price.total;
  // So late, a guest can still add to a stay without asking.
  now = shifted(ahead.start, -20 * HOUR);
  const wish = { booking_id: ahead.id, ...shortened(ahead) };
  // The shortened stay must not fall below the listing's least number of hours, or the wish would
  // be refused for that.
  listingById(marketplace.world, ahead.listingId).availability.minHours = 1;
  listingById(marketplace.world, ahead.listingId).instantUpTo = 0;
  expect((await send('editBooking', wish)).status).toBe('EDIT_BOOKING_REQUEST_CHANGE_SUCCESSFUL');
  // A minute is enough for the change to be accepted without the host. The withdrawal therefore
  // comes too late, and the lower price and the refund stay.
  now = shifted(now, MINUTE);
  await send('cancelEditReservationRequest', { booking_id: ahead.id });
  expect(ahead.price.total).toBeLessThan(total);
  expect(movements()).toEqual([['refund', total - ahead.price.total]]);
});

test('what is too late to cancel is not moved or cut short without asking, though everything else is', async () => {
  const week = 7 * 24 * HOUR;
  const moved = [shifted(between.start, week), shifted(between.end, week)].map((at) => at.toISOString());
  const wishes = [
    { adult_guests: between.party.adults + 1 },
    shortened(between),
    { start_datetime: moved[0], end_datetime: moved[1] },
  ];
  Object.assign(listingById(marketplace.world, between.listingId), { instantUpTo: 20 });
  // This query only tells whether the host would be asked. It changes nothing, so all three wishes
  // can be tried on the same booking.
  const query = 'query ($data: EditBookingInput!) { answer: editBookingRequiresApproval(data: $data) }';
  const asks = () =>
    Promise.all(wishes.map((wish) => read(query, { data: { booking_id: between.id, ...wish } }, 'guest')));
  const { hours } = listingById(marketplace.world, between.listingId).cancellationPolicy;
  // One millisecond before the policy's limit for cancelling. At the limit itself, shortening and
  // moving need the host's yes, while another guest still doesn't.
  now = shifted(between.start, -hours * HOUR - 1);
  expect(await asks()).toEqual([false, false, false]);
  now = shifted(now, 1);
  expect(await asks()).toEqual([false, true, true]);
});

// The hours are counted from the start of the stay. The three answers belong to the three wishes
// in order: one more guest with an extra, half an hour longer, and the extra alone.
test.each([
  ['two days before', -48, [true, true, true]],
  ['hours before', -20, [true, true, false]],
  ['once there', 1, [false, false, false]],
])('a host who takes requests is asked for more people, hours or extras: %s', async (_when, hours, asks) => {
  const listing = listingById(marketplace.world, between.listingId);
  Object.assign(listing, { instantUpTo: 0 });
  // An extra that needs notice would be refused close to the start, so one without any is picked.
  const extra = listing.amenities.find((offer) => isOffered(offer) && offer.price > 0 && !offer.noticeHours);
  const withExtra = { pool_premium_amenity_ids: [...between.amenityIds, extra?.id] };
  const wishes = [
    { adult_guests: between.party.adults + 1, ...withExtra },
    { end_datetime: shifted(between.end, HOUR / 2).toISOString() },
    withExtra,
  ];
  now = shifted(between.start, hours * HOUR);
  const query = 'query ($data: EditBookingInput!) { answer: editBookingRequiresApproval(data: $data) }';
  for (const [index, wish] of wishes.entries())
    expect(await read(query, { data: { booking_id: between.id, ...wish } }, 'guest')).toBe(asks[index]);
});

test('a change keeps what was taken off the booking, and the extras that it has', async () => {
  const { world } = marketplace;
  const listing = listingById(world, between.listingId);
  const extra = listing.amenities.find((offer) => isOffered(offer) && offer.price > 0);
  const pass = world.passes.find(({ listingId }) => listingId === listing.id);
  if (!extra || !pass) throw new Error('The pool has no extras, or no pass.');
  between.amenityIds = [extra.id];
  const { createdAt: bookedAt } = between;
  // Prices the booking anew with the extra, a host's discount of 20 and the pass, so that there is
  // something for the change to keep.
  between.price = priceBooking(listing, { ...between, bookedAt, hostDiscount: 20, upsell: pass });
  startTrial(world, pass, between);
  // Kept from before the host switches the extra off, to compare with what the booking still
  // shows.
  const [booked] = between.price.extras;
  // As the host's editor takes it away.
  Object.assign(extra, { enabled: false, price: 0 });

  const kept = { pool_premium_amenity_ids: [extra.id] };
  expect(
    (await send('editBooking', { booking_id: between.id, ...kept, ...shortened(between) })).status,
  ).toMatch('INSTANT');
  // The extra keeps its booked price, though the listing now has it disabled at 0.
  expect([between.amenityIds, between.price.extras]).toEqual([[extra.id], [booked]]);
  expect(between.price.cuts.map(({ kind }) => kind)).toEqual(expect.arrayContaining(['host', 'upsell']));

  await send('editBooking', { booking_id: between.id, pool_premium_amenity_ids: [] });
  const former = await read(
    `query ($id: Int!) { answer: reservationDetails(id: $id) {
      last_change_request { premium_amenities { price_amount } } } }`,
    { id: between.id },
    'guest',
  );
  // The last change request shows the extra that was just dropped, at its booked price in whole
  // units instead of cents.
  const price_amount = Number(booked?.price) / 100;
  expect(former).toEqual({ last_change_request: { premium_amenities: [{ price_amount }] } });
});

test("a lifeguard can't come to other hours, and what they have cost pays for the change first", async () => {
  const book = () =>
    read(
      'mutation ($input: BookServiceInput!) { answer: bookLifeguard(input: $input) { price } }',
      { input: { bookingId: between.id, paymentSourceId: cardOf() } },
      'guest',
    );
  // In whole units, hence the factor of 100 wherever it is compared with the ledger.
  const { price: lifeguard = 0 } = await book();
  const total = between.price.total;
  const longer = {
    start_datetime: between.start.toISOString(),
    end_datetime: shifted(between.end, HOUR).toISOString(),
  };
  const extras = { pool_premium_amenity_ids: between.amenityIds.map(String) };
  const terms = { booking_id: between.id, adult_guests: between.party.adults, ...extras, ...longer };
  const { guest_price } = await priceOf({ ...terms, pool_id: between.listingId }, 'guest');
  await send('editBooking', { ...terms, payment_source_id: cardOf() });
  const rise = between.price.total - total;
  // The other hours cost the booking its lifeguard, and the total is just what the price query had
  // announced.
  expect([between.services, guest_price * 100]).toEqual([[], between.price.total]);
  // The rise is smaller than what comes back for the lifeguard, so the guest ends up with money
  // returned.
  expect(rise).toBeLessThan(lifeguard * 100);
  // The first movement, left out here, is the payment for the lifeguard. The full refund comes
  // before the charge for the change.
  expect(movements().slice(1)).toEqual([
    ['refund', lifeguard * 100],
    ['charge', rise],
  ]);

  await book();
  // Once the stay has begun, an extension leaves the lifeguard booked. The two added hours bring a
  // stay of 3 to 5.
  now = between.start;
  const end_datetime = shifted(between.end, HOUR).toISOString();
  await send('editBooking', { booking_id: between.id, end_datetime, payment_source_id: cardOf() });
  expect([between.price.hours, between.services?.length]).toEqual([5, 1]);
});

test("the host's own price follows a change, unless they name another, and takes no hours of a pass", async () => {
  const [pass] = marketplace.world.guestPasses;
  if (!pass) throw new Error('There is no pass.');
  // The pass has no hours left and the booking holds 3 of them, so any that come back can be
  // counted.
  Object.assign(pass, { guestId: 1, passId: 2, start: now, end: shifted(now, 30 * 24 * HOUR), hoursLeft: 0 });
  Object.assign(between, { guestPassId: pass.id, passHours: 3 });
  const offer = { booking_id: between.id, special_offer_price: 90 };
  await send('editBooking', offer, 'host');
  await send('approveEditReservation', { booking_id: between.id, payment_source_id: cardOf() });
  // The price of 90 becomes 9000 cents. As the host's own price needs no pass, its 3 hours return
  // to it.
  expect([between.price.subtotal, between.passHours, pass.hoursLeft]).toEqual([9000, 0, 3]);

  // A third less time, and no extra that is paid by the visit.
  between.amenityIds = [];
  await send('editBooking', { booking_id: between.id, ...shortened(between) });
  // Two of three hours are left, so 9000 becomes 6000. The shorter stay doesn't draw on the pass
  // either.
  expect([between.price.subtotal, pass.hoursLeft]).toEqual([6000, 3]);
  await send('editBooking', { ...offer, special_offer_price: 50 }, 'host');
  await send('approveEditReservation', { booking_id: between.id });
  // A newly named price replaces the one in proportion: 50 is 5000 for the shortened stay.
  expect([between.price.subtotal, between.price.isSpecialOffer]).toEqual([5000, true]);
});

test('a host who moves a booking again takes no agreed discount away, and can give a larger one', async () => {
  const { id: booking_id, listingId: pool_id } = between;
  await send('editBooking', { booking_id, ...shortened(between), host_discount: 20 }, 'host');
  await send('approveEditReservation', { booking_id });
  const again = { booking_id, pool_id, ...shortened(between), adult_guests: between.party.adults };
  // Only asks for the price, as the host sees it, and proposes nothing.
  const costs = async (host_discount: number) =>
    (await priceOf({ ...again, host_discount }, 'host')).guest_price;
  const agreed = await costs(0);
  // The larger discount counts, and the two are not added up: beside the agreed 20, a new 0, 10 or
  // 20 changes nothing, and only 30 makes it cheaper.
  expect([await costs(10), await costs(20)]).toEqual([agreed, agreed]);
  expect(await costs(30)).toBeLessThan(agreed);
});

test('two changes that wait for an answer cannot take the same hours of a pass', async () => {
  const { world } = marketplace;
  const [pass] = world.guestPasses;
  if (!pass) throw new Error('There is no pass.');
  Object.assign(pass, { guestId: 1, passId: 2, start: now, end: shifted(now, 30 * 24 * HOUR), hoursLeft: 1 });
  listingById(world, between.listingId).instantUpTo = 0;
  const week = 7 * 24 * HOUR;
  // Both stays are cut to two hours, paid wholly by the pass, which has a single hour left.
  const covered = { guestPassId: pass.id, passHours: 2, end: shifted(between.end, -HOUR) };
  Object.assign(between, covered);
  // A week later, so that the two bookings don't compete for the same time.
  const other = {
    ...between,
    id: 9999,
    start: shifted(between.start, week),
    end: shifted(between.end, week),
  };
  world.bookings.push(other);
  // Both wait for the host with one more hour each, so both are asked for while the pass still has
  // its last hour.
  for (const { id, end } of [between, other]) {
    const end_datetime = shifted(end, HOUR).toISOString();
    const wish = { booking_id: id, end_datetime, payment_source_id: cardOf() };
    expect((await send('editBooking', wish)).status).toMatch('REQUEST_CHANGE');
  }
  for (const { id } of [between, other]) await send('approveEditReservation', { booking_id: id }, 'host');
  // The first yes takes that hour, 2 + 1 = 3. The second booking stays at 2 from the pass, whose
  // hours never fall below 0.
  expect([between.passHours, other.passHours, pass.hoursLeft]).toEqual([3, 2, 0]);
});

/** Of the one that runs, unless it names another. */
test.each<[string, (booking: Booking) => object, DemoRole]>([
  ['up to', () => ({ adult_guests: 200 }), 'guest'],
  ['cannot be negative', () => ({ adult_guests: 9, pet_guests: -1 }), 'guest'],
  ['already begun', ({ start }) => ({ start_datetime: shifted(start, HOUR).toISOString() }), 'guest'],
  ['only add to it', ({ end }) => ({ end_datetime: shifted(end, -HOUR / 2).toISOString() }), 'guest'],
  [
    'longer by now',
    () => ({ booking_id: between.id, end_datetime: shifted(between.end, -HOUR / 2).toISOString() }),
    'guest',
  ],
  ['end must be after', ({ start }) => ({ end_datetime: start.toISOString() }), 'guest'],
  [
    'no longer free',
    ({ end, listingId }) => {
      // Places another guest's booking right behind the running stay, so that the extra hour
      // collides with it.
      Object.assign(ahead, { listingId, guestId: 77, start: end, end: shifted(end, 2 * HOUR) });
      return { end_datetime: shifted(end, HOUR).toISOString() };
    },
    'guest',
  ],
  ['Choose one of your saved cards', () => ({ adult_guests: 6, payment_source_id: 'made-up' }), 'guest'],
  ['no longer offered', () => ({ pool_premium_amenity_ids: [99999] }), 'guest'],
  [
    'more notice',
    ({ listingId }) => {
      // The stay already runs, so even one hour of notice can't be met. The new id keeps the extra
      // from counting as one that the booking already has.
      const extra = listingById(marketplace.world, listingId).amenities.find(isOffered);
      return { pool_premium_amenity_ids: [Object.assign(extra ?? {}, { noticeHours: 1, id: 90_000 }).id] };
    },
    'guest',
  ],
  [
    "can't be changed",
    (booking) => Object.assign(booking, { status: BookingStatus.Cancelled }) && {},
    'guest',
  ],
  ['stay is over', (booking) => Object.assign(booking, { end: now }) && {}, 'guest'],
  ["couldn't find this reservation", () => ({ adult_guests: 3 }), 'host'],
  ['price cannot be negative', () => ({ booking_id: between.id, special_offer_price: -1 }), 'host'],
  ['between 0 and 100', () => ({ booking_id: between.id, host_discount: 101 }), 'host'],
])('refuses a change with "%s", and keeps nothing of it', async (words, wish, as) => {
  // The wish is spread last, so it can name another booking or card.
  const data = { booking_id: running.id, payment_source_id: cardOf(), ...wish(running) };
  // Taken after the wish is built, because some rows alter the booking while building it. As text,
  // it can't change along with the objects.
  const before = JSON.stringify([running, between]);
  expect(await send('editBooking', data, as)).toMatchObject({
    status: 'EDIT_BOOKING_FAILED',
    message: expect.stringContaining(words),
  });
  // A refusal has to leave both bookings exactly as they were, with no entry among the movements.
  expect([JSON.stringify([running, between]), movements()]).toEqual([before, []]);
});
