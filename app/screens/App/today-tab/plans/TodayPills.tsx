import { colors, Spacer, Text, Touchable } from 'korvane';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { CANCELLED, CHANGEABLE } from '@/domain/bookings/statusGroups';
import { isPaying } from '@/domain/payments/paymentLock';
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

type Props = Record<ReservationsTab, BookingsSummary> & { onFinishEditBooking(): void };

export function TodayPills({ onFinishEditBooking, ...summaries }: Props) {
  const navigation = useAppNavigation();
  const first = TABS.find((tab) => summaries[tab].amountOfBookings > 0) ?? 'today';
  const [{ selected, firstThen }, setChoice] = useState({ selected: first, firstThen: first });
  const arrival = useArrival();
  if (arrival.isOpen && first !== firstThen) setChoice({ selected: first, firstThen: first });
  const { booking, amountOfBookings } = summaries[selected];

  function select(tab: ReservationsTab) {
    arrival.end();
    setChoice({ selected: tab, firstThen });
  }

  function viewAll() {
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

/** The fresh lists come a moment after the guest. Later they may be reading. */
const ARRIVAL_MS = 2000;

/**
 * While it is open, the list is still to be chosen: the guest is elsewhere, or has only just come back and pressed
 * nothing yet.
 */
function useArrival() {
  const isFocused = useIsScreenFocused();
  const [hasJustCome, setHasJustCome] = useState(false);
  const end = () => setHasJustCome(false);

  // The sheet that pays may stand in the card that is shown.
  useOnReturn(() => setHasJustCome(!isPaying()));
  useEffect(() => {
    if (!hasJustCome) return;
    const timer = setTimeout(() => setHasJustCome(false), ARRIVAL_MS);
    return () => clearTimeout(timer);
  }, [hasJustCome]);

  return { isOpen: !isFocused || hasJustCome, end };
}

function titleOf(tab: ReservationsTab, { booking, amountOfBookings }: BookingsSummary) {
  if (tab === 'past') {
    return booking && CANCELLED.includes(booking.status) ? NEUTRAL_TITLE : "Let's rebook places you love";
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
