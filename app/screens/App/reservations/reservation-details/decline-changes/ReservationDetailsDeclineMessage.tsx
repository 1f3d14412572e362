/*
 * Takes the message for the other side and sends it with the reason gathered in the earlier steps.
 * Submitting first compares the reservation with a fresh one, then sends the mutation, and then
 * lets hasAnsweredChange judge the answer. Only after that are the event, afterChange and the
 * return to the refreshed details due.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useSubmit } from '@/components';
import type {
  DeclineEditReservationMutation,
  DeclineEditReservationMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { isAsShown } from '@/domain/reservations/isAsShown';
import { hasAnsweredChange } from '@/screens/App/reservations/reservation-details/hasAnsweredChange';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import type { RoutesAroundDecline } from './DeclineRoutes';
import { DeclineWords } from './DeclineWords';
import { useDecliningSide } from './useDecliningSide';

/** Tells the other side why, and declines its change. */
export function ReservationDetailsDeclineMessage() {
  const navigation = useNavigation<NativeStackNavigationProp<RoutesAroundDecline>>();
  const { params } = useRoute<RouteProp<RoutesAroundDecline, 'SendDeclineMessage'>>();
  const { reason, customMessage, addedAmenityIds } = params;
  const { bookingId, reservation, afterChange } = useReservationContext();
  const { otherSide, isOther, trackHost } = useDecliningSide();
  const client = useApolloClient();
  const [decline] = useMutation(declineEditReservation, ownErrors);
  // Starts out empty, and DeclineWords keeps its button disabled until more than spaces is
  // written.
  const [message, setMessage] = useState('');

  const [submit, isSending] = useSubmit(async (isInFront) => {
    // The steps are opened from its page.
    if (!reservation) return;
    // The reservation may have changed while the user was writing. If it did, nothing is declined
    // and the details are opened afresh, so that the user decides on what is really there.
    if (!isAsShown(reservation, await fetchReservation(client, bookingId))) {
      if (isInFront()) navigation.navigate('Details', { refresh: true });
      return;
    }
    // For "other", the explanation typed in DeclineOther is the reason, with the label as a
    // fallback if it is missing. For any other reason the label itself is sent, such as "Not my
    // ideal booking".
    const answer = await decline({
      variables: {
        data: {
          booking_id: bookingId,
          cancel_chat_message: message,
          decline_reason: (isOther(reason) && customMessage) || reason.label,
        },
      },
    });
    // Stopping here keeps the screen and the typed message, and neither the event nor afterChange
    // happens for a refusal that did not hold.
    if (!(await hasAnsweredChange(client, answer, reservation, 'dropped'))) return;

    trackHost('hostRespondedReservationAdjustmentRequest', {
      amenitiesAdded: addedAmenityIds,
      isAccepted: false,
      bookingEditHistoryId: 0,
    });
    afterChange?.();
    // Asked again after the waiting, as the user may have left this screen in the meantime and
    // should not be pulled away from another.
    if (isInFront()) navigation.navigate('Details', { refresh: true });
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

/** The other side's no to a change. */
const declineEditReservation: TypedDocumentNode<
  DeclineEditReservationMutation,
  DeclineEditReservationMutationVariables
> = gql`
  mutation declineEditReservation($data: DeclineEditReservationTypeInput!) {
    declineEditReservation(data: $data) {
      status
      message
    }
  }
`;
