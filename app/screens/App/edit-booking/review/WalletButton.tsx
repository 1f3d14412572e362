import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { GuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import type { ButtonOptions, PaymentRecord } from '@/domain/payments/wallets/PaymentOptions';
import { usePayments } from '@/domain/payments/wallets/usePayments';

type Props = {
  price: GuestPriceDifference;
  /** What they know when the button is pressed holds until the payment has ended. */
  payment: ButtonOptions<PaymentRecord>;
};

/** The wallet's own button, where a change leaves something to pay. */
export function WalletButton({ price: { difference = 0 }, payment }: Props) {
  const { booking, selectedPaymentMethod } = useEditBookingContext();
  const { renderPaymentButtons } = usePayments<PaymentRecord>();
  if (!booking || difference <= 0) return null;

  const { title, country_code, user: host } = booking.pool;
  return renderPaymentButtons(selectedPaymentMethod, {
    ...payment,
    amount: difference,
    itemDetails: { label: `Reservation at ${title}`, country_code, merchantName: host.firstname },
  });
}
