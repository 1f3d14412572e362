/*
 * Shows how a pass or a trial is offered beside a plain booking: option and plan cards, benefits,
 * the steps of a trial and the headers of a pending booking. A factory makes the demo passes, and
 * getPassUpsellInfo turns the family pass and one price into wording while the module loads.
 * Options and Plans keep their choice in local state. The pending booking lives in the checkout
 * store instead, so its demo fills that store on mount and restores it on unmount.
 */
import { presets } from 'korvane';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Days } from '@/core/enums/availability';
import type { PassType } from '@/core/enums/passes';
import { ListingPoolPassPurchaseSuccessSheet } from '@/domain/booking-entry/ListingPoolPassPurchaseSuccessSheet';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { getPassUpsellInfo } from '@/domain/passes/upsell/getPassUpsellInfo';
import { MembershipBenefit } from '@/domain/passes/upsell/MembershipBenefit';
import { MembershipTrialWorks } from '@/domain/passes/upsell/MembershipTrialWorks';
import { device } from '@/platform/device';
import { BookingOptionCard } from '@/screens/App/booking/options/BookingOptionCard';
import { MembershipBenefitRow } from '@/screens/App/booking/options/MembershipBenefitRow';
import { PassPlanCard } from '@/screens/App/checkout/pass/PassPlanCard';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithSheet } from '@/screens/App/debug/gallery/shelves/kit/sheetContents';
import { CheckoutReservationHeader } from '@/screens/App/passes/pass-checkout/pending-booking/CheckoutReservationHeader';
import { ReservationHeader } from '@/screens/App/passes/pass-checkout/pending-booking/ReservationHeader';

/**
 * The monthly prices follow from the hours: 8 hours give 480 without fees and 528 with them, 16
 * give 960 and 1056. The hourly price of 60 is repeated in the first formula, so both have to
 * change together.
 */
const pass = (id: string, type: PassType, title: string, hoursPerMonth: number): ListingPass => ({
  __typename: 'ListingPassV2',
  id,
  type,
  title,
  hoursPerMonth,
  active: true,
  discount: 40,
  hourlyPrice: 60,
  monthlyPriceNoFees: 60 * hoursPerMonth,
  monthlyPriceWithFees: 66 * hoursPerMonth,
  discountedMonthlyPriceNoFees: null,
  discountedMonthlyPriceWithFees: null,
  enabledForWeekends: true,
  enabledForHolidays: false,
  eligibleDays: Object.values(Days),
  availableTimes: [{ __typename: 'PassTimes', from: '08:00', to: '20:00' }],
  timeType: 'ALL_DAY',
  maxGuestCount: 10,
});
const FAMILY = pass('1', 'FAMILY_AND_FRIENDS', 'Family & Friends', 8);

/**
 * The figures fit 3 hours at the pass's hourly 60: 180 less the 40 percent discount of 72 leaves
 * 108, and a tenth more makes 118.8. They are typed in and not computed, so a new discount or
 * hourly price in the factory has to be carried over by hand.
 */
const price = { guestTotal: 118.8, subtotal: 108, upsellDiscountAmount: 72 };
/**
 * Takes the same pass, price and day as the next call. Only the options differ, so they account
 * for what differs between the two benefit lists.
 */
const atCheckout = getPassUpsellInfo(FAMILY, price, '2031-07-05', { forCheckout: true, countryCode: 'US' });
const { benefits, trialWorks } = getPassUpsellInfo(FAMILY, price, '2031-07-05');

export const passTrials: Exhibit[] = [
  {
    name: 'BookingOptionCard',
    from: '@/screens/App/booking/options/BookingOptionCard',
    use: 'One way to book among several, with its price and its reasons (MembershipBenefitRow).',
    Demo: Options,
  },
  {
    name: 'PassPlanCard',
    from: '@/screens/App/checkout/pass/PassPlanCard',
    use: "One of the host's plans, side by side with the others.",
    Demo: Plans,
  },
  {
    name: 'ReservationHeader',
    from: '@/screens/App/passes/pass-checkout/',
    use: 'The booking under way, with its price if a pass is bought. CheckoutReservationHeader says it at the checkout of the pass.',
    Demo: PendingBookings,
  },
  {
    name: 'MembershipBenefit',
    from: '@/domain/passes/upsell/MembershipBenefit',
    use: 'What a pass brings. getPassUpsellInfo has the words.',
    // The comparison is by identity. Object.entries passes on the same array, so only the first
    // benefit under the checkout caption gets loading as true.
    Demo: () => (
      <>
        {Object.entries({ benefits, 'forCheckout, loading': atCheckout.benefits }).map(([caption, list]) => (
          <Specimen key={caption} caption={caption}>
            <View style={styles.list}>
              {list.map((benefit, index) => (
                <MembershipBenefit
                  key={benefit.title}
                  {...benefit}
                  loading={list === atCheckout.benefits && index === 0}
                />
              ))}
            </View>
          </Specimen>
        ))}
      </>
    ),
  },
  {
    name: 'MembershipTrialWorks',
    from: '@/domain/passes/upsell/MembershipTrialWorks',
    use: 'The way from a trial to a pass, stop by stop.',
    // The first step goes without small and the later ones have it. Icons serve as keys here, so
    // two steps must not share one.
    Demo: () => (
      <View>
        {trialWorks.map((step, index) => (
          <MembershipTrialWorks key={step.icon} {...step} small={index > 0} />
        ))}
      </View>
    ),
  },
  {
    name: 'ListingPoolPassPurchaseSuccessSheet',
    from: '@/domain/booking-entry/ListingPoolPassPurchaseSuccessSheet',
    use: 'Greets a new pass holder. Steps of a booking mount its overlay.',
    Demo: () => (
      <WithSheet label="Pass bought">
        {(sheet) => (
          <ListingPoolPassPurchaseSuccessSheet
            sheetRef={sheet}
            passType="FAMILY_AND_FRIENDS"
            onRedeemFirstSwim={() => {}}
            onClose={() => {}}
          />
        )}
      </WithSheet>
    ),
  },
];

function Options() {
  const [option, setOption] = useState('trial');
  // Props that the three cards share. The name is also the value of the selection, so one card is
  // selected at a time, the trial at first. A prop written after the spread replaces one from
  // here, which is how the last card turns isLoading on.
  const card = (name: string) => ({
    hours: 3,
    isLoading: false,
    isSelected: name === option,
    onSelect: () => setOption(name),
  });
  // The two prices repeat the figures above: 3 hours at 60 make $180, and 40 percent off leaves
  // $108.
  return (
    <View role="radiogroup" style={styles.list}>
      <BookingOptionCard {...card('trial')} title="Book a Vedu Zivu trial" price="$108">
        <MembershipBenefitRow icon="PriceTag" boldText="Save 40% today with a trial" text="Cancel anytime." />
        <MembershipBenefitRow icon="UserThree" boldText="Bring 10 guests free every visit" />
      </BookingOptionCard>
      <BookingOptionCard {...card('single')} title="Single booking" price="$180" />
      <BookingOptionCard {...card('loading')} title="isLoading" isLoading />
    </View>
  );
}

/**
 * The ids must stay distinct, since they are both the React keys and the mark of the chosen plan.
 * Plans starts with '1', the id of FAMILY.
 */
const PLANS = [FAMILY, pass('2', 'VIP_ACCESS', 'VIP', 16), pass('3', 'FIXED_HOURS', '24 hours', 24)];

function Plans() {
  const [chosen, setChosen] = useState('1');
  // A plan is passed twice because the same demo object carries the terms and the price fields.
  return (
    <View role="radiogroup" style={styles.plans}>
      {PLANS.map((plan) => (
        <PassPlanCard
          key={plan.id}
          pass={plan}
          pricing={plan}
          hideFees={false}
          isSelected={plan.id === chosen}
          onSelect={() => setChosen(plan.id)}
        />
      ))}
    </View>
  );
}

/** Reads the booking under way, which stands in the checkout's store. */
function PendingBookings() {
  const checkout = useOwnCheckout();
  const [isReady, setReady] = useState(false);
  // The earlier booking and pricing are read before they are overwritten, and the cleanup writes
  // them back, so a checkout under way gets its own values again. Whatever else changes these two
  // fields while the demo is mounted is lost on leaving.
  useEffect(() => {
    const { bookingConfig, pricing } = checkout.getState();
    checkout.setState({
      bookingConfig: { selectedDate: '2031-07-05', startTime: 13.5, endTime: 16, adults: 3 },
      pricing: { ...pricing, guestTotal: 180 } as typeof pricing,
    });
    setReady(true);
    return () => checkout.setState({ bookingConfig, pricing });
  }, [checkout]);
  // Effects run after the first render, so nothing is drawn until the store has been given the
  // demo booking. Otherwise the headers would first render with its earlier contents.
  if (!isReady) return null;
  const cover = { url: `${device.sandboxOrigin()}/media/listings/pool/3/0.svg`, cover: true };
  const listing = { title: 'Saltwater Garden Pool', country_code: 'US', images: [cover] };
  // Against the guest total of 180, the savings are nothing, a part that leaves 108, and the whole
  // price.
  return (
    <View style={styles.list}>
      {[0, 72, 180].map((potentialSavings) => (
        <Specimen key={potentialSavings} caption={`potentialSavings ${potentialSavings}`}>
          <View style={styles.list}>
            <ReservationHeader listing={listing} potentialSavings={potentialSavings} />
            <CheckoutReservationHeader listing={listing} potentialSavings={potentialSavings} />
          </View>
        </Specimen>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', gap: presets[3] },
  plans: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2] },
});
