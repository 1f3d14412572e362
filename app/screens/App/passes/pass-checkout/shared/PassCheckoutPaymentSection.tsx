/*
 * Shows the chosen payment method and, if there is a balance, the credits that can be applied. The
 * choice itself lives with the parent: this section reads it from props and changes it through the
 * setters. An effect puts the default card in place of a missing or deleted one, while a press
 * leads to the saved cards or to the form for a new one, and either screen hands its card back
 * through a callback.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppNavigation } from '@/components';
import { Type, UserSavedAddPaymentMethodWalletEnteredFrom } from '@/core/analytics/plan/enums';
import { TIC_OPTIONS } from '@/core/constants';
import type { PassType } from '@/core/enums/passes';
import { userStore, useUserStore } from '@/core/stores/userStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { listingPassTitle } from '@/domain/passes/listingPassTitle';
import { mapPassTypeToTracking } from '@/domain/passes/tracking/passAttributes';
import { areCardsMissing } from '@/domain/payments/cards/getUserPaymentMethods';
import { isStillSaved } from '@/domain/payments/cards/isStillSaved';
import { usePaymentMethods } from '@/domain/payments/cards/usePaymentMethods';
import { CreditsCard } from '@/domain/payments/options/CreditsCard';
import { PaymentMethodCard } from '@/domain/payments/options/PaymentMethodCard';
import { isWallet } from '@/domain/payments/pseudoSources';
import { haptics } from '@/platform/haptics';

/**
 * The union ties the credit props together: a checkout that hides credits can't pass them, and one
 * that shows them must pass both the flag and its setter.
 */
type Props = {
  listing: { id: string; country_code?: string | null };
  pass: { id: string; type: PassType } & ({ title?: string | null } | { name?: string | null });
  paymentMethod?: CheckoutPaymentMethod;
  setPaymentMethod(method?: CheckoutPaymentMethod): void;
} & (
  | { hideCredits: true; applyCredits?: undefined; setApplyCredits?: undefined }
  | { hideCredits?: false; applyCredits: boolean; setApplyCredits(flag: boolean): void }
);

/** The card that pays for a pass, which its renewals will go to as well, and the guest's credits. */
export function PassCheckoutPaymentSection(props: Props) {
  const { listing, pass, paymentMethod, setPaymentMethod } = props;
  const navigation = useAppNavigation();
  const balance = useUserStore((state) => state.user?.credit_balance ?? 0);
  const { paymentMethods, defaultPaymentMethod } = usePaymentMethods();

  // A wallet is no saved card, so it counts without being looked up in the list.
  const canPay = !!paymentMethod && (isWallet(paymentMethod) || isStillSaved(paymentMethod, paymentMethods));
  const defaultId = defaultPaymentMethod?.id;
  // Reads the latest default and setter without making them reasons for the effect to run again.
  const fillIn = useEffectEvent(() => setPaymentMethod(defaultPaymentMethod));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the cards may arrive after the checkout
  useEffect(() => {
    // Runs when `canPay` or the default's id changes. If the chosen card is deleted, the default
    // takes its place; with no default the choice is cleared.
    if (!canPay) fillIn();
  }, [canPay, defaultId]);

  const withTap = (action: () => void) => () => {
    haptics.trigger('impactLight', TIC_OPTIONS);
    action();
  };

  function changePaymentMethod() {
    // The choice loads the cards that are missing.
    if (paymentMethod || paymentMethods.length > 0 || areCardsMissing()) {
      navigation.navigate('SavedCards', {
        selectAMethod: true,
        selectedMethod: paymentMethod,
        from: UserSavedAddPaymentMethodWalletEnteredFrom.Checkout,
        // Coming back without a card leaves the present choice as it is.
        onNavigateBack: (method) => method && setPaymentMethod(method),
        isMultiDip: false,
        listingId: listing.id,
        checkoutType: Type.Pass,
        passId: Number(pass.id),
        passName: listingPassTitle(pass),
        passType: mapPassTypeToTracking(pass.type),
        // A pass renews, which takes a card.
        showAppleGooglePay: false,
      });
    } else if (userStore.getState().user) {
      // Reached when no method is chosen, no card is listed and none is still missing, so there is
      // nothing to choose from. For a guest who is signed out the press does nothing more than the
      // tap.
      navigation.navigate('PaymentInfo', {
        from: UserSavedAddPaymentMethodWalletEnteredFrom.EditBooking,
        onNavigateBack: setPaymentMethod,
        duringCheckout: true,
        listingId: listing.id,
      });
    }
  }

  return (
    <>
      <PaymentMethodCard method={paymentMethod} onPress={withTap(changePaymentMethod)} />
      {!props.hideCredits && balance > 0 && (
        <CreditsCard
          balance={balance}
          isApplied={props.applyCredits}
          countryCode={listing.country_code}
          onPress={withTap(() => props.setApplyCredits(!props.applyCredits))}
        />
      )}
    </>
  );
}
