/*
 * Decides what happens when a guest leaves the booking confirmation. Leaving first checks whether
 * to ask about notifications. If so, the screen waits with isAsking set, and closing the question
 * goes on to the bookings; if not, it goes there at once and may request a review. The phone's
 * back button takes the same path.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSubmit } from '@/components';
import { useToday } from '@/components/utils/time/deviceClock';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { REVIEW_REASONS } from '@/core/review/reviewReasons';
import { useAppstoreReview } from '@/core/review/useAppstoreReview';
import { useUserStore } from '@/core/stores/userStore';
import { hasBooked } from '@/domain/account/hasBooked';
import { checkNotificationPermission } from '@/domain/account/notifications/notificationPermission';
import { backButton } from '@/platform/backButton';
import { useLimitedNotificationPermissionRequest } from './notifications/useLimitedNotificationPermissionRequest';

/** Leads to the bookings, with one question at most on the way: about notifications, or else for a review. */
export function useWayOut({ navigation, route }: ScreenProps<'BookingConfirmationScreen'>) {
  const { id, isInstant, listing, selectedDate } = route.params.booking;
  const hasStayed = useUserStore(({ user }) => hasBooked(user));
  // Today where the listing is, which may be another day than on the phone.
  const today = useToday(listing.time_zone);
  const { canShownNotificationPermissionRequest, saveNotificationPermissionRequestShownTime } =
    useLimitedNotificationPermissionRequest();
  const { requestReview } = useAppstoreReview();
  const [isAsking, setIsAsking] = useState(false);

  /** In place of this very screen, whatever lies on top of it. A newcomer reads the house rules on the way. */
  function openBookings() {
    const status = selectedDate > today ? 'upcoming' : 'today';
    // The house rules come first just for an instant booking by a guest whom hasBooked does not
    // yet count.
    const next =
      isInstant && !hasStayed
        ? StackActions.replace('ReservationRulesScreen', { bookingId: id, status })
        : StackActions.replace('Dips', { successfulBookingId: String(id), status });
    // Without a source, replace would swap whichever screen has the focus. Naming this route and
    // its stack takes out the confirmation even if something was opened above it.
    navigation.dispatch((state) => ({ ...next, source: route.key, target: state.key }));
  }

  const [leave] = useSubmit(async () => {
    const mayAsk = await canShownNotificationPermissionRequest();
    // The permission is looked up only once the weekly limit allows the question.
    if (mayAsk && (await checkNotificationPermission()) !== 'granted') {
      // Saved before the question appears, so it counts as shown however the guest answers.
      await saveNotificationPermissionRequestShownTime();
      setIsAsking(true);
      return;
    }
    openBookings();
    // Not awaited, as the way to the bookings does not depend on it. A guest who got the
    // notification question does not come here.
    if (isInstant) void requestReview(REVIEW_REASONS.BOOKING_CONFIRMATION);
  });

  const isFocused = useIsScreenFocused();
  // Reads the latest leave without being a dependency, so the listener below is not renewed at
  // each render.
  const pressBack = useEffectEvent(() => {
    leave();
    return true;
  });
  // Listens just while this screen has the focus, so that back on a screen above it keeps its own
  // meaning.
  useEffect(() => (isFocused ? backButton.onPress(() => pressBack()) : undefined), [isFocused]);

  return {
    leave,
    isAsking,
    setIsAsking(isVisible: boolean) {
      setIsAsking(isVisible);
      // Closing the question resumes the departure that leave had put off.
      if (!isVisible) openBookings();
    },
  };
}
