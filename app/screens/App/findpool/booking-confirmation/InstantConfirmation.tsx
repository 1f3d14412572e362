import { colors } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { SheetHandle } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import { Confetti } from '@/components/motion/Confetti';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { InviteGuestsSheet } from '@/domain/booking-invites/InviteGuestsSheet';
import { toInvitedTime } from '@/domain/booking-invites/writeRsvpMessage';
import type { ConfirmedBooking } from '@/domain/booking-submission/ConfirmedBooking';
import { useRefreshReferralMilestone } from '@/domain/referrals/useRefreshReferralMilestone';
import { CelebrationCard } from './CelebrationCard';
import { PostBookingInviteExperiments } from './invites/PostBookingInviteExperiments';
import { usePbiReservationValues } from './invites/usePbiReservationValues';
import { useCelebration } from './useCelebration';
import { useUnlockedPromotion } from './useUnlockedPromotion';

const CROSS_FADE_MS = 600;
const INVITE_PATIENCE_MS = 3000;

type Props = { booking: ConfirmedBooking; leave(): void };

/** Celebrates a booking that stands. Then it asks to invite the others, if there are any. */
export function InstantConfirmation({ booking, leave }: Props) {
  const others = booking.adultGuests - 1;
  const isAlone = others < 1;
  const bookingId = isAlone ? undefined : booking.id;
  const { values, loading } = usePbiReservationValues(bookingId);
  const { cardOpacity, cardAppearTransitionFinished, hasBegun, isOver, onImageLoaded } = useCelebration();
  const isInviting = isOver && !!values;
  const [hasInvited, setHasInvited] = useState(false);
  const inviteSheet = useRef<SheetHandle>(null);
  const closeInvites = () => inviteSheet.current?.dismiss();
  useUnlockedPromotion(booking.id);
  useRefreshReferralMilestone(!isAlone);

  const inviteFriendsOpacity = useSharedValue(0);
  useEffect(() => {
    if (isInviting) inviteFriendsOpacity.set(withTiming(1, { duration: CROSS_FADE_MS }));
  }, [isInviting, inviteFriendsOpacity]);

  // Without an invitation there is nothing more to see here.
  const hasNothingMore = useIsScreenFocused() && isOver && !isAlone && !values;
  const moveOn = useEffectEvent(leave);
  useEffect(() => {
    if (!hasNothingMore) return;
    const timer = setTimeout(() => moveOn(), loading ? INVITE_PATIENCE_MS : 0);
    return () => clearTimeout(timer);
  }, [hasNothingMore, loading]);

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
      {/* It asks for its link at once, and nobody should hear of a failure while they celebrate. */}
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
            setHasInvited(true);
            closeInvites();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  unseen: { pointerEvents: 'none' },
});
