/*
 * Lays out a loaded reservation: the header, the answers the viewer can give, the sections, and
 * the sheets that open over them. The booking, its plan and any requested change decide which
 * answers appear, and actions that alter the booking call `refresh` so that new props redraw the
 * page. Requests from whoever opened the page run through `useVisitRequests`, which waits for
 * focus, carries them out and then clears them. The sheets stay mounted and are opened through
 * refs, except the check-in sheet, which is held back until the page is quiet.
 */
import { presets } from 'korvane';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Button, type ScreenScrollHandle, type SheetHandle } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { delay } from '@/core/delay';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { InviteSuccessSheet } from '@/domain/booking-invites/InviteSuccessSheet';
import { HelperService } from '@/domain/bookings/HelperService';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { ReservationCancelledByHost } from '@/domain/reservation-card/ReservationCancelledByHost';
import { readRefund } from '@/domain/reservations/cancellation/readRefund';
import type { ArrivalDetails, Reservation } from '@/domain/reservations/reservationDetails';
import { hasToCheckIn } from '@/domain/reservations/status/hasToCheckIn';
import { useReservationNow } from '@/domain/reservations/status/useReservationNow';
import { usePostBookingInvite } from '@/domain/reservations/usePostBookingInvite';
import { whenInFront } from '@/platform/whenInFront';
import { ConfirmCancelMembership } from '@/screens/App/cancellation/ConfirmCancelMembership';
import { ReservationDetailsHeader } from './header/ReservationDetailsHeader';
import { readEditedRequest } from './header/readEditedRequest';
import { countInvites } from './invite/countInvites';
import { planDetails } from './planDetails';
import { useReservationContext } from './ReservationDetailsContext';
import { RespondToChange } from './RespondToChange';
import { RespondToRequest } from './RespondToRequest';
import { ReservationSections } from './sections/ReservationSections';
import { CancelSheet } from './sheets/CancelSheet';
import { CheckedInSheet } from './sheets/CheckedInSheet';
import { CheckInSheet } from './sheets/CheckInSheet';
import { useReservationActions } from './useReservationActions';
import { hasRequests, type VisitRequests } from './VisitRequests';

/** Meanwhile the app that sends the invitation comes to the front. */
const LEAVING_MS = 500;

type Props = {
  reservation: Reservation;
  arrival?: ArrivalDetails;
  /**
   * Gives undefined when the reload fails and does not reject, so callers check the result instead
   * of catching an error.
   */
  refresh(): Promise<Reservation | undefined>;
  scroll: RefObject<ScreenScrollHandle | null>;
  visit: VisitRequests;
  /**
   * Has to clear `visit`: the requests run when they go from none to some, so left-over ones would
   * keep later ones from running.
   */
  endRequests(): void;
};

/** A reservation's page: how it stands and what it asks for, then its sections, and the sheets over them. */
export function LoadedReservation({ reservation: loaded, arrival, refresh, scroll, ...opening }: Props) {
  // Everything below reads this value and not `loaded`, so that the plan, the answers and the
  // sheets agree on the state of the booking.
  const reservation = useReservationNow(loaded);
  const { isHost, guestPass, afterChange } = useReservationContext();
  const { isPrime, showInvite } = usePostBookingInvite({ reservation, isHost });
  const { partnershipForListingTypeId, loading: areProgrammesLoading } = useActivePartnerships(
    false,
    Number(reservation.poolPrivate.listingType?.id),
  );
  // Rests on a query that may still be running. The check-in sheet therefore waits for
  // `areProgrammesLoading` to end before it trusts this.
  const isPartnership = !!partnershipForListingTypeId?.id;
  const request = readEditedRequest(reservation, isHost);
  const plan = planDetails(reservation, { isHost, isPrime });
  const actions = useReservationActions(reservation);
  const cancelSheet = useRef<SheetHandle>(null);
  const checkedInSheet = useRef<SheetHandle>(null);
  const cancelledPassSheet = useRef<SheetHandle>(null);
  const inviteSheet = useRef<SheetHandle>(null);
  const inviteSuccessSheet = useRef<SheetHandle>(null);

  // What comes back is only an `onLayout` handler, spread on the view with the answers below.
  const answers = useVisitRequests({
    ...opening,
    scroll,
    refresh,
    refund: () => actions.refundIfOpen(refresh),
    tellCheckedIn: () => checkedInSheet.current?.present(),
    async tellOfCancelledPass() {
      // Judges the refund by the record just loaded, since `reservation` in this closure may date
      // from before the cancellation. If the reload fails, the sheet stays shut.
      const latest = await refresh();
      if (latest && readRefund(latest).hasRefund) cancelledPassSheet.current?.present();
    },
  });

  // The sheet that invites to check in presents itself once. So it waits until nothing else is about to open and all is
  // known.
  const isQuiet = useIsScreenFocused() && !hasRequests(opening.visit) && !areProgrammesLoading;
  const [mayInviteToCheckIn, setMayInviteToCheckIn] = useState(false);
  // Goes one way only. Losing focus or getting a new request later doesn't unmount the sheet,
  // which would let it present itself a second time. The guard keeps this update during render
  // from looping.
  if (isQuiet && !mayInviteToCheckIn) setMayInviteToCheckIn(true);

  const isChangeOpen = HelperService.isEditedBooking(reservation) && !!request;
  // Only the side that did not ask may answer. If the guest asked for a new time, the host gets
  // the buttons; if the host did, the guest who holds the booking gets them, but an invited friend
  // does not.
  const mayAnswerChange =
    isChangeOpen &&
    !request.requestedByCurrentUser &&
    ((isHost && request.requestedByGuest) || (isPrime && request.requestedByHost));
  // An open change goes first: while one is pending, the buttons for the original request stay
  // hidden, even for a viewer who couldn't answer the change.
  const mayAnswerRequest = plan.mayAnswer && !isChangeOpen;
  const mayChooseRefund = plan.mayChooseRefund && !isPartnership;
  const isToCheckIn = hasToCheckIn(reservation, isPartnership);
  const hasAnswers = isToCheckIn || mayAnswerChange || mayAnswerRequest || mayChooseRefund;
  // The sheet in which a request is declined has more to say after that.
  const [wasRequest, setWasRequest] = useState(false);
  // Stays true once set, so `RespondToRequest` is hidden after the answer but not unmounted, and
  // its sheet can finish.
  if (mayAnswerRequest && !wasRequest) setWasRequest(true);

  function cancel() {
    if (isHost) SegmentService.client?.hostPressedCancelFromReservationPage(actions.event);
    cancelSheet.current?.present();
  }

  function inviteAfterCheckIn() {
    SegmentService.client?.userPressedPostBookingInviteFromReservationPage({ bookingId: reservation.id });
    inviteSheet.current?.present();
  }

  async function celebrateInvitation() {
    inviteSheet.current?.dismiss();
    // Asked at once, `whenInFront` could find this app still in front and open the sheet just
    // before the other app covers it.
    await delay(LEAVING_MS);
    whenInFront(() => inviteSuccessSheet.current?.present());
  }

  return (
    <View style={styles.column}>
      <ReservationDetailsHeader
        reservation={reservation}
        refetch={refresh}
        isPrime={isPrime}
        isPartnershipReservation={isPartnership}
      />
      <View {...answers} style={!hasAnswers && styles.absent}>
        {isToCheckIn && <Button preset="fullWidthBlue" text="Check in now" onPress={actions.checkIn} />}
        {mayAnswerChange && <RespondToChange reservation={reservation} refresh={refresh} />}
        {wasRequest && (
          <View style={!mayAnswerRequest && styles.absent}>
            <RespondToRequest
              reservation={reservation}
              guestPass={guestPass}
              isHost={isHost}
              refresh={refresh}
              afterChange={afterChange}
            />
          </View>
        )}
        {mayChooseRefund && (
          <View style={styles.wide}>
            <ReservationCancelledByHost reservation={reservation} />
          </View>
        )}
      </View>
      <ReservationSections
        reservation={reservation}
        arrival={arrival}
        plan={plan}
        actions={actions}
        isPartnership={isPartnership}
        goToReview={!!opening.visit.goToReview}
        onCancel={cancel}
        inviteSheet={inviteSheet}
        onInvited={celebrateInvitation}
      />

      <CancelSheet
        sheetRef={cancelSheet}
        reservation={reservation}
        isPartnership={isPartnership}
        contact={actions.contact}
        reschedule={actions.reschedule}
        refresh={refresh}
        showStatus={() => scroll.current?.scrollToPosition(0, 0, false)}
      />
      <ConfirmCancelMembership
        sheetRef={cancelledPassSheet}
        refund={readRefund(reservation).total / 100}
        countryCode={reservation.poolPrivate.country_code}
      />
      {mayInviteToCheckIn && (
        <CheckInSheet reservation={reservation} isPartnership={isPartnership} isOutranked={mayAnswerChange} />
      )}
      <CheckedInSheet
        sheetRef={checkedInSheet}
        onInvite={inviteAfterCheckIn}
        canInvite={showInvite && plan.isAhead && !countInvites(reservation).isFull}
      />
      <InviteSuccessSheet
        forwardRef={inviteSuccessSheet}
        closeBottomSheet={() => inviteSuccessSheet.current?.dismiss()}
      />
    </View>
  );
}

/**
 * What the page lends to the hook: the requests, the scroll view, and one callback for each thing
 * that can be asked for.
 */
type VisitRequestOptions = {
  visit: VisitRequests;
  /** Takes the requests back, so that nothing is done twice. */
  endRequests(): void;
  scroll: RefObject<ScreenScrollHandle | null>;
  refresh(): void;
  refund(): void;
  tellCheckedIn(): void;
  /** Once the booking has been loaded anew. */
  tellOfCancelledPass(): void;
};

/** Keeps what the answers are about in sight above them. */
const ROOM_ABOVE = 280;

/**
 * Does what the opener asked for, once. The result goes on the view that holds the answers to the other side, and finds
 * out where that is.
 */
function useVisitRequests({ visit, scroll, ...options }: VisitRequestOptions) {
  const isFocused = useIsScreenFocused();
  const isAsked = hasRequests(visit);
  // Undefined until the first layout, which differs from 0, a valid position at the very top.
  const answersAt = useRef<number>(undefined);
  // Remembers a scroll that was asked for before the position was known, so that `onLayout` can
  // make up for it.
  const mustScroll = useRef(false);

  function scrollToAnswers() {
    mustScroll.current = answersAt.current === undefined;
    if (answersAt.current === undefined) return;
    // Answers at 500 scroll the page to 220. Answers at 200 would give -80, so the page stays at
    // 0.
    scroll.current?.scrollToPosition(0, Math.max(0, answersAt.current - ROOM_ABOVE));
  }

  // As an effect event it reads the requests and callbacks of the latest render, while the effect
  // below depends on `isDue` alone and doesn't run again for each new callback.
  const answer = useEffectEvent(() => {
    // This callback reloads the booking itself, so the `else` spares a second reload.
    if (visit.tellOfCancelledPass) options.tellOfCancelledPass();
    else if (visit.refresh || visit.successfulCheckIn) options.refresh();
    if (visit.scrollToAcceptRequest || visit.goToEditRequest) scrollToAnswers();
    if (visit.openInitiateRefundModal || visit.openRequestRefundModal) options.refund();
    if (visit.successfulCheckIn) options.tellCheckedIn();
    // `goToReview` is for the panel of the other side, whose effect has run before this one.
    options.endRequests();
  });
  // Requests that arrive while another screen is on top wait here until this one has focus, since
  // sheets and scrolling would otherwise go unseen.
  const isDue = isAsked && isFocused;
  useEffect(() => {
    if (isDue) answer();
  }, [isDue]);

  return {
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      answersAt.current = nativeEvent.layout.y;
      // The position is stored first, so this call finds it and resets `mustScroll`. Later layouts
      // then leave the page where the reader has moved it.
      if (mustScroll.current) scrollToAnswers();
    },
  };
}

/**
 * `absent` hides a view without unmounting it, so whatever state and sheets it holds are kept.
 */
const styles = StyleSheet.create({
  // The card has margins of its own.
  wide: { marginHorizontal: -presets[3] },
  absent: { display: 'none' },
  column: { gap: presets[4], paddingBottom: presets[4] },
});
