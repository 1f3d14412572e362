/*
 * Checks on which card the money for a change is held, and how much of it. Each test starts from
 * fresh stays with the clock fixed at MONDAY_NOON, alters the listing or the booking directly, and
 * then sends its changes through the API. The outcome is read from the booking and from the
 * ledger, where holds carry the card in paidWith.
 */
import { MONDAY_NOON, openStays, shortened, speakTo } from '../../testing/changeStays';
import { type Booking, BookingStatus } from '../data/Booking';
import { demoUser, listingById } from '../data/lookups';
import type { Marketplace } from '../marketplace';
import { ledgerOf, openHoldsOf } from './ledger';

const now = MONDAY_NOON;
let marketplace: Marketplace;
let between: Booking;

beforeEach(() => {
  ({ marketplace, between } = openStays(() => now));
});

/**
 * The marketplace is handed over as a function because beforeEach puts a new one in place for each
 * test.
 */
const { send, read, movements } = speakTo(() => marketplace);
const cardOf = () => demoUser(marketplace.world, 'guest').cards[0]?.id;

test('a deposit is for the party, needs a card even where the price falls, and outlives a change of mind', async () => {
  const listing = listingById(marketplace.world, between.listingId);
  const wish = { booking_id: between.id, ...shortened(between), adult_guests: 15 };
  // With 20 guests included, the party of 15 costs nothing extra, so the shorter stay is cheaper
  // and only the deposit asks for a card.
  listing.pricing = { scheme: 'PER_GUEST', hourly: 6000, includedGuests: 20, extraGuestHourly: 0 };
  // Changes up to 20 guests come about at once, without the host's yes.
  listing.instantUpTo = 20;
  // This is no saved card, so the deposit can't be held on it, and the change is refused until a
  // card is named.
  between.cardId = 'google_pay';
  expect((await send('editBooking', wish)).message).toMatch('Choose one of your saved cards');
  await send('editBooking', { ...wish, payment_source_id: cardOf() });
  expect([between.price.deposit, movements().at(-1)]).toEqual([15000, ['hold', 15000]]);

  // The listing asks for no deposit any more, yet the booking keeps its 15000 through the next
  // change.
  listing.deposit = null;
  await send('editBooking', { booking_id: between.id, pool_premium_amenity_ids: [] });
  expect([between.amenityIds, between.price.deposit]).toEqual([[], 15000]);

  const depositAt = async (amount: number, adult_guests: number, card = cardOf()) => {
    listing.deposit = { amount, fromGuests: 10 };
    await send('editBooking', { booking_id: between.id, adult_guests, payment_source_id: card });
    return [between.party.adults, between.price.deposit];
  };
  // The listing now asks for 50000, but the booked 15000 stands for more guests and for fewer.
  expect(await depositAt(50000, 16)).toEqual([16, 15000]);
  expect(await depositAt(50000, 14)).toEqual([14, 15000]);
  // A smaller deposit does take over. The unknown card is not refused, and the 10000 is held on
  // the first saved card again.
  expect(await depositAt(10000, 13, 'made-up')).toEqual([13, 10000]);
  expect(ledgerOf(marketplace.world).at(-1)).toMatchObject({ amount: 10000, paidWith: cardOf() });
});

test('once a request is accepted, its deposit is held on the card of the change that brought it', async () => {
  const { world } = marketplace;
  const { id: booking_id } = between;
  const [visa, mastercard] = demoUser(world, 'guest').cards.map(({ id }) => id);
  Object.assign(between, { status: BookingStatus.Pending, createdAt: now, cardId: visa });
  const changeTo = async (adult_guests: number, amount: number, payment_source_id?: string) => {
    listingById(world, between.listingId).deposit = { amount, fromGuests: 10 };
    await send('editBooking', { booking_id, adult_guests, payment_source_id });
  };
  // The larger party brings the deposit, so the card named here is the one that later holds it.
  await changeTo(17, 15000, mastercard);
  // Nobody looks at the card for a smaller one.
  await changeTo(13, 10000, visa);
  await read(
    'mutation ($id: Int!) { answer: approveReservation(data: { booking_id: $id }) { status } }',
    { id: booking_id },
    'host',
  );
  // The request began on the first card and the last change named it too, but the deposit stays
  // with the second.
  expect(openHoldsOf(world, booking_id)).toMatchObject([
    { purpose: 'deposit', amount: 10000, paidWith: mastercard },
  ]);
});

test('after a change that its host declines, each card holds as much of a request as before', async () => {
  const { world } = marketplace;
  const { id: booking_id, party, price } = between;
  const [visa, mastercard] = demoUser(world, 'guest').cards.map(({ id }) => id);
  Object.assign(between, { status: BookingStatus.Approved, createdAt: now, cardId: visa });
  const listing = listingById(world, between.listingId);
  const held = () => openHoldsOf(world, booking_id).map(({ paidWith, amount }) => [paidWith, amount]);
  const ask = async (more: number, payment_source_id?: string) => {
    const wish = { booking_id, adult_guests: party.adults + more, payment_source_id };
    expect(await send('editBooking', wish)).toMatchObject({ status: expect.stringContaining('SUCCESSFUL') });
  };
  const first = price.total;
  // The rate is kept and each guest beyond two costs 1000 an hour, so one more guest raises the
  // price, and only the rise goes on the second card.
  listing.pricing = { scheme: 'PER_GUEST', hourly: price.rate, includedGuests: 2, extraGuestHourly: 1000 };
  listing.instantUpTo = 20;
  await ask(1, mastercard);
  const before = held();
  expect(before).toEqual([
    [visa, first],
    [mastercard, between.price.total - first],
  ]);
  // From here on the host has to agree, so the next rise is a third hold of its own until the
  // answer.
  listing.instantUpTo = 0;
  await ask(2, visa);
  expect(held()).toHaveLength(3);
  await send('declineEditReservation', { booking_id }, 'host');
  // The decline releases that third hold alone. The first two keep their cards and amounts.
  expect(held()).toEqual(before);
});
