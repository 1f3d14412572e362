import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { convertNumberToTimeString } from '@/components/utils/time/clockTimes';
import { PassPricingStatus } from '@/core/enums/passes';
import { useUserStore } from '@/core/stores/userStore';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { useCancellationPolicyDescription } from '@/domain/bookings/useCancellationPolicyDescription';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { useCheckoutPassPricing } from '@/screens/App/checkout/payment/passes/useCheckoutPassPricing';
import { PassTerms } from './PassTerms';
import { PolicyRow } from './PolicyRow';
import { RefundRow } from './RefundRow';

export type CheckoutCancellationPolicyProps = {
  listing: BookedListing;
  isSpecialOffer: boolean;
  klarnaCancellationFee?: number | null;
  /** The pass that is sold with the booking. */
  upsellConfig?: { isUpsell: boolean; pricing?: Pick<ListingPass, 'discount' | 'monthlyPriceWithFees'> };
  amountPaidNow?: number;
};

/** What a guest gets back, and until when. */
export function CheckoutCancellationPolicy(props: CheckoutCancellationPolicyProps) {
  const { listing, isSpecialOffer, klarnaCancellationFee, upsellConfig, amountPaidNow } = props;
  const isPremium = useUserStore((state) => state.userIsLagunexPremiumActive());
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const isUsingKlarna = useCheckoutStore((state) => state.isUsingKlarna);
  const guestPassId = useCheckoutStore((state) => state.selectedPass?.id);
  const { status } = useCheckoutPassPricing(guestPassId, listing.time_zone);
  const isCovered = !!guestPassId && status === PassPricingStatus.FullyCovered;

  const { selectedDate, startTime } = bookingConfig;
  const { checkoutDescription } = useCancellationPolicyDescription(
    listing.cancellation_policy,
    listing.country_code,
    { date: selectedDate, time: convertNumberToTimeString(startTime), timezone: listing.time_zone },
    isUsingKlarna ? klarnaCancellationFee : undefined,
  );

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
      {!isCovered && (
        <RefundRow
          sentence={checkoutDescription}
          cancellationPolicy={listing.cancellation_policy}
          isPremium={isPremium}
        />
      )}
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

function describeChanges(isSpecialOffer: boolean, isCovered: boolean) {
  if (isSpecialOffer) return 'If you need to make changes to your reservation, please contact your host';
  return isCovered ? 'Cancel and reschedule anytime' : 'Reschedule anytime with your host for free!';
}

const styles = StyleSheet.create({
  section: {
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[4],
  },
});
