/*
 * Shows the outcome of a booking and decides where the guest goes next. The screen picks a stage
 * by `isInstant` and hands it `leave` from `useWayOut`, which the back button uses too. `leave`
 * either opens the notification question, whose closing then opens the bookings, or goes there
 * directly. For a request, the stage also works out until when the host can answer.
 */
import { millisecondsInHour } from 'date-fns/constants';
import { colors, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenStatusBar, useSubmit } from '@/components';
import { useTimeZone, useToday } from '@/components/utils/time/deviceClock';
import { writeDeadline } from '@/components/utils/time/writeTime';
import { getInstantOfHour } from '@/components/utils/time/zones';
import type { ScreenProps } from '@/core/navigation/routes';
import { useScreenBack } from '@/core/navigation/useScreenBack';
import { REVIEW_REASONS, useAppstoreReview } from '@/core/review/useAppstoreReview';
import { useUserStore } from '@/core/stores/userStore';
import { hasBooked } from '@/domain/account/hasBooked';
import { checkNotificationPermission } from '@/domain/account/notificationPermission';
import type { ConfirmedBooking } from '@/domain/booking-submission/ConfirmedBooking';
import { CardStage } from './CardStage';
import { getStyles } from './getStyles';
import { InfoCard, type InfoRow } from './InfoCard';
import { InstantConfirmation } from './InstantConfirmation';
import { PostBookingNotificationRequestModal } from './PostBookingNotificationRequestModal';
import { useLimitedNotificationPermissionRequest } from './useLimitedNotificationPermissionRequest';

/**
 * Adds the screen's parameters to the shared route types, from which `ScreenProps` takes them.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    BookingConfirmationScreen: { booking: ConfirmedBooking };
  }
}

/** Where every booking ends: it is confirmed, or the host has been asked. */
export function BookingConfirmationScreen(props: ScreenProps<'BookingConfirmationScreen'>) {
  const { booking } = props.route.params;
  const { leave, isAsking, setIsAsking } = useWayOut(props);
  const Stage = booking.isInstant ? InstantConfirmation : RequestSent;

  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="dark-content" />
      <Stage booking={booking} leave={leave} />
      <PostBookingNotificationRequestModal visible={isAsking} setVisible={setIsAsking} />
    </View>
  );
}

/** Leads to the bookings, with one question at most on the way: about notifications, or else for a review. */
function useWayOut({ navigation, route }: ScreenProps<'BookingConfirmationScreen'>) {
  const { id, isInstant, listing, selectedDate } = route.params.booking;
  const hasStayed = useUserStore(({ user }) => hasBooked(user));
  // The day is that of the listing, not of the device, which may already be a day ahead or behind.
  const today = useToday(listing.time_zone);
  const { canShownNotificationPermissionRequest, saveNotificationPermissionRequestShownTime } =
    useLimitedNotificationPermissionRequest();
  const { requestReview } = useAppstoreReview();
  const [isAsking, setIsAsking] = useState(false);

  /** On a first booking the house rules come in between. */
  function openBookings() {
    // Days written as yyyy-MM-dd compare as text in calendar order. On the day itself, or after
    // it, the status is 'today'.
    const status = selectedDate > today ? 'upcoming' : 'today';
    // `replace` takes the confirmation out of the history, so back from the next screen does not
    // celebrate again. A request skips the rules even for a first booking.
    if (isInstant && !hasStayed) navigation.replace('ReservationRulesScreen', { bookingId: id, status });
    else navigation.replace('Dips', { successfulBookingId: String(id), status });
  }

  const [leave] = useSubmit(async () => {
    // The limit comes first; the permission is looked up only if a question is allowed at all.
    const mayAsk = await canShownNotificationPermissionRequest();
    if (mayAsk && (await checkNotificationPermission()) !== 'granted') {
      // Noted before the question appears, so it counts as shown even if the app is closed without
      // an answer.
      await saveNotificationPermissionRequestShownTime();
      setIsAsking(true);
      return;
    }
    // Reached only if no question was shown. The review is requested after the navigation and not
    // awaited, so it cannot delay the way to the bookings.
    openBookings();
    if (isInstant) void requestReview(REVIEW_REASONS.BOOKING_CONFIRMATION);
  });

  // Back takes the same way as the stage's own button, so it cannot skip the question or land on
  // the checkout.
  useScreenBack(() => {
    leave();
    return true;
  });

  return {
    leave,
    isAsking,
    // Hiding the question leads on whatever the answer was; showing it leaves the guest here.
    setIsAsking(isVisible: boolean) {
      setIsAsking(isVisible);
      if (!isVisible) openBookings();
    },
  };
}

type RequestSentProps = { booking: ConfirmedBooking; leave(): void };

/** The host has only been asked, so there is nothing to celebrate yet. */
function RequestSent({ booking, leave }: RequestSentProps) {
  const { confirmedBookingTitle } = getStyles(useSafeAreaInsets());
  const deviceZone = useTimeZone();
  // Worked out once, on the first render; otherwise each render would push the deadline further
  // into the future.
  const [deadline] = useState(() => findAnswerDeadline(booking, Date.now()));

  const rows: InfoRow[] = [
    { icon: 'DollarCircle', text: 'Nothing is charged before your host says yes.' },
    { icon: 'NotificationBell', text: "We'll let you know as soon as there is an answer." },
  ];
  if (deadline) {
    // The quoted day is a sample of the wording, not a date. The listing's zone is passed along
    // with the device's, as the two can differ.
    const until = writeDeadline(
      deadline,
      '9:05 AM on Thursday, July 4',
      booking.listing.time_zone,
      deviceZone,
    );
    // Put first, above the two rows that apply to every request.
    rows.unshift({ icon: 'TimerClock', text: `Your host can answer until ${until}.` });
  }

  return (
    <CardStage
      booking={booking}
      title={
        <Text role="heading" weight="extrabold" style={confirmedBookingTitle}>
          Request sent
        </Text>
      }
      button={{ text: 'See your request', onPress: leave }}
    >
      <InfoCard header="What happens next" rows={rows} />
    </CardStage>
  );
}

type Request = Pick<ConfirmedBooking, 'expirationLimit' | 'selectedDate' | 'startTime'> & {
  listing: { time_zone?: string | null };
};

/** Nobody answers once the visit would have begun. */
function findAnswerDeadline({ expirationLimit, selectedDate, startTime, listing }: Request, now: number) {
  // Without a limit, or with 0, there is no deadline and its row is left out.
  if (!expirationLimit) return undefined;
  const start = getInstantOfHour(selectedDate, startTime, listing.time_zone);
  // The earlier of the two counts: with a 24-hour limit from 12:10 PM and a visit at 6 PM the same
  // day, the answer is due by 6 PM. A start that is missing or not a number becomes Infinity, so
  // the limit alone decides and the result is never NaN.
  return Math.min(now + expirationLimit * millisecondsInHour, start || Infinity);
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
