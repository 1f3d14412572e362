/*
 * Runs the section together with the hooks that feed it and the sheets it opens, as a page would
 * hold them. The tests follow an offer through being closed, coming back and being bought, and
 * then compare the invitation's words for known and missing amounts. They share a faked clock,
 * which decides when a closed offer returns.
 */
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { PurchaseSource } from '@/core/enums/membership';
import { userStore } from '@/core/stores/userStore';
import { useSummerPass } from '@/domain/memberships/offer/useSummerPass';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { type ReferralMilestone, referralMilestonesStore } from '@/domain/referrals/referralMilestonesStore';
import { useRefreshReferralMilestone } from '@/domain/referrals/useRefreshReferralMilestone';
import { TodayInformationWhatsNew } from './TodayInformationWhatsNew';
import { useMembershipOffer } from './useMembershipOffer';

const NOW = new Date('2027-06-01T12:00:00Z');
const WEEK_MS = 7 * 24 * 60 * 60 * 1000;
/**
 * Both patterns are tied to the start of the name, so the close buttons, whose names begin with
 * Close, do not match.
 */
const PASS = /^Limited time!/;
const INVITE = /^FREE SWIMS/;

/**
 * Holds the offer's state and sheets outside the section, so that they stay when the pass card
 * goes.
 */
function Home() {
  useRefreshReferralMilestone(true);
  const summerPassData = useSummerPass({ entryPoint: PurchaseSource.PROFILE });
  const membershipOffer = useMembershipOffer();
  return (
    <>
      <TodayInformationWhatsNew {...{ summerPassData, membershipOffer }} />
      {membershipOffer.sheets}
    </>
  );
}

/**
 * The default applies only when no options are passed: a caller with its own options gets no
 * signed-in guest unless it says so. The clock is given as a function, so a later setSystemTime is
 * seen by the app as well.
 */
async function openHome(options: SandboxOptions = { as: 'guest' }) {
  const app = await renderWithApp(<Home />, { now: () => new Date(), ...options });
  await act(() => getUserPaymentMethods(app.client));
  await settleSheets();
  return app;
}

/**
 * Lists the offers in the order of this array, not in their order on the screen.
 */
const offers = () => [PASS, INVITE].filter((name) => screen.queryByRole('button', { name }));
const press = (name: string | RegExp) =>
  settleAfter(() => fireEvent.press(screen.getByRole('button', { name })));

beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('a closed offer stays away for a week, and the section goes with the last', async () => {
  await openHome();
  expect(offers()).toEqual([PASS, INVITE]);

  await press(/^Close Get the Zerazi/);
  expect(offers()).toEqual([INVITE]);
  // This shorter pattern would match both close buttons while both cards are shown, and getByRole
  // fails on two matches. It works because the pass was closed first.
  await press(/^Close Get/);
  expect(screen.queryByText('What’s new?')).toBeNull();

  await screen.unmountAsync();
  // A minute past the week, so that the end of the snooze surely lies behind the clock: 8 June,
  // 12:01 UTC.
  jest.setSystemTime(new Date(NOW.getTime() + WEEK_MS + 60_000));
  await openHome();
  expect(offers()).toEqual([PASS, INVITE]);
});

test('a purchase takes the card away, but not the sheet that confirms it', async () => {
  await openHome();
  await press(PASS);
  await press(/^Join for/);
  expect(screen.getByText("Zerazi Ziro (Summer '27)")).toBeOnTheScreen();
  await press('Confirm and pay');

  expect(userStore.getState().userIsLagunexPremiumActive()).toBe(true);
  expect(screen.getByText('Get ready to save every month!')).toBeTruthy();
  // The card is gone while the sheet with the good news is still up, because the sheets are drawn
  // beside the section.
  expect(offers()).toEqual([INVITE]);

  await press('Continue');
  expect(screen.queryByText('Get ready to save every month!')).toBeNull();
});

/**
 * The action follows from who is paid: the friend for signing up, the inviter for a completed
 * booking.
 */
const pays = (who_gets_paid: 'REFERRER' | 'REFERRED', payout_amount: number) =>
  ({
    action: who_gets_paid === 'REFERRED' ? 'signed_up' : 'completed_guest_booking',
    who_gets_paid,
    payout_amount,
    is_active: true,
    apply_to: 'ALL',
  }) as ReferralMilestone;

// Each row gives a name, whether the second version of the invitation is on, the milestones, and
// the expected title, description and amount on the gift card.
test.each([
  [
    'the amounts',
    true,
    [pays('REFERRED', 15), pays('REFERRER', 20)],
    'Get $20 credit',
    /a friend \$15 \(/,
    '$15',
  ],
  ['no amount that is missing', true, [pays('REFERRED', 15)], 'Get credit', /a friend credit \(/, undefined],
  [
    'the first offer',
    false,
    [pays('REFERRED', 15), pays('REFERRER', 20)],
    'Give $15, Get $20',
    /Earn a \$20/,
    undefined,
  ],
  [
    'no amount in the first offer that is missing',
    false,
    [pays('REFERRED', 15)],
    'Give credit, get credit',
    /^Earn credit for a friend's first booking over \$150\.$/,
    undefined,
  ],
])('the invitation names %s', async (_, isSecond, milestones, title, description, gift) => {
  referralMilestonesStore.getState().setReferralMilestones({ locked: false, milestones });
  const flag = { id: 1, name: 'guest_referral_v2', value: isSecond, default_value: false, description: '' };
  await openHome({ answers: { featureFlagsForUser: [flag] } });

  expect(screen.getByText(title)).toBeTruthy();
  expect(screen.getByText(description)).toBeTruthy();
  // Matches a text that is nothing but a dollar amount, which here is the gift card's. Without one
  // the query gives null, and the chain ends in undefined.
  expect(screen.queryByText(/^\$\d+$/)?.props.children).toBe(gift);
});
