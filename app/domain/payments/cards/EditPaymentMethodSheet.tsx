import type { Ref } from 'react';
import { BottomSheet, type SheetHandle } from '@/components';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { usePaymentMethods } from '@/domain/payments/usePaymentMethods';
import { PaymentMethods } from './PaymentMethods';

type Props = {
  forwardRef: Ref<SheetHandle>;
  /** Receives the method that is set. */
  onChange(method: CheckoutPaymentMethod): void;
  /** Marked while the sheet has no method of its own. */
  defaultPaymentMethod?: CheckoutPaymentMethod;
  hideAddNewMethod?: boolean;
};

/** Chooses what a change of a booking is paid with. */
export function EditPaymentMethodSheet({
  forwardRef,
  onChange,
  defaultPaymentMethod,
  hideAddNewMethod = true,
}: Props) {
  const { paymentMethods, selectedPaymentMethod, setSelectedPaymentMethod } = usePaymentMethods();
  const marked = selectedPaymentMethod ?? defaultPaymentMethod;
  return (
    <BottomSheet isModal forwardRef={forwardRef} snapPoints={['90%']} dismissPreset="leftX">
      <PaymentMethods
        selectAMethod
        scrollMethodsList
        paymentMethods={paymentMethods}
        selectedMethod={marked}
        hideAddNewMethod={hideAddNewMethod}
        onPaymentMethodSelect={setSelectedPaymentMethod}
        setPaymentMethod={() => marked && onChange(marked)}
      />
    </BottomSheet>
  );
}
