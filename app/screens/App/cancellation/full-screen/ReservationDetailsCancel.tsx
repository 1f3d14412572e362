/*
 * Runs a guest's cancellation as a nested stack of steps over the booking page. The route's params
 * become one shared value that the steps read through useCancellation, while the guest's choices
 * travel from step to step as params. CancelSelect takes the reason and leads to CancelRequest or,
 * for an unpaid booking whose reason needs no text, straight to the confirmation. A successful
 * ending calls finish, which tells the opener and returns to the booking page.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LagunexSvg, ReasonSelect, ScreenLayout, useSubmit } from '@/components';
import { ReasonFooter } from '@/components/reasons/ReasonFooter';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ScreenProps } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { whereabouts } from '@/core/navigation/whereabouts';
import { bookingCancelReasons, type CancelReason } from '@/domain/bookings/reasons/cancelReasons';
import { UNPAID } from '@/domain/bookings/statusGroups';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { moneyOf, readPayments } from '@/domain/refunds/readPayments';
import { DAYS_TO_REFUND } from '@/domain/refunds/refundTexts';
import { useCancelOwnBooking } from '@/domain/refunds/useCancelOwnBooking';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { GuestRefund } from '@/screens/App/refunds/choice/GuestRefund';
import { CancelFooter } from './CancelFooter';
import { CancellationContext, type CancellationValue, useCancellation } from './CancellationContext';
import { CancelRequest } from './CancelRequest';
import type { Cancellation, CancelRoutes, StepProps } from './CancelRoutes';
import { ShowRefund } from './ShowRefund';

/**
 * Merges this screen's params into the app's route table, which is how ScreenProps knows them by
 * the screen's name.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ReservationDetailsCancel: {
      bookingData: Reservation;
      guestPass?: GuestPass | null;
      afterChange?: () => void;
      /** The booking is a request that its host has not accepted yet. */
      isRequestInstead?: boolean;
      /** The fee that Klarna keeps. */
      klarnaFee?: number;
      /** By default, the booking's payments tell. */
      paidWithKlarna?: boolean;
    };
  }
}

const Stack = createNativeStackNavigator<CancelRoutes>();
/**
 * `as const` keeps the animation a literal type; widened to string, it would not fit the
 * navigator's options.
 */
const screenOptions = { ...stackDefaults.screenOptions, animation: 'slide_from_right' } as const;

/** A guest cancels a booking or a request, step by step. */
export function ReservationDetailsCancel({ route, navigation }: ScreenProps<'ReservationDetailsCancel'>) {
  const { bookingData: booking, guestPass, afterChange, isRequestInstead = false, klarnaFee } = route.params;
  const passEvent = getBookingPassTrackingAttributes(booking, guestPass);

  // isUnpaid holds for a request and also for a status in UNPAID, such as an approved booking
  // still to be paid. For Klarna, `??` lets a passed false stand and looks at the payments just
  // when the param is missing.
  const value: CancellationValue = {
    booking,
    isUnpaid: isRequestInstead || UNPAID.includes(booking.status),
    paidWithKlarna: route.params.paidWithKlarna ?? readPayments(booking).klarna > 0,
    klarnaFee,
    passEvent,
    // This is the outer navigation, so going back closes the whole flow, not a single step.
    leave: () => navigation.goBack(),
    // The defaults fit endings without a choice of refund: they report isCredit false and an
    // amount of 0. passEvent is spread last, so its keys would win over equal ones before it.
    track(event, isCredit = false, refundAmount = 0) {
      SegmentService.client?.guestPressedToConfirmCancellation({
        bookingId: String(booking.id),
        ...event,
        isCredit,
        refundAmount,
        ...passEvent,
      });
    },
    // The order is fixed: the opener is told, then beforeLeaving runs, which Confirm uses for
    // tracking, and then the steps are replaced. The booking page is asked to refresh, as the
    // booking it shows is out of date by now, and to mention the pass where upsold_pass_id is set.
    finish(beforeLeaving) {
      afterChange?.();
      beforeLeaving?.();
      // In place of these steps, which nobody should come back to.
      whereabouts.returnFrom(
        ['ReservationDetailsCancel'],
        'ReservationDetails',
        { bookingId: booking.id, refresh: true, tellOfCancelledPass: !!booking.upsold_pass_id },
        route.key,
      );
    },
  };

  // The provider stands around the navigator, so the steps share one value; useCancellation throws
  // outside it. A plain context can be rendered as its own provider from React 19 on.
  return (
    <CancellationContext value={value}>
      <Stack.Navigator {...stackDefaults} screenOptions={screenOptions}>
        <Stack.Screen name="CancelSelect" component={CancelSelect} />
        <Stack.Screen name="CancelRequest" component={CancelRequest} />
        <Stack.Screen name="ConfirmCancelRequest" component={ConfirmCancelRequest} />
        <Stack.Screen name="ConfirmCancelCoveredPassBooking" component={ConfirmCancelCoveredPassBooking} />
        <Stack.Screen name="SelectRefundOption" component={GuestRefund} />
        <Stack.Screen name="ShowRefund" component={ShowRefund} />
      </Stack.Navigator>
    </CancellationContext>
  );
}

const TITLE = "What's your reason for cancelling?";

function CancelSelect({ navigation }: StepProps<'CancelSelect'>) {
  const { booking, isUnpaid, passEvent, leave } = useCancellation();
  const [reason, setReason] = useState<CancelReason>();

  function goOn() {
    // Nothing is picked at first, and the footer's way on is disabled until then. The check also
    // narrows the type.
    if (!reason) return;
    const { label: cancellationReason, requiresInput } = reason;
    SegmentService.client?.guestReservationSelectedCancelReason({ cancellationReason, ...passEvent });
    // Nothing was charged, so there is nothing to explain or to warn of.
    if (isUnpaid && !requiresInput) {
      // Built here because CancelRequest is skipped. For "Bad weather" the input gets that label
      // as its reason and "Other" as its message, and isWithinPolicy is true since nothing was
      // paid. An unpaid booking whose reason requires input goes through CancelRequest instead and
      // reaches the same confirmation with the guest's words.
      navigation.navigate('ConfirmCancelRequest', {
        input: {
          booking_id: Number(booking.id),
          cancel_reason: cancellationReason,
          cancel_reason_message: 'Other',
        },
        event: { cancellationReason, isWithinPolicy: true },
      });
    } else navigation.navigate('CancelRequest', { reason });
  }

  // The header and the footer share leave, because this is the first step and there is no earlier
  // one to return to.
  return (
    <ScreenLayout
      title="Cancel request"
      preset="fixed"
      showDivider
      addHorizontalSpacing
      onLeftPress={leave}
      footer={<ReasonFooter canGoOn={!!reason} onNext={goOn} onNevermind={leave} />}
    >
      <Text role="heading" preset="title-3" weight="bold" style={styles.title}>
        {TITLE}
      </Text>
      <ReasonSelect
        reasons={bookingCancelReasons.guest}
        randomizeReasons
        primaryColor
        accessibilityLabel={TITLE}
        onSelect={setReason}
      />
    </ScreenLayout>
  );
}

const ConfirmCancelRequest = ({ route }: StepProps<'ConfirmCancelRequest'>) => (
  <Confirm
    cancellation={route.params}
    title="Your request will be cancelled and you won't be charged"
    detail="Any pending charges will be cancelled within 7 days"
    what="request"
  />
);

function ConfirmCancelCoveredPassBooking({ route }: StepProps<'ConfirmCancelCoveredPassBooking'>) {
  const { booking } = useCancellation();
  // The total is formatted in two calls: moneyOf(booking) gives the formatter, and the second call
  // applies it.
  const amount = moneyOf(booking)(booking.reservation_price_total);
  return (
    <Confirm
      cancellation={route.params}
      title={`Your booking will be cancelled and you will be refunded ${amount}`}
      detail={`${DAYS_TO_REFUND} to original payment method`}
      what="booking"
    />
  );
}

/**
 * `what` completes the warning's last words, as in "recover this booking".
 */
type ConfirmCancellationProps = { cancellation: Cancellation; title: string; detail: string; what: string };

/** The last step where there is nothing to choose. */
function Confirm({ cancellation, title, detail, what }: ConfirmCancellationProps) {
  const { booking, track, finish } = useCancellation();
  const cancel = useCancelOwnBooking(booking);
  // The guest leaves this step just when cancel succeeds; otherwise it stays open and no event is
  // sent. Tracking runs inside finish and so after afterChange, unlike in CancelRequest, which
  // tracks before it cancels. isWithinPolicy is passed on as the guest was told it, not worked out
  // again.
  const [submit, isCancelling] = useSubmit(async () => {
    if (await cancel(cancellation.input, cancellation.event.isWithinPolicy))
      finish(() => track(cancellation.event));
  });

  return (
    <ScreenLayout
      title="Confirm cancellation"
      showDivider
      addHorizontalSpacing
      footer={
        <CancelFooter
          warning={`* Cancelling is permanent and you will not be able to recover this ${what}`}
          text="Confirm cancellation"
          loading={isCancelling}
          onPress={submit}
        />
      }
    >
      <StepNotice icon={<LagunexSvg icon="RefundIcon" />} title={title}>
        <NoticeText>{detail}</NoticeText>
      </StepNotice>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: presets[4], paddingBottom: presets[3] },
});
