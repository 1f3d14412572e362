/*
 * Draws the card on a booking that shows who has joined and asks to invite more, and mounts the
 * two sheets it leads to. The counts come from countInvites and go to writeInviteCard, which words
 * the title, the button and the link. The link opens the guest list, whose own invite link comes
 * back to the same invite() as the card's button, so both tell a full party before they open
 * anything. Both sheets are opened through refs, one handed in by the caller and one kept here.
 */
import { colors, LinearGradient, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { type RefObject, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { SheetHandle } from '@/components';
import { UserPressedInviteFriendsToBookingEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { InviteGuestsSheet } from '@/domain/booking-invites/InviteGuestsSheet';
import { tellPartyIsFull } from '@/domain/booking-invites/tellPartyIsFull';
import { formatCredit, useReferralCredits } from '@/domain/booking-invites/useReferralCredits';
import { useRefreshReferralMilestone } from '@/domain/referrals/useRefreshReferralMilestone';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { usePostBookingInvite } from '@/domain/reservations/usePostBookingInvite';
import { countInvites } from './countInvites';
import { GuestInvitesProgressBar } from './GuestInvitesProgressBar';
import { GuestsListSheet } from './GuestsListSheet';
import { InviteeCard } from './InviteeCard';
import InvitePool from './invite-pool.svg';
import { readInvitedStay } from './readInvitedStay';
import { writeInviteCard } from './writeInviteCard';

type Props = {
  reservation: Reservation;
  /** The viewer made the booking. */
  isPrime: boolean;
  /**
   * Owned by the caller, who can thus open the invite sheet from elsewhere too.
   */
  inviteSheetRef: RefObject<SheetHandle | null>;
  /** Called after each invitation that was sent. */
  onInvited?(): void;
};

/**
 * Of five who joined, the first three are drawn, with zIndex 3, 2 and 1, so each photo lies over
 * the one after it.
 */
const MOST_PHOTOS = 3;

/** Who has joined a booking, and the way to invite the others. */
export function ReservationDetailsInviteFriends({ reservation, isPrime, inviteSheetRef, onInvited }: Props) {
  const { id, bookingInvites, booking_invites_experiment: variant } = reservation;
  const { isAttendee } = usePostBookingInvite({ reservation });
  const guestsList = useRef<SheetHandle>(null);
  useRefreshReferralMilestone(true);
  const isNarrow = useWindowDimensions().width < ROOM_BESIDE_BUTTON;

  const { joined, invited, adultPlaces, isOvercrowded, isFull } = countInvites(reservation);
  // Only for the photos, whose React key is the id. The number of those who joined comes from
  // countInvites, which asks for acceptedAt alone.
  const joinedInvites = bookingInvites.filter((invite) => invite.acceptedAt && invite.id);
  // useReferralCredits is a hook inside the argument, so this call must stay unconditional.
  const words = writeInviteCard({
    isPrime,
    isAttendee,
    bookerName: reservation.user.firstname,
    joined,
    adultPlaces,
    isOvercrowded,
    variant,
    cap: formatCredit(reservation.booking_invites_exp_cap_amount, reservation.poolPrivate.country_code),
    ...useReferralCredits(),
  });

  function invite(enteredFrom: EnteredFrom) {
    // Checked at the press, while the button stays in place, so a full party gets an explanation.
    // Nothing is tracked then.
    if (isFull) return tellPartyIsFull();
    SegmentService.client?.userPressedInviteFriendsToBooking({ bookingId: Number(id), enteredFrom });
    SegmentService.client?.userPressedPostBookingInviteFromReservationPage({ bookingId: id });
    inviteSheetRef.current?.present();
  }

  function seeGuests() {
    // Counts everybody invited, not just those who joined.
    SegmentService.client?.userPressedToViewGuestList({ isAlphaGuest: isPrime, numberOfGuest: invited });
    guestsList.current?.present();
  }

  // The guest list loses its invite link only when the party is overcrowded. A party that is just
  // full keeps it, and a press there tells so. The invite sheet gets isFull as well, because the
  // last place can be taken while it is open.
  return (
    <>
      <LinearGradient
        colors={WATER}
        style={[styles.card, (words.isCompleted || isNarrow) && styles.roomForPool]}
      >
        <InvitePool aria-hidden width="100%" height={POOL_HEIGHT} style={styles.pool} />
        {invited > 0 && (
          <View style={styles.guests}>
            <View aria-hidden style={styles.photos}>
              {joinedInvites.slice(0, MOST_PHOTOS).map((invitee, index) => (
                <View
                  key={invitee.id}
                  style={[styles.photo, index > 0 && styles.next, { zIndex: MOST_PHOTOS - index }]}
                >
                  <InviteeCard invitee={invitee} isEmpty={false} />
                </View>
              ))}
            </View>
            <Touchable role="link" onPress={seeGuests} style={styles.link}>
              <Text preset="subheadline" color="white" style={styles.linkText}>
                {words.guestListCount}
              </Text>
            </Touchable>
          </View>
        )}
        <View style={styles.words}>
          <Text role="heading" preset="title-4" weight="bold" color="white">
            {words.title}
          </Text>
          {!!words.subtitle && (
            <Text preset="subheadline" color="white">
              {words.subtitle}
            </Text>
          )}
        </View>
        {!isAttendee && !isOvercrowded && (
          <GuestInvitesProgressBar
            totalGuests={adultPlaces}
            confirmedInvites={joined}
            experimentType={variant}
            isComplete={words.isCompleted}
          />
        )}
        {!words.isCompleted && (
          <Touchable onPress={() => invite(EnteredFrom.ReservationInviteMoreFriend)} style={styles.button}>
            <Text preset="subheadline" weight="bold" color="text-accent" allowFontScaling={false}>
              {words.ctaText}
            </Text>
          </Touchable>
        )}
      </LinearGradient>
      <InviteGuestsSheet
        reservation={reservation}
        isFull={isFull}
        {...readInvitedStay(reservation)}
        enteredFrom="ReservationDetailsInviteFriends"
        forwardRef={inviteSheetRef}
        closeBottomSheet={() => inviteSheetRef.current?.dismiss()}
        onCompletion={onInvited}
      />
      <GuestsListSheet
        forwardRef={guestsList}
        invitees={bookingInvites}
        reservationId={id}
        onInvite={isOvercrowded ? undefined : () => invite(EnteredFrom.ReservationGuestList)}
        isPrime={isPrime}
      />
    </>
  );
}

const WATER = [colors['accent-500'], colors['accent-600']] as const;
const POOL_HEIGHT = 92;
/** In a narrower window the ducks swim below the button, not behind it. */
const ROOM_BESIDE_BUTTON = 360;
/**
 * A photo of 46 points with a border of 2 on each side is 50 wide, so the next one starts 27
 * further on, and three take 104 in all.
 */
const OVERLAP = -23;

/**
 * The bottom padding of roomForPool replaces the 20 of card on that side and lifts the content off
 * the drawing. POOL_HEIGHT sets both the drawing and that padding, so they change together.
 */
const styles = StyleSheet.create({
  card: {
    gap: presets[3],
    padding: 20,
    borderRadius: radius.lg,
    overflow: 'hidden',
  },
  roomForPool: { paddingBottom: POOL_HEIGHT - presets[1] },
  pool: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  guests: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  photos: { flexDirection: 'row' },
  photo: { borderWidth: 2, borderColor: colors.white, borderRadius: radius.full },
  next: { marginLeft: OVERLAP },
  link: { flex: 1, minHeight: MIN_TARGET, justifyContent: 'center' },
  linkText: { textAlign: 'right', textDecorationLine: 'underline' },
  words: { gap: presets[1] },
  button: {
    alignSelf: 'flex-start',
    minWidth: '50%',
    minHeight: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: presets[3],
    borderRadius: 25,
    backgroundColor: colors.white,
  },
});
