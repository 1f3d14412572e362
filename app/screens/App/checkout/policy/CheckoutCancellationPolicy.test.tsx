/*
 * Renders the checkout's cancellation policy inside a listing and checks which terms a guest
 * reads: a refund deadline, free cancelling with a pass, or the terms of a pass bought along with
 * the booking. The clock is fixed, and the server's answer about the pass is always full coverage.
 * The component reads the same stores that the tests write to, so a test selects its pass before
 * the render and makes later changes inside act.
 */
import { renderInListing } from '@testing/renderInListing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { userStore } from '@/core/stores/userStore';
import type { CheckoutPass } from '@/domain/bookings/checkoutRecords';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { simulator } from '@/platform/simulator';
import {
  CheckoutCancellationPolicy,
  type CheckoutCancellationPolicyProps,
} from './CheckoutCancellationPolicy';

/**
 * Noon in Los Angeles, nine days before the visit, so the deadline is still ahead.
 */
const NOW = new Date('2027-06-21T19:00:00Z');
/**
 * Times are decimal hours, so 13.5 is 1:30 PM. With a policy of 48 hours the deadline falls on
 * June 28 at 1:30 PM.
 */
const visit = { selectedDate: '2027-06-30', startTime: 13.5, endTime: 16, adults: 2 };

/**
 * A booking that costs nothing and whose amounts have loaded. The cases below each change what
 * they are about.
 */
const FREE = {
  hasAmounts: true,
  guestTotal: 0,
  serviceFee: 0,
  creditPricing: undefined,
  klarnaCancellationFee: undefined,
};
const paid = { ...FREE, guestTotal: 132, serviceFee: 12 };

/**
 * Nothing is drawn until the context has a listing. The listing and the policy come after the
 * spread, so a test can't replace them through its props.
 */
function Policy(props: Partial<CheckoutCancellationPolicyProps>) {
  const { listing } = ListingDetailContext.useListingDetailContext();
  if (!listing?.id) return null;
  return (
    <CheckoutCancellationPolicy
      isSpecialOffer={false}
      pricingSummary={FREE}
      {...props}
      listing={listing}
      policy={{ __typename: 'CancellationPolicy', id: '1', title: 'Very Chill', hours: 48 }}
    />
  );
}

const covered = { __typename: 'GetGuestPassPricingResponse', pricingStatus: 'FullyCovered' };

/**
 * The visit is stored before the render, and the heading is awaited after it. Without that wait, a
 * check that some text is absent could pass merely because nothing had been drawn yet.
 */
async function show(props?: Partial<CheckoutCancellationPolicyProps>) {
  checkoutStore.getState().updateBookingConfig(visit);
  await renderInListing(<Policy {...props} />, {
    as: 'guest',
    now: () => NOW,
    answers: { guestPassPricing: covered },
  });
  await screen.findByText('Cancellation policy');
}

// Microtasks and nextTick stay real, so that promises can still settle while the clock stands
// still.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] }));
// The time zone is put back as well, or the device of the next test would still be in Toronto.
afterEach(() => {
  jest.useRealTimers();
  simulator.set({ timeZone: undefined });
});

test("the deadline stands out, and the host's policy shows for a moment", async () => {
  // The device is three hours ahead of the listing. The deadline must be in the listing's time,
  // 1:30 PM and not 4:30 PM, and must name the city.
  simulator.set({ timeZone: 'America/Toronto' });
  await show({ pricingSummary: { ...paid, klarnaCancellationFee: 2.5 } });
  expect(screen.getByText(/^Get a full refund/)).toHaveTextContent(
    'Get a full refund if you cancel before 1:30 PM on June 28, 2027, Los Angeles time.',
  );
  expect(screen.getByText('1:30 PM on June 28, 2027, Los Angeles time')).toBeOnTheScreen();
  // The fee of 2.5 is in the summary from the start, and the terms are read again once Klarna is
  // chosen.
  act(() => checkoutStore.getState().setIsUsingKlarna(true));
  expect(screen.getByText(/excluding Klarna's \$2\.50 transaction fee/)).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'About the cancellation policy' }));
  expect(screen.getByText(/Lenient cancellation policy/)).toBeOnTheScreen();
  // Two separate acts, so that whatever the first one sets going through a render is in place
  // before the second moves the clock on. The policy is gone after 2.5 seconds.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.queryByText(/Lenient cancellation policy/)).toBeNull();
});

test('a booking that a pass covers, with a pass that is bought, has its own terms', async () => {
  checkoutStore.getState().setSelectedPass({ id: '31' } as CheckoutPass);
  await show({
    upsellConfig: { isUpsell: true, pricing: { monthlyPriceWithFees: 200, discount: 25 } },
    amountPaidNow: 117.5,
  });
  expect(screen.queryByText(/^Get a full refund/)).toBeNull();
  expect(screen.getByText('Cancel and reschedule anytime')).toBeOnTheScreen();
  expect(
    screen.getByText(
      'Cancel your Pass before it starts on July 1, 2027 to only get charged the $32.50 you saved today.',
    ),
  ).toBeOnTheScreen();
  // The discount is a percentage: 200 less 25% is 150 a month. With 117.50 paid now, 150 - 117.50
  // gives the $32.50 named above.
  expect(screen.getByText(/renew monthly at \$150\/mo/)).toBeOnTheScreen();
});

// The two flags say whether "anytime" replaces the deadline, and whether the line about $0 fees
// shows. Paying 15 for an extra or with credits brings the deadline back but keeps that line,
// while amounts that did not load, or a service fee of 12, take it away.
test.each([
  ['nothing is paid', FREE, true, true],
  ['an extra is paid that the pass does not bring', { ...FREE, guestTotal: 15 }, false, true],
  ['credits pay', { ...FREE, creditPricing: { amount: 15 } }, false, true],
  ['the price did not load', { ...FREE, hasAmounts: false }, false, false],
  ['the membership ends before the visit', paid, false, false],
])('a member with a pass, when %s', async (_, pricingSummary, isAnytime, isFreeOfFees) => {
  checkoutStore.getState().setSelectedPass({ id: '31' } as CheckoutPass);
  await show({ pricingSummary: pricingSummary as CheckoutCancellationPolicyProps['pricingSummary'] });
  // The user becomes a premium member after the render, so the terms must follow the store. A
  // missing user stays missing.
  act(() => userStore.setState(({ user }) => ({ user: user && { ...user, premium_state: 'ACTIVE' } })));
  expect(!!screen.queryByText('Cancel and reschedule anytime')).toBe(isAnytime);
  expect(!!screen.queryByText(/^Get a full refund/)).toBe(!isAnytime);
  expect(!!screen.queryByText('$0 cancellation fees!')).toBe(isFreeOfFees);
  // The state is still active here, so the type alone takes the line away. In the last two cases
  // it was already absent.
  act(() => userStore.getState().updateUser({ premium_type: 'NIVLO' }));
  expect(screen.queryByText('$0 cancellation fees!')).toBeNull();
});
