import { presets, Text, Touchable } from 'korvane';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, type SheetHandle } from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { TIC_OPTIONS } from '@/core/constants';
import { PassType } from '@/core/enums/passes';
import { getCheckoutId } from '@/core/session/storedValues';
import { useUserStore } from '@/core/stores/userStore';
import { usePaymentMethodChange } from '@/domain/booking-submission/usePaymentMethodChange';
import { useCheckoutStore, useOwnCheckout } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import { isStillSaved } from '@/domain/payments/cards/isStillSaved';
import { usePaymentMethods } from '@/domain/payments/cards/usePaymentMethods';
import { CreditsCard } from '@/domain/payments/options/CreditsCard';
import { PaymentMethodCard } from '@/domain/payments/options/PaymentMethodCard';
import { GOOGLE_PAY_ID, isWallet } from '@/domain/payments/pseudoSources';
import { isValidKlarnaCountry } from '@/domain/payments/wallets/isValidKlarnaCountry';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';
import { haptics } from '@/platform/haptics';
import { CheckoutPromoCodeSheet } from './CheckoutPromoCodeSheet';
import { ErrorLine } from './ErrorLine';
import { PayWithKlarna } from './PayWithKlarna';
import { CheckoutMembershipCard } from './passes/CheckoutMembershipCard';
import { CheckoutPassCard } from './passes/CheckoutPassCard';
import { PassUnknown } from './passes/PassUnknown';
import { UpsellMembershipCheckoutCard } from './passes/UpsellMembershipCheckoutCard';
import { takesCardsOnly } from './takesCardsOnly';

export type CheckoutPaymentInfoProps = {
  listing: BookedListing;
  /** The guest's own, for this listing. Null for none, undefined where it is not known. */
  availablePass: GuestPass | null | undefined;
  retryPass(): Promise<void>;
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
  const checkout = useOwnCheckout();
  // No code takes anything off a price that the host has made for this guest.
  const takesCodes = useCheckoutStore((state) => !state.customPrice);
  const applyCredits = useCheckoutStore((state) => state.applyCredits);
  const [message, setMessage] = useState('');
  const promoSheet = useRef<SheetHandle>(null);

  const isBuyingPass = !!upsellPassInfo;
  const isWalletRefused = takesCardsOnly(isBuyingPass, pricingSummary);
  // A choice holds until it is certain that it can't pay: a price may be on its way that leaves the pass out.
  const isPriceKnown = !pricingSummary?.loading && !pricingSummary?.hasFailed;
  const method = useCheckoutPaymentMethod({ isWalletRefused: isWalletRefused && isPriceKnown });
  const changePaymentMethod = usePaymentMethodChange(listing.id, { showAppleGooglePay: !isWalletRefused });
  const hasKlarna = useKlarnaOffer({
    pricingSummary,
    countryCode: listing.country_code,
    isBuyingPass,
    isPaidPartnership,
    isPriceKnown,
  });

  const withTap = (action: () => void) => () => {
    haptics.trigger('impactLight', TIC_OPTIONS);
    action();
  };

  function toggleCredits() {
    const { promoCode, applyCredits, setApplyCredits } = checkout.getState();
    if (promoCode?.id) return setMessage(EITHER_OR);
    setMessage('');
    setApplyCredits(!applyCredits);
  }

  async function addPromoCode() {
    const { applyCredits, setApplyCredits } = checkout.getState();
    if (applyCredits && balance > 0) return setMessage(EITHER_OR);
    // Credits that are spent by now have no row in which they could be turned off.
    setApplyCredits(false);
    setMessage('');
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
    checkout.getState().setPromoCode(undefined);
  }

  function togglePass() {
    setMessage('');
    const { selectedPass, setSelectedPass, setWithoutPass } = checkout.getState();
    setSelectedPass(selectedPass ? undefined : (availablePass ?? undefined));
    setWithoutPass(!!selectedPass);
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
          {availablePass === undefined && <PassUnknown onRetry={props.retryPass} />}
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

/**
 * What the booking is paid with: at first the default card, then what the guest chose last, as long as that can still
 * pay. The choice also holds when they go a step back and on again.
 */
function useCheckoutPaymentMethod({ isWalletRefused }: { isWalletRefused: boolean }) {
  const method = useCheckoutStore((state) => state.paymentMethod);
  const { paymentMethods, defaultPaymentMethod, googlePaySupported } = usePaymentMethods();
  const checkout = useOwnCheckout();
  const { setPaymentMethod } = checkout.getState();

  const begin = useEffectEvent(() => setPaymentMethod(defaultPaymentMethod));

  // The cards may arrive after the checkout.
  const hasCards = paymentMethods.length > 0;
  const fillIn = useEffectEvent(() => {
    if (!checkout.getState().paymentMethod) begin();
  });
  useLayoutEffect(() => {
    if (hasCards) fillIn();
  }, [hasCards]);

  const isRefused = isWallet(method) && isWalletRefused;
  const canPay =
    !method ||
    (isWallet(method)
      ? method.id === GOOGLE_PAY_ID && googlePaySupported !== false
      : isStillSaved(method, paymentMethods));
  useEffect(() => {
    // The guest has chosen against the cards, so none of them replaces the refused wallet.
    if (isRefused) setPaymentMethod(undefined);
    else if (!canPay) begin();
  }, [isRefused, canPay, setPaymentMethod]);

  return method;
}

type KlarnaOptions = {
  pricingSummary?: Pick<PricingSummaryResult, 'isPriced' | 'klarnaEligible'>;
  countryCode?: string | null;
  isBuyingPass: boolean;
  isPaidPartnership: boolean;
  isPriceKnown: boolean;
};

/**
 * Whether the booking can be paid with Klarna. Where it can't, the guest's choice of it ends: without the row they
 * could not take it back, and would still pay with it.
 */
function useKlarnaOffer({
  pricingSummary,
  countryCode,
  isBuyingPass,
  isPaidPartnership,
  isPriceKnown,
}: KlarnaOptions) {
  const isUsingKlarna = useCheckoutStore((state) => !!state.isUsingKlarna);
  const setIsUsingKlarna = useCheckoutStore((state) => state.setIsUsingKlarna);

  // The last answer holds while a new price loads, as it does whenever Klarna is chosen. Before the first one, the
  // choice itself tells that Klarna was on offer.
  const [isEligible, setIsEligible] = useState(isUsingKlarna);
  const answer = pricingSummary?.isPriced ? !!pricingSummary.klarnaEligible : isEligible;
  if (answer !== isEligible) setIsEligible(answer);

  const isOffered = answer && !isBuyingPass && !isPaidPartnership && isValidKlarnaCountry(countryCode);
  const mustEnd = !isOffered && isUsingKlarna && isPriceKnown;
  useEffect(() => {
    if (mustEnd) setIsUsingKlarna(false);
  }, [mustEnd, setIsUsingKlarna]);

  return isOffered;
}

type PromoCodeLineProps = { onAdd(): void; onRemove(): void };

/** The code that the booking has, or the way to one. */
function PromoCodeLine({ onAdd, onRemove }: PromoCodeLineProps) {
  const promoCode = useCheckoutStore((state) => state.promoCode);
  if (!promoCode?.id) return <TextLink text="Add Promo Code?" onPress={onAdd} />;

  return (
    <View style={styles.line}>
      <Text preset="subheadline" weight="semibold" style={styles.name}>
        {promoCode.name.toUpperCase()} applied!
      </Text>
      <TextLink text="Remove" accessibilityLabel="Remove promo code" onPress={onRemove} />
    </View>
  );
}

type TextLinkProps = { text: string; accessibilityLabel?: string; onPress(): void };

function TextLink({ text, accessibilityLabel, onPress }: TextLinkProps) {
  return (
    <Touchable aria-label={accessibilityLabel} onPress={onPress} style={styles.target}>
      <Text preset="subheadline" weight="semibold" style={styles.text}>
        {text}
      </Text>
    </Touchable>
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
  line: { flexDirection: 'row', alignItems: 'center', columnGap: presets[2] },
  name: { flexShrink: 1 },
  target: { minHeight: 44, alignSelf: 'flex-start', justifyContent: 'center' },
  text: { textDecorationLine: 'underline' },
});
