/*
 * Runs the screen after an instant booking in two stages, first the celebration card and then the
 * invitation for the other adults. useCelebration times the first stage from the card's picture,
 * while usePbiReservationValues loads what the second one needs. Once the celebration is over and
 * the values are there, the two layers cross-fade. A guest who booked alone stays on the card and
 * leaves by its button. For a party whose values fail to come, the screen leaves by itself.
 */
import { colors, Text } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LagunexSvg, type SheetHandle } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import { Confetti } from '@/components/motion/Confetti';
import { TIC_OPTIONS } from '@/core/constants';
import { Localization } from '@/core/localization/Localization';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { userStore } from '@/core/stores/userStore';
import { InviteGuestsSheet } from '@/domain/booking-invites/InviteGuestsSheet';
import { toInvitedTime } from '@/domain/booking-invites/writeRsvpMessage';
import type { ConfirmedBooking } from '@/domain/booking-submission/ConfirmedBooking';
import { formatListingTypeArena } from '@/domain/listings/type-names/formatListingTypeArena';
import { markPromotionUnlockedSheetPending } from '@/domain/referrals/promotionUnlockedSheet';
import { referralMilestonesStore } from '@/domain/referrals/referralMilestonesStore';
import { useRefreshReferralMilestone } from '@/domain/referrals/useRefreshReferralMilestone';
import { haptics } from '@/platform/haptics';
import { CardStage } from './CardStage';
import { getStyles } from './getStyles';
import { PostBookingInviteExperiments } from './invites/PostBookingInviteExperiments';
import { usePbiReservationValues } from './invites/usePbiReservationValues';

const CROSS_FADE_MS = 600;
const INVITE_PATIENCE_MS = 3000;

type Props = { booking: ConfirmedBooking; leave(): void };

/** Celebrates a booking that stands. Then it asks to invite the others, if there are any. */
export function InstantConfirmation({ booking, leave }: Props) {
  // The booker counts among the adults but needs no invitation: 3 adults leave 2 to invite, and 1
  // leaves nobody.
  const others = booking.adultGuests - 1;
  const isAlone = others < 1;
  // Hooks cannot be skipped, so for a guest alone the one below is called without an id. The
  // missing id also keeps the invite sheet from being drawn.
  const bookingId = isAlone ? undefined : booking.id;
  const { values, loading } = usePbiReservationValues(bookingId);
  const { cardOpacity, cardAppearTransitionFinished, hasBegun, isOver, onImageLoaded } = useCelebration();
  // Either condition may come last. Values that arrive early wait for the celebration to end, and
  // late ones start the invitation at once.
  const isInviting = isOver && !!values;
  const [hasInvited, setHasInvited] = useState(false);
  const inviteSheet = useRef<SheetHandle>(null);
  const closeInvites = () => inviteSheet.current?.dismiss();
  useUnlockedPromotion(booking.id);
  useRefreshReferralMilestone(!isAlone);

  // Drives both layers: the invitation takes it as its opacity and the card takes the rest.
  const inviteFriendsOpacity = useSharedValue(0);
  useEffect(() => {
    if (isInviting) inviteFriendsOpacity.set(withTiming(1, { duration: CROSS_FADE_MS }));
  }, [isInviting, inviteFriendsOpacity]);

  // Without an invitation there is nothing more to see here.
  const hasNothingMore = useIsScreenFocused() && isOver && !isAlone && !values;
  // Calls the latest leave without making it a dependency, so a parent that passes a new function
  // on each render does not restart the timer.
  const moveOn = useEffectEvent(leave);
  useEffect(() => {
    if (!hasNothingMore) return;
    // While the values load, they get 3 more seconds. If loading ends without any, the effect runs
    // again with a delay of 0. Values that arrive, or a screen that loses focus, make
    // hasNothingMore false, and the cleanup cancels the timer. At the longest, a focused screen
    // leaves about 8.2 seconds after it opens: 1.2 for the picture, 4 for the card and 3 here.
    const timer = setTimeout(() => moveOn(), loading ? INVITE_PATIENCE_MS : 0);
    return () => clearTimeout(timer);
  }, [hasNothingMore, loading]);

  // The card follows its own fade-in until that has finished, and the invitation's fade from then
  // on. The switch does not show, as cardOpacity is 1 and inviteFriendsOpacity still 0 at that
  // moment. Later, an invitation at 0.25 leaves the card at 0.75.
  const cardStyle = useAnimatedStyle(() => ({
    opacity: cardAppearTransitionFinished.get() ? 1 - inviteFriendsOpacity.get() : cardOpacity.get(),
  }));
  const inviteStyle = useAnimatedStyle(() => ({ opacity: inviteFriendsOpacity.get() }));

  return (
    <View style={styles.fill}>
      <Animated.View {...outOfReach(isInviting)} style={[styles.fill, cardStyle]}>
        <CelebrationCard
          booking={booking}
          onImageLoaded={onImageLoaded}
          onDone={isAlone ? leave : undefined}
        />
      </Animated.View>
      <Confetti isThrown={hasBegun} />
      {!isAlone && (
        <Animated.View
          {...outOfReach(!isInviting)}
          style={[styles.layer, !isInviting && styles.unseen, inviteStyle]}
        >
          <PostBookingInviteExperiments
            bookingId={bookingId}
            // Only who has booked gets here.
            isPrime
            adultGuests={others}
            countryCode={booking.listing.country_code}
            hasInvited={hasInvited}
            onInviteFriends={() => inviteSheet.current?.present()}
            onSkip={leave}
          />
        </Animated.View>
      )}
      {/* Drawn late, as it asks for its link at once. */}
      {isInviting && !!bookingId && (
        <InviteGuestsSheet
          reservation={{ id: bookingId }}
          reservationDate={booking.selectedDate}
          reservationStartTime={toInvitedTime(booking.startTime)}
          reservationEndTime={toInvitedTime(booking.endTime)}
          enteredFrom="BookingConfirmationScreen"
          forwardRef={inviteSheet}
          closeBottomSheet={closeInvites}
          onCompletion={() => {
            // Held here because PostBookingInviteExperiments, outside the sheet, is drawn from it
            // too.
            setHasInvited(true);
            closeInvites();
          }}
        />
      )}
    </View>
  );
}

/**
 * Longest wait for the picture, so that a slow or broken one cannot hold back the card.
 */
const PICTURE_PATIENCE_MS = 1200;
const FADE_IN_MS = 500;
/** Time to read the card and to be happy. */
const JOY_MS = 3500;

/** Brings the card in as soon as its picture has settled, and tells when it has been enjoyed. */
function useCelebration() {
  // True once the wait for the picture is over, whether it has loaded or the patience has run out.
  const [hasPicture, setHasPicture] = useState(false);
  const [isOver, setIsOver] = useState(false);
  const cardOpacity = useSharedValue(0);
  const cardAppearTransitionFinished = useSharedValue(false);

  useEffect(() => {
    const timer = setTimeout(() => setHasPicture(true), PICTURE_PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!hasPicture) return;
    haptics.trigger('impactLight', TIC_OPTIONS);
    // The callback runs on the UI thread, so it reports through a shared value, which cardStyle
    // can read there without a render. A cancelled fade arrives with isFinished false and leaves
    // the card on cardOpacity.
    cardOpacity.set(
      withTiming(1, { duration: FADE_IN_MS }, (isFinished) => {
        if (isFinished) cardAppearTransitionFinished.set(true);
      }),
    );
    // Counted from the start of the fade, hence the sum: 500 + 3500 gives 4 seconds.
    const timer = setTimeout(() => setIsOver(true), FADE_IN_MS + JOY_MS);
    return () => clearTimeout(timer);
  }, [hasPicture, cardOpacity, cardAppearTransitionFinished]);

  return {
    cardOpacity,
    cardAppearTransitionFinished,
    hasBegun: hasPicture,
    isOver,
    // The picture may load after the patience has run out. Setting true again changes nothing, so
    // the fade and the haptic do not repeat.
    onImageLoaded: () => setHasPicture(true),
  };
}

/** A first booking unlocks the referral programme, which Home then announces. */
function useUnlockedPromotion(bookingId: number) {
  // Takes a snapshot of both stores when the screen opens. It does not subscribe, so a later
  // change in them does not run this again.
  useEffect(() => {
    const { user } = userStore.getState();
    const { locked, milestonesLoaded } = referralMilestonesStore.getState();
    // Before they are loaded, the milestones count as locked for everybody.
    if (user && locked && milestonesLoaded)
      void markPromotionUnlockedSheetPending(user.id, String(bookingId));
  }, [bookingId]);
}

const CONFETTI = { width: 144, height: 180 };

type CelebrationCardProps = {
  booking: ConfirmedBooking;
  onImageLoaded(): void;
  /** Only where no invitation follows. */
  onDone?(): void;
};

/**
 * With others to invite there is no button, since the card gives way to the invitation by itself.
 */
function CelebrationCard({ booking, onImageLoaded, onDone }: CelebrationCardProps) {
  const { confettiLeft, confettiRight } = getStyles(useSafeAreaInsets());

  return (
    <>
      <LagunexSvg icon="ConfettiLeft" {...CONFETTI} style={confettiLeft} />
      <LagunexSvg icon="ConfettiRight" {...CONFETTI} style={confettiRight} />
      <CardStage
        booking={booking}
        title={<ConfirmedTitle {...booking} />}
        onImageLoaded={onImageLoaded}
        button={onDone && { text: 'See your booking', onPress: onDone }}
      />
    </>
  );
}

/** Whose the place is now and, where a pass paid for it, what that saved. */
function ConfirmedTitle({ listing, guestPass, savedAmount = 0 }: ConfirmedBooking) {
  const styles = getStyles(useSafeAreaInsets());
  const headline = `The ${formatListingTypeArena(listing.listingType?.name)} is officially yours!`;

  // The pass and the sum are shown together or not at all; a missing savedAmount counts as 0.
  if (!guestPass || savedAmount <= 0) {
    return (
      <Text role="heading" weight="extrabold" style={styles.confirmedBookingTitle}>
        {headline}
      </Text>
    );
  }

  const saved = Localization(listing.country_code).formatCurrency(savedAmount, { showZeroCents: true });
  return (
    <>
      <View style={styles.passInfoRow}>
        <LagunexSvg icon="PassesColored" />
        <Text preset="title-4" weight="extrabold">
          {guestPass.pass.name?.replace(/\s*\bPass\b/, '').trim()}
          <Text preset="title-4" weight="extrabold" color="dark-blue">
            {' Pass'}
          </Text>
        </Text>
      </View>
      <View style={styles.passTitleContainer}>
        <Text preset="title-1" weight="bold">
          You saved {saved}
        </Text>
        <Text role="heading" preset="headline" weight="semibold">
          {headline}
        </Text>
      </View>
    </>
  );
}

/**
 * The invitation's layer is mounted under zero opacity from the start, on top of the card. Its
 * white ground hides the card once it has faded in, and until then unseen lets touches through to
 * what lies beneath.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  unseen: { pointerEvents: 'none' },
});
