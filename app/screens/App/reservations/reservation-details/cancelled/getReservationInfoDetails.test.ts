/*
 * Pins down what each viewer of a cancelled booking is told. One base reservation, cancelled late
 * by its guest, is varied by small named changes that combine by spreading, and read() turns the
 * result into the notice, the ordered titles and the full details. The tables cover who cancelled,
 * whether it was in time, how it was paid and who is looking; the later tests check the wording,
 * the amounts and the region. The user store and the global region are shared between tests, so
 * each run sets what it relies on.
 */
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import { userStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { CancelledReservation } from './CancelledReservation';
import { getReservationInfoDetails } from './getReservationInfoDetails';

/**
 * Viewing as this id is what makes read() pass isHost as true.
 */
const HOST = '7';
/**
 * Matches the user id in the base reservation, so this viewer is the one who booked.
 */
const BOOKER = '8';
/**
 * Neither the host nor the one who booked: no refund, payout or policy is told to this viewer.
 */
const FRIEND = '9';

// All at ten, which is the same day on the clocks of nearly every phone.
const refund = (amounts: Partial<NonNullable<CancelledReservation['cancelRefund']>>) => ({
  cancelRefund: {
    canceledAt: '2031-06-10 10:00:00',
    cardRefundAmount: 0,
    creditsRefundAmount: 0,
    klarnaRefundAmount: 0,
    klarnaFees: 0,
    depositRefundAmount: 0,
    ...amounts,
  },
});

/** By the guest, a day before the start, where the policy asks for two. */
const late: CancelledReservation = {
  status: BookingStatuses.Cancelled,
  cancelled_by_role: 'Swimmer',
  cancelled_at_utc: '2031-06-10T10:00:00Z',
  confirmed_at: '2031-06-01 10:00:00',
  cancel_reason: 'My plans changed',
  cancel_reason_message: null,
  cancel_chat_message: null,
  host_will_earn: 50,
  is_in_refund_window: true,
  start_datetime_utc: '2031-06-11 10:00:00',
  guest_pass_id: null,
  pass_hours_used: null,
  reservation_price_total: 80,
  paymentBreakdown: [],
  cancelRefund: null,
  booking_host_cancellation: null,
  user: { id: BOOKER },
  poolPrivate: {
    country_code: 'US',
    listingType: { name: 'pickleball' },
    cancellation_policy: { hours: 48 },
  },
};
/**
 * Without the policy's hours nobody can say whether a cancellation was late.
 */
const unlisted = { poolPrivate: { ...late.poolPrivate, cancellation_policy: null } };
const unpaid = { confirmed_at: null };
/**
 * Ten days after the cancellation, far beyond the 48 hours of the policy.
 */
const inTime = { start_datetime_utc: '2031-06-20 10:00:00' };
const byHost = { cancelled_by_role: 'Host' } as const;
const bySupport = { status: BookingStatuses.CancelledAdminHost, cancelled_by_role: 'Admin' } as const;
/**
 * A booking paid by the pass alone: no price, and no earnings for the host.
 */
const byPass = { guest_pass_id: '3', reservation_price_total: 0, host_will_earn: 0 };
/**
 * The total stays 0 as with the pass alone, but the breakdown shows that credits were paid. That
 * payment is what brings back the two titles in NO_REFUND.
 */
const withCredits = {
  ...byPass,
  paymentBreakdown: [{ paymentMethod: 'credits', amount: 22 }] as CancelledReservation['paymentBreakdown'],
};
const toChoose = { booking_host_cancellation: { guest_compensation: 'NotSelected' } } as const;
/**
 * Refund amounts are in cents: 2500 is the $25.00 in REFUNDED.
 */
const toCard = refund({ cardRefundAmount: 2500 });
/**
 * The deposit is the whole of the card refund, 15000 of 15000, so nothing of the price itself came
 * back and the booking still counts as not refunded.
 */
const depositOnly = refund({ cardRefundAmount: 15000, depositRefundAmount: 15000 });

/**
 * The store has to be set before the details are read: the booker and a friend both pass isHost as
 * false, and only the stored user tells them apart. Titles are flattened in the order refund,
 * reasons, policy, with an empty array for a part that is absent.
 */
function read(changes: Partial<CancelledReservation>, viewer: string) {
  userStore.setState({ user: { id: viewer } as never });
  const details = getReservationInfoDetails({ ...late, ...changes }, viewer === HOST);
  return {
    notice: details.reservationDetailsHeader.cancellationText,
    titles: [details.cancellationRefund || [], details.cancellationDetails, details.cancellationPolicy || []]
      .flat()
      .map(({ title }) => title),
    details,
  };
}

const REASON = 'Reason for cancellation';
/**
 * The pair of titles expected for a guest who gets nothing back under a known policy.
 */
const NO_REFUND = ['The booking is not eligible for a refund', "Host's cancellation policy"];
const REFUNDED = '$25.00 refunded on June 10, 2031';

// Each row gives the case, the viewer, the start of the notice, the titles in order and the
// changes to the late booking. Order matters in spreads such as { ...byPass, host_will_earn: 17 },
// where the later value replaces the zero.
test.each<[string, viewer: string, notice: string, titles: string[], Partial<CancelledReservation>]>([
  ['late', BOOKER, 'You cancelled', [REASON, ...NO_REFUND], {}],
  ['late', HOST, 'Your guest cancelled', [REASON, 'Payout'], {}],
  ['late', FRIEND, 'Booking cancelled', [REASON], {}],
  ['late, and the host earns nothing', HOST, 'Your guest cancelled', [REASON], { host_will_earn: 0 }],
  ['late, with the deposit back', BOOKER, 'You cancelled', [REASON, ...NO_REFUND], depositOnly],
  ['in time', BOOKER, 'You cancelled', [REFUNDED, REASON], { ...inTime, ...toCard }],
  ['in time', FRIEND, 'Booking cancelled', [REASON], { ...inTime, ...toCard }],
  ['in time', HOST, 'Your guest cancelled', [REASON, 'Your guest was refunded'], { ...inTime, ...toCard }],
  ['in time, with nothing to give back', HOST, 'Your guest cancelled', [REASON], inTime],
  ['late, with a refund still to choose', BOOKER, 'You cancelled', [REASON], toChoose],
  ['late or not, which nobody knows', HOST, 'Your guest cancelled', [REASON, 'Payout'], unlisted],
  ['before anybody had paid', HOST, 'Your guest cancelled', [REASON], { ...unlisted, ...unpaid }],
  ['late, before anybody had paid', BOOKER, 'You cancelled', [REASON], unpaid],
  ['by the host, before anybody had paid', HOST, 'You cancelled', [REASON], { ...byHost, ...unpaid }],
  ['late or not, which nobody knows', BOOKER, 'You cancelled', [REASON], unlisted],
  ['by the host', HOST, 'You cancelled', [REASON, 'Your guest was refunded'], byHost],
  ['by the host', BOOKER, 'Your host cancelled', [REASON], byHost],
  [
    'by the host, with a refund still to choose',
    HOST,
    'You cancelled',
    [REASON, 'Your guest will be refunded'],
    { ...byHost, ...toChoose },
  ],
  ['by support', BOOKER, 'Our support team cancelled', [REFUNDED, REASON], { ...bySupport, ...toCard }],
  ['by support', HOST, 'Our support team cancelled', [REASON], { ...bySupport, ...toCard }],
  [
    'by support, and no role is told',
    BOOKER,
    'Our support team cancelled',
    [REASON],
    { ...bySupport, cancelled_by_role: null },
  ],
  ['late, and paid by a pass', BOOKER, 'You cancelled', [REASON], byPass],
  ['late, and paid by a pass', HOST, 'Your guest cancelled', [REASON], byPass],
  ['late, and paid by a pass and credits', BOOKER, 'You cancelled', [REASON, ...NO_REFUND], withCredits],
  [
    'late, and paid by a pass and credits',
    HOST,
    'Your guest cancelled',
    [REASON, 'Payout'],
    { ...byPass, host_will_earn: 17 },
  ],
  [
    'in time, and paid by a pass and credits',
    HOST,
    'Your guest cancelled',
    [REASON, 'Your guest was refunded'],
    { ...byPass, ...inTime, ...refund({ creditsRefundAmount: 2200 }) },
  ],
  [
    'late, after a move to a day without the pass',
    BOOKER,
    'You cancelled',
    [REASON, ...NO_REFUND],
    { ...byPass, pass_hours_used: 0 },
  ],
])('cancelled %s, user %s reads "%s" and %j', (_case, viewer, who, titles, changes) => {
  const { notice, ...told } = read(changes, viewer);
  // Ties the notice to the titles: it mentions a refund exactly where the refund title is
  // expected. A host's row never holds that title, so a host's notice is expected to end with the
  // date even if money went back.
  const isRefunded = titles.includes(REFUNDED);
  expect(notice).toBe(`${who} on June 10, 2031${isRefunded ? ' and a refund was issued' : ''}`);
  expect(told.titles).toEqual(titles);
});

// A message takes precedence over the chat, even one that merely repeats the reason: "my plans
// changed" keeps "Sorry!" out. Repeats are found regardless of case and outer spaces, and "Other"
// gives way to real words. Telling the guest of discomfort with the host is avoided, so that
// reason becomes "Other" or the message alone.
test.each<[reason: string | null, message: string | null, chat: string | null, told: string[]]>([
  ['My plans changed', 'We are ill', null, ['My plans changed', 'We are ill']],
  ['My plans changed', null, 'Sorry!', ['My plans changed', 'Sorry!']],
  ['My plans changed', 'my plans changed', 'Sorry!', ['My plans changed']],
  ['My plans changed', 'Other', null, ['My plans changed']],
  ['Other', 'We are ill', 'Sorry!', ['We are ill']],
  ['Other', null, null, ['Other']],
  ["I'm uncomfortable with my host", " i'm uncomfortable with my host", null, ['Other']],
  ["I'm uncomfortable with my host", 'We are ill', null, ['We are ill']],
  ['I booked this pool by accident', null, 'Wrong pool!', ['I booked this space by accident', 'Wrong pool!']],
  [null, null, null, ['']],
])('of the reason %s with the words %s and %s, each is told once', (reason, message, chat, told) => {
  const words = { cancel_reason: reason, cancel_reason_message: message, cancel_chat_message: chat };
  // Cancelled by the host and read by the guest, so the details hold the reasons and no item on
  // payout or refund follows them.
  const { details } = read({ ...words, ...byHost }, BOOKER);
  // The last row expects a single empty description, which the box of details then leaves out when
  // drawn.
  expect(details.cancellationDetails.map(({ description }) => description)).toEqual(told);
});

test('a host reads of the free cancellation window only where it is known, and on the right side of it', () => {
  // The outcome for the host comes last, after the reasons, hence at(-1).
  const outcome = (changes: object) => read(changes, HOST).details.cancellationDetails.at(-1)?.description;
  expect(outcome({ ...inTime, ...toCard })).toMatch('within the free cancellation window');
  expect(outcome(toCard)).toMatch('after the free cancellation window, and you refunded');
  // Compared in full, because the sentence must not mention the window at all when the policy is
  // unknown.
  expect(outcome({ ...unlisted, ...toCard })).toBe(
    "This booking was cancelled, and the guest's payment was refunded",
  );
  expect(outcome({})).toMatch('because your guest cancelled after the free cancellation window');
  // The base has host_will_earn at 50, told as $50.00: earnings are in whole currency units,
  // unlike the refund amounts in cents.
  expect(outcome(unlisted)).toBe('You were paid $50.00');
});

test('the refund is told by the way it went, and the policy by its hours', () => {
  // The title adds up what was returned, 1050 + 2000 = 3050 cents, or $30.50. The 300 of fees stay
  // out of that sum and are told apart as not refunded.
  const parts = refund({ creditsRefundAmount: 1050, klarnaRefundAmount: 2000, klarnaFees: 300 });
  const { cancellationRefund } = read({ ...inTime, ...parts }, BOOKER).details;
  expect(cancellationRefund).toEqual({
    title: '$30.50 refunded on June 10, 2031',
    details: [
      { icon: 'PiggyBank', description: '$10.50 refund issued via Lagunex credits on June 10, 2031.' },
      { icon: 'Klarna', description: expect.stringMatching(/^\$20.00 refund .* \$3.00 was not refunded/) },
    ],
  });

  // The base was cancelled exactly 24 hours before its start. Policies of 36 and 24 hours
  // therefore make it late and the policy is told, while at 23 hours it was in time and the list
  // is empty.
  const policyOf = (hours: number) => {
    const poolPrivate = { ...late.poolPrivate, cancellation_policy: { hours } };
    const { cancellationPolicy } = read({ ...depositOnly, poolPrivate }, BOOKER).details;
    return cancellationPolicy ? cancellationPolicy.map(({ description }) => description) : [];
  };
  // 36 hours are also told as 36 / 24 = 1.5 days.
  expect(policyOf(36)).toEqual([
    expect.stringMatching(/the security deposit was refunded\.$/),
    'Full refund up to 1.5 days (36 hours) before the booking start time',
  ]);
  expect(policyOf(24)).toContain('Full refund up to 1 day (24 hours) before the booking start time');
  expect(policyOf(23)).toEqual([]);
});

test('on a Canadian phone, US dollars that came back as credits are told as those credits throughout', () => {
  // The region is global, so it has to be set before the details are read, as the amounts are
  // written during that call.
  Localization().setGlobalRegion(Region.CA);
  const { cancellationRefund } = read(
    { ...inTime, ...refund({ creditsRefundAmount: 2500 }) },
    BOOKER,
  ).details;
  // Put back before the expectation, so that a failed match does not leave the Canadian region to
  // whatever runs next.
  Localization().setGlobalRegion(Region.US);
  // Both the title and the line beneath must give the plain $25.00, without a mark that sets US
  // dollars apart from Canadian ones.
  expect(cancellationRefund).toEqual({
    title: REFUNDED,
    details: [expect.objectContaining({ description: expect.stringMatching(/^\$25\.00 refund issued/) })],
  });
});
