import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useSubmit } from '@/components';
import { useMutation } from '@/core/graphql/hooks';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { showError } from '@/core/toast/showError';
import { useReservationDetails } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import type { RoutesAroundDecline } from './DeclineRoutes';
import { DeclineWords } from './DeclineWords';
import { declineEditReservation } from './declineEditReservation';
import { useDecliningSide } from './useDecliningSide';

const FAILED = 'The change could not be declined. Please try again.';

/** Tells the other side why, and declines its change. */
export function ReservationDetailsDeclineMessage() {
  const navigation = useNavigation<NativeStackNavigationProp<RoutesAroundDecline>>();
  const { params } = useRoute<RouteProp<RoutesAroundDecline, 'SendDeclineMessage'>>();
  const { reason, customMessage, addedAmenityIds } = params;
  const { bookingId, afterChange, setReservationChanged } = useReservationDetails();
  const { otherSide, isOther, trackHost } = useDecliningSide();
  const [decline] = useMutation(declineEditReservation, { onError() {} });
  const [message, setMessage] = useState('');

  const [submit, isSending] = useSubmit(async (isInFront) => {
    const { data, error } = await decline({
      variables: {
        data: {
          booking_id: bookingId,
          cancel_chat_message: message,
          decline_reason: (isOther(reason) && customMessage) || reason.label,
        },
      },
    });
    // The client has already told of it.
    if (error) return;
    const answer = readMutationAnswer({ data });
    if (!answer.done) return showError(answer.message ?? FAILED);

    trackHost('hostRespondedReservationAdjustmentRequest', {
      amenitiesAdded: addedAmenityIds,
      isAccepted: false,
      bookingEditHistoryId: 0,
    });
    afterChange?.();
    // Who has gone back meanwhile finds the reservation reloaded too.
    if (isInFront()) navigation.popTo('Details', { refresh: true }, { merge: true });
    else setReservationChanged(true);
  });

  return (
    <DeclineWords
      title={`Send a message to your ${otherSide}`}
      subtitle={`Let your ${otherSide} know why you have to reschedule your reservation.`}
      placeholder={`Let your ${otherSide} know why...`}
      text={message}
      onChangeText={setMessage}
      isSending={isSending}
      onSubmit={submit}
    />
  );
}
