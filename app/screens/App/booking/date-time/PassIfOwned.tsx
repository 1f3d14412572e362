/*
 * Shows the guest's own pass above the date and time choice, or nothing where there is no pass or
 * it is set aside. The day and times come from the picker's store, with the booking's own as a
 * fallback, and go on to the membership card.
 */
import { Spacer } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { BookingMembershipCard } from '@/domain/passes/booking/BookingMembershipCard';
import { MembershipWarningCard } from '@/domain/passes/guest-pass/MembershipWarningCard';

/** What the guest's own pass has left for this booking, or from when they can book with it. */
export function PassIfOwned(booking: BookingFlowParams) {
  const { guestPass } = booking;
  // These hooks stand before the early return because React needs the same hooks on each render.
  // `||` passes over 0 as well as a missing time.
  const startTime = useSelectDateTimeStore((state) => state.startTime) || booking.startTime;
  const endTime = useSelectDateTimeStore((state) => state.endTime) || booking.endTime;
  const selectedDate = useSelectDateTimeStore((state) => state.selectedDate) || booking.selectedDate;
  if (!guestPass || booking.withoutPass) return null;

  const { bookingStats, hoursLeft, pass } = guestPass;
  const { maxActiveBookings } = pass;
  // A missing limit or a limit of 0 is never full. With a limit of 2, one upcoming booking leaves
  // room and a second fills it.
  const isFull = !!maxActiveBookings && bookingStats.upcomingBookings >= maxActiveBookings;

  // A full pass without hours left gets the card, since the warning speaks of a pass that can pay
  // again.
  return (
    <>
      {isFull && hoursLeft ? (
        <View style={styles.sideMargins}>
          <MembershipWarningCard
            mode="warning"
            title={`Max number of ${pluralize('upcoming booking', maxActiveBookings, true)} reached`}
            strings={[
              'Your pass pays for another visit once one of them is over. This one has its usual price.',
            ]}
          />
        </View>
      ) : (
        <BookingMembershipCard
          screen="date-time"
          guestPass={guestPass}
          bookingConfig={{ ...partyOf(booking), selectedDate, startTime, endTime }}
          listingTimezone={booking.pool?.time_zone}
        />
      )}
      <Spacer height={3} />
    </>
  );
}

const styles = StyleSheet.create({ sideMargins: { marginHorizontal: horizontalSpacing.midLarge } });
