/*
 * Lays out a guest's money for a change: one line for the price before it and one for what the
 * change does to it. The caller supplies the priced change, while the booking and its original
 * pricing come from the edit context. The booking's status decides between charge or refund
 * wording and a plain new price. Frame, notice and styling are left to ChangePricing, which gets
 * the rows as children.
 */
import { Text } from 'korvane';
import type { StyleProp, ViewStyle } from 'react-native';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { GuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { STAYS } from '@/domain/bookings/statusGroups';
import { ChangeLine } from './ChangeLine';
import { ChangePricing } from './ChangePricing';
import { SecurityDepositEditBookingRow } from './SecurityDepositEditBookingRow';

type Props = {
  change: GuestPriceDifference;
  /** Writes a refund as a negative amount. */
  isSigned?: boolean;
  /**
   * Handed on to ChangePricing as it comes. RequestPricing sets it when the change is the guest's
   * own request.
   */
  isSettled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What a guest has paid, and what a change adds to that or gives back. Before they have paid, the two prices. */
export function GuestPricing({ change, isSigned = false, isSettled, style }: Props) {
  const { booking, originalPricing } = useEditBookingContext();
  if (!booking) return null;

  const { lastCharges = 0, price } = change;
  const countryCode = booking.pool.country_code;
  const isPaid = STAYS.includes(booking.status);
  // With lastCharges at -12.5 on a paid booking this holds, and the line reads "Refund amount"
  // 12.5, or -12.5 when isSigned is set. Without a value, lastCharges counts as 0 and the line
  // reads "New charges".
  const isRefund = isPaid && lastCharges < 0;
  const [payment, ...others] = booking.paymentBreakdown ?? [];
  // True for exactly one payment entry, made with Klarna. An empty breakdown leaves payment
  // undefined and gives false, as does a second entry of whatever method.
  const isPaidWithKlarnaAlone = payment?.paymentMethod === 'klarna' && others.length === 0;
  // From no deposit to 200 shows the notice. From 100 to 200 does not, because the booking had one
  // already.
  const isFirstDeposit = price.securityDepositAmount > 0 && !originalPricing?.security_deposit?.amount;
  return (
    <ChangePricing
      change={change}
      isSettled={isSettled}
      style={style}
      notice={
        isFirstDeposit && (
          <SecurityDepositEditBookingRow booking={booking} amount={price.securityDepositAmount} />
        )
      }
    >
      <ChangeLine
        label={isPaid ? 'Already paid' : 'Price now'}
        amount={originalPricing?.guest_price ?? 0}
        countryCode={countryCode}
      />
      {isPaid ? (
        <ChangeLine
          isNew
          label={isRefund ? 'Refund amount' : 'New charges'}
          amount={isSigned ? lastCharges : Math.abs(lastCharges)}
          countryCode={countryCode}
        />
      ) : (
        <ChangeLine isNew label="New price" amount={price.guestTotal} countryCode={countryCode} />
      )}
      {isRefund && isPaidWithKlarnaAlone && (
        <Text preset="caption" color="secondary">
          Refund will be processed through Klarna
        </Text>
      )}
    </ChangePricing>
  );
}
