import { Text, Touchable } from 'korvane';
import { useRef } from 'react';
import type { SheetHandle } from '@/components';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { usePaymentMethods } from '@/domain/payments/usePaymentMethods';
import { EditPaymentMethodSheet } from './EditPaymentMethodSheet';

type Props = {
  /** Told of each method that is set in the sheet. */
  onPaymentMethodChange?(method: CheckoutPaymentMethod): void;
  /** For an owner who keeps the choice. */
  selectedPaymentMethod?: CheckoutPaymentMethod;
  /** A line in place of a box. */
  shrink?: boolean;
};

/** Names what a change is paid with, and lets it be changed. */
export function PaymentMethodSelector({ onPaymentMethodChange, selectedPaymentMethod }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const own = usePaymentMethods();
  const shown = selectedPaymentMethod ?? own.selectedPaymentMethod;
  return (
    <>
      <Touchable onPress={() => sheet.current?.present()}>
        <Text>{shown?.last4 ? `Card ending in ${shown.last4}` : 'Select a payment method'}</Text>
      </Touchable>
      <EditPaymentMethodSheet
        forwardRef={sheet}
        defaultPaymentMethod={own.selectedPaymentMethod}
        hideAddNewMethod={false}
        onChange={(method) => {
          own.setSelectedPaymentMethod(method);
          onPaymentMethodChange?.(method);
        }}
      />
    </>
  );
}
