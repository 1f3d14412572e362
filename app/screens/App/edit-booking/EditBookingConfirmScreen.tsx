/*
 * Asks for a note and sends the pending change along with it. The note lives in local state while
 * it is typed and goes back to the edit context when the screen closes, so it is there again on
 * return. The change leaves by one of two ways: the wallet button, which gets the note as its
 * reason, or the ordinary button, which runs submit. Both wait until the note has some text.
 */
import { presets } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button, DoubleTapGuard, TextArea } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import { useIsTyping } from '@/components/frames/useIsTyping';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { getAcceptedOffer } from '@/domain/reservations/specialOffer';
import { ChangeLayout } from './ChangeLayout';
import { Nevermind } from './Nevermind';
import { MoneyInShort } from './pricing/MoneyInShort';
import { EditBookingGoogleApplePay } from './review/EditBookingGoogleApplePay';
import { useChangeToSend } from './useChangeToSend';

/** A few words to the other side, with which the change goes out. */
export function EditBookingConfirmScreen() {
  // Kept whole as well as taken apart, because the note is read from it at the start and written
  // back to it at the end.
  const edit = useEditBookingContext();
  const { booking, currentUserIsHost, editInProgress } = edit;
  const { price, pass, lifeguardWarning, paysByWallet, isUnpriced, askForCard, cardSheet, send } =
    useChangeToSend();
  // The kept note is read on the first render only; later changes to the context do not overwrite
  // what is being typed.
  const [note, setNote] = useState(edit.courtesyNote ?? '');
  const isTyping = useIsTyping();
  const otherSide = currentUserIsHost ? 'guest' : 'host';
  // Spaces and line breaks alone count as empty. The trimming is just for this test, and the note
  // goes out as it was typed.
  const isEmpty = !note.trim();
  // Needs both a host and an accepted offer on the booking. It changes the button's words and
  // hides the price summary.
  const isOffer = currentUserIsHost && !!getAcceptedOffer(booking);

  // Kept for whoever goes back to look at the change once more.
  const keepNote = useEffectEvent(() => edit.setCourtesyNote(note));
  // The empty list makes the cleanup run once, on unmount. Going through the effect event gives it
  // the latest note; a plain closure would write back the one from the first render.
  useEffect(() => () => keepNote(), []);

  // The order counts: when askForCard returns true, submit stops there, so neither the analytics
  // event nor the change goes out, and another press is needed. Only a guest's submission is
  // tracked here.
  function submit() {
    Keyboard.dismiss();
    if (askForCard()) return;
    if (!currentUserIsHost) {
      SegmentService.client?.guestSubmittedSendRequestWithNote({
        bookingId: booking?.id,
        enteredNote: note,
        ...pass,
      });
    }
    send(note);
  }

  return (
    <ChangeLayout
      title={`Leave a courtesy note to your ${otherSide}`}
      footer={
        <>
          {lifeguardWarning}
          {/* An offer has a price of its own. */}
          {!isOffer && <MoneyInShort change={price} />}
          {paysByWallet ? (
            <View {...outOfReach(isEmpty)} style={isEmpty && styles.idle}>
              <EditBookingGoogleApplePay price={price} reason={note} />
            </View>
          ) : (
            // A note that was kept makes it ready at once.
            <DoubleTapGuard>
              <Button
                preset="fullWidthPrimary"
                text={isOffer ? 'Send updated offer' : 'Send change request'}
                disabled={isEmpty || isUnpriced}
                loading={editInProgress}
                onPress={submit}
              />
            </DoubleTapGuard>
          )}
          {!isTyping && <Nevermind />}
          {cardSheet}
        </>
      }
    >
      <TextArea
        preset="filledSoft"
        accessibilityLabel={`Your note to your ${otherSide}`}
        placeholder={`Let your ${otherSide} know why you're making changes to the reservation.`}
        value={note}
        onChangeText={setNote}
        editable={!editInProgress}
        inputStyle={styles.note}
      />
    </ChangeLayout>
  );
}

/**
 * The fixed height gives the note room for several lines from the start.
 */
const styles = StyleSheet.create({
  note: { height: 160, paddingVertical: presets[3] },
  // A phone knows no `inert`.
  idle: { opacity: 0.5, pointerEvents: 'none' },
});
