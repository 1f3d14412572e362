/*
 * Shows one of the guest's three lists at a time: its title, the pills to switch, its first
 * booking or a notice, and a button to the whole list. The summaries come from the parent, while
 * the chosen tab is kept here. A change in which list comes first moves the guest to that list
 * only while they are away or arriving; a press on a pill ends the arrival through `onChoose`.
 */
import { colors, Spacer, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { CHANGEABLE, STAYS } from '@/domain/bookings/statusGroups';
import { ReservationCard } from '@/domain/reservation-card/ReservationCard';
import {
  ReservationStatusPills,
  type ReservationsTab,
} from '@/domain/reservation-card/ReservationStatusPills';
import { TodayTabTitle } from '@/screens/App/today-tab/TodayTabTitle';
import type { BookingsSummary } from './summarize';
import { TodayNoPlans } from './TodayNoPlans';

const NEUTRAL_TITLE = 'Your bookings';
const TABS = ['today', 'upcoming', 'past'] as const;

type Props = Record<ReservationsTab, BookingsSummary> & {
  /** The guest has just come back, and their fresh lists are on the way. */
  isArriving: boolean;
  onChoose(): void;
  onFinishEditBooking(): void;
};

/** The list is chosen anew while the guest is elsewhere or only arrives. Later they may be reading. */
export function TodayPills({ isArriving, onChoose, onFinishEditBooking, ...summaries }: Props) {
  const navigation = useAppNavigation();
  // The first list with bookings in the order of `TABS`: counts of 0, 1 and 9 give `upcoming`.
  // With nothing in any list it is `today`.
  const first = TABS.find((tab) => summaries[tab].amountOfBookings > 0) ?? 'today';
  const isFocused = useIsScreenFocused();
  const isOpen = isArriving || !isFocused;
  // `firstThen` is the value of `first` at the last automatic choice. As long as the two agree, a
  // tab the guest picked survives leaving and coming back. The state is set during render, not in
  // an effect, so React renders again before the outdated tab is drawn; each branch makes its own
  // condition false, which ends the repetition.
  const [choice, setChoice] = useState({ selected: first, firstThen: first, wasOpen: isOpen });
  const { selected, firstThen, wasOpen } = choice;
  // The fresh lists may come with the very end of the arrival.
  if ((isOpen || wasOpen) && first !== firstThen)
    setChoice({ selected: first, firstThen: first, wasOpen: isOpen });
  else if (isOpen !== wasOpen) setChoice({ ...choice, wasOpen: isOpen });
  // The amount is the list's total, although only its first booking is shown. The button names it
  // from 2 upwards.
  const { booking, amountOfBookings } = summaries[selected];

  // Keeps `firstThen` as it was, so lists that change while the guest reads still count as a
  // change once they leave.
  function select(tab: ReservationsTab) {
    onChoose();
    setChoice({ selected: tab, firstThen, wasOpen: false });
  }

  function viewAll() {
    // The client may be absent; the navigation goes on without the event.
    SegmentService.client?.guestPressedReservation({});
    navigation.navigate('Dips', { status: selected });
  }

  return (
    <>
      <TodayTabTitle title={titleOf(selected, summaries[selected])} />
      <Spacer height={2} />
      <View style={styles.inset}>
        <ReservationStatusPills
          todayCount={summaries.today.amountOfBookings}
          upcomingCount={summaries.upcoming.amountOfBookings}
          pastCount={summaries.past.amountOfBookings}
          incomingInitialTab={selected}
          skipAutoUpdate
          onStateChange={select}
        />
        <Spacer height={4} />
        {booking ? (
          <>
            <ReservationCard reservation={booking} onFinishEditBooking={onFinishEditBooking} />
            <Spacer height={4} />
          </>
        ) : (
          <TodayNoPlans type={selected} removeSpacing />
        )}
        <Touchable onPress={viewAll} style={styles.button}>
          <Text weight="semibold">
            {`View all bookings ${amountOfBookings > 1 ? `(${amountOfBookings})` : ''}`}
          </Text>
        </Touchable>
        <Spacer height={4} />
      </View>
    </>
  );
}

/**
 * Only the first booking decides the wording. A past one outside `STAYS`, such as a cancelled one,
 * is nothing to rebook, so the title stays neutral.
 */
function titleOf(tab: ReservationsTab, { booking, amountOfBookings }: BookingsSummary) {
  if (tab === 'past') {
    return booking && !STAYS.includes(booking.status) ? NEUTRAL_TITLE : "Let's rebook places you love";
  }
  if (amountOfBookings === 0) return NEUTRAL_TITLE;
  if (tab === 'upcoming') return 'Your upcoming bookings';
  // A question to a host is no plan yet.
  return booking && CHANGEABLE.includes(booking.status) ? "You've got plans!" : NEUTRAL_TITLE;
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: horizontalSpacing.midLarge },
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: verticalSpacing.small,
    borderRadius: moderateScale(100),
    backgroundColor: colors['gray-2'],
  },
});
