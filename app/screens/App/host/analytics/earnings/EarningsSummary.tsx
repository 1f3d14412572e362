/*
 * Fetches the averages of the listing selected in the analytics store and lists them as three rows
 * of title, caption and amount. The card keeps its heading while its body shows a failure with a
 * retry, the rows, or a skeleton. The answer passes through describe, which pairs the figures with
 * captions, and formatCurrency turns the amounts into text just before they are rendered.
 */
import { Card, colors, presets, radius, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { LoadFailure, OutlineGlyphIcon, SkeletonLoader } from '@/components';
import type { EarningsSummaryQuery, EarningsSummaryQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useFigures } from '@/core/graphql/useFigures';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useHostFormats } from '@/domain/hosting/useHostFormats';

/**
 * Stands for a count that the server did not give, so that nobody reads it as a zero.
 */
const UNKNOWN = '--';

/** What the selected listing earns on average. */
export function EarningsSummary() {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  const { formatCurrency } = useHostFormats();
  // The query takes the id as a number. It is skipped without a listing, as Number(null) would ask
  // for listing 0.
  const { data, hasFailed, retry } = useFigures(earningsSummary, {
    variables: { data: { pool_id: Number(listingId) } },
    skip: !listingId,
  });
  // Three cases are kept apart: undefined is no answer yet and leads to the skeleton or the
  // failure, null is an answer without figures, and an object holds them. A booking count of null
  // is not 0, so such a summary is still shown.
  const summary = data?.earningsSummary;
  // Without bookings there are no averages.
  if (!listingId || summary === null || summary?.completed_bookings === 0) return null;

  // The failure is asked about before the figures, so averages stay in sight through a failed
  // renewal as long as useFigures keeps hasFailed false while it has data.
  return (
    <Card>
      <View style={styles.row}>
        <View style={styles.words}>
          <Text role="heading" weight="bold">
            Summary
          </Text>
          <Text preset="caption" color="secondary">
            Earning averages
          </Text>
        </View>
        <View style={styles.badge}>
          <OutlineGlyphIcon name="profile" size={24} color={colors['accent-500']} />
        </View>
      </View>
      {hasFailed ? (
        <LoadFailure message="Your averages did not load." onRetry={retry} />
      ) : summary ? (
        describe(summary).map(({ amount, ...row }) => (
          <Average key={row.title} {...row} amount={formatCurrency(amount)} />
        ))
      ) : (
        <View role="progressbar" aria-label="Loading your averages">
          {(['55%', '45%', '50%'] as const).map((width) => (
            <View key={width} style={[styles.row, styles.average]}>
              <View style={styles.words}>
                <SkeletonLoader width={width} height={16} style={styles.line} />
                <SkeletonLoader width="75%" height={12} style={styles.line} />
              </View>
              <SkeletonLoader width={56} height={18} style={styles.line} />
            </View>
          ))}
        </View>
      )}
    </Card>
  );
}

type AverageProps = { title: string; caption: string; amount: string };

const Average = ({ title, caption, amount }: AverageProps) => (
  <View style={[styles.row, styles.average]}>
    <View style={styles.words}>
      <Text weight="semibold">{title}</Text>
      <Text preset="caption" color="secondary">
        {caption}
      </Text>
    </View>
    <Text weight="semibold">{amount}</Text>
  </View>
);

/**
 * For 'hour', 1 gives "1 hour", 3 gives "3 hours", and null or undefined gives "-- hours". The
 * loose comparison catches both of the latter and leaves 0 as a real count.
 */
const count = (noun: string, amount?: number | null) =>
  amount == null ? `${UNKNOWN} ${pluralize(noun)}` : pluralize(noun, amount, true);

/**
 * A mean of 2.4 guests is told as "2 guests". The && lets null through unrounded, since
 * Math.round(null) would make a 0 of an unknown figure. The titles serve as React keys, so they
 * must differ.
 */
function describe(summary: NonNullable<EarningsSummaryQuery['earningsSummary']>) {
  const { completed_bookings, average_booking_duration_hours, average_guest_count: guests } = summary;
  return [
    {
      title: 'Earnings per booking',
      caption: count('total completed booking', completed_bookings),
      amount: summary.earnings_per_booking,
    },
    {
      title: 'Earnings per hour',
      caption: `Average booking time is ${count('hour', average_booking_duration_hours)}`,
      amount: summary.earnings_per_hour,
    },
    {
      title: 'Earnings per guest',
      caption: `You usually accomodate ${count('guest', guests && Math.round(guests))}`,
      amount: summary.earnings_per_guest,
    },
  ];
}

const earningsSummary: TypedDocumentNode<EarningsSummaryQuery, EarningsSummaryQueryVariables> = gql`
  query earningsSummary($data: EarningsSummaryInput!) {
    earningsSummary(data: $data) {
      earnings_per_booking
      completed_bookings
      earnings_per_hour
      average_booking_duration_hours
      earnings_per_guest
      average_guest_count
    }
  }
`;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1, gap: 2 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
  average: {
    marginTop: presets[3],
    paddingTop: presets[3],
    borderTopWidth: 1,
    borderTopColor: colors['border-tertiary'],
  },
  line: { borderRadius: radius.sm },
});
