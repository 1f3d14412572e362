/*
 * Shows the payment cards of the checkout: the guest's own pass, an offer of a membership, and the
 * ways to pay. Three fixed coverage results drive the pass cards. Membership and Pass have a
 * coverage put into words by describeMembership and describePass, keep the tick in local state and
 * hand both to OwnPassCard. They compare coverages by identity, so a caller must pass these
 * constants themselves and not copies.
 */
import { useState } from 'react';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { GuestPassPricingAvailableTimeStatus as Span } from '@/core/enums/passes';
import type { PassCoverage } from '@/domain/passes/booking/useGuestPassPricing';
import { CreditsCard } from '@/domain/payments/options/CreditsCard';
import { PaymentMethodCard } from '@/domain/payments/options/PaymentMethodCard';
import { describeMembership } from '@/screens/App/checkout/payment/passes/describeMembership';
import { describePass } from '@/screens/App/checkout/payment/passes/describePass';
import { OwnPassCard } from '@/screens/App/checkout/payment/passes/OwnPassCard';
import { UpsellMembershipCheckoutCard } from '@/screens/App/checkout/payment/passes/UpsellMembershipCheckoutCard';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

/**
 * The base that the other two coverages spread and then override. The booking takes 120 minutes,
 * so a guest with 2 hours left has just enough, and one with 4 keeps 2.
 */
const COVERED: PassCoverage = {
  status: 'FullyCovered',
  alreadyUsed: false,
  availableTimeStatus: Span.FULLY_COVERED,
  guestPassDateStatus: Span.FULLY_COVERED,
  isGuestsCovered: true,
  isDayCovered: true,
  isUnderDurationLimit: true,
  includedMinutes: 120,
  bookingMinutes: 120,
  excludedPaidPremiumAmenityIds: [],
  includedPaidPremiumAmenityIds: [],
  hostPass: undefined,
  isOverMaxBookings: false,
};
const PARTLY: PassCoverage = {
  ...COVERED,
  status: 'PartiallyCovered',
  isUnderDurationLimit: false,
  excludedPaidPremiumAmenityIds: ['1'],
};
const NOT_COVERED: PassCoverage = {
  ...COVERED,
  status: 'NotCovered',
  alreadyUsed: true,
  isDayCovered: false,
  isOverMaxBookings: true,
};

export const checkoutPayment: Exhibit[] = [
  {
    name: 'OwnPassCard',
    from: '@/screens/App/checkout/payment/passes/',
    use: "The guest's pass at the checkout: as CheckoutMembershipCard for monthly hours, else as CheckoutPassCard.",
    Demo: () => (
      <>
        <Specimen caption="hours: enough, the last ones, none, used that day">
          <Membership hoursLeft={4} coverage={COVERED} />
          <Membership hoursLeft={2} coverage={PARTLY} />
          <Membership hoursLeft={0} coverage={COVERED} />
          <Membership hoursLeft={4} coverage={NOT_COVERED} />
        </Specimen>
        <Specimen caption="other passes: covering all, a part, nothing">
          <Pass coverage={COVERED} loading />
          <Pass coverage={PARTLY} />
          <Pass coverage={NOT_COVERED} />
        </Specimen>
        <Specimen caption="UpsellMembershipCheckoutCard">
          <UpsellMembershipCheckoutCard upsellPassInfo={{ passPricing: { hoursPerMonth: 8 } }} />
        </Specimen>
      </>
    ),
  },
  {
    name: 'OptionCard',
    from: '@/domain/payments/options/OptionCard',
    use: 'One way to pay, or to pay less, as PaymentMethodCard and CreditsCard.',
    Demo: () => (
      <>
        <PaymentMethodCard onPress={() => {}} />
        <PaymentMethodCard method={{ id: 'card', brand: 'Visa', last4: '4242' }} onPress={() => {}} />
        <PaymentMethodCard method={{ id: 'google-pay' }} onPress={() => {}} />
        <CreditsCard isApplied balance={25} countryCode="US" onPress={() => {}} />
      </>
    ),
  },
];

/**
 * The hoursLeft given here replaces the 4 in PASS, so one coverage can be shown with different
 * balances: 0 hours with COVERED leaves the empty balance as the sole obstacle.
 */
function Membership({ hoursLeft, coverage }: { hoursLeft: number; coverage: PassCoverage }) {
  const [isApplied, setIsApplied] = useState(false);
  // canUse is split off because it decides the tick and the handler below, while the remaining
  // fields go to the card as props.
  const { canUse, ...words } = describeMembership({
    guestPass: { ...PASS, hoursLeft },
    isApplied,
    hasPaidAmenities: coverage === PARTLY,
    coverage,
    listingTimezone: DEVICE_ZONE,
  });
  // When canUse is false, both the tick and the handler are undefined, so isApplied cannot change
  // from its initial false.
  return (
    <OwnPassCard
      {...words}
      isTicked={canUse ? isApplied : undefined}
      onPress={canUse ? () => setIsApplied(!isApplied) : undefined}
    />
  );
}

/**
 * Stands below the exhibits that depend on it, which works because it is read only when a card
 * renders, after the module has loaded.
 */
const PASS = { end: '2031-07-04T12:00:00Z', hoursLeft: 4, pass: { maxActiveBookings: 3, maxGuests: 6 } };

function Pass({ coverage, loading }: { coverage: PassCoverage; loading?: boolean }) {
  // The initial value counts on the first render only. The uncovered pass starts ticked and has no
  // handler, so it stays ticked; the other two start unticked and flip on a press.
  const [isApplied, setIsApplied] = useState(coverage === NOT_COVERED);
  const isCovered = coverage !== NOT_COVERED;
  return (
    <OwnPassCard
      title="Use Weekday Pass"
      rows={describePass(PASS, isApplied, coverage, DEVICE_ZONE)}
      isGray={!isCovered}
      loading={loading}
      isTicked={isApplied}
      onPress={isCovered ? () => setIsApplied(!isApplied) : undefined}
    />
  );
}
