import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient } from '@/core/graphql/hooks';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { EditBookingSuccessStatus } from '@/domain/booking-changes/sending/EditBookingSuccessStatus';
import { findOtherTerms, findOutcome } from '@/domain/booking-changes/sending/findOutcome';
import type { GuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { describeChange } from '@/screens/App/edit-booking/describeChange';
import { useReviewBookingActions } from './useReviewBookingActions';
import { CHANGES_ACCEPTED, useTellOutcome } from './useTellOutcome';
import { WalletButton } from './WalletButton';

/** Accepts the host's change, which comes about once the phone has paid for it. */
export function PayToAccept({ price }: { price: GuestPriceDifference }) {
  const client = useApolloClient();
  const edit = useEditBookingContext();
  const { acceptChanges } = useReviewBookingActions(edit.bookingId);
  const { tell, finish } = useTellOutcome();

  return (
    <WalletButton
      price={price}
      payment={{
        async fetchPaymentIntentClientSecret() {
          const event = describeChange(edit, price, edit.requestedBookingConfig);
          SegmentService.client?.guestAcceptReviewChangesFromHost(event);
          const data = { booking_id: Number(edit.bookingId), apple_google_pay: true };
          const answer = await acceptChanges({ data });
          if (answer.clientSecret) return answer;
          tell('approve', answer);
          return undefined;
        },
        async onSuccess() {
          const otherTerms = edit.booking && (await findOtherTerms(client, edit.booking));
          tell('approve', { status: EditBookingSuccessStatus.approve, otherTerms });
        },
        // The phone may have lost the connection after it had paid. Else the host's change stays open, unless the host
        // has taken it back meanwhile.
        async onGooglePayCancelled() {
          const outcome = edit.booking && (await findOutcome(client, edit.booking));
          if (outcome === 'accepted') {
            finish(CHANGES_ACCEPTED);
            return 'paid';
          }
          await refetchBookings(client);
          return outcome === 'unknown' ? outcome : undefined;
        },
      }}
    />
  );
}
