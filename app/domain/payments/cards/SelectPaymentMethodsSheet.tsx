/*
 * Shows either the list of cards or the form for a new one inside a single modal sheet, and hands
 * the result to the parent. The parent owns `open` and the method that is set; the sheet keeps
 * only a provisional choice and whether the form is showing. Both are brought in line with the
 * props during render, while an effect turns `open` into calls on the sheet's handle. List and
 * form end in the same `confirm`, which passes the method on and then asks to be closed.
 */
import { useEffect, useRef, useState } from 'react';
import { CustomSheet, ScreenLayout, type SheetHandle } from '@/components';
import type { UserSavedAddPaymentMethodWalletEnteredFrom } from '@/core/analytics/plan/enums';
import type { PaymentSource } from '@/core/stores/userStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { AddPaymentMethod, SAVE_CLEARANCE } from './AddPaymentMethod';
import { PaymentMethods } from './PaymentMethods';

type Props = {
  open: boolean;
  /** The sheet never leaves by itself: it asks for `open` to become false. */
  closePaymentMethods(): void;
  paymentMethods: readonly PaymentSource[];
  selectedPaymentMethod?: CheckoutPaymentMethod | null;
  setPaymentMethod(method: CheckoutPaymentMethod): void;
  from?: UserSavedAddPaymentMethodWalletEnteredFrom;
  showAppleGooglePay?: boolean;
};

/** Picks a saved card, or takes a new one, without leaving the screen that needs it. */
export function SelectPaymentMethodsSheet({
  open,
  closePaymentMethods,
  paymentMethods,
  selectedPaymentMethod,
  setPaymentMethod,
  from,
  showAppleGooglePay,
}: Props) {
  const sheet = useRef<SheetHandle>(null);
  // A tap in the list changes only this. The parent hears of it when the choice is confirmed.
  const [selection, setSelection] = useState(selectedPaymentMethod);
  const [isAdding, setIsAdding] = useState(false);
  const hasCards = paymentMethods.length > 0;
  const showsForm = isAdding || !hasCards;
  const canReturnToList = showsForm && hasCards;
  // Shared by the header button and the sheet's own close request. With two cards and the form
  // showing it leads to the list; with no card, or from the list, it asks the parent to close.
  const goBack = canReturnToList ? () => setIsAdding(false) : closePaymentMethods;

  // The props as last seen. `open` starts as false, so a sheet that is mounted open also goes
  // through the opening step below.
  const [given, setGiven] = useState({ open: false, id: selectedPaymentMethod?.id });
  // Setting state during render makes React render again before anything is drawn, so no stale
  // choice flashes up. Ids are compared, not objects: a new object for the same card doesn't undo
  // what the user has just picked.
  if (given.open !== open || given.id !== selectedPaymentMethod?.id) {
    setGiven({ open, id: selectedPaymentMethod?.id });
    setSelection(selectedPaymentMethod);
    // Stays as it is while the sheet leaves, and keeps the form when its first card enters the list.
    if (open && !given.open) setIsAdding(!hasCards);
  }

  useEffect(() => {
    if (open) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [open]);

  // Gets the new card from the form, or the current choice from the list. Without a method it only
  // asks to be closed.
  function confirm(method?: CheckoutPaymentMethod | null) {
    if (method) setPaymentMethod(method);
    closePaymentMethods();
  }

  return (
    <CustomSheet
      isModal
      sheetRef={sheet}
      snapPoints={['90%']}
      backdropBehavior="none"
      enablePanDownToClose={false}
      handleComponent={null}
      hideSpacing
      onRequestClose={goBack}
    >
      {showsForm ? (
        <ScreenLayout
          key="form"
          leftType={canReturnToList ? 'left' : 'close'}
          onLeftPress={goBack}
          keyboardAwareScrollViewProps={{ extraHeight: SAVE_CLEARANCE }}
        >
          <AddPaymentMethod dynamicSizing from={from} onAddedMethod={confirm} />
        </ScreenLayout>
      ) : (
        <ScreenLayout key="list" preset="fixed" leftType="close" onLeftPress={goBack}>
          <PaymentMethods
            selectAMethod
            scrollMethodsList
            paymentMethods={paymentMethods}
            selectedMethod={selection}
            showAppleGooglePay={showAppleGooglePay}
            addPaymentMethod={() => setIsAdding(true)}
            onPaymentMethodSelect={setSelection}
            setPaymentMethod={() => confirm(selection)}
          />
        </ScreenLayout>
      )}
    </CustomSheet>
  );
}
