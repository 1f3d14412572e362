/*
 * Draws one booking in a host's list, from its state at the top to the buttons along its lower
 * edge. The listed booking goes through useReservationDetails, and the resulting view supplies the
 * labels and decides which footer is drawn: the answers to a request, the explanation of an
 * expiry, a waiting change, or none. The explanation and the change take the place of the buttons,
 * while the answers to a request stand above them. Whatever is answered here or changed on the
 * details screen comes back through refetch, as the card keeps no copy of the booking. Whether an
 * expiry still needs explaining is kept in the sheets store, per host and booking.
 */
import { colors, presets, radius, shadows, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale, UserAvatar } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useSheetsStore } from '@/core/stores/sheetsStore';
import { useUserStore } from '@/core/stores/userStore';
import { ReservationService } from '@/domain/bookings/ReservationService';
import { reasonForBookingForTrack } from '@/domain/bookings/reasons/reasonForBookingForTrack';
import type { ListedReservation } from '@/domain/hosting/reservations/hostBookings';
import { useHasSeveralListings } from '@/domain/hosting/reservations/useHasSeveralListings';
import { useReservationDetails } from '@/domain/hosting/reservations/useReservationDetails';
import type { Partnership } from '@/domain/partnerships/Partnership';
import { useIsPartnershipListing } from '@/domain/partnerships/useIsPartnershipListing';
import { MembershipUpsoldRow } from '@/domain/passes/booking/MembershipUpsoldRow';
import { PassPill } from '@/domain/passes/booking/PassPill';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { ReservationHasChanges } from '@/domain/reservations/ReservationHasChanges';
import { RequestAction } from '@/domain/reservations/requestActions';
import { ExpiryExplanation } from './ExpiryExplanation';
import { RenderCountdown } from './RenderCountdown';
import { RequestAnswers } from './RequestAnswers';
import { SurveyAnswers } from './SurveyAnswers';

/**
 * The card needs no more of the navigation than navigate, so any object with that method will do,
 * also outside a screen.
 */
type Props = {
  reservation: ListedReservation;
  navigation: Pick<ReturnType<typeof useAppNavigation>, 'navigate'>;
  /** Loads the list anew that holds the card. */
  refetch(): unknown;
  /** The programme that the listing belongs to. */
  partnership?: Partnership;
  /** Opens the ways to reach support, which belong to the screen. */
  onContactSupport(): void;
};

/** A booking of one of the host's listings: where it stands, and what there is to do about it. */
export function ReservationStatusCard(props: Props) {
  const { reservation, navigation, refetch, partnership, onContactSupport } = props;
  const { id, user: guest, poolPrivate: listing } = reservation;
  const hostId = useUserStore((state) => state.user?.id ?? '');
  const hasSeveralListings = useHasSeveralListings();
  // The type may be missing from a listing. Its id is then passed as NaN and its name as
  // undefined.
  const isPartnership = useIsPartnershipListing({
    partnership,
    listingTypeId: Number(listing.listingType?.id),
    listingTypeName: listing.listingType?.name,
  });
  // Texts, colour and the possible answer come from this one view, so that they can't contradict
  // each other. The code below reads it instead of the booking's raw status.
  const view = useReservationDetails(reservation, hostId, isPartnership);
  const expiry = useExpiryExplanation(id);
  // Both have to hold: the booking reads as expired, and this host has a notice for it that isn't
  // dismissed. Other expired cards keep their usual buttons.
  const isExplained = view.statusLabel === 'Expired' && expiry.isDue;
  // Shared by the tracking calls below. The id is text in the list but a number in the events.
  const event = { bookingId: Number(id), ...getBookingPassTrackingAttributes(reservation) };

  function openDetails() {
    // A booking with a change is tracked twice on opening: once for the change, then as any other.
    if (reservation.booking_update_request)
      SegmentService.client?.hostPressedViewDetailsReservationAdjustment(event);
    const bookingReason = reasonForBookingForTrack[reservation.bookingReasonChoice?.icon ?? ''];
    SegmentService.client?.hostPressedViewReservation({ ...event, bookingReason });
    navigation.navigate('ReservationDetails', {
      bookingId: id,
      isHost: true,
      // Handed to the details screen, so that the list behind it is loaded again after a change
      // made there. The result of refetch is dropped.
      afterChange: () => void refetch(),
    });
  }

  function writeToGuest() {
    SegmentService.client?.hostPressedMessageFromReservationPage(event);
    // The list's field names are turned into those of the conversation. A guest without a picture
    // gets an empty address rather than null.
    const { firstname: firstName, img_url } = guest;
    navigation.navigate('ConversationScreen', {
      receivers: [{ id: String(guest.id), firstName, lastName: '', imageUrl: img_url ?? '' }],
      isHostForThread: true,
    });
  }

  // Two or three buttons, depending on whether the booking offers support. They are drawn in this
  // order.
  const actions = [
    { label: 'Message', onPress: writeToGuest },
    { label: 'Details', onPress: openDetails },
    ...(reservation.show_contact_option ? [{ label: 'Support', onPress: onContactSupport }] : []),
  ];

  // "June 01, 2024 • 10:00 PM - 12:00 AM" becomes a day and its hours. The separator has to match
  // the one in the date label. The hours then share a line with the guests: "10:00 PM - 12:00 AM •
  // 4 guests".
  const [day, hours] = view.dateLabel.split(' • ');

  // Called as a function and not drawn as a component: the card has to know whether the result is
  // null, and an element would count as present even if it drew nothing.
  function drawFooter() {
    // Comes first, so an open request shows its answers whatever else holds. Answers to a change
    // have other actions and fall through to the last case.
    if (view.requestAction === RequestAction.approveReservation)
      return (
        <RequestAnswers
          // A list draws its next booking in the same row: an answer and its sheet go with this one.
          key={id}
          reservation={reservation}
          acceptLabel={view.acceptRequestLabel}
          isPricing={view.loadingEarnings}
          refetch={refetch}
        />
      );
    // The limit in hours is the booking's own, and understanding it removes the footer and brings
    // the buttons back.
    if (isExplained)
      return <ExpiryExplanation hours={reservation.expiration_limit} onUnderstand={expiry.dismiss} />;
    // Most of the card's work ends here: with no request, explanation or change there is no
    // footer, and its padding is left out as well.
    if (!view.reservationChangeDetails) return null;
    return (
      <ReservationHasChanges bookingId={id} reservation={reservation} backAction={() => void refetch()} />
    );
  }
  const footer = drawFooter();

  // Footer and buttons lie beside the pressable body, not in it, so pressing them doesn't open the
  // details. The avatar comes after the body for the same reason, and so that it is drawn on top
  // of it.
  return (
    <View testID="host-reservation-card" style={styles.card}>
      <Touchable onPress={openDetails} style={styles.body}>
        <View style={styles.status}>
          {!!view.statusLabel && (
            <View style={[styles.badge, { backgroundColor: view.color }]}>
              <Text preset="caption" weight="bold" color="white" style={styles.label}>
                {view.statusLabel}
              </Text>
            </View>
          )}
          <RenderCountdown currentStatus={view} />
        </View>
        <Text preset="headline">{view.infoLabel}</Text>
        <View>
          {hasSeveralListings && <Detail>{view.poolName}</Detail>}
          <Detail>{day}</Detail>
          <Detail>{[hours, pluralize('guest', view.totalGuests, true)].join(' • ')}</Detail>
          {!!view.joinedAt && <Detail>{`Joined Waitlist: ${view.joinedAt}`}</Detail>}
        </View>
        <SurveyAnswers survey={partnership?.survey} response={reservation.survey_response} />
        <BookedPass reservation={reservation} />
      </Touchable>
      <View style={styles.guest}>
        <UserAvatar key={id} size="sm" user={guest} config={AVATAR} />
      </View>
      {footer && <View style={styles.footer}>{footer}</View>}
      {!isExplained && !view.reservationChangeDetails && <CardActions actions={actions} />}
    </View>
  );
}

const Detail = ({ children }: { children: ReactNode }) => (
  <Text preset="subheadline-small" color="secondary">
    {children}
  </Text>
);

/**
 * Kept outside the component, so that each render passes the same object.
 */
const AVATAR = { hideVerifications: true, allowViewProfile: true };
/**
 * The avatar is placed absolutely and takes up no room. The status row uses this size for its
 * least height and for the space it leaves on the right.
 */
const AVATAR_SIZE = moderateScale(40);

/** Explains expired requests once for each host: on the first one that they see, until they have understood. */
function useExpiryExplanation(reservationId: string) {
  const userId = useUserStore((state) => state.user?.id);
  // Selects a plain boolean, so the card draws again when the answer flips and not at every change
  // of the array. A booking without a notice isn't due.
  const isDue = useSheetsStore((state) =>
    state.firstTimeExpirationShownArray.some(
      (notice) => notice.userId === userId && notice.reservationId === reservationId && !notice.isDismissed,
    ),
  );

  function dismiss() {
    // Without a user there is nobody to store the notice for, so the press does nothing.
    if (!userId) return;
    const notice = { userId, reservationId, isDismissed: true };
    // Reads the store at the moment of the press, without subscribing to it. The explanation goes
    // once no open notice for this host and booking is left.
    useSheetsStore.getState().pushFirstTimeExpirationShownArray(notice);
  }

  return { isDue, dismiss };
}

/**
 * Compared with the hours left on a pass. At -1 the pill gives the pass its name; with 5 hours
 * left, or none known, it reads "Booked with Pass".
 */
const UNLIMITED = -1;

/** The pass that pays for a booking, or that was sold with it. */
function BookedPass({ reservation }: { reservation: ListedReservation }) {
  const { guestPassName, guestPass, upsold_pass_id } = reservation;
  // A pass name is needed for either form. The sold pass is looked at next, so its row wins over
  // the pill when both would apply.
  if (!guestPassName) return null;
  if (upsold_pass_id) return <MembershipUpsoldRow reservation={reservation} />;
  if (!ReservationService.isBookedWithPass(reservation)) return null;
  return (
    <PassPill>
      <Text preset="caption" weight="semibold" style={styles.passName}>
        Booked with {guestPass?.hours_left === UNLIMITED ? guestPassName : 'Pass'}
      </Text>
    </PassPill>
  );
}

/**
 * The label is also the key in the row, so two actions of one card mustn't share it.
 */
type CardActionsProps = { actions: { label: string; onPress(): void }[] };

/** Along the card's lower edge, in equal parts. */
const CardActions = ({ actions }: CardActionsProps) => (
  <View style={styles.actions}>
    {actions.map(({ label, onPress }, index) => (
      <Touchable key={label} onPress={onPress} style={[styles.action, index > 0 && styles.divided]}>
        <Text
          preset="subheadline"
          weight="semibold"
          color="text-accent"
          numberOfLines={1}
          // Three of them share the width of a small phone.
          maxFontSizeMultiplier={1.3}
        >
          {label}
        </Text>
      </Touchable>
    ))}
  </View>
);

/**
 * Only the colour: the upper edge and the dividers each add the width of their own side.
 */
const LINE = { borderColor: colors['border-secondary'] };

/**
 * The body, the status row and the actions set the card's height. LoadingListCard copies these
 * measures, so a change here has to be made there too.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: radius.lg,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.card,
  },
  body: { gap: presets[2], padding: presets[3] },
  status: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: presets[2],
    minHeight: AVATAR_SIZE,
    paddingRight: AVATAR_SIZE + presets[2],
  },
  badge: { paddingHorizontal: 10, paddingVertical: presets[1], borderRadius: radius.full },
  label: { textTransform: 'uppercase' },
  guest: { position: 'absolute', top: presets[3], right: presets[3] },
  footer: { paddingHorizontal: presets[3], paddingBottom: presets[3] },
  passName: { flexShrink: 1 },
  actions: { ...LINE, flexDirection: 'row', borderTopWidth: 1 },
  action: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: presets[1],
  },
  divided: { ...LINE, borderLeftWidth: 1 },
});
