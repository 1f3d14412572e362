import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { endOfMonth, getWeekOfMonth, max, parseISO, startOfMonth } from 'date-fns';
import { presets, Text } from 'korvane';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { RefreshControl, StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, LoadFailure, ScreenLayout, type ScreenScrollHandle } from '@/components';
import { useFrameInsets } from '@/components/frames/header-scaffold/useFrameInsets';
import { Loader } from '@/components/loader/modal/Loader';
import { useToday } from '@/components/utils/time/deviceClock';
import { toDayText } from '@/components/utils/time/serverTimes';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { SummaryScheduleForListingQuery } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { reportError } from '@/core/toast/notifyError';
import { tellFailedRefresh } from '@/core/toast/tellFailedRefresh';
import { getListingTzOffset } from '@/domain/availability/getListingTzOffset';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { useHostBookingEvents } from '@/domain/hosting/reservations/useHostBookingEvents';
import { ListingName } from '@/domain/listing-selector/ListingName';
import { ListingSelectorV2 } from '@/domain/listing-selector/ListingSelectorV2';
import type { CalendarRoutes } from './CalendarRoutes';
import { CogWheel } from './CogWheel';
import { noDays, useCalendarStore, useOwnCalendar } from './calendarStore';
import { CalendarHowTo } from './days/CalendarHowTo';
import { DateSelectionTypePicker } from './days/DateSelectionTypePicker';
import { DatesSelectedIndicator } from './days/DatesSelectedIndicator';
import { MonthView } from './MonthView';
import { summaryScheduleForListing } from './scheduleDocuments';
import { useCalendarListing } from './useCalendarListing';

/** Room for the longest hint at the usual text size, so that a change of the hint doesn't move the month. */
const HINT_HEIGHT = 66;

/** Of the selection bar, at the usual text size. */
const BAR_HEIGHT = 64;
const BAR_GAP = presets[3];

/** A month of a listing's bookings, blocks and prices, in which the host selects the days to change. */
export function DailyCalendar({ route }: NativeStackScreenProps<CalendarRoutes, 'DailyCalendar'>) {
  const { isTab = false, fromHostingTab = false, ...visit } = route.params ?? {};
  const calendar = useOwnCalendar();
  const { listings, listing, select, ...request } = useCalendarListing(visit);

  const today = useToday(listing?.time_zone);
  const thisMonth = startOfMonth(parseISO(today));
  const [turnedTo, setTurnedTo] = useState<Date>();
  const month = max([turnedTo ?? thisMonth, thisMonth]);
  const { isKnown, isLoading, hasFailed, refresh } = useMonthSummaries(listing, month, today);

  const { fontScale } = useWindowDimensions();
  const { padding, endSpace } = useFrameInsets({ ignorePaddingBottom: true });
  const barPlace = {
    left: padding.paddingLeft + horizontalSpacing.midLarge,
    right: padding.paddingRight + horizontalSpacing.midLarge,
    bottom: endSpace + BAR_GAP,
  };

  const listingId = listing?.id;
  useEffect(() => {
    if (isTab && listingId) SegmentService.client?.hostPressedCalendar({ listingId });
  }, [isTab, listingId]);
  // The next visit of the tab may be for another listing.
  useEffect(() => () => calendar.setState({ listing: null, summaries: {}, ...noDays }), [calendar]);

  // Only here, since the screens about the selected days close once there are none.
  useOnReturn(() => calendar.getState().resetChangedDays());

  const page = useRef<ScreenScrollHandle>(null);
  /** Clear of the bar on the smallest phone. */
  const clearWeeks = isTab ? 3 : 4;
  useEffect(
    () =>
      calendar.subscribe(({ selectedDays: [first] }, { selectedDays: before }) => {
        // On a small phone, the bar appears over the very day that brings it.
        if (first && before.length === 0 && getWeekOfMonth(parseISO(first)) > clearWeeks)
          page.current?.scrollToEnd();
      }),
    [calendar, clearWeeks],
  );

  function goBack() {
    if (fromHostingTab) RootNavigation.navigate('HostView', { screen: 'HostTab' });
    else RootNavigation.goBack();
  }

  async function pull() {
    const isRenewed = await refresh();
    // An unknown month says so itself.
    if (isKnown && !isRenewed) void tellFailedRefresh(OUTDATED);
  }

  function startAnew() {
    calendar.getState().resetDays();
    void refresh();
  }

  return (
    <View style={styles.screen}>
      <ScreenLayout
        scrollViewRef={page}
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
          refreshControl: <RefreshControl refreshing={false} onRefresh={pull} />,
          // Kept free even without the bar, so that the days don't move when the first one is selected.
          contentContainerStyle: { paddingBottom: BAR_HEIGHT * fontScale + BAR_GAP },
        }}
        ignorePaddingBottom
      >
        <View style={styles.picker}>
          <DateSelectionTypePicker />
        </View>
        <MonthView
          month={month}
          today={today}
          onTurn={setTurnedTo}
          isKnown={isKnown}
          isLoading={isLoading || request.isLoading}
          hasFailed={hasFailed}
          onRetry={refresh}
          onNavigateBack={startAnew}
        />
        <View style={[styles.hint, { minHeight: HINT_HEIGHT * fontScale }]}>
          {(listing || request.isLoading) && <CalendarHowTo />}
        </View>
        <Loader loading={request.isResuming} transparent />
      </ScreenLayout>
      {!request.error && <DatesSelectedIndicator onNavigateBack={refresh} style={[styles.bar, barPlace]} />}
    </View>
  );
}

const OUTDATED = "We couldn't refresh your calendar. Please try again.";

/** Loads a month's days into the calendar store, from today on. */
function useMonthSummaries(listing: HostListing | undefined, month: Date, today: string) {
  const calendar = useOwnCalendar();
  const firstDay = toDayText(startOfMonth(month));
  const input = {
    listingId: listing?.id ?? '',
    from: firstDay < today ? today : firstDay,
    to: toDayText(endOfMonth(month)),
    offset: getListingTzOffset(listing?.time_zone),
  };
  const shownMonth = `${input.listingId} ${firstDay}`;
  const settledMonth = useRef<string>(undefined);
  function report(error: unknown) {
    reportError('Calendar v2 - Error on summaryScheduleForListing query', error, input);
    // The host has just turned back to this month, and reads what it was. Later renewals are nobody's wish.
    if (isKnown && settledMonth.current !== shownMonth) void tellFailedRefresh(OUTDATED);
    settledMonth.current = shownMonth;
  }

  const { data, loading, refetch } = useQuery(summaryScheduleForListing, {
    // A month that has been loaded before stays on screen while it is refreshed.
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
    variables: { input },
    skip: !listing,
    onError: report,
    onCompleted({ summaryScheduleForListing: answer }) {
      if (answer.__typename !== 'GetSummaryScheduleForListingResponse') report(answer);
      settledMonth.current = shownMonth;
    },
  });
  const summaries = readSummaries(data);

  // A layout effect: otherwise all days would be drawn as open for a moment.
  useLayoutEffect(() => {
    if (summaries) {
      calendar.getState().setSummaries(Object.fromEntries(summaries.map((each) => [each.day, each])));
    }
  }, [calendar, summaries]);

  // What the store has of a month stays while it is renewed, and also if no answer comes.
  const isStored = useCalendarStore((state) => input.to in state.summaries);
  const isKnown = !!listing && (!!summaries || isStored);

  /** Says whether the server has told of the month. */
  async function refresh() {
    const answer = listing && (await refetch().catch(() => undefined));
    return !!readSummaries(answer?.data);
  }
  useHostBookingEvents(refresh);

  return {
    isKnown,
    isLoading: loading && !isKnown,
    hasFailed: !!listing && !loading && !isKnown,
    refresh,
  };
}

function readSummaries(data: SummaryScheduleForListingQuery | undefined) {
  const answer = data?.summaryScheduleForListing;
  return answer?.__typename === 'GetSummaryScheduleForListingResponse' ? answer.summaries : undefined;
}

type ShownListingProps = {
  isLoading: boolean;
  listing: HostListing | undefined;
  /** The listings to choose from. With fewer than two, only the name is shown. */
  choice: readonly HostListing[];
  onSelect(id: string): void;
};

/** The name of the listing, or a selector if the host has several. */
function ShownListing({ isLoading, listing, choice, onSelect }: ShownListingProps) {
  if (!listing && !isLoading) return <Text color="secondary">No listings available</Text>;
  if (!listing || choice.length < 2) return <ListingName listing={listing} />;

  return (
    <View style={styles.selector}>
      <ListingSelectorV2
        directSelection
        listings={choice}
        selectedListing={listing}
        onSelectListingId={onSelect}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  picker: { alignItems: 'center', paddingBottom: presets[3] },
  hint: { paddingVertical: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  selector: { paddingTop: presets[2] },
  bar: { position: 'absolute' },
});
