/*
 * Draws a heading, a line that sums up the counts, and a section for each day that has something
 * to list. The counts come from scheduleData and the days from schedules, so the summary can be
 * written while the days are still undefined and a skeleton holds their place. Each event becomes
 * a reservation card or a block card, and changes made there go out through the callbacks. No
 * state is kept here.
 */
import { presets, radius, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import type { ScheduleData } from '@/screens/App/host/calendar/CalendarRoutes';
import type { ScheduleDay, ScheduleEvent } from '@/screens/App/host/calendar/scheduleDocuments';
import { BlockCard } from './BlockCard';
import { ReservationCard } from './ReservationCard';

type Props = {
  scheduleData: Pick<ScheduleData, 'reservationCount' | 'blockCount'>;
  /** Undefined until the days have loaded. */
  schedules: ScheduleDay[] | undefined;
  /** Whether the schedule is being loaded or changed. */
  fetchingDetails: boolean;
  /**
   * While this is null, block cards get an undefined time zone.
   */
  selectedListing: HostListing | null;
  hideBlockedTimes?: boolean;
  navigateToBooking?: boolean;
  /** Resolves to whether the block was deleted. */
  onDeleteUnavailabilityEvent(block: ScheduleEvent): Promise<boolean>;
  onReservationChange?(): void;
};

/** The bookings and the blocked hours of the selected days. */
export function Schedule({
  scheduleData: { reservationCount, blockCount },
  schedules,
  fetchingDetails,
  selectedListing,
  hideBlockedTimes = false,
  navigateToBooking = true,
  onDeleteUnavailabilityEvent,
  onReservationChange,
}: Props) {
  function summarize() {
    // Reservations come first: with 2 reservations and 3 blocks the line reads "You have 2
    // reservations". The last argument makes pluralize put the number in front of the word.
    if (reservationCount > 0) return `You have ${pluralize('reservation', reservationCount, true)}`;
    // Blocks without reservations give undefined, which leaves the line out. The sentence about an
    // empty schedule needs both counts at zero.
    return blockCount > 0 ? undefined : "There's nothing on the schedule for the selected dates";
  }
  const summary = summarize();

  function drawEvent(event: ScheduleEvent, index: number) {
    // The booking id alone decides the kind of card. The word in front of the id in each key keeps
    // a booking and a block with the same number apart within a day.
    if (event.bookingId)
      return (
        <ReservationCard
          key={`booking ${event.bookingId}`}
          reservation={event}
          selectedListing={selectedListing}
          navigateToBooking={navigateToBooking}
          onReservationChange={onReservationChange}
        />
      );
    return (
      <BlockCard
        // Keyed by id: with the index as key, the next block would inherit the state of a deleted one and slide away as
        // well.
        key={event.unavailabilityEventId ? `block ${event.unavailabilityEventId}` : index}
        block={event}
        timezone={selectedListing?.time_zone}
        onDeleteUnavailabilityEvent={onDeleteUnavailabilityEvent}
      />
    );
  }

  return (
    <View style={styles.schedule}>
      <Text role="heading" preset="headline" weight="bold">
        My Schedule
      </Text>
      {fetchingDetails ? (
        <DotsLoader size={8} height={6} style={styles.loader} />
      ) : (
        !!summary && (
          <Text preset="subheadline" color="secondary">
            {summary}
          </Text>
        )
      )}
      {!schedules && <SkeletonLoader height={76} style={styles.skeleton} />}
      {schedules?.map(({ date, events }) => {
        // The index that drawEvent gets counts the events left after this filter, not the day's
        // full list.
        const listed = hideBlockedTimes ? events.filter(({ bookingId }) => bookingId) : events;
        // A day left without events loses its date heading as well.
        if (listed.length === 0) return null;
        return (
          <View key={date} style={styles.day}>
            <Text preset="subheadline" color="secondary">
              {date}
            </Text>
            {listed.map(drawEvent)}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  schedule: { gap: presets[2] },
  loader: { height: 22, alignItems: 'center' },
  skeleton: { marginTop: presets[2], borderRadius: radius.lg },
  day: { gap: presets[2], paddingTop: presets[2] },
});
