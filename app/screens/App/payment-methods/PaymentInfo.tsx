/*
 * Shows the form for a new card in a screen that leaves `SAVE_CLEARANCE` of extra height above the
 * keyboard.
 */
import { ScreenLayout } from '@/components';
import {
  AddPaymentMethod,
  type AddPaymentMethodProps,
  SAVE_CLEARANCE,
} from '@/domain/payments/cards/AddPaymentMethod';

export function PaymentInfo(props: AddPaymentMethodProps) {
  return (
    <ScreenLayout keyboardAwareScrollViewProps={{ extraHeight: SAVE_CLEARANCE }}>
      <AddPaymentMethod {...props} />
    </ScreenLayout>
  );
}
