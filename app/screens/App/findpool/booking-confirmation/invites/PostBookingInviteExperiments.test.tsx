import { renderWithApp } from '@testing/renderWithApp';
import { screen } from '@testing-library/react-native';
import { type ReferralMilestone, referralMilestonesStore } from '@/domain/referrals/referralMilestonesStore';
import { PostBookingInviteExperiments } from './PostBookingInviteExperiments';

const milestone = (changes: Partial<ReferralMilestone>) =>
  ({ is_active: true, apply_to: 'ALL', ...changes }) as ReferralMilestone;

const milestones = [
  milestone({ action: 'signed_up', who_gets_paid: 'REFERRED', payout_amount: 10 }),
  milestone({ action: 'completed_guest_booking', who_gets_paid: 'REFERRER', payout_amount: 20 }),
];

type Case = { experiment: string | null; isPrime?: boolean; cap?: number | null; adultGuests?: number };

/**
 * The default for cap replaces undefined but not null, so a case can pass null to mean that there
 * is no cap.
 */
async function open({ experiment, isPrime = true, cap = 25, adultGuests = 5 }: Case, knowsCredits: boolean) {
  // Six guests here against five in the prop: the expected "all 5 of your adult guests" proves
  // that the sentence counts by the prop.
  const reservationDetails = {
    id: 7,
    adult_guests: 6,
    booking_invites_experiment: experiment,
    booking_invites_exp_cap_amount: cap,
    booking_invites_exp_per_guest_amount: 5,
  };
  const props = { bookingId: 7, countryCode: 'CA', isPrime, adultGuests, onInviteFriends() {}, onSkip() {} };
  referralMilestonesStore.setState({ referralMilestones: knowsCredits ? milestones : [] });
  await renderWithApp(<PostBookingInviteExperiments {...props} />, {
    as: 'guest',
    answers: { reservationDetails },
  });
  // The component renders nothing until the reservation has arrived. Without this wait, a check
  // that some text is absent would pass on an empty screen.
  await screen.findByRole('button', { name: 'Invite later' });
}

const EARN = 'Earn CAD $25 in Lagunex credit when all';

test.each<[Case, string, RegExp | string]>([
  [
    { experiment: 'Control' },
    'Confirm your\nguests',
    /^\$10 credit - .+ You'll also receive a \$20 credit .+ first booking over \$150\.\*$/,
  ],
  [
    { experiment: 'Control' },
    'Confirm your\nguests',
    /^\*New .+ You will receive a \$20 credit after their first booking over \$150\./,
  ],
  [{ experiment: 'Test1', isPrime: false }, 'Confirm your\nguests', 'Confirmed guests also enjoy:'],
  [
    { experiment: 'Test1' },
    'Add your guests and earn CAD $25',
    `${EARN} 5 of your adult guests join your reservation.`,
  ],
  [
    { experiment: 'Test1', adultGuests: 2 },
    'Add your guests and earn CAD $25',
    `${EARN} of your adult guests join your reservation.`,
  ],
  [
    { experiment: 'Test2' },
    'Invite your guests',
    /receive \$10 in Lagunex credit\. You’ll also receive \$20 when/,
  ],
  [{ experiment: 'Test3' }, 'Invite your guests', 'You’ll also earn credits'],
])('%j asks in its own way', async (given, title, promise) => {
  await open(given, true);
  expect(screen.getByRole('heading', { name: title })).toBeTruthy();
  expect(screen.getByText(promise)).toBeTruthy();
});

// Test9 has no body of its own, so this case also covers a page of just picture and buttons.
test.each(['Control', 'Test1', 'Test3', 'Test9'])(
  '%s promises no credit that is unknown',
  async (experiment) => {
    await open({ experiment, cap: null }, false);
    expect(screen.queryByText(/credit|\$|NaN|undefined/)).toBeNull();
  },
);
