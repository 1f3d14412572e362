/*
 * Lets a payment method be picked in a modal sheet, where the form for a new card takes the place
 * of the list. A tap only marks a method, and onChange hears of it when "Set payment method" is
 * pressed. A card that was just added comes back to the list as the marked one and still has to be
 * confirmed.
 */
import { type Ref, useEffect, useEffectEvent, useState } from 'react';
import { BottomSheet, ScreenLayout, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { UserSavedAddPaymentMethodWalletEnteredFrom } from '@/core/analytics/plan/enums';
import type { PaymentSource } from '@/core/stores/userStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { backButton } from '@/platform/backButton';
import { AddPaymentMethod, SAVE_CLEARANCE } from './AddPaymentMethod';
import { PaymentMethods } from './PaymentMethods';
import { usePaymentMethods } from './usePaymentMethods';

type Props = {
  forwardRef: Ref<SheetHandle>;
  /** Receives the method that is set. */
  onChange(method: CheckoutPaymentMethod): void;
  /** Marked when the sheet opens, before any card. */
  defaultPaymentMethod?: CheckoutPaymentMethod;
  /**
   * True unless the owner says otherwise, so the way to the form has to be asked for.
   */
  hideAddNewMethod?: boolean;
  /** A wallet can't pay for it. */
  cardsAlone?: boolean;
};

/** Chooses what a change of a booking is paid with. A new card is added on the spot. */
export function EditPaymentMethodSheet({
  forwardRef,
  onChange,
  defaultPaymentMethod,
  hideAddNewMethod = true,
  cardsAlone = false,
}: Props) {
  const sheet = useSheetHandle(forwardRef);
  const [isAdding, setIsAdding] = useState(false);
  const { paymentMethods, defaultPaymentMethod: mainCard } = usePaymentMethods();
  const [picked, setPicked] = useState<CheckoutPaymentMethod>();
  // The pick comes first, then the owner's method, then the main card. If Google Pay is the
  // owner's method and nobody taps a row, Google Pay is what gets set.
  const marked = picked ?? defaultPaymentMethod ?? mainCard;

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      snapPoints={['90%']}
      wavePreset="waveOnly"
      dismissPreset={isAdding ? undefined : 'leftX'}
      backdropBehavior="close"
      accessibilityLabel="Payment method"
      onClose={() => {
        // The next opening starts at the list, even if the sheet was closed over the form.
        setIsAdding(false);
        // A card that was picked but not set is forgotten.
        setPicked(undefined);
      }}
    >
      {isAdding ? (
        <NewCard
          onBack={() => setIsAdding(false)}
          onAdded={(card) => {
            setPicked(card);
            setIsAdding(false);
          }}
        />
      ) : (
        <PaymentMethods
          selectAMethod
          scrollMethodsList
          paymentMethods={paymentMethods}
          selectedMethod={marked}
          hideAddNewMethod={hideAddNewMethod}
          showAppleGooglePay={!cardsAlone}
          addPaymentMethod={() => setIsAdding(true)}
          onPaymentMethodSelect={setPicked}
          setPaymentMethod={() => {
            // The marked method belongs to this render, so the reset in onClose can't change what
            // onChange receives.
            sheet.current?.close();
            if (marked) onChange(marked);
          }}
        />
      )}
    </BottomSheet>
  );
}

/** In the sheet, since a screen would open below it. */
function NewCard({ onBack, onAdded }: { onBack(): void; onAdded(card: PaymentSource): void }) {
  // Calls the latest onBack. The parent passes a new function with each render, and without this
  // the effect below would have to subscribe again each time.
  const goBack = useEffectEvent(onBack);
  useEffect(
    () =>
      backButton.onPress(() => {
        goBack();
        return true;
      }),
    [],
  );

  return (
    <ScreenLayout
      leftType="left"
      onLeftPress={onBack}
      keyboardAwareScrollViewProps={{ extraHeight: SAVE_CLEARANCE }}
    >
      <AddPaymentMethod
        dynamicSizing
        from={UserSavedAddPaymentMethodWalletEnteredFrom.EditBooking}
        onAddedMethod={onAdded}
      />
    </ScreenLayout>
  );
}
