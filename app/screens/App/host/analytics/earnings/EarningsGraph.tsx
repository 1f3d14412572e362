import { Card, presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionSheetSelector, BarChart, LoadFailure } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import type { EarningsInsightsPeriod } from '@/core/graphql/generated';
import { useFigures } from '@/core/graphql/useFigures';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useListingFormats } from '@/screens/App/host/analytics/useListingFormats';
import { CHART_HEIGHT, ChartSkeleton } from './ChartSkeleton';
import { describePoint, labelAmount, labelDate, readEarnings } from './earningsChart';
import { insights } from './earningsDocuments';
import { NoEarningsYet } from './NoEarningsYet';

const PERIODS: { title: string; value: EarningsInsightsPeriod | '' }[] = [
  { title: 'Yearly', value: 'YEARLY' },
  { title: 'Quarterly', value: 'QUARTERLY' },
  { title: 'Monthly', value: 'MONTHLY' },
  { title: 'Weekly', value: 'WEEKLY' },
  { title: 'Cancel', value: '' },
];

/** What the selected listing has earned, as bars to press. */
export function EarningsGraph() {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  const poolId = Number(listingId);
  const formats = useListingFormats();
  const [period, setPeriod] = useState<EarningsInsightsPeriod>('YEARLY');
  const [selectedDate, setSelectedDate] = useState<string>();

  const { data, hasFailed, retry } = useFigures(insights, {
    variables: { data: { pool_id: poolId, period } },
    skip: !(poolId > 0),
  });
  if (!listingId || !(poolId > 0)) return null;

  const { points, hasEarnings } = data
    ? readEarnings(data.earningsInsights)
    : { points: [], hasEarnings: true };
  // A shorter period may be empty for a host who has earned before, and needs the way back.
  if (!hasEarnings && period === 'YEARLY') return <NoEarningsYet listingId={listingId} />;
  const selected = points.find(({ date }) => date === selectedDate);

  const choosePeriod = (value: EarningsInsightsPeriod | '') => {
    if (!value) return;
    setSelectedDate(undefined);
    setPeriod(value);
  };

  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <ActionSheetSelector
          accessibilityLabel="Period"
          options={PERIODS}
          selectedOption={period}
          onSelect={choosePeriod}
        />
        {selected && (
          <Text preset="caption" weight="bold" color="blue" aria-live="polite" style={styles.caption}>
            {describePoint(selected, period, formats)}
          </Text>
        )}
      </View>
      <View style={styles.body}>
        {hasFailed ? (
          <LoadFailure message="Your earnings did not load." onRetry={retry} />
        ) : !data ? (
          <ChartSkeleton />
        ) : points.length > 0 ? (
          <BarChart
            data={points}
            height={CHART_HEIGHT}
            x="date"
            y="value"
            xTickFormat={(date) => labelDate(date, period)}
            yTickFormat={(amount) => labelAmount(amount, formats)}
            selectedX={selected?.date}
            onPress={({ date }) => setSelectedDate(date === selected?.date ? undefined : date)}
          />
        ) : (
          <CentredText preset="caption" color="secondary">
            No earnings data for this period yet.
          </CentredText>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: presets[4] },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: presets[2] },
  caption: { flexShrink: 1, textAlign: 'right' },
  body: { minHeight: CHART_HEIGHT, justifyContent: 'center' },
});
