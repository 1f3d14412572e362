/*
 * Tries out the refund of a part of a stay, which goes through editBooking with
 * is_from_refund_flow set. One test follows a successful refund from the price question to the
 * ledger and the messages; a table of cases covers the refusals. All share a movable clock, and
 * beforeEach opens new stays before each of them.
 */
import { MONDAY_NOON, openStays, shortened, speakTo } from '../../testing/changeStays';
import { type Booking, BookingStatus } from '../data/Booking';
import { HOUR, shifted } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import type { Marketplace } from '../marketplace';
import { messagesOf } from '../messages/Message';

let now: Date;
let marketplace: Marketplace;
let between: Booking;

beforeEach(() => {
  now = MONDAY_NOON;
  ({ marketplace, between } = openStays(() => now));
  // The stays are opened by Monday's clock, and only then does it jump. 46 hours after the end is
  // still within the 48 at which a case below is too late.
  now = shifted(between.end, 46 * HOUR);
});

/**
 * The marketplace is passed as a function because beforeEach assigns it only after this line has
 * run.
 */
const { send, read, priceOf, movements } = speakTo(() => marketplace);
const lower = () => ({ booking_id: between.id, is_from_refund_flow: true, ...shortened(between) });

test('after the stay, its host refunds a part of it at the price that they were shown, without asking, and once', async () => {
  const before = between.price.total;
  const { start, end, listingId } = between;
  const asBooked = { start_datetime: start.toISOString(), end_datetime: end.toISOString() };
  const { adults } = between.party;
  const wish = { ...lower(), adult_guests: adults - 1, pool_premium_amenity_ids: [] };
  const { is_from_refund_flow: _flag, ...terms } = wish;
  // What else the guest has is no concern of the host.
  const { guest_price } = await priceOf({ ...terms, pool_id: listingId, use_credits: true }, 'host');

  const day = '2027-06-24';
  const slots = await read<{ timeSlots: { start: string; end: string }[] }>(
    `query ($input: GetDailyBookingAvailabilityInput!) {
      answer: dailyBookingAvailabilityDetail(input: $input) {
        ... on GetDailyListingAvailabilityDetailResponse { timeSlots { start end } } } }`,
    { input: { bookingId: String(between.id), day } },
    'host',
  );
  const hours = [slots.timeSlots.at(0)?.start ?? '', slots.timeSlots.at(-1)?.end ?? ''];
  // The host is offered exactly the hours of the stay itself: the first slot starts with it and
  // the last one ends with it.
  expect(hours.map((text) => new Date(text).toISOString())).toEqual(Object.values(asBooked));
  const days = await read<{ summaries: { day: string; hasTimeSlots: boolean }[] }>(
    `query ($input: GetDailyListingAvailabilitySummaryInput!) {
      answer: dailyListingAvailabilitySummary(input: $input) {
        ... on GetDailyListingAvailabilitySummaryResponse { summaries { day hasTimeSlots } } } }`,
    {
      input: {
        listingId: String(listingId),
        ignoreBookingId: String(between.id),
        from: '2027-06-20',
        to: '2027-06-30',
        offset: '-07:00',
      },
    },
    'host',
  );
  expect(days.summaries.filter(({ hasTimeSlots }) => hasTimeSlots)).toEqual([{ day, hasTimeSlots: true }]);

  const query = 'query ($data: EditBookingInput!) { answer: editBookingRequiresApproval(data: $data) }';
  // A host's change otherwise needs the guest's answer; in planChange the refund flag alone turns
  // that off.
  expect(await read(query, { data: wish }, 'host')).toBe(false);
  // The second round sends the same terms with another message. It succeeds too, but below there
  // is one refund, and the first message is still the last.
  for (const refund_flow_message of ['Sorry for the rain.', 'Asked again.'])
    expect((await send('editBooking', { ...wish, refund_flow_message }, 'host')).status).toMatch('INSTANT');
  // The quoted price is in whole units and the booking's in cents, hence the factor of 100.
  expect([between.price.total, between.party.adults]).toEqual([guest_price * 100, adults - 1]);
  expect(movements()).toEqual([['refund', before - between.price.total]]);
  const told = messagesOf(marketplace.world).filter(({ bookingId }) => bookingId === between.id);
  expect(told.slice(-3).map(({ text, senderId }) => [text, senderId])).toEqual([
    ['The visit on Thursday, June 24, is complete', 2],
    [
      expect.stringMatching(
        /^Daniel refunded a part of the booking for Thursday, June 24\. Maya gets back \$\d+\.00\.$/,
      ),
      2,
    ],
    ['Sorry for the rain.', 2],
  ]);
});

// Each change is a function, since the booking exists only once beforeEach has run. The number is
// milliseconds after the end of the stay, so -1 is just before it.
test.each<[string, () => object, DemoRole, number]>([
  ['Only the host', () => ({}), 'guest', 0],
  ['only take away', () => ({ adult_guests: between.party.adults + 1 }), 'host', 0],
  ['only take away', () => ({ start_datetime: shifted(between.start, -HOUR).toISOString() }), 'host', 0],
  ['At least one adult', () => ({ adult_guests: 0 }), 'host', 0],
  ['lower the price', () => ({ end_datetime: between.end.toISOString() }), 'host', 0],
  ["can't be changed", () => ({ is_from_refund_flow: false }), 'host', 2 * HOUR],
  ['too late', () => ({}), 'host', 48 * HOUR],
  ['once it is over', () => ({}), 'host', -1],
  [
    'refunded as a whole',
    () => {
      const cancellation = { by: 'guest', at: now, reason: '', isForfeited: true } as const;
      Object.assign(between, { status: BookingStatus.Cancelled, cancellation });
      return {};
    },
    'host',
    HOUR,
  ],
])('a refund of a part is refused with "%s"', async (words, change, as, after) => {
  // The clock has to be set before change() runs, because the last case stamps its cancellation
  // with it.
  now = shifted(between.end, after);
  const wish = { ...lower(), ...change() };
  const total = between.price.total;
  expect((await send('editBooking', wish, as)).message).toMatch(words);
  expect([between.price.total, movements()]).toEqual([total, []]);
});
