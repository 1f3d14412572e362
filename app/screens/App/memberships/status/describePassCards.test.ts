/*
 * Checks the title, label and caption of the cards for a membership in various states. Each case
 * lays a few changes over one monthly membership, and the clock is fixed so that the dates keep
 * their meaning.
 */
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { isRenewing, isRunning } from '@/screens/App/memberships/manage/membershipState';
import { describePassCards } from './describePassCards';

const monthly: Premium = {
  __typename: 'Premium',
  id: 7,
  userId: 3,
  type: 'REGULAR',
  status: 'ACTIVE',
  autoRenewState: 'ENABLED',
  startDatetimeUtc: '2026-07-04T10:00:00Z',
  endDatetimeUtc: '2027-02-20T10:00:00Z',
  pausedAt: null,
  paymentSourceId: 'card_1',
  price: { __typename: 'Money', amount: 1999, currencyCode: 'USD' },
};
const stopped = { autoRenewState: 'DISABLED' } as const;
/**
 * Builds on the stopped changes, so a paused membership has its renewal off too.
 */
const paused = { ...stopped, status: 'PAUSED', pausedAt: '2026-10-12T10:00:00Z' } as const;
const past = { endDatetimeUtc: '2026-12-30T10:00:00Z' };
const PAUSE = 'Your subscription was paused on Oct 12, 2026 and will resume May 01, 2027';

// The clock stands between the two end dates used here: February 20, 2027 is still ahead, and
// December 30, 2026 is 16 days gone.
beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-15T10:00:00Z') }));

// An end date in the past is not enough to end a membership: with renewal enabled, the late one is
// still expected to be active. With no end date, the caption is expected to be empty rather than a
// sentence without its day.
test.each<[string, Partial<Premium>, string, string, string]>([
  ['runs', {}, 'Premium', 'Active', 'Member since 07/04/2026'],
  ['waits for its payment', { status: 'PENDING' }, 'Premium', 'Active', 'Member since 07/04/2026'],
  ['was renewed a moment late', past, 'Premium', 'Active', 'Member since 07/04/2026'],
  ['is canceled but paid for', stopped, 'Premium', 'Renew', 'Ends on 02/20/2027'],
  ['is paused', paused, 'Premium', 'Resume', PAUSE],
  ['is paused, and its last month over', { ...paused, ...past }, 'Premium', 'Resume', PAUSE],
  [
    'has ended',
    { ...stopped, ...past, status: 'CANCELED' },
    'Premium',
    'Renew',
    'Your subscription ended on December 30, 2026',
  ],
  ['has no end', { status: 'PAYMENT_FAILED', endDatetimeUtc: null }, 'Premium', 'Renew', ''],
  ['is a summer pass', { ...stopped, type: 'SUMMER' }, 'Zerazi Ziro', 'Active', 'Member since 07/04/2026'],
  [
    'is a summer pass of last year',
    { ...stopped, ...past, type: 'SUMMER', status: 'EXPIRED' },
    'Zerazi Ziro',
    'Inactive',
    'Your subscription ended on December 30, 2026',
  ],
])('a membership that %s', (_what, changes, title, label, caption) => {
  const mostRecent = { ...monthly, ...changes };
  // The flags come from the real membershipState helpers, so a change there can fail these cases
  // as well.
  const state = { mostRecent, isActive: isRunning(mostRecent), isRenewEnabled: isRenewing(mostRecent) };
  // Matching against an array also checks its length, so this proves that no second card is added.
  expect(describePassCards(state)).toMatchObject([{ title, label, caption }]);
});

test.each([
  [undefined, ''],
  [{ ...monthly, ...past }, 'Last active on 12/30/2026'],
])('a Nivlo holder can upgrade, and reads when Premium was last active', (other, caption) => {
  const mostRecent = { ...monthly, type: 'NIVLO' as const };
  expect(describePassCards({ mostRecent, other, isActive: true, isRenewEnabled: true })).toMatchObject([
    { title: 'Nivlo', label: 'Active' },
    { title: 'Premium', label: 'Upgrade', caption },
  ]);
});
