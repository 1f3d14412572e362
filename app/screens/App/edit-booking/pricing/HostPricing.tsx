/*
 * Lays out a change from the host's side: what they earned before, what they earn after it, and
 * the refund if the edit began as one. The amounts come from the priced change and the context's
 * original pricing, and readRefundOfChange adds up what goes back to the guest. ChangePricing
 * frames the rows, and children appear only beside earnings that differ.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { GuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { STAYS } from '@/domain/bookings/statusGroups';
import { readRefundOfChange } from '@/screens/App/edit-booking/readRefundOfChange';
import { ChangeLine } from './ChangeLine';
import { ChangePricing } from './ChangePricing';

type Props = { change: GuestPriceDifference; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** What a host earns before and after a change, or gives back with it. */
export function HostPricing({ change, style, children }: Props) {
  const { booking, originalPricing, isFromRefund } = useEditBookingContext();
  const { price } = change;
  const countryCode = booking?.pool.country_code;
  const earned = originalPricing?.host_earnings ?? 0;
  // Credits count as money given back: creditsBack 5 with lastCharges -20 gives 5 - (-20) = 25. A
  // charge of 30 without credits gives -30, which isRefund rules out.
  const refund = readRefundOfChange(change);
  // A positive refund alone is not enough. Unless the edit was opened as a refund, the refund line
  // stays away and the earlier earnings keep their own line.
  const isRefund = isFromRefund && refund > 0;
  // A booking that is not loaded takes the earnings wording, as one outside STAYS does.
  const [before, after] =
    booking && STAYS.includes(booking.status)
      ? ['Already paid', 'New charges']
      : ['Earnings now', 'New earnings'];

  return (
    <ChangePricing
      change={change}
      style={style}
      purpose={
        // A line of its own: among the earnings it would look like one of them.
        isRefund && <ChangeLine isNew label="Amount to refund" amount={refund} countryCode={countryCode} />
      }
    >
      {price.hostEarnings !== earned && (
        <>
          {!isRefund && <ChangeLine isReplaced label={before} amount={earned} countryCode={countryCode} />}
          <ChangeLine isNew label={after} amount={price.hostEarnings} countryCode={countryCode} />
          {children}
        </>
      )}
    </ChangePricing>
  );
}
