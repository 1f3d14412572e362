/*
 * Shows an open change request to either side, with what would differ, the other side's note, the
 * money and the answers. The screen first settles which state to show: the live edit, or a copy
 * kept from the moment an answer was given. It passes that down through EditBookingState, so
 * Review and everything under it read the same state from the context. If the booking has no open
 * request, a notice with a way back replaces all this.
 */
import { colors, presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, DuckNotice, horizontalSpacing, ScreenLayout, UserAvatar } from '@/components';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { EditBookingState } from '@/domain/booking-changes/EditBookingState';
import type { EditBookingContextValue } from '@/domain/booking-changes/EditBookingValue';
import { haveSameIds } from '@/domain/booking-changes/haveSameIds';
import { LifeguardWarning } from '@/domain/booking-changes/LifeguardWarning';
import { EditAmenitiesTab } from '@/domain/booking-changes/tabs/EditAmenitiesTab';
import { EditDateTab } from '@/domain/booking-changes/tabs/EditDateTab';
import { EditGuestsTab } from '@/domain/booking-changes/tabs/EditGuestsTab';
import { useGetGuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { ChangeLayout } from '@/screens/App/edit-booking/ChangeLayout';
import { changeCard } from '@/screens/App/edit-booking/changeCard';
import { MoneyInShort } from '@/screens/App/edit-booking/pricing/MoneyInShort';
import { RequestPricing } from '@/screens/App/edit-booking/pricing/RequestPricing';
import { useDepositCard } from '@/screens/App/edit-booking/useDepositCard';
import { useIsOwnRequest } from '@/screens/App/edit-booking/useIsOwnRequest';
import { PayToAccept } from './PayToAccept';
import { useAnswerChange } from './useAnswerChange';

/** A change that waits for an answer, for both sides. */
export function EditBookingReviewChangesScreen() {
  const edit = useEditBookingContext();

  // Once it is answered, the booking has no open change any more. What was reviewed stays in sight until one leaves.
  const [reviewed, setReviewed] = useState<EditBookingContextValue>();
  // Setting state while rendering makes React render again at once with the copy in place. The
  // check for reviewed keeps that from looping and holds on to the first copy, so later changes of
  // the live edit don't replace it.
  if (edit.statusSheet?.onPress && !reviewed) setReviewed(edit);

  const shown = reviewed ?? edit;
  // A booking that has not arrived passes this check and goes on to Review, which copes without
  // one. Only a booking known to have no request ends here, with the loading layout as long as a
  // fetch runs.
  if (shown.booking && !shown.booking.booking_update_request)
    return shown.loading ? <ScreenLayout loading leftType="close" /> : <NothingToReview />;
  return (
    <EditBookingState value={shown}>
      <Review />
    </EditBookingState>
  );
}

function Review() {
  const { booking, currentUserIsHost } = useEditBookingContext();
  const isOwnRequest = useIsOwnRequest();
  const request = booking?.booking_update_request;
  const otherUserType = currentUserIsHost ? 'guest' : 'host';
  // Whoever sent the request gets false here, so their own note is not shown back to them. A
  // missing or empty note leaves out the card as well.
  const note = !isOwnRequest && request?.reschedule_reason_message;

  return (
    <ChangeLayout
      breadcrumbTitle={booking?.pool.title ?? undefined}
      title={
        isOwnRequest
          ? 'You requested the following changes'
          : `Your ${otherUserType} requested the following changes`
      }
      leftType="close"
      footer={<ConfirmChangesFooter />}
    >
      <View style={styles.cards}>
        <RequestedChanges />
        {!!note && (
          <View style={changeCard}>
            <View style={styles.noteHeader}>
              <Text role="heading" aria-level={2} weight="semibold" style={styles.noteTitle}>
                Note from {otherUserType}
              </Text>
              <UserAvatar user={request?.requested_by} size="xs" />
            </View>
            <Text color="secondary">{note}</Text>
          </View>
        )}
        <RequestPricing />
      </View>
    </ChangeLayout>
  );
}

/** The change was taken back or answered meanwhile, or its time is up. */
function NothingToReview() {
  const { handleBackAction } = useEditBookingContext();
  return (
    <ScreenLayout
      preset="fixed"
      leftType="close"
      addHorizontalSpacing
      footer={
        <Button
          preset="fullWidthPrimary"
          text="Go back"
          style={styles.goBack}
          onPress={() => handleBackAction(true)}
        />
      }
    >
      <DuckNotice
        title="No changes to review"
        message="This request is no longer open. Your reservation shows what holds now."
      />
    </ScreenLayout>
  );
}

/** The answers to a change: the other side's yes or no, or its sender's second thoughts. */
function ConfirmChangesFooter() {
  // Accepting takes up to three steps: the deposit card is asked for if needed, then the answer is
  // sent, and with a wallet PayToAccept stands in for the button. All hooks come before the early
  // return for the sender, so their order is the same on every render.
  const { booking, editedFields, currentUserIsHost, guestIsUsingAppleGooglePay, selectedPaymentMethod } =
    useEditBookingContext();
  const price = useGetGuestPriceDifference(true);
  const { accept, decline, withdraw, running } = useAnswerChange(price);
  // A truthy result of askForCard stops the press there, and accept is not called. The sheet it
  // belongs to is cardSheet, which has to stay in the returned tree for the other side's answers.
  const { askForCard, cardSheet } = useDepositCard(price);
  const isBusy = usePaymentLock((state) => state.isPaying);

  if (useIsOwnRequest())
    return (
      <Button
        preset="fullWidthBare"
        text="Cancel request"
        textStyle={{ color: colors['red-500'] }}
        loading={running === 'cancel'}
        disabled={isBusy}
        onPress={withdraw}
      />
    );

  const { difference = 0 } = price;
  // A guest with a difference of 15 reads "Accept and pay" and needs a chosen payment method. With
  // 0 or -15, or for a host, it is "Accept changes" and no method is required.
  const isPaid = !currentUserIsHost && difference > 0;
  return (
    <>
      {!currentUserIsHost && (
        <LifeguardWarning
          isCentred
          booking={booking}
          start={editedFields?.start_datetime}
          end={editedFields?.end_datetime}
        />
      )}
      <MoneyInShort change={price} />
      {isPaid && guestIsUsingAppleGooglePay ? (
        <PayToAccept price={price} />
      ) : (
        <Button
          preset="fullWidthPrimary"
          text={isPaid ? 'Accept and pay' : 'Accept changes'}
          loading={price.loading || running === 'approve'}
          // Nobody agrees to what no price is shown for.
          disabled={isBusy || price.hasFailed || (isPaid && !selectedPaymentMethod)}
          onPress={() => askForCard() || accept()}
        />
      )}
      <Button
        preset="fullWidthGhost"
        text="Decline changes"
        loading={running === 'decline'}
        disabled={isBusy}
        onPress={decline}
      />
      {cardSheet}
    </>
  );
}

/** Only what would be different. */
function RequestedChanges() {
  const {
    booking,
    bookingConfig: booked,
    requestedBookingConfig: asked,
    editedFields,
  } = useEditBookingContext();
  // Each comparison below needs the booked and the asked state together, so nothing is listed
  // until both are there.
  if (!booking || !booked || !asked || !editedFields) return null;

  const { premium_amenities: amenities } = editedFields;
  // A new start or a new end is enough, so a visit that only ends later counts as moved too.
  const isMoved = !!(editedFields.start_datetime || editedFields.end_datetime);
  // Adults going from 2 to 3 is enough, even if the other kinds stay as they are. The kinds are
  // compared one by one, so an adult swapped for a child shows up although the total is equal.
  const hasOtherGuests = (['adults', 'children', 'infants', 'pets'] as const).some(
    (kind) => asked[kind] !== booked[kind],
  );
  // Without a list the request leaves amenities alone. An empty list is still compared, since an
  // empty array is truthy, so taking all of them away can count as a change.
  const hasOtherAmenities = !!amenities && !haveSameIds(amenities, booking.current_premium_amenities);
  // Without this return, a change that touches none of the three would leave an empty card.
  if (!isMoved && !hasOtherGuests && !hasOtherAmenities) return null;

  // The first row shown goes without a border. If only guests and amenities differ, guests get
  // noBorder and amenities keep theirs.
  return (
    <View style={[changeCard, styles.rows]}>
      {isMoved && <EditDateTab userIsReviewing />}
      {hasOtherGuests && <EditGuestsTab userIsReviewing noBorder={!isMoved} />}
      {hasOtherAmenities && <EditAmenitiesTab userIsReviewing noBorder={!isMoved && !hasOtherGuests} />}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: presets[3], paddingBottom: presets[3] },
  noteHeader: { flexDirection: 'row', alignItems: 'center', gap: presets[3], marginBottom: presets[2] },
  noteTitle: { flex: 1 },
  goBack: { marginHorizontal: horizontalSpacing.midLarge },
  rows: { paddingVertical: 0 },
});
