import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { max, parseISO, startOfMonth } from 'date-fns';
import { presets } from 'korvane';
import { useEffect, useState } from 'react';
import { RefreshControl, StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, LoadFailure, ScreenLayout } from '@/components';
import { useToday } from '@/components/utils/time/deviceClock';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { CalendarFooter } from './CalendarFooter';
import type { CalendarRoutes } from './CalendarRoutes';
import { CogWheel } from './CogWheel';
import { calendarStore } from './calendarStore';
import { CalendarHowTo } from './days/CalendarHowTo';
import { DateSelectionTypePicker } from './days/DateSelectionTypePicker';
import { MonthView } from './MonthView';
import { ShownListing } from './ShownListing';
import { useCalendarListing } from './useCalendarListing';
import { useMonthSummaries } from './useMonthSummaries';

/** A month of a listing's bookings, blocks and prices, in which the host selects the days to change. */
export function DailyCalendar({ route }: NativeStackScreenProps<CalendarRoutes, 'DailyCalendar'>) {
  const { isTab = false, fromHostingTab = false, ...visit } = route.params ?? {};
  const { listings, listing, select, ...request } = useCalendarListing(visit);

  const today = useToday(listing?.time_zone);
  const thisMonth = startOfMonth(parseISO(today));
  const [turnedTo, setTurnedTo] = useState<Date>();
  const month = max([turnedTo ?? thisMonth, thisMonth]);
  const { isLoading, hasFailed, refresh } = useMonthSummaries(listing, month, today);

  const { fontScale } = useWindowDimensions();

  const listingId = listing?.id;
  useEffect(() => {
    if (isTab && listingId) SegmentService.client?.hostPressedCalendar({ listingId });
  }, [isTab, listingId]);
  useEffect(() => () => calendarStore.getState().resetDays(), []);

  function goBack() {
    if (fromHostingTab) RootNavigation.navigate('HostView', { screen: 'HostTab' });
    else RootNavigation.goBack();
  }

  function startAnew() {
    calendarStore.getState().resetDays();
    void refresh();
  }

  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Calendar"
      subtitle={
        !request.error && (
          <ShownListing
            isLoading={request.isLoading}
            listing={listing}
            choice={isTab ? listings : []}
            onSelect={select}
          />
        )
      }
      leftType={isTab ? 'none' : 'left'}
      onLeftPress={goBack}
      right={isTab && <CogWheel onNavigateBack={refresh} />}
      rightButtonPositionOnBold="down"
      error={request.error}
      errorComponent={<LoadFailure message="Your listings did not load." onRetry={request.retry} />}
      keyboardAwareScrollViewProps={{
        refreshControl: <RefreshControl refreshing={false} onRefresh={refresh} />,
      }}
      footer={<CalendarFooter onNavigateBack={refresh} />}
      ignorePaddingBottom
    >
      <View style={styles.picker}>
        <DateSelectionTypePicker />
      </View>
      <MonthView
        month={month}
        today={today}
        onTurn={setTurnedTo}
        isKnown={!!listing && !isLoading && !hasFailed}
        isLoading={isLoading || request.isLoading}
        hasFailed={hasFailed}
        onRetry={refresh}
        onNavigateBack={startAnew}
      />
      <View style={[styles.hint, { minHeight: HINT_HEIGHT * fontScale }]}>
        {(listing || request.isLoading) && <CalendarHowTo />}
      </View>
    </ScreenLayout>
  );
}

/** At the usual size of text, with room for a longer hint, which would take it from the month. */
const HINT_HEIGHT = 66;

const styles = StyleSheet.create({
  picker: { alignItems: 'center', paddingBottom: presets[3] },
  hint: { paddingVertical: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});
