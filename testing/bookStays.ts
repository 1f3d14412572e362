/*
 * Opens a marketplace whose clock stands still until the test moves it, with short ways to book,
 * ask a price and give up a payment. These go through GraphQL as one signed-in guest, while the
 * outcome is read straight from the world they share. Two helpers at the end turn a listing and a
 * stay into the input for a price or a booking.
 */
import { ledgerOf } from '../sandbox/booking/ledger';
import { type Booking, BookingStatus } from '../sandbox/data/Booking';
import type { Listing, PromoCode } from '../sandbox/data/Listing';
import { demoUser, listingById } from '../sandbox/data/lookups';
import { clockText, DAY, dayIn, dayText, hourIn, shifted } from '../sandbox/data/time';
import { ask } from '../sandbox/engine/ask';
import { createMarketplace } from '../sandbox/marketplace';
import { forgetCancellations } from './forgetCancellations';

/**
 * Queries here name their field `answer`, so that `send` can unwrap any of them alike.
 */
const BOOK = `mutation bookPool($data: BookPoolInput!) { answer: bookPool(data: $data) {
  status message booking_id payment_client_secret booking { is_instant_book } } }`;
const PRICE = `query ($data: PricingSummaryInput!) { answer: pricingSummary(data: $data) { guest_price } }`;
const GIVE_UP = 'mutation ($id: Int!) { answer: failReservationPayment(id: $id) { succeeded } }';

interface Answer {
  status: string;
  message: string | null;
  booking_id: number | null;
  payment_client_secret: string | null;
  booking: { is_instant_book: boolean } | null;
}

// Monday noon in Los Angeles.
export const MONDAY = new Date('2027-06-21T19:00:00Z');
export const POOL = 1;
export const card = { payment_source_id: 'card_1_visa' };
export const wallet = { apple_google_pay: true };
export const promo: PromoCode = {
  id: 900,
  code: 'SPLASH20',
  percentOff: 20,
  text: 'For the holiday',
  redeemBy: shifted(MONDAY, 30 * DAY),
  maxRedemptions: 5,
  timesRedeemed: 0,
};

export function openMarket() {
  // The marketplace gets a function and not a date, so a later change of this variable reaches it.
  // Each market starts again at `MONDAY`.
  let now = MONDAY;
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  const guest = demoUser(world, 'guest');
  forgetCancellations(world);
  const token = marketplace.signIn('guest');
  const send = async <Result>(query: string, variables: object) =>
    (await ask<{ answer: Result }>(marketplace, query, { token, variables: { ...variables } })).data?.answer;

  /** Ten days ahead, 10 to 12 with two adults, unless told otherwise. */
  const visit = { pool_id: POOL, date: '2027-07-01', from: '10:00', to: '12:00', adult_guests: 2 };
  return {
    marketplace,
    world,
    guest,
    pool: listingById(world, POOL),
    // Steps add up: two calls with `DAY` end two days after `MONDAY`. This only moves the clock;
    // `statusOf` sends a request, which lets the marketplace catch up.
    advance: (time: number) => {
      now = shifted(now, time);
    },
    // What is passed replaces the default card as a whole, so a test that changes the hours must
    // name the payment too: `{ ...card, to: '13:00' }`. A refusal comes back with its status and
    // message; only a request without any answer throws.
    book: async (data: object = card) => {
      const answer = await send<Answer>(BOOK, { data: { ...visit, ...data } });
      if (!answer) throw new Error('No answer.');
      return answer;
    },
    // `NaN` is neither equal to, above nor below any number, so a failed request cannot pass for a
    // price.
    priceOf: async (data: object) =>
      (await send<{ guest_price: number }>(PRICE, { data }))?.guest_price ?? Number.NaN,
    giveUp: (id: number | null) => send<{ succeeded: boolean }>(GIVE_UP, { id }),
    /** Answers nothing by itself, but lets the marketplace do what is due. */
    statusOf: async (id: number | null) => {
      await send('{ answer: meQuery { id } }', {});
      return world.bookings.find((booking) => booking.id === id)?.status;
    },
    movements: () =>
      ledgerOf(world)
        .filter(({ userId }) => userId === guest.id)
        .map(({ kind, purpose, amount }) => [kind, purpose, amount]),
    /** What a booking that came to nothing must leave as it was. */
    belongings: () => ({
      credit: guest.credit,
      hours: world.guestPasses.map(({ hoursLeft }) => hoursLeft),
      passes: world.guestPasses.filter(({ state }) => state !== 'CANCELED').length,
      codes: listingById(world, POOL).featuredPromo?.timesRedeemed,
      held: world.bookings.filter(({ status }) => status !== BookingStatus.PaymentFailed).length,
    }),
  };
}
export type Market = ReturnType<typeof openMarket>;

export const priceOn = (listing: Listing, { start, end }: Pick<Booking, 'end' | 'start'>) => ({
  pool_id: listing.id,
  start_datetime: start.toISOString(),
  end_datetime: end.toISOString(),
});
/**
 * Hours as the clock at the pool shows them, where `priceOn` sends instants: a start at 19:00 UTC
 * in June becomes 12:00 in Los Angeles. The date is that of the start alone, and five characters
 * keep hours and minutes.
 */
export const bookOn = ({ id, timeZone }: Listing, { start, end }: Pick<Booking, 'end' | 'start'>) => ({
  pool_id: id,
  date: dayText(dayIn(timeZone, start)),
  from: clockText(hourIn(timeZone, start)).slice(0, 5),
  to: clockText(hourIn(timeZone, end)).slice(0, 5),
});
