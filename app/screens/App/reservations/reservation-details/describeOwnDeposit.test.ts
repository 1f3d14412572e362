/*
 * Takes a guest's reservation through two steps in turn: planDetails says whether the deposit is
 * shown at all, and only then does describeOwnDeposit put it into words. Rows lay their changes
 * over one resolved deposit of $150, and undefined stands for nothing shown. The reader is the one
 * who booked unless a row ends in false.
 */
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { describeOwnDeposit } from './describeOwnDeposit';
import { planDetails } from './planDetails';

type Told = Parameters<typeof planDetails>[0] & Parameters<typeof describeOwnDeposit>[0];

/**
 * In cents, and the parts add up: 4550 withheld and 10450 given back make 15000.
 */
const resolved = {
  __typename: 'SecurityDeposit',
  id: '9',
  booking_id: '41',
  status: 'resolved',
  amount_minor: 15000,
  claim_amount_minor: 4550,
  claimed_amount_minor: 4550,
  refunded_amount_minor: 10450,
} as const;
const stay: Told = {
  status: BookingStatuses.Completed,
  booking_status: 'Completed',
  start_datetime_utc: '2031-07-05 13:00:00',
  end_datetime_utc: '2031-07-05 16:00:00',
  is_in_refund_window: false,
  security_deposit: resolved,
  cancelled_by_role: null,
  booking_host_cancellation: null,
  cancelRefund: null,
  confirmed_at: '2031-07-01 13:00:00',
  poolPrivate: { country_code: 'US' },
};

const PART =
  'Your host has withheld $45.50 from your security deposit. The rest, $104.50, has been refunded to you.';

/**
 * Clears the three amounts that a claim fills in, as the spread over the resolved deposit would
 * otherwise keep them.
 */
const whole = { claim_amount_minor: null, claimed_amount_minor: null, refunded_amount_minor: null };
const open = { ...whole, status: 'open' } as const;

test.each<[string, string | undefined, Partial<NonNullable<Told['security_deposit']>>, isPrime?: boolean]>([
  ['a guest whose visit is ahead', '$150 is held, and will be returned 24 hours after your visit.', open],
  ['a guest who is charged a part', PART, {}],
  ['one whose server leaves out what went back', PART, { refunded_amount_minor: null }],
  [
    'one who is charged all of it',
    'Your host has withheld $150 from your security deposit.',
    { claim_amount_minor: 15000, refunded_amount_minor: 0 },
  ],
  ['one whose host has only asked for it', undefined, { status: 'under_review' }],
  [
    'one who got all of it back',
    '$150 has been returned to you.',
    { ...whole, status: 'refunded', refunded_amount_minor: 15000 },
  ],
  ['one whose server does not say how much', undefined, { claim_amount_minor: null }],
  ['a friend who came along', undefined, {}, false],
  ['and one who comes along', undefined, open, false],
])('%s reads: %s', (_who, words, changes, isPrime = true) => {
  const reservation = { ...stay, security_deposit: { ...resolved, ...changes } };
  const { showsDeposit } = planDetails(reservation, { isHost: false, isPrime });
  // The order matters: describeOwnDeposit would word a deposit under review as one with nothing
  // withheld, so it is asked only where showsDeposit is true.
  expect(showsDeposit ? describeOwnDeposit(reservation) : undefined).toBe(words);
});
