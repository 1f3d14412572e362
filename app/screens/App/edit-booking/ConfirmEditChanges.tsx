import { useNavigation } from '@react-navigation/native';
import { Button } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { EditBookingTypeQuery, EditBookingTypeQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { EditBookingNavigation } from './EditBookingRoutes';
import { MoneyInShort } from './pricing/MoneyInShort';
import { readRefundOfChange } from './readRefundOfChange';
import { EditBookingGoogleApplePay } from './review/EditBookingGoogleApplePay';
import { useChangeToSend } from './useChangeToSend';

/** The button under the edits. It sends them, or leads on where a note or a discount is still missing. */
export function ConfirmEditChanges() {
  const flow = useNavigation<EditBookingNavigation>();
  const app = useAppNavigation();
  const {
    booking,
    currentUserIsHost,
    pendingTimeEdits,
    mutationVariables,
    hasEdits,
    editInProgress,
    isFromRefund,
  } = useEditBookingContext();
  const { price, pass, lifeguardWarning, paysByWallet, isUnpriced, askForCard, cardSheet, send } =
    useChangeToSend();

  // Without the card: whether the other side must agree does not depend on it, so another card asks nothing anew.
  const terms = mutationVariables && {
    ...mutationVariables,
    payment_source_id: undefined,
    is_apple_google_pay: undefined,
  };
  const type = useQuery(editBookingType, {
    // Never sent while the query is skipped.
    variables: { data: terms as NonNullable<typeof terms> },
    skip: !terms || isFromRefund,
    fetchPolicy: 'no-cache',
    context: { skipGenericErrorHandler: true },
  });
  // Where that is not known, the change goes out with a note, which does no harm if nobody has to agree.
  const needsApproval = type.data?.editBookingRequiresApproval ?? !!type.error;

  function refund() {
    const refundAmount = readRefundOfChange(price);
    if (!booking || !mutationVariables) return;
    if (refundAmount <= 0)
      return showToast({
        type: ToastTypes.API_ERROR,
        text1: `This change ${refundAmount < 0 ? 'raises the price' : 'leaves the price as it is'}.`,
        text2: booking.is_in_refund_window ? 'You can still give a full refund.' : undefined,
      });
    app.navigate('RefundDetails', {
      reason: null,
      reservation: booking,
      refundAmount,
      changeInput: mutationVariables,
    });
  }

  function confirm() {
    if (askForCard()) return;
    if (isFromRefund) refund();
    else if (currentUserIsHost && pendingTimeEdits) {
      SegmentService.client?.hostPressedContinueChangeRequest({ bookingId: booking?.id, ...pass });
      flow.navigate('EditBookingHostDiscountScreen');
    } else if (needsApproval) flow.navigate('EditBookingConfirmScreen');
    else send();
  }

  return (
    <>
      {lifeguardWarning}
      {hasEdits && !isFromRefund && <MoneyInShort change={price} />}
      {paysByWallet && !needsApproval && !type.loading ? (
        <EditBookingGoogleApplePay price={price} />
      ) : (
        <Button
          preset="fullWidthPrimary"
          text={needsApproval ? 'Continue' : 'Make changes'}
          disabled={!hasEdits || isUnpriced}
          loading={editInProgress || type.loading || price.loading}
          onPress={confirm}
        />
      )}
      {cardSheet}
    </>
  );
}

/** Whether the other side has to agree to a change. */
const editBookingType: TypedDocumentNode<EditBookingTypeQuery, EditBookingTypeQueryVariables> = gql`
  query editBookingType($data: EditBookingInput!) {
    editBookingRequiresApproval(data: $data)
  }
`;
