/*
 * Checks how the uses of a promo code are counted through the life of a booking, and who may make,
 * repeat or feature a code. bookWithCode builds a fresh marketplace with a clock of its own, has
 * the host make a code and the guest book with it, then hands out helpers that share that clock
 * and world. The tests go on from there through GraphQL, and read the world directly to see what
 * has changed.
 */
import { listingById } from '../data/lookups';
import { DAY, HOUR, shifted } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { codesOf } from './promoCodes';

const POOL = 1;

/** The demo guest books the demo pool with a code that is good for one booking of each guest. */
async function bookWithCode({ instantUpTo = 20, more = '' }) {
  // The marketplace reads this variable through a closure, so assigning it moves time for
  // everything in it.
  let now = new Date('2027-06-21T19:00:00Z');
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  // This changes the listing inside the world, not a copy. With 20 the booking for two guests
  // stands at once; with 0 it waits for the host.
  const pool = Object.assign(listingById(world, POOL), { amenities: [], instantUpTo });
  Object.assign(pool.availability, { opens: 9, closes: 22, days: [1, 2, 3, 4, 5, 6, 7], season: null });
  const send = async (field: string, as: DemoRole) => {
    const { data, error } = await ask<{ answer: Record<string, unknown> }>(marketplace, field, {
      token: marketplace.signIn(as),
    });
    // A failed request throws here, so a test can't go on with half an answer. A refusal that is
    // part of the schema, such as BaseError, comes back as data instead.
    if (!data || error) throw new Error(error ?? 'No data.');
    return data.answer;
  };
  const create = () =>
    send(
      `mutation { answer: createListingPromocode(input: { listingId: ${POOL}, name: "h-lemon", discountPercent: 50,
        expirationDate: "2027-09-01T00:00:00Z", maxRedemptions: 9, redemptionRuleLimit: 1 }) {
        ... on CreateListingPromocodeResponse { result { id } } ... on BaseError { message } } }`,
      'host',
    );
  const created = await create();
  // The code is typed with a space in front and in mixed case on purpose: it must still be found
  // as H-LEMON. The text in more goes straight into the arguments, so it has to begin with a
  // comma.
  const booked = await send(
    `mutation { answer: bookPool(data: { pool_id: ${POOL}, date: "2027-07-01", from: "10:00", to: "12:00",
      adult_guests: 2, payment_source_id: "card_1_visa", use_premium_amenities: [], promo_code: " H-Lemon" ${more} })
      { booking_id message } }`,
    'guest',
  );
  expect(booked.message).toBeNull();
  const booking = world.bookings.find(({ id }) => id === booked.booking_id);
  if (!booking) throw new Error('Nothing was booked.');
  return {
    pool,
    booking,
    created,
    create,
    send,
    // The clock has to move before settle, which does what has become due by the new time.
    moveTo(instant: Date) {
      now = instant;
      marketplace.settle();
    },
    uses: () => codesOf(world, pool).find(({ code }) => code === 'H-LEMON')?.timesRedeemed,
    // The code allows 9 uses in all but 1 for each guest, so after one booking it is the guest's
    // own limit that gives false.
    canUseIt: async () =>
      (
        await send(
          `{ answer: canRedeemPromocode(input: { promocodeName: "H-LEMON", listingId: ${POOL}, platform: APP }) {
            ... on CanRedeemPromocodeResponse { canRedeem } } }`,
          'guest',
        )
      ).canRedeem,
  };
}

type Booked = Awaited<ReturnType<typeof bookWithCode>>;
/**
 * Takes the hours first and the booking later, so that a row of the table can name just the hours.
 * With 200, a visit on July 1 at 10:00 is cancelled on June 23 at 02:00, which is still after the
 * moment of booking.
 */
const cancel =
  (hoursBefore: number) =>
  ({ send, moveTo, booking: { id, start } }: Booked) => {
    moveTo(shifted(start, -hoursBefore * HOUR));
    return send(
      `mutation { answer: cancelReservation(data: { booking_id: ${id}, cancel_reason: "Rain" }) { status } }`,
      'guest',
    );
  };

// Each row gives the uses that must be left on the code, changes to the default terms, and what
// happens after the booking.
test.each<[name: string, uses: number, terms: object, act: (booked: Booked) => unknown]>([
  ['that stands', 1, {}, () => {}],
  ['that waits for the host', 1, { instantUpTo: 0 }, () => {}],
  [
    'that the host has declined',
    0,
    { instantUpTo: 0 },
    ({ send, booking }) =>
      send(`mutation { answer: declineReservation(data: { booking_id: ${booking.id} }) { status } }`, 'host'),
  ],
  [
    'that was never paid',
    0,
    { more: ', apple_google_pay: true' },
    ({ moveTo, booking }) => moveTo(shifted(booking.createdAt, HOUR)),
  ],
  ['cancelled in time', 0, {}, cancel(200)],
  ['cancelled too late', 1, {}, cancel(1)],
  [
    'refunded after the stay',
    0,
    {},
    ({ moveTo, send, booking }) => {
      moveTo(shifted(booking.end, DAY));
      return send(
        `mutation { answer: fullRefund(data: { booking_id: ${booking.id}, reason: "Other" }) { succeeded } }`,
        'host',
      );
    },
  ],
])(
  'a booking %s takes %i uses of its code, for the guest as for the host',
  async (_name, uses, terms, act) => {
    const booked = await bookWithCode(terms);
    await act(booked);
    // The two views have to agree: 1 use means that the guest can't use the code again, 0 means
    // that he can.
    expect([booked.uses(), await booked.canUseIt()]).toEqual([uses, uses === 0]);
  },
);

// The booking has raised timesRedeemed to 1, so the repeated request no longer matches the code
// and meets a name that is taken. Cancelling brings it back to 0, and the same request then gives
// the first answer again, id included.
test('a code made again after a lost answer is the same one, until somebody has used it', async () => {
  const { created, create, send, booking } = await bookWithCode({});
  expect(await create()).toEqual({ message: expect.stringMatching(/already exists/) });
  await send(
    `mutation { answer: cancelReservation(data: { booking_id: ${booking.id}, cancel_reason: "Rain" }) { status } }`,
    'guest',
  );
  expect(await create()).toEqual(created);
});

test("nobody shows or hides a code on another host's listing", async () => {
  const { created, send, pool } = await bookWithCode({});
  const { id } = created.result as { id: string };
  const change = (name: string, as: DemoRole) =>
    send(`mutation { answer: ${name}FeaturedPromoCode(input: { promoCodeId: "${id}" }) { __typename } }`, as);
  // The elements are evaluated in order, so featuredPromo is read after the guest's attempt has
  // been answered.
  expect([await change('activate', 'guest'), pool.featuredPromo]).toEqual([
    { __typename: 'BaseError' },
    null,
  ]);
  // The host features the code first, since otherwise the guest's attempt to hide it would have
  // nothing to hide.
  await change('activate', 'host');
  expect(await change('deactivate', 'guest')).toEqual({ __typename: 'BaseError' });
  expect(pool.featuredPromo?.code).toBe('H-LEMON');
});
