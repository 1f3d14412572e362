import { presets, Text } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, type SheetHandle } from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { TIC_OPTIONS } from '@/core/constants';
import { PassType } from '@/core/enums/passes';
import { getCheckoutId } from '@/core/session/storedValues';
import { useUserStore } from '@/core/stores/userStore';
import { usePaymentMethodChange } from '@/domain/booking-submission/usePaymentMethodChange';
import { checkoutStore, useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import { CreditsCard } from '@/domain/payments/options/CreditsCard';
import { PaymentMethodCard } from '@/domain/payments/options/PaymentMethodCard';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';
import { haptics } from '@/platform/haptics';
import { ErrorLine } from './ErrorLine';
import { PayWithKlarna } from './PayWithKlarna';
import { CheckoutMembershipCard } from './passes/CheckoutMembershipCard';
import { CheckoutPassCard } from './passes/CheckoutPassCard';
import { UpsellMembershipCheckoutCard } from './passes/UpsellMembershipCheckoutCard';
import { CheckoutPromoCodeSheet } from './promo-code/CheckoutPromoCodeSheet';
import { PromoCodeLine } from './promo-code/PromoCodeLine';
import { takesCardsOnly } from './takesCardsOnly';
import { useCheckoutPaymentMethod } from './useCheckoutPaymentMethod';
import { useKlarnaOffer } from './useKlarnaOffer';

export type CheckoutPaymentInfoProps = {
  listing: BookedListing;
  /** The guest's own, for this listing. */
  availablePass?: GuestPass;
  pricingSummary?: PricingSummaryResult;
  bookingId?: string | number;
  upsellPassInfo?: UpsellPassInfo;
  isPaidPartnership: boolean;
};

const EITHER_OR = 'You cannot apply both credits and promo codes';

/** How the booking is paid. Every choice goes into the checkout store. */
export function CheckoutPaymentInfo(props: CheckoutPaymentInfoProps) {
  const { listing, availablePass, pricingSummary, bookingId, upsellPassInfo, isPaidPartnership } = props;
  const { searchId } = useSearchAnalytics();
  const balance = useUserStore((state) => state.user?.credit_balance ?? 0);
  // No code takes anything off a price that the host has made for this guest.
  const takesCodes = useCheckoutStore((state) => !state.customPrice);
  const applyCredits = useCheckoutStore((state) => state.applyCredits);
  const [message, setMessage] = useState('');
  const promoSheet = useRef<SheetHandle>(null);

  const isBuyingPass = !!upsellPassInfo;
  const isWalletRefused = takesCardsOnly(isBuyingPass, pricingSummary);
  const method = useCheckoutPaymentMethod({ isWalletRefused });
  const changePaymentMethod = usePaymentMethodChange(listing.id, { showAppleGooglePay: !isWalletRefused });
  const hasKlarna = useKlarnaOffer({
    pricingSummary,
    countryCode: listing.country_code,
    isBuyingPass,
    isPaidPartnership,
  });

  const withTap = (action: () => void) => () => {
    haptics.trigger('impactLight', TIC_OPTIONS);
    action();
  };

  function toggleCredits() {
    const { promoCode, applyCredits, setApplyCredits } = checkoutStore.getState();
    if (promoCode?.id) return setMessage(EITHER_OR);
    setMessage('');
    setApplyCredits(!applyCredits);
  }

  async function addPromoCode() {
    if (checkoutStore.getState().applyCredits) return setMessage(EITHER_OR);
    promoSheet.current?.present();
    const checkoutId = (await getCheckoutId()) ?? '';
    SegmentService.client?.userPressedAddPromoCode({
      checkoutId,
      listingId: listing.id,
      searchId: searchId.current,
    });
  }

  function removePromoCode() {
    setMessage('');
    checkoutStore.getState().setPromoCode(undefined);
  }

  function togglePass() {
    setMessage('');
    const { selectedPass, setSelectedPass } = checkoutStore.getState();
    setSelectedPass(selectedPass ? undefined : availablePass);
  }

  const OwnPassCard =
    availablePass?.pass.type === PassType.FIXED_HOURS ? CheckoutMembershipCard : CheckoutPassCard;

  return (
    <View style={styles.section}>
      <Text role="heading" preset="title-4" weight="bold">
        Pay with
      </Text>
      <PaymentMethodCard method={method} onPress={withTap(() => void changePaymentMethod())} />
      {!isPaidPartnership && (
        <>
          {availablePass && (
            <OwnPassCard
              availablePass={availablePass}
              listingTimezone={listing.time_zone}
              onToggle={togglePass}
            />
          )}
          {balance > 0 && (
            <CreditsCard
              balance={balance}
              isApplied={applyCredits}
              countryCode={listing.country_code}
              onPress={withTap(toggleCredits)}
            />
          )}
          {upsellPassInfo && <UpsellMembershipCheckoutCard upsellPassInfo={upsellPassInfo} />}
          {hasKlarna && (
            <PayWithKlarna listing={listing} pricingSummary={pricingSummary} bookingId={bookingId} />
          )}
          <View style={styles.promo}>
            {/* Above the link: what is below it may lie behind the footer. */}
            {!!message && (
              <View style={styles.message}>
                <ErrorLine message={message} />
              </View>
            )}
            {takesCodes && (
              <PromoCodeLine onAdd={withTap(() => void addPromoCode())} onRemove={withTap(removePromoCode)} />
            )}
          </View>
          <CheckoutPromoCodeSheet
            forwardRef={promoSheet}
            listingId={listing.id}
            dismissModal={() => promoSheet.current?.dismiss()}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[4],
    paddingBottom: presets[3],
  },
  promo: { marginTop: presets[2] },
  message: { marginTop: presets[2] },
});
