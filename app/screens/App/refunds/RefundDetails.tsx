/*
 * Takes the message that goes with a refund and sends it as one of three things: a guest's
 * request, a host's full refund or a host's partial one. Whose booking it is decides first, then
 * whether `refundAmount` is given. The typed text lives in a ref that `submit` reads, and
 * `useSendRefund` does the sending. Success sets `isDone`, and an effect returns to the
 * reservation as soon as the screen is focused.
 */
import { usePreventRemove } from '@react-navigation/native';
import { presets, radius } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  DoubleTapGuard,
  horizontalSpacing,
  ScreenLayout,
  StaticTextAreaInput,
  UserAvatar,
  useSubmit,
} from '@/components';
import { CentredText } from '@/components/text/CentredText';
import type { EditBookingInput } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Localization } from '@/core/localization/Localization';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import { DAYS_TO_REFUND } from '@/domain/refunds/refundTexts';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { hostOf, isOwnBooking, type RefundReservation } from './RefundReservation';
import { returnToReservation } from './returnToReservation';
import { useSendRefund } from './useSendRefund';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    RefundDetails: {
      reservation: RefundReservation;
      /** A refund of a part has none: it comes from a change of the booking, which explains it. */
      reason?: string | null;
      /** These two make it a refund of a part: the change, and what it gives back. */
      refundAmount?: number;
      changeInput?: EditBookingInput;
    };
  }
}

/**
 * Serves both as the limit of the input and as the number in the sentence below it.
 */
const MESSAGE_LIMIT = 160;

/** The last step of a refund: what the other side is told. */
export function RefundDetails({ route }: ScreenProps<'RefundDetails'>) {
  const { reservation, reason, refundAmount, changeInput } = route.params;
  const client = useApolloClient();
  const isGuest = isOwnBooking(reservation);
  const { askHost, refundAll, refundPart } = useSendRefund(reservation, reason ?? '');

  // A press takes the words as they are by then; only the button follows them with a pause.
  const message = useRef<string | null>(null);
  const [hasMessage, setHasMessage] = useState(false);
  // Blank text counts as no message. The state changes 200 ms after the typing pauses, and only
  // the guest's button depends on it.
  const followMessage = useDebouncedCall((text: string) => setHasMessage(text.trim() !== ''), 200);

  const send = (words: string | null) => {
    if (isGuest) return askHost(words ?? '');
    // Compares with `undefined` and not for truth, so an amount of 0 is still a refund of a part.
    if (refundAmount === undefined) return refundAll(words);
    // Without its change, a part must not become the whole.
    return changeInput ? refundPart(words, refundAmount, changeInput) : false;
  };

  // Set once the refund is through. It keeps the button loading until the screen is left, so
  // nobody can send again in between.
  const [isDone, setIsDone] = useState(false);
  const [submit, isSending] = useSubmit(async () => {
    const words = message.current;
    // Repeats the button's own condition, because the button lags behind: a guest who clears the
    // text and presses at once still finds it enabled. A host may send without words.
    if (isGuest && !words?.trim()) return;
    // Has to start before the sending, so that a sign-out during the wait is noticed. The answer
    // then belongs to a session that has ended, and nothing more is done with it.
    const hasSignedOut = watchSession();
    const isSent = await send(words);
    if (hasSignedOut()) return;
    // Runs whether or not the sending succeeded, and is not waited for.
    void refetchBookings(client);
    // `false` leaves the screen as it is for another try. `true` also lifts the hold on removal
    // below, without which the return could not take this screen away.
    setIsDone(isSent);
  });

  // Money is on its way, and can't be called back. Once it is there, the steps end, for whoever is elsewhere on the way
  // back.
  usePreventRemove(isSending && !isDone, () => {});
  const isFocused = useIsScreenFocused();
  // A refund that ends while another screen is in front waits here: `isDone` is already true, and
  // the effect fires when focus comes back.
  const hasEnded = isDone && isFocused;
  useEffect(() => {
    // The second argument says whether the user is the host, so a guest returns with false.
    if (hasEnded) returnToReservation(Number(reservation.id), !isGuest);
  }, [hasEnded, isGuest, reservation.id]);

  const { title, button, placeholder } = describe(isGuest, reservation, refundAmount);
  return (
    <ScreenLayout
      addHorizontalSpacing
      footer={
        <View style={styles.footer}>
          <DoubleTapGuard>
            <Button
              preset="fullWidthPrimary"
              text={button}
              loading={isSending || isDone}
              disabled={isGuest && !hasMessage}
              onPress={submit}
              style={styles.button}
            />
          </DoubleTapGuard>
        </View>
      }
    >
      <View style={styles.body}>
        {!isGuest && <UserAvatar user={reservation.user} size="l" />}
        <CentredText role="heading" preset="title-2" weight="bold">
          {title}
        </CentredText>
        {isGuest && <UserAvatar user={hostOf(reservation)} size="l" />}
        <View>
          {(isGuest ? NOTES.guest : NOTES.host).map((note) => (
            <CentredText key={note} preset="subheadline" color="secondary">
              {note}
            </CentredText>
          ))}
        </View>
        <StaticTextAreaInput
          rules={{ placeholder, characterLimit: MESSAGE_LIMIT }}
          hideRemainingChars
          overrideContainerStyle={styles.message}
          overrideStyle={styles.box}
          extraProps={{ accessibilityLabel: isGuest ? 'Your request' : 'Message to your guest' }}
          handleOnChange={(text) => {
            message.current = text;
            followMessage(text);
          }}
        />
        <CentredText preset="subheadline" color="secondary">
          {`Up to ${MESSAGE_LIMIT} characters. You can write more in the chat.`}
        </CentredText>
        <CentredText preset="subheadline" color="secondary">
          Refunds can not be modified after submitted.
        </CentredText>
      </View>
    </ScreenLayout>
  );
}

/**
 * The notes are used as React keys as well, so those of one side must differ.
 */
const NOTES = {
  host: ['Refunds will deduct from your earnings.', `Refunds may take up to ${DAYS_TO_REFUND} to complete`],
  guest: [
    'Refunds are done at the Host’s discretion. Lagunex Customer Support will only intervene 24 hours after an unsatisfied request.',
  ],
};

/**
 * Picks the words by the same order of questions as `send`, guest first and then the amount, so
 * that the title matches what the press does. Keep the two in step.
 */
function describe(isGuest: boolean, { user, pool }: RefundReservation, refundAmount?: number) {
  if (isGuest)
    return {
      title: 'Explain your request to your Host',
      button: 'Submit Request to Host',
      placeholder:
        'Explain the reason for the refund. Please indicate whether you are seeking a full or partial refund.',
    };
  const placeholder = 'Provide the Guest a message about their refund (optional)';
  if (refundAmount === undefined)
    return {
      title: `You will fully refund ${user?.firstname} for their reservation.`,
      button: 'Confirm Full Refund',
      placeholder,
    };
  // With 25.5 in US dollars the title reads "You will refund $25.50 to Maya."
  const amount = Localization(pool?.country_code).formatCurrency(refundAmount, { showZeroCents: true });
  return {
    title: `You will refund ${amount} to ${user?.firstname}.`,
    button: 'Confirm Refund',
    placeholder,
  };
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, alignItems: 'center', gap: presets[4], paddingTop: presets[2] },
  message: { alignSelf: 'stretch' },
  box: { borderWidth: 0 },
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  button: { borderRadius: radius.sm },
});
