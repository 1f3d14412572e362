/*
 * Runs the lifeguards and monitors of a booking through offer, payment, price, chat, change and
 * refund. Each test starts from a new marketplace with a pinned clock and one confirmed visit.
 * Requests go through the query engine as guest or host, while `visit` and the ledger are read
 * straight from the world, so both the answer and the state behind it are checked. Some tests also
 * write to the world directly to set up their case.
 */
import { type Booking, BookingStatus } from '../data/Booking';
import { demoUser, listingById } from '../data/lookups';
import { DAY, HOUR, shifted } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace, type Marketplace } from '../marketplace';
import { ledgerOf } from './ledger';
import { cancelBooking } from './moveBooking';

/**
 * The visit starts on Thursday, June 24, which is later than the full day ahead that a service
 * needs.
 */
const NOW = new Date('2027-06-21T19:00:00Z');
let marketplace: Marketplace;
/** The demo guest's at the demo host's pool, for three hours. */
let visit: Booking;

beforeEach(() => {
  marketplace = createMarketplace({ now: () => NOW });
  const { world } = marketplace;
  const found = world.bookings.find(
    ({ guestId, listingId, status }) =>
      guestId === 1 && status === BookingStatus.Confirmed && listingById(world, listingId).hostId === 2,
  );
  if (!found) throw new Error('The demo guest has no visit to the demo host.');
  visit = found;
  // Ten people, as the pet doesn't count: exactly the number from which a monitor is offered, and
  // above the five for a lifeguard.
  visit.party = { adults: 8, children: 1, infants: 1, pets: 1 };
});

/**
 * A field that starts with `check` is sent as a query for the offer, any other as a mutation that
 * gives an id. Both are aliased to `answer`, so that callers read them alike. Without a card,
 * `paymentSourceId` is left out.
 */
const send = (field: string, as: DemoRole, paymentSourceId?: string) => {
  const [operation, input, fields] = field.startsWith('check')
    ? ['query', 'CheckServiceAvailabilityInput', 'available service { price providerFirstName }']
    : ['mutation', 'BookServiceInput', 'id'];
  return ask<{ answer: object }>(
    marketplace,
    `${operation} ($input: ${input}!) { answer: ${field}(input: $input) { ${fields} } }`,
    {
      token: marketplace.signIn(as),
      variables: { input: { bookingId: visit.id, ...(paymentSourceId && { paymentSourceId }) } },
    },
  );
};

/**
 * In cents and in ledger order, without the payments for the stay itself. Amounts are positive
 * both ways; the kind tells a charge from a refund.
 */
const movements = () =>
  ledgerOf(marketplace.world)
    .filter(({ purpose }) => purpose === 'service')
    .map(({ kind, amount }) => [kind, amount]);

test('a lifeguard is paid for once, however often asked for, and paid back with a cancelled booking', async () => {
  expect((await send('checkLifeguardAvailability', 'guest')).data?.answer).toEqual({
    available: true,
    service: { price: 105, providerFirstName: 'Marina' },
  });
  // The card is checked before anything is entered, so a refusal leaves booking and ledger as they
  // were.
  expect((await send('bookLifeguard', 'guest', 'made-up')).error).toMatch('saved cards');
  expect([visit.services, movements()]).toEqual([undefined, []]);

  const card = demoUser(marketplace.world, 'guest').cards[0]?.id;
  const first = await send('bookLifeguard', 'guest', card);
  // The repeat finds the lifeguard on the booking and gives the same id without a second charge.
  expect([first.error, (await send('bookLifeguard', 'guest', card)).data]).toEqual([undefined, first.data]);
  expect(movements()).toEqual([['charge', 10500]]);
  expect((await send('checkLifeguardAvailability', 'guest')).data?.answer).toMatchObject({
    available: false,
  });

  cancelBooking(marketplace.world, visit, { by: 'host', at: NOW, reason: '' });
  expect(movements()).toEqual([
    ['charge', 10500],
    ['refund', 10500],
  ]);
});

// In dollars: a guest's total rises by the lifeguard's price, while a monitor is taken out of the
// host's earnings.
test.each<[DemoRole, string, string, number]>([
  ['guest', 'bookLifeguard', 'guest_price', 105],
  ['host', 'bookMonitor', 'host_earnings', -84],
])(
  'what the %s adds counts in their price of the booking and of a change to it',
  async (as, book, total, cost) => {
    const common = { booking_id: visit.id, include_display_sections: true, display_for_host: as === 'host' };
    const asBooked = {
      ...common,
      include_lifeguard_in_calculations: as === 'guest',
      include_monitor_in_calculations: as === 'host',
    };
    // The visit restated as it stands, without the two flags: the price of a change must count the
    // booked service by itself.
    const sameAgain = {
      ...common,
      pool_id: visit.listingId,
      start_datetime: visit.start.toISOString(),
      end_datetime: visit.end.toISOString(),
      pool_premium_amenity_ids: visit.amenityIds.map(String),
      ...{ adult_guests: 8, child_guests: 1, infant_guests: 1, pet_guests: 1 },
    };
    // Gives the viewer's total, after checking that the last line of the last section shows the
    // same amount. A failed query has no such line and fails there, before the fallback of 0
    // matters.
    const price = async (data: object) => {
      type Answer = {
        summary: Record<string, number> & { sections: { lines: Record<string, unknown>[] }[] };
      };
      const answer = await ask<Answer>(
        marketplace,
        `query ($data: PricingSummaryInput!) {
        summary: pricingSummary(data: $data) {
          guest_price host_earnings sections: display_sections { lines { amount is_total } }
        }
      }`,
        { token: marketplace.signIn(as), variables: { data } },
      );
      const summary = answer.data?.summary;
      const last = summary?.sections.at(-1)?.lines.at(-1);
      expect(last).toEqual({ amount: `$${summary?.[total]?.toFixed(2)}`, is_total: true });
      return summary?.[total] ?? 0;
    };

    const before = await price(asBooked);
    expect((await send(book, as, demoUser(marketplace.world, as).cards[0]?.id)).error).toBeUndefined();
    expect(await price(asBooked)).toBeCloseTo(before + cost);
    expect(await price(sameAgain)).toBeCloseTo(before + cost);
  },
);

test('a monitor is the host’s to ask for, and costs nothing before the stay', async () => {
  expect((await send('bookMonitor', 'guest')).error).toMatch('Only the host');
  expect((await send('bookMonitor', 'host')).error).toBeUndefined();
  expect([visit.services?.map(({ kind }) => kind), movements()]).toEqual([['monitor'], []]);
});

test('a party that becomes too small for its monitor loses them, and the host reads that before their yes', async () => {
  await send('bookMonitor', 'host');
  // No party is small enough for an instant yes now, so the edit waits in `visit.change` for the
  // host.
  listingById(marketplace.world, visit.listingId).instantUpTo = 0;
  const tell = async (as: DemoRole, query: string) =>
    (await ask<{ answer: object }>(marketplace, query, { token: marketplace.signIn(as) })).data?.answer;
  const { id } = visit;
  // Two adults, a child and an infant make four, below the ten that a monitor needs.
  await tell(
    'guest',
    `mutation { answer: editBooking(data: { booking_id: ${id}, adult_guests: 2 }) { status } }`,
  );
  const earnings = visit.change?.terms.price.hostEarnings ?? 0;
  expect(
    await tell('host', `{ answer: reservationDetails(id: ${id}) { edited_fields { host_can_earn } } }`),
  ).toEqual({ edited_fields: { host_can_earn: earnings / 100 } });
  await tell('host', `mutation { answer: approveEditReservation(data: { booking_id: ${id} }) { status } }`);
  expect(visit).toMatchObject({ party: { adults: 2 }, services: [] });
});

test('a host hears that a lifeguard comes to the gate, and that they no longer do', async () => {
  const { world } = marketplace;
  listingById(world, visit.listingId).instantUpTo = 20;
  const card = demoUser(world, 'guest').cards[0]?.id;
  const { data: before } = await readChat();
  await send('bookLifeguard', 'guest', card);
  // Asked again on purpose: the repeat must not put a second message into the chat.
  await send('bookLifeguard', 'guest', card);
  const longer = {
    booking_id: visit.id,
    end_datetime: shifted(visit.end, HOUR).toISOString(),
    pool_premium_amenity_ids: visit.amenityIds.map(String),
    payment_source_id: card,
  };
  const edit = 'mutation ($data: EditBookingInput!) { editBooking(data: $data) { status } }';
  await ask(marketplace, edit, { token: marketplace.signIn('guest'), variables: { data: longer } });

  const { data: after } = await readChat();
  // Messages come newest first, so the new ones stand in front. With 5 before and 8 after,
  // `slice(0, -5)` keeps the first 3, which are then reversed into the order of sending. At least
  // one earlier message is needed, as `slice(0, -0)` is empty.
  const told = after?.conversation.messages.slice(0, -(before?.conversation.messages.length ?? 0));
  expect(told?.reverse().map(({ senderId, message }) => [senderId, message])).toEqual([
    ['1', 'Maya added a lifeguard for Thursday, June 24. Marina comes 15 minutes before.'],
    ['1', 'The lifeguard for Thursday, June 24 was canceled'],
    ['1', 'Maya changed the booking for Thursday, June 24'],
  ]);
});

/** As the demo host's phone asks for it, which knows no other types than the schema's. */
const readChat = () =>
  ask<{ conversation: { messages: { senderId: string; message: string }[] } }>(
    marketplace,
    `{ conversation(input: { participantUserId: 1, page: 1, pageSize: 100 }) {
      ... on ConversationResponse { messages { senderId message type } } } }`,
    { token: marketplace.signIn('host') },
  );

// Each row breaks one condition of an offer. They are functions because the table is built before
// `beforeEach` has found the visit. Two adults, a child and an infant are one short of five, and a
// start exactly one day ahead is still too soon.
test.each<[string, () => void]>([
  ['a party of four', () => Object.assign(visit.party, { adults: 2 })],
  ['a stay within a day', () => Object.assign(visit, { start: shifted(NOW, DAY) })],
  ['a request', () => Object.assign(visit, { status: BookingStatus.Pending })],
  [
    'a space without water',
    () => Object.assign(listingById(marketplace.world, visit.listingId), { type: 'tennisCourt' }),
  ],
  [
    'a time at which all lifeguards are taken',
    () => {
      // Three bookings, each with another lifeguard, run an hour earlier than the visit and so
      // overlap two of its three hours.
      const others = marketplace.world.bookings.filter(({ id }) => id !== visit.id).slice(0, 3);
      others.forEach((other, index) => {
        const service = { id: index, kind: 'lifeguard' as const, providerName: '', price: 0 };
        Object.assign(other, {
          status: BookingStatus.Confirmed,
          start: shifted(visit.start, -HOUR),
          end: shifted(visit.end, -HOUR),
          services: [{ ...service, providerId: index + 1 }],
        });
      });
    },
  ],
])('%s gets no lifeguard', async (_what, change) => {
  change();
  expect((await send('checkLifeguardAvailability', 'guest')).data?.answer).toEqual({
    available: false,
    service: null,
  });
  // No card is sent, yet the refusal is about the lifeguard: the offer is looked for before the
  // card.
  expect((await send('bookLifeguard', 'guest')).error).toMatch('No lifeguard is available');
});
