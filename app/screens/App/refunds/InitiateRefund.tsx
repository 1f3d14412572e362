/*
 * Opens the refund steps for both sides of a booking, with texts and buttons chosen by whether the
 * booking is the user's own. A guest's request and a host's full refund both go on to
 * `SelectRefundReason`. A partial refund leaves for the booking editor instead, because it comes
 * about by changing the booking. The host's choices are reported to analytics before the
 * navigation.
 */
import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps, LagunexSvg, ScreenLayout } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { DAYS_TO_REFUND } from '@/domain/refunds/refundTexts';
import { getRefundEvent, isOwnBooking, type RefundReservation } from './RefundReservation';

/**
 * Merges this route into the shared `RootRoutes`, so that `ScreenProps` and `navigate` know its
 * params without a central list.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    InitiateRefund: { reservation: RefundReservation };
  }
}

/**
 * `important` is the zero-based index of the paragraph set in bold: 3 is the fourth, on when
 * support steps in, and has to move along if one is added before it. `undefined` equals no index,
 * so the host's text has no bold paragraph. The paragraphs serve as React keys too, so they must
 * differ within a list.
 */
const WORDS = {
  guest: {
    title: 'Request a Refund',
    paragraphs: [
      'Something not right with your booking? If so, you can use this form to submit a refund request to your Host.',
      'All refunds require Host approval. Keep any photos, in case our support asks for them.',
      'All information you enter will be shared directly with the Host.',
      'Lagunex Customer Support will only engage 24 hours after a Guest has initially filed a refund request, if the Guest and Host do not reach a resolution',
      'Please complete the following steps to request a refund from your Host',
    ],
    important: 3,
  },
  host: {
    title: 'Initiate a Full or Partial Refund',
    paragraphs: [
      'When things don’t go according to plan, you can provide your Guests with a refund.',
      'Refunds will deduct from your earnings. Refunds can only be initiated between when a booking is completed and when it is paid out.',
      'Any Lagunex service fees will be automatically be refunded to the Guest, in proportion to the amount that you have refunded them.',
      `Please allow ${DAYS_TO_REFUND} for refunds to be processed by external financial institutions.`,
    ],
    important: undefined,
  },
};

/** Tells a guest how to ask for a refund, and a host how to give one. */
export function InitiateRefund({ route }: ScreenProps<'InitiateRefund'>) {
  const { reservation } = route.params;
  const navigation = useAppNavigation();
  const isGuest = isOwnBooking(reservation);
  const { title, paragraphs, important } = WORDS[isGuest ? 'guest' : 'host'];
  const event = getRefundEvent(reservation);
  // Shared by the guest's button and the host's full refund. It passes no reason, since that is
  // chosen in the next step.
  const explain = () => navigation.navigate('SelectRefundReason', { reservation });

  // Whether the host sees the partial refund is up to `canBeLowered`. It looks at `poolPrivate`
  // only when `pool` is null or undefined, and a listing without an id hides the button just as a
  // cancelled booking does.
  return (
    <ScreenLayout addHorizontalSpacing keyboardAwareScrollViewProps={{ showsVerticalScrollIndicator: true }}>
      <View style={styles.body}>
        <LagunexSvg icon="RefundIcon" width={120} height={120} />
        <CentredText role="heading" preset="title-2" weight="bold">
          {title}
        </CentredText>
        <View style={styles.paragraphs}>
          {paragraphs.map((paragraph, index) => (
            <CentredText
              key={paragraph}
              preset="subheadline"
              color="secondary"
              weight={index === important ? 'bold' : undefined}
            >
              {paragraph}
            </CentredText>
          ))}
        </View>
        <View style={styles.choices}>
          {isGuest ? (
            <Choice text="Request Refund from Host" onPress={explain} />
          ) : (
            <>
              <Choice
                text="Full Refund"
                onPress={() => {
                  // Reports the press, not a refund: the host can still turn back in the steps
                  // that follow. Without an analytics client the event is skipped, and the
                  // navigation happens all the same.
                  SegmentService.client?.hostPressedInitiateFullRefund(event);
                  explain();
                }}
              />
              {canBeLowered(reservation) && (
                <Choice
                  text="Partial Refund"
                  onPress={() => {
                    // The editor's route takes a numeric id while a reservation may carry it as
                    // text, hence the `Number` below: '42' goes out as 42. `isFromRefund` tells
                    // the editor where the host came from.
                    SegmentService.client?.hostPressedInitiatePartialRefund(event);
                    // A flow of its own: one that lies further down is of another booking.
                    navigation.navigate(
                      'EditBookingScreen',
                      { bookingId: Number(reservation.id), isFromRefund: true },
                      { pop: false },
                    );
                  }}
                />
              )}
            </>
          )}
          <Button
            preset="fullWidthGhost"
            text="Nevermind"
            textStyle={styles.quiet}
            onPress={navigation.goBack}
          />
        </View>
      </View>
    </ScreenLayout>
  );
}

/** Of a booking that was cancelled there is nothing left to lower, and nobody prices one whose listing is gone. */
const canBeLowered = ({ status, pool, poolPrivate }: RefundReservation) =>
  status !== BookingStatuses.Cancelled && !!(pool ?? poolPrivate)?.id;

/**
 * The props are spread last, but their type admits only `text` and `onPress`, so the look stays
 * the same for every choice.
 */
const Choice = (props: Pick<ButtonProps, 'onPress' | 'text'>) => (
  <Button preset="fullWidthPrimary" style={styles.choice} {...props} />
);

/**
 * `marginTop: 'auto'` on `choices` takes up whatever height `body` has to spare and so pushes the
 * buttons to its bottom.
 */
const styles = StyleSheet.create({
  body: { flexGrow: 1, alignItems: 'center', gap: presets[4], paddingTop: presets[2] },
  paragraphs: { gap: presets[3] },
  choices: { alignSelf: 'stretch', gap: presets[2], marginTop: 'auto' },
  choice: { borderRadius: radius.sm },
  quiet: { color: colors['text-secondary'] },
});
