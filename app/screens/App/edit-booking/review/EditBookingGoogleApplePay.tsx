import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient } from '@/core/graphql/hooks';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { EditBookingAnswer } from '@/domain/booking-changes/EditBookingValue';
import { describeDeadline } from '@/domain/booking-changes/sending/describeDeadline';
import { describeSuccess } from '@/domain/booking-changes/sending/describeSuccess';
import { findLostAnswer } from '@/domain/booking-changes/sending/findLostAnswer';
import { isRequested } from '@/domain/booking-changes/sending/readChangeAnswer';
import { withdrawChange } from '@/domain/booking-changes/sending/sendChange';
import { OTHER_PRICE } from '@/domain/booking-changes/sending/useSendChange';
import type { GuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { describeChange } from '@/screens/App/edit-booking/describeChange';
import { CHANGES_ACCEPTED, useTellOutcome } from './useTellOutcome';
import { WalletButton } from './WalletButton';

type Props = { price: GuestPriceDifference; reason?: string };

/** Sends the guest's own change, and has the phone pay for it. A change that nobody pays for is taken back. */
export function EditBookingGoogleApplePay({ price, reason }: Props) {
  const client = useApolloClient();
  const edit = useEditBookingContext();
  const { tell, finish } = useTellOutcome();
  const { booking, mutationVariables: input } = edit;

  const withdraw = async () => input && withdrawChange(client, input);

  /** The booking knows whether its host is asked. While it can't be reached, a note stands for a request. */
  async function tellPaid() {
    const found = input && (await findLostAnswer(client, input));
    const isAsked = typeof found === 'object' ? isRequested(found) : !!reason;
    finish(
      isAsked
        ? {
            title: 'Your request has been sent.',
            description: describeDeadline('host', booking, input?.start_datetime),
            statusType: 'success',
          }
        : CHANGES_ACCEPTED,
    );
  }

  /** What the server has just worked out is what the wallet pays. Nothing has been taken yet. */
  async function payAtShownPrice(record: EditBookingAnswer) {
    const news = await price.findNews();
    if (!news) return record;
    await withdraw();
    edit.setStatusSheet({ ...OTHER_PRICE, description: news });
    return undefined;
  }

  function track() {
    if (reason) {
      SegmentService.client?.guestSubmittedSendRequestWithNote({
        bookingId: booking?.id,
        enteredNote: reason,
        ...getBookingPassTrackingAttributes(booking, edit.guestPass),
      });
    }
    SegmentService.client?.guestPressedToConfirmBookingEdit(
      describeChange(edit, price, edit.localPendingBookingConfig, edit.pendingAmenityEdits),
    );
  }

  return (
    <WalletButton
      price={price}
      payment={{
        async fetchPaymentIntentClientSecret() {
          track();
          const answer = await edit.submitChangeRequestWithApplePay(reason);
          if (!answer) return undefined;
          if (answer.clientSecret) return payAtShownPrice(answer);
          // Either the change needed no payment after all, or it waits for one that can't be made, and is taken back.
          const success = describeSuccess(answer, false);
          if (success) finish(success);
          else if ((await withdraw()) === 'paid') await tellPaid();
          else tell('approve', {});
          return undefined;
        },
        onSuccess: tellPaid,
        async onGooglePayCancelled() {
          const ending = await withdraw();
          if (ending === 'paid') await tellPaid();
          else await refetchBookings(client);
          return ending;
        },
      }}
    />
  );
}
