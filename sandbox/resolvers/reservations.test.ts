import { enterFor } from '../booking/enterFor';
import { ledgerOf } from '../booking/ledger';
import { BookingStatus } from '../data/Booking';
import { demoUser, listingById } from '../data/lookups';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const NOW = new Date('2027-06-21T19:00:00Z');
const DEPOSIT = 5000;
const CREDITS = 2000;
const GUARD = 9900;

type Refund = Record<'card' | 'credits' | 'klarna' | 'fees' | 'deposit', number>;

/** Of a booking with a deposit, a lifeguard, and a part paid in credits. */
async function cancel(cardId: string, as: DemoRole, policyHours: number) {
  const marketplace = createMarketplace({ now: () => NOW });
  const { world } = marketplace;
  const guest = demoUser(world, 'guest');
  const hostId = demoUser(world, 'host').id;
  const booking = world.bookings.find(
    ({ guestId, listingId, status }) =>
      guestId === guest.id &&
      status === BookingStatus.Confirmed &&
      listingById(world, listingId).hostId === hostId,
  );
  if (!booking) throw new Error('The demo guest has no booking at the demo host.');
  Object.assign(booking, { cardId });
  Object.assign(booking.price, { credits: CREDITS, total: 20000, deposit: DEPOSIT });
  const listing = listingById(world, booking.listingId);
  listing.cancellationPolicy = { ...listing.cancellationPolicy, hours: policyHours };
  enterFor(world, booking, {
    kind: 'charge',
    purpose: 'service',
    amount: GUARD,
    paidWith: 'card_1_visa',
    at: NOW,
  });

  const credit = guest.credit;
  const send = (query: string, role: DemoRole) =>
    ask<{ answer: { refund: Refund } }>(marketplace, query, { token: marketplace.signIn(role) });
  await send(
    `mutation { answer: cancelReservation(data: { booking_id: ${booking.id}, cancel_reason: "Rain" }) { status } }`,
    as,
  );
  const read = async (role: DemoRole) => {
    const fields =
      'card: cardRefundAmount credits: creditsRefundAmount klarna: klarnaRefundAmount fees: klarnaFees deposit: depositRefundAmount';
    const query = `{ answer: reservationDetails(id: ${booking.id}) { refund: cancelRefund { ${fields} } } }`;
    return (await send(query, role)).data?.answer.refund;
  };
  const moved = ledgerOf(world).filter(({ kind }) => kind === 'refund');
  return {
    money: moved.reduce((sum, { amount }) => sum + amount, 0),
    credits: guest.credit - credit,
    told: await read('guest'),
    toldToHost: await read('host'),
  };
}

test.each<[string, DemoRole, hours: number, Omit<Refund, 'deposit'>]>([
  ['card_1_visa', 'guest', 1, { card: 20000 + GUARD, klarna: 0, fees: 0, credits: CREDITS }],
  ['klarna', 'guest', 1, { card: GUARD, klarna: 19000, fees: 1000, credits: CREDITS }],
  ['klarna', 'host', 1, { card: GUARD, klarna: 20000, fees: 0, credits: CREDITS }],
  ['klarna', 'guest', 9999, { card: GUARD, klarna: 0, fees: 0, credits: 0 }],
])(
  'paid with %s, cancelled by the %s, %i hours of notice: the guest is told what went back',
  async (way, by, hours, back) => {
    const { money, credits, told, toldToHost } = await cancel(way, by, hours);
    expect(told).toEqual({ ...back, card: back.card + DEPOSIT, deposit: DEPOSIT });
    expect([money, credits]).toEqual([back.card + back.klarna, back.credits]);
    expect(toldToHost?.card).toBe(back.card + DEPOSIT - GUARD);
  },
);
