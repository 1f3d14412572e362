/*
 * Loads the selected listing's earnings for a chosen period and draws them as a bar chart. The
 * listing comes from the shared store, while the period and the pressed bar are the component's
 * own state. The answer is first cleaned into dated, sorted points, and the bars, the caption and
 * the empty states all work from those. Labels depend on the period, amounts on the host's
 * formats.
 */
import { isValid, parse } from 'date-fns';
import { Button, Card, presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionSheetSelector, BarChart, LagunexSvg, LoadFailure } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { type DayForm, writeDay } from '@/components/utils/time/writeTime';
import type { EarningsInsightsPeriod, InsightsQuery, InsightsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useFigures } from '@/core/graphql/useFigures';
import type { CurrencyOptions, LocalizationService } from '@/core/localization/Localization';
import { openMarketingTab } from '@/domain/hosting/marketing/openMarketingTab';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useHostFormats } from '@/domain/hosting/useHostFormats';
import { CHART_HEIGHT, ChartSkeleton } from './ChartSkeleton';

/**
 * Cancel is an entry of the sheet like the others. Its empty value is no period, and choosePeriod
 * ignores it.
 */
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
  // A missing id becomes 0 and text that is no number becomes NaN. Neither is above 0, so the
  // query is skipped and nothing is drawn.
  const poolId = Number(listingId);
  const formats = useHostFormats();
  const [period, setPeriod] = useState<EarningsInsightsPeriod>('YEARLY');
  // The date of the pressed bar rather than the bar itself, so that the caption is looked up in
  // the current points.
  const [selectedDate, setSelectedDate] = useState<string>();

  const { data, hasFailed, retry } = useFigures(insights, {
    variables: { data: { pool_id: poolId, period } },
    skip: !(poolId > 0),
  });
  if (!listingId || !(poolId > 0)) return null;

  // Until there is data, earnings are assumed, so that a host who has some does not see the
  // invitation for beginners flash up.
  const { points, hasEarnings } = data
    ? readEarnings(data.earningsInsights)
    : { points: [], hasEarnings: true };
  // A shorter period may be empty for a host who has earned before, and needs the way back.
  if (!hasEarnings && period === 'YEARLY') return <NoEarningsYet listingId={listingId} />;
  // Undefined if no bar has been pressed, or if the date is not among the points. Then there is no
  // caption either.
  const selected = points.find(({ date }) => date === selectedDate);

  const choosePeriod = (value: EarningsInsightsPeriod | '') => {
    if (!value) return;
    // The dates belong to the period they came with. One left over could match a bar of the new
    // period that the host never pressed.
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

/** In the chart's place, for a listing that nobody has paid for so far. */
const NoEarningsYet = ({ listingId }: { listingId: string }) => (
  <Card style={styles.empty}>
    <LagunexSvg icon="PiggyBank" width={96} height={96} />
    <CentredText role="heading" preset="title-4">
      Your first earnings will show up here
    </CentredText>
    <CentredText preset="subheadline" color="secondary">
      After your first guests, you'll see what this space earns by week, month and year. A promo code helps
      them find you.
    </CentredText>
    <Button buttonStyle="capsule" onPress={() => void openMarketingTab(listingId)} style={styles.promote}>
      Promote your listing
    </Button>
  </Card>
);

/**
 * A point after cleaning: the date is not empty, and the value is a number, with 0 for whatever
 * could not be read.
 */
type ChartPoint = { date: string; value: number };

/**
 * Points without a date are dropped, as they have no place on the axis. A summary other than zero
 * counts as earnings even without points: "120" and an empty list give hasEarnings true, so the
 * card keeps its period selector instead of turning into the invitation.
 */
function readEarnings(insights: InsightsQuery['earningsInsights']) {
  // Comparing the dates as text puts them in order of time, because year, month and day come in
  // that order with leading zeros: "2024-07-04" is before "2024-10-01". The filter and map have
  // made a new array by then, so sorting leaves the query's data alone.
  const points = (insights?.data_points ?? [])
    .filter(({ date }) => !!date)
    .map(({ date, value }): ChartPoint => ({ date, value: toAmount(value) }))
    .sort((a, b) => (a.date < b.date ? -1 : 1));
  // Without an answer, nobody knows that these would be the first.
  return { points, hasEarnings: !insights || points.length > 0 || toAmount(insights.summary_value) !== 0 };
}

/** A server may send figures as text. */
const toAmount = (figure: unknown) => Number(figure) || 0;

/**
 * The caption above the chart. For a week that starts with 2024-07-04 it ends in "week of 07/04",
 * and for the other periods "in" precedes the label, as in "in 2024".
 */
const describePoint = (
  { date, value }: ChartPoint,
  period: EarningsInsightsPeriod,
  formats: LocalizationService,
) => `${shorten(value, formats)} ${period === 'WEEKLY' ? 'week of' : 'in'} ${labelDate(date, period)}`;

/**
 * Each form is a sample of how the label looks, not a fixed text. The Record makes the compiler
 * ask for a form when the generated periods gain a member.
 */
const LABELS: Record<EarningsInsightsPeriod, DayForm> = {
  YEARLY: '2024',
  QUARTERLY: 'Q3',
  MONTHLY: 'Jul',
  WEEKLY: '07/04',
};

/**
 * The same point is named by the period: 2024-07-04 is labelled in the manner of 2024, Q3, Jul or
 * 07/04.
 */
function labelDate(date: string, period: EarningsInsightsPeriod) {
  // Read as a local calendar day. Passing the text to the Date constructor would take it as
  // midnight UTC, which is still the day before in zones west of it.
  const day = parse(date, 'yyyy-MM-dd', 0);
  // A date in another form is shown as it came, instead of making the formatter throw on an
  // invalid date.
  if (!isValid(day)) return date;
  return writeDay(day, LABELS[period]);
}

/** Rounded first, since an abbreviated amount keeps one digit of its cents. */
const shorten = (amount: number, { formatCurrency }: LocalizationService, options?: CurrencyOptions) =>
  formatCurrency(Math.round(amount), { ...options, abbreviate: true });

/**
 * Without the currency's code, for which there is no room beside the chart. Amounts below one get no label, or an empty
 * chart would name the same one twice.
 */
const labelAmount = (amount: number, formats: LocalizationService) =>
  amount >= 1 ? shorten(amount, formats, { appendCurrency: false }) : '';

/**
 * The chosen period is part of the variables, so each period is a question of its own. Dates and
 * values are asked for point by point, and the summary serves only to tell whether there have been
 * earnings.
 */
const insights: TypedDocumentNode<InsightsQuery, InsightsQueryVariables> = gql`
  query insights($data: EarningsInsightsInput!) {
    earningsInsights(data: $data) {
      summary_value
      data_points {
        value
        date
      }
    }
  }
`;

/**
 * The body's minimum height is that of the chart, so the failure, the skeleton and the empty text
 * take up at least as much room as the bars.
 */
const styles = StyleSheet.create({
  card: { gap: presets[4] },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: presets[2] },
  caption: { flexShrink: 1, textAlign: 'right' },
  body: { minHeight: CHART_HEIGHT, justifyContent: 'center' },
  empty: {
    alignItems: 'center',
    gap: presets[2],
    paddingVertical: presets[5],
    paddingHorizontal: presets[4],
  },
  promote: { marginTop: presets[2] },
});
