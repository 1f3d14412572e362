/*
 * Draws the cancellation section of the checkout from the user store, the checkout store and the
 * price. CheckoutCancellationPolicy works out whether the guest has a waived fee and whether a
 * pass covers the booking, and these flags decide which rows appear. The policy's sentence goes to
 * RefundRow, which puts its deadline in bold, and PassTerms follows when a pass is sold along.
 * PolicyRow lays out the text of them all. Nothing here changes a store, so the section follows
 * whatever the other parts of the checkout choose.
 */
import { colors, presets, radius, Text, type TextProps } from 'korvane';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  horizontalSpacing,
  type IconName,
  LagunexSvg,
  Popover,
  type PopoverHandle,
  SkeletonLoader,
} from '@/components';
import { convertNumberToTimeString } from '@/components/utils/time/clockTimes';
import { dayAfter } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { PassPricingStatus } from '@/core/enums/passes';
import { Localization } from '@/core/localization/Localization';
import { useUserStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import {
  CANCEL_ANYTIME,
  useCancellationPolicyDescription,
} from '@/domain/bookings/useCancellationPolicyDescription';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { getDiscountedPrice } from '@/domain/passes/prices/getDiscountedPrice';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';
import { useCheckoutPassPricing } from '@/screens/App/checkout/payment/passes/useCheckoutPassPricing';
import { CancellationText } from './CancellationText';
import { CheckoutCancellationPolicyInfo } from './CheckoutCancellationPolicyInfo';

export type CheckoutCancellationPolicyProps = {
  /**
   * Gives the time zone, the country and the type. Its own cancellation_policy is not read here,
   * because the booking's policy comes in separately.
   */
  listing: BookedListing;
  /** The booking's. Undefined until it is known. */
  policy?: BookedListing['cancellation_policy'];
  /** Its host has to accept it. */
  isRequest?: boolean;
  /**
   * Changes just the row about rescheduling, where it wins over a pass that covers the booking.
   */
  isSpecialOffer: boolean;
  /** What the booking costs, as far as it is known. */
  pricingSummary: Pick<
    PricingSummaryResult,
    'hasAmounts' | 'guestTotal' | 'serviceFee' | 'creditPricing' | 'klarnaCancellationFee'
  >;
  /** The pass that is sold with the booking. */
  upsellConfig?: { isUpsell: boolean; pricing?: Pick<ListingPass, 'discount' | 'monthlyPriceWithFees'> };
  /**
   * Counts only towards the terms of a pass sold along, where it is taken off the pass price. Left
   * out, it counts as 0.
   */
  amountPaidNow?: number;
};

/** What a guest gets back, and until when. */
export function CheckoutCancellationPolicy(props: CheckoutCancellationPolicyProps) {
  const { listing, policy, isSpecialOffer, pricingSummary: price, upsellConfig, amountPaidNow } = props;
  // Not enough by itself: until the amounts are known, the guest still gets the row about credits
  // instead of the $0 one.
  const paysNoFee = useUserStore((state) => state.userPaysNoFeeAt(listing.listingType.name));
  // A membership may end before the visit. Where the fee is paid, it comes back in credits.
  const isPremium = paysNoFee && price.hasAmounts && price.serviceFee === 0;
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  // Decides below whether the Klarna fee reaches the policy's sentence. With another way to pay,
  // the fee is withheld even if the summary has one.
  const isUsingKlarna = useCheckoutStore((state) => state.isUsingKlarna);
  const guestPassId = useCheckoutStore((state) => state.selectedPass?.id);
  const { coverage } = useCheckoutPassPricing(guestPassId, listing.time_zone);
  // Whoever cancels late loses what the booking took, and with it the hours of the pass.
  const isFree = price.hasAmounts && price.guestTotal === 0 && !price.creditPricing?.amount;
  // Full coverage alone does not do. With a total of 0 that was reached by using 15 in credits,
  // isFree is false, and the refund row stays because there is something to lose.
  const isCovered = !!guestPassId && coverage?.status === PassPricingStatus.FullyCovered && isFree;

  const { selectedDate, startTime } = bookingConfig;
  const { checkoutDescription } = useCancellationPolicyDescription(
    policy,
    listing.country_code,
    {
      date: selectedDate,
      time: convertNumberToTimeString(startTime),
      timezone: listing.time_zone,
      status: props.isRequest ? BookingStatuses.Pending : undefined,
    },
    isUsingKlarna ? price.klarnaCancellationFee : undefined,
  );

  // An undefined policy shows the skeleton, while another empty value goes on to RefundRow, which
  // then leaves out the popover. A covered booking shows neither of the two.
  return (
    <View style={styles.section}>
      <Text role="heading" preset="title-4" weight="bold">
        Cancellation policy
      </Text>
      {isPremium && (
        <PolicyRow icon="DuckCardStraight" weight="bold">
          $0 cancellation fees!
        </PolicyRow>
      )}
      {!isCovered &&
        (policy === undefined ? (
          <SkeletonLoader height={REFUND_HEIGHT} style={styles.unknown} />
        ) : (
          <RefundRow sentence={checkoutDescription} cancellationPolicy={policy} isPremium={isPremium} />
        ))}
      {!isPremium && <PolicyRow>Lagunex service fees are always refundable in credits</PolicyRow>}
      <PolicyRow>{describeChanges(isSpecialOffer, isCovered)}</PolicyRow>
      {upsellConfig?.isUpsell && upsellConfig.pricing && selectedDate && (
        <PassTerms
          pricing={upsellConfig.pricing}
          countryCode={listing.country_code}
          bookingDate={selectedDate}
          amountPaidNow={amountPaidNow}
        />
      )}
    </View>
  );
}

/**
 * The order of the checks matters: an offer that a pass covers still sends the guest to the host.
 */
function describeChanges(isSpecialOffer: boolean, isCovered: boolean) {
  if (isSpecialOffer) return 'If you need to make changes to your reservation, please contact your host';
  return isCovered ? CANCEL_ANYTIME : 'Reschedule anytime with your host for free!';
}

// Of two lines, which it takes on most phones.
const REFUND_HEIGHT = 42;

type RefundRowProps = {
  sentence: string;
  cancellationPolicy: BookedListing['cancellation_policy'];
  isPremium: boolean;
};

/**
 * Passed to both toggle and show, so a press on the text and one on the icon ask for the same 2
 * seconds.
 */
const SHOWN_MS = 2000;
/**
 * Cuts at the first "before" and at the next period. "Full refund before July 4. None after."
 * becomes "Full refund before", " July 4" and ". None after.", so a deadline must not contain a
 * period itself.
 */
const DEADLINE = /^(.*?before)([^.]*)(.*)$/;

/** Until when the booking can be cancelled, with the host's policy a press away. */
function RefundRow({ sentence, cancellationPolicy, isPremium }: RefundRowProps) {
  const popover = useRef<PopoverHandle>(null);
  const { width } = useWindowDimensions();
  // Without a match the list is empty: lead falls back to the whole sentence, and nothing is bold.
  const [, lead = sentence, deadline, end] = DEADLINE.exec(sentence) ?? [];
  const words = (
    <>
      {lead}
      {!!deadline && (
        <Text preset="subheadline" weight="semibold">
          {deadline}
        </Text>
      )}
      {end}
    </>
  );
  // Stands after the hooks, since React needs the same hooks in the same order when a policy comes
  // or goes.
  if (!cancellationPolicy) return <PolicyRow>{words}</PolicyRow>;

  // The text toggles the popover, so a second press can close it, while the icon just shows it. On
  // a window 400 wide the popover gets 320.
  return (
    <Popover
      ref={popover}
      width={width * 0.8}
      content={<CancellationText cancellationPolicy={cancellationPolicy} isPremium={isPremium} />}
    >
      <PolicyRow
        onPress={() => popover.current?.toggle(SHOWN_MS)}
        control={<CheckoutCancellationPolicyInfo flashPopable={() => popover.current?.show(SHOWN_MS)} />}
      >
        {words}
      </PolicyRow>
    </Popover>
  );
}

type PassTermsProps = {
  pricing: Pick<ListingPass, 'discount' | 'monthlyPriceWithFees'>;
  countryCode?: string | null;
  /** yyyy-MM-dd */
  bookingDate: string;
  amountPaidNow?: number;
};

/** How the pass that is bought with the booking can be cancelled. */
function PassTerms({ pricing, countryCode, bookingDate, amountPaidNow = 0 }: PassTermsProps) {
  const { formatCurrency } = Localization(countryCode);
  // A missing price or discount counts as 0, so the rows can be written without either.
  const price = getDiscountedPrice(pricing.monthlyPriceWithFees ?? 0, pricing.discount ?? 0);
  // The pass starts on the day after the visit: a booking on 2024-07-03 names July 4, 2024.
  const start = writeDay(dayAfter(bookingDate, 1), 'July 4, 2024');

  // With a pass at 49 after its discount and 20 paid now, the first row names 29 and the second
  // 49.
  return (
    <>
      <PolicyRow>
        Cancel your Pass before it starts on {start} to only get charged the{' '}
        {formatCurrency(price - amountPaidNow)} you saved today.
      </PolicyRow>
      <PolicyRow>
        After your Pass has started it will renew monthly at {formatCurrency(price)}/mo. You may cancel at
        anytime.
      </PolicyRow>
    </>
  );
}

type PolicyRowProps = {
  icon?: IconName;
  weight?: TextProps['weight'];
  /** Beside the text, at the right. */
  control?: ReactNode;
  /**
   * Sits on the text, not on the whole row, so the icon at the left does not react and the control
   * keeps its own press.
   */
  onPress?(): void;
  children: ReactNode;
};

function PolicyRow({ icon = 'Check', weight = 'regular', control, onPress, children }: PolicyRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <LagunexSvg icon={icon} width={20} height={20} color={colors['icon-secondary']} />
      </View>
      <Text preset="subheadline" weight={weight} onPress={onPress} style={styles.text}>
        {children}
      </Text>
      {control}
    </View>
  );
}

/**
 * The fixed icon column lines up the texts of all rows, and flex on the text pushes a control to
 * the right edge.
 */
const styles = StyleSheet.create({
  section: {
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[4],
  },
  row: { flexDirection: 'row', gap: presets[2] },
  icon: { width: 24, alignItems: 'center' },
  text: { flex: 1 },
  unknown: { borderRadius: radius.sm },
});
