/*
 * Shows the views, bookings and earnings of the selected listing for a period that the host picks.
 * The listing comes from the host analytics store and the period from local state; both are
 * variables of the one query, so a change of either asks for other figures. The answer goes
 * through describe, which turns raw numbers into ready texts for the cards. A failed load puts a
 * retry in place of the cards, while the header with the period selector stays. Period changes and
 * presses on the earnings link are tracked through SegmentService.
 */
import { presets, Text } from 'korvane';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActionSheetSelector, LagunexSvg, LoadFailure } from '@/components';
import { TimeRange } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { PerformanceOverviewPeriod, PerformanceOverviewQuery } from '@/core/graphql/generated';
import { useFigures } from '@/core/graphql/useFigures';
import type { LocalizationService } from '@/core/localization/Localization';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { HelperService } from '@/domain/bookings/HelperService';
import { PERFORMANCE_OVERVIEW_QUERY } from '@/domain/hosting/performanceOverviewQuery';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useHostFormats } from '@/domain/hosting/useHostFormats';
import { type OnDataLoaded, useReportLoaded } from '@/screens/App/host/analytics/performance/useReportLoaded';
import { BookingsGuestBreakdown } from './BookingsGuestBreakdown';
import { StatCard } from './StatCard';
import { TouchableTextWithArrow } from './TouchableTextWithArrow';

type Props = { style?: StyleProp<ViewStyle>; onDataLoaded?: OnDataLoaded };

/** What came of the selected listing in a period. */
export function Stats({ style, onDataLoaded }: Props) {
  const { navigate } = useAppNavigation();
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  const [period, setPeriod] = useState<PerformanceOverviewPeriod>('ALL_TIME');
  // Without a listing the query is skipped, so no pool_id made from a missing id is sent, and the
  // cards show '--'.
  const { data, hasFailed, retry } = useFigures(PERFORMANCE_OVERVIEW_QUERY, {
    variables: { data: { pool_id: Number(listingId), period } },
    skip: !listingId,
  });
  // A failure counts as loaded too, so that a page waiting for its blocks doesn't wait for this
  // one without end.
  useReportLoaded(!!data || hasFailed, onDataLoaded);

  // Cancel has an empty value and ends here, before a switch is tracked or the period changes.
  // Otherwise the event carries both ranges: going from ALL_TIME to WEEK sends AllTime as the
  // original and Last7Days as the new one.
  function choose(chosen: PerformanceOverviewPeriod | '') {
    if (!chosen) return;
    SegmentService.client?.hostPerfOverviewSwitchTimeRange({
      originalTimeRange: getSegmentTimeRange(period),
      newTimeRange: getSegmentTimeRange(chosen),
      listingId,
    });
    setPeriod(chosen);
  }

  function showEarnings() {
    if (!listingId) return;
    SegmentService.client?.hostPerfPressedEarnings({ listingId });
    // Built apart from the navigate call, so the const assertion is what keeps 'Earnings' a
    // literal type instead of any string.
    const params = { screen: 'Earnings', params: { poolId: listingId } } as const;
    navigate('HostView', { screen: 'HostTab', params });
  }

  const figures = describe(data?.performanceOverview, useHostFormats());

  return (
    <View style={[styles.block, style]}>
      <View style={styles.header}>
        <Text role="heading" preset="title-4" style={styles.title}>
          Overview
        </Text>
        <ActionSheetSelector
          accessibilityLabel="Period"
          options={periods}
          selectedOption={period}
          onSelect={choose}
          onCancel={() => SegmentService.client?.hostPerfCancelChangeTimeRange({ listingId })}
        />
      </View>
      {hasFailed ? (
        <LoadFailure message="Your figures did not load." onRetry={retry} />
      ) : (
        <>
          <StatCard
            caption="Views"
            value={figures.views}
            image={<LagunexSvg icon="PiggyView" width={PICTURE} height={PICTURE} />}
          />
          <StatCard
            caption="Bookings"
            value={figures.bookings}
            image={<LagunexSvg icon="PiggyBookings" width={PICTURE} height={PICTURE} />}
          >
            <BookingsGuestBreakdown
              uniqueGuestCount={figures.uniqueGuests}
              repeatGuestCount={figures.repeatGuests}
            />
          </StatCard>
          <StatCard
            caption="Earned"
            value={figures.earnings}
            image={<LagunexSvg icon="PiggyEarnings" height={PICTURE} />}
          >
            <TouchableTextWithArrow text="View Earnings" onPress={showEarnings} />
          </StatCard>
        </>
      )}
    </View>
  );
}

const PICTURE = 44;

function describe(
  overview: PerformanceOverviewQuery['performanceOverview'] | undefined,
  { formatCurrency }: LocalizationService,
) {
  // Without an overview a count reads '--'; with one, a null count is formatted as 0. The host can
  // thus tell figures that aren't there from a listing that had none.
  const count = (value?: number | null) => (overview ? HelperService.numberWithCommas(value ?? 0) : '--');
  return {
    views: count(overview?.views),
    bookings: count(overview?.bookingCount),
    earnings: overview ? formatCurrency(overview.earnings) : '--',
    uniqueGuests: count(overview?.unique_guests),
    repeatGuests: count(overview?.repeat_guests),
  };
}

/** The last one cancels. */
const periods: { title: string; value: PerformanceOverviewPeriod | '' }[] = [
  { title: 'Last 7 days', value: 'WEEK' },
  { title: 'Last 30 days', value: 'MONTH' },
  { title: 'Last 12 months', value: 'DAYS_365' },
  { title: 'Year to date', value: 'YEAR' },
  { title: 'All time', value: 'ALL_TIME' },
  { title: 'Cancel', value: '' },
];

/**
 * The Record type demands an entry for every period, so a period added to the generated type won't
 * compile until it is mapped here.
 */
const timeRanges: Record<PerformanceOverviewPeriod, TimeRange> = {
  WEEK: TimeRange.Last7Days,
  MONTH: TimeRange.Last30Days,
  DAYS_365: TimeRange.Last365Days,
  YEAR: TimeRange.YearToDate,
  ALL_TIME: TimeRange.AllTime,
};

/** The tracking plan's name of a period. */
const getSegmentTimeRange = (period: PerformanceOverviewPeriod) => timeRanges[period];

const styles = StyleSheet.create({
  block: { gap: presets[2] },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: presets[3],
    paddingBottom: presets[1],
  },
  title: { flexGrow: 1 },
});
