/*
 * Lets a host write the note that accompanies a special offer or its withdrawal, then sends either
 * one. The route's `isWithdraw` picks the draft, the button, the texts, the tracked events and the
 * call. The draft lives in the `offerNotes` store and not in the component, and the text field
 * reads and writes it there. A successful answer calls `onDone`, while a failure shows an error
 * and leaves the note as it was.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { colors, presets, Text } from 'korvane';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button, LagunexSvg, moderateScale, TextArea, useSubmit } from '@/components';
import { useIsTyping } from '@/components/frames/useIsTyping';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useFlowStore, useOwnStore } from '@/core/stores/createFlowStore';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/type-names/mapListingTypeToTrackingProperty';
import { beginsWithin } from './beginsWithin';
import { OfferFrame } from './OfferFrame';
import type { NoteParams, SpecialOffersRoutes } from './OfferRoutes';
import { offerNotes } from './offerNotes';
import { SendOfferButton } from './SendOfferButton';
import { useSendOffer } from './useSendOffer';

/** A few words to the guest, with which an offer goes out or is taken back. */
export function LeaveAMessage({ onDone }: { onDone(): void }) {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<SpecialOffersRoutes, 'SpecialOfferMessage'>>();
  const { otherParticipant: guest, isWithdraw = false } = params;
  // Key of the draft in the store. Offer and withdrawal have one each, so words begun for the one
  // do not turn up in the other.
  const kind = isWithdraw ? 'withWithdrawal' : 'withOffer';
  const notes = useOwnStore(offerNotes);
  const courtesyNote = useFlowStore(offerNotes, (state) => state[kind]);
  const isTyping = useIsTyping();
  // Chooses between the two sets of terms below. A visit that begins in 30 hours leaves less than
  // the usual 72 to answer, so the text names the start of the visit as the limit.
  const endsAtStart = useCheckoutStore(({ bookingConfig }) =>
    beginsWithin(72, bookingConfig, params.timeZone),
  );
  const { send, withdraw } = useSendOffer(params);

  const [submit, isSending] = useSubmit(async () => {
    Keyboard.dismiss();
    const event = isWithdraw ? 'hostCancelledSpecialOffer' : 'hostSentSpecialOffer';
    // Tracked before the request, so the event also counts tries that then fail. Without a client
    // the call is skipped altogether.
    SegmentService.client?.[event](describeNote(params, courtesyNote));
    // Both calls take the note and answer in the same form, so success and failure are handled
    // once for the two.
    const { done, message } = await (isWithdraw ? withdraw : send)(courtesyNote);
    if (done) onDone();
    else showError(message ?? 'Something went wrong');
  });

  function goBack() {
    navigation.goBack();
    SegmentService.client?.hostPressedBackFromWithdrawSpecialOffer(describeNote(params, courtesyNote));
  }

  // Leaves by the same way as the arrow, but is tracked under its own event, without the note.
  function nevermind() {
    const event = isWithdraw ? 'hostPressedNeverMindOnWithdrawingSo' : 'hostPressedNeverMindOnCreatingSendSo';
    SegmentService.client?.[event](describeOffer(params));
    navigation.goBack();
  }

  // A note of nothing but spaces keeps the button disabled. The trimming is only for this test;
  // the note is sent as it was typed.
  const isEmpty = !courtesyNote.trim();
  return (
    <OfferFrame
      guest={guest}
      title={'Leave a\ncourtesy note'}
      onLeftPress={goBack}
      loading={isSending}
      footer={
        <>
          {isWithdraw ? (
            <Button
              preset="fullWidthSummerSun"
              text="Withdraw special offer"
              disabled={isEmpty}
              onPress={submit}
            />
          ) : (
            <SendOfferButton disabled={isEmpty} onPress={submit} />
          )}
          {!isTyping && (
            <Button
              preset="fullWidthGhost"
              text="Nevermind"
              textStyle={styles.nevermind}
              textProps={{ weight: 'medium' }}
              onPress={nevermind}
            />
          )}
        </>
      }
    >
      <TextArea
        preset="filledSoft"
        accessibilityLabel="Your note"
        placeholder={
          isWithdraw
            ? `Let ${guest?.firstName ?? 'your guest'} know why you'll need to withdraw this offer`
            : "Share some details about the special offer you're sending"
        }
        value={courtesyNote}
        onChangeText={(text) => notes.setState({ [kind]: text })}
        inputStyle={styles.note}
      />
      {!isWithdraw && (
        <View style={styles.terms}>
          <LagunexSvg icon="Alert" width={22} height={22} color={colors['accent-500']} />
          <View style={styles.words}>
            <Text preset="subheadline" weight="bold">
              {endsAtStart
                ? 'Your guest can accept until the visit begins.'
                : 'Your guest will have 72 hours to accept.'}
            </Text>
            <Text preset="subheadline">
              {endsAtStart
                ? '• After that, this offer will expire.'
                : '• After 72 hours this offer will expire.'}
            </Text>
            <Text preset="subheadline">• This offer will not block your calendar.</Text>
          </View>
        </View>
      )}
    </OfferFrame>
  );
}

/**
 * The part that the tracked events have in common. Without an existing offer the booking's id
 * stands in: booking '12' and no offer give a `bookingSpecialOfferId` of 12.
 */
function describeOffer({ bookingId, originalPrice, specialOfferPrice, specialOffer }: NoteParams) {
  return {
    bookingId: Number(bookingId),
    originalPrice,
    specialOfferPrice,
    bookingSpecialOfferId: Number(specialOffer?.id ?? bookingId),
  };
}

/**
 * Adds the note, the people and the listing. It reads the host from the user store at the moment
 * of the call, and reports a missing message id as 0.
 */
const describeNote = (params: NoteParams, courtesyNote: string) => ({
  ...describeOffer(params),
  courtesyNote,
  guestId: Number(params.otherParticipant?.id),
  hostId: Number(userStore.getState().user?.id),
  listingId: Number(params.listing.id),
  globalListingType: mapListingTypeToTrackingProperty(params.listing.listingType.name),
  roomId: params.roomId,
  messageSentId: Number(params.messageId ?? 0),
});

/**
 * The `20` appended to a six-digit hex colour is its opacity, 32 of 255 or about 13 percent, so
 * the box has only a tint of the accent.
 */
const styles = StyleSheet.create({
  note: { height: moderateScale(220), paddingVertical: presets[3] },
  terms: {
    flexDirection: 'row',
    gap: presets[3],
    padding: presets[3],
    borderRadius: 10,
    backgroundColor: `${colors['accent-500']}20`,
  },
  words: { flex: 1, gap: presets[1] },
  nevermind: { color: colors['text-secondary'] },
});
