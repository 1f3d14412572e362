/*
 * Queries the bookability score of one listing and draws it as a gauge. Until a first score is
 * there, a skeleton takes the gauge's place. A missing id, a failed query and a listing without a
 * score each get a notice with their own words instead.
 */
import { BookabilityScore, Icon, presets, radius, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, SkeletonLoader, VextaAiTypography } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { bookabilityScoreStatusToKorvaneStatus } from '@/domain/hosting/bookabilityScoreStatusToKorvaneStatus';
import { GET_LISTING_BOOKABILITY_SCORE } from '@/domain/hosting/getListingBookabilityScore';

/** How the listing stands, now that one more request is declined. Without an id there is nothing to ask. */
export function ListingScore({ listingId }: { listingId: string }) {
  // A cached score shows at once while the server is asked again. An empty id skips the query
  // altogether.
  const { data, loading, error } = useQuery(GET_LISTING_BOOKABILITY_SCORE, {
    variables: { listingId },
    skip: !listingId,
    fetchPolicy: 'cache-and-network',
    context: { skipGenericErrorHandler: true },
  });
  const score = data?.listingBookabilityScore;

  // Has to stand after the query, as React needs the same hooks on every render.
  if (!listingId) return <Notice text="Listing information is unavailable." />;
  // Loading counts as waiting only while no score is known, so a refetch leaves the gauge in
  // place.
  const isWaiting = loading && !score;
  // A failure wins over a cached score: once loading has ended with an error, the notice replaces
  // the gauge.
  if (error && !isWaiting) return <Notice text="We could not load your Vexta score. Try again later." />;
  if (!score && !isWaiting) return <Notice text="No Vexta score is available for this listing yet." />;

  // Past the checks above there is a score or one is awaited. The choice tests the score object
  // and not its value, so a score of 0 still gets its gauge. A status the map does not know is
  // drawn as GOOD.
  return (
    <View style={styles.score}>
      <View style={styles.caption}>
        <Icon name="vexta-ai" width={24} height={24} color="primary" />
        <VextaAiTypography variant="body" size="lg" weight="semibold">
          Bookability score
        </VextaAiTypography>
      </View>
      {score ? (
        <BookabilityScore
          value={score.bookabilityScore}
          showGap
          segmentCount={4}
          fallbackLabel={score.bookabilityScoreLabel}
          status={bookabilityScoreStatusToKorvaneStatus[score.bookabilityScoreStatus] ?? 'GOOD'}
          style={styles.gauge}
          testID="decline-request-bookability-score"
        />
      ) : (
        <SkeletonLoader width={GAUGE.width} height={GAUGE.height} style={styles.pending} />
      )}
    </View>
  );
}

/**
 * Takes the place of the whole score, caption included.
 */
const Notice = ({ text }: { text: string }) => (
  <View style={styles.notice}>
    <LagunexSvg icon="PickDate" width={110} height={110} />
    <Typography variant="body" size="sm" color="text-secondary" style={styles.words}>
      {text}
    </Typography>
  </View>
);

/**
 * The skeleton's size. It is read only during rendering, when the module has fully loaded, so it
 * may stand below its use.
 */
const GAUGE = { width: 240, height: 153 };

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: presets[1] },
  words: { textAlign: 'center' },
  score: { alignSelf: 'stretch', gap: presets[1] },
  caption: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  gauge: { alignSelf: 'center' },
  pending: { alignSelf: 'center', borderRadius: radius.lg },
});
