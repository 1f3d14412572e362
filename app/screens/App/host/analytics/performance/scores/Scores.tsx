/*
 * Loads the performance scores of the selected listing and shows them as a hosting card and a
 * listing card. The listing id comes from the host analytics store and drives the query;
 * describeScores turns the answer into columns, which ScoreCard hands on to SingleScore. While
 * there are no scores, a skeleton or a failure message with a retry can take their place. The
 * header also carries an info sheet, and the listing card a row that leads to managing the
 * listing.
 */
import { Card, colors, presets, radius, Text } from 'korvane';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { LoadFailure, NavigationRow, SkeletonLoader } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { PerformanceScoresQuery, PerformanceScoresQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useFigures } from '@/core/graphql/useFigures';
import { Localization } from '@/core/localization/Localization';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppStore } from '@/core/stores/appStore';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { InfoIconSheet } from '@/domain/hosting/tips/InfoIconSheet';
import HostDrawing from '@/screens/App/host/analytics/performance/assets/host.svg';
import PoolDrawing from '@/screens/App/host/analytics/performance/assets/pool.svg';
import { type OnDataLoaded, useReportLoaded } from '@/screens/App/host/analytics/performance/useReportLoaded';
import { describeScores } from './describeScores';
import { SingleScore, type SingleScoreProps } from './SingleScore';

/** How the host and the selected listing do in the eyes of Lagunex. */
export function Scores({ onDataLoaded }: { onDataLoaded?: OnDataLoaded }) {
  const { navigate } = useAppNavigation();
  // Either flag is enough. It decides in manage() between the tab inside HostView and the separate
  // listing screen.
  const hasManageTab = useAppStore(({ proTab, onboardingV2 }) => proTab || onboardingV2);
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  // Without a selected listing the query is skipped, which also keeps Number(null), that is 0,
  // from being sent as a pool id.
  const { data, isLoading, hasFailed, retry } = useFigures(getPerformanceScores, {
    variables: { data: { pool_id: Number(listingId) } },
    skip: !listingId,
  });
  // A failure counts as loaded too, so whoever waits for onDataLoaded isn't held up by a request
  // that went wrong. This hook and the one below must stay above the early return, since React
  // needs the same hooks on each render.
  useReportLoaded(!!data || hasFailed, onDataLoaded);
  // Picks the localization with which describeScores formats the average price, so the price
  // follows the listing's country.
  const countryCode = useHostAnalyticsStore((state) => state.selectedListing?.country_code);

  // Reports the press first and then navigates. With no analytics client the event is skipped, but
  // the navigation still takes place.
  function manage() {
    if (!listingId) return;
    SegmentService.client?.hostPerfPressedManageListings({ listingId });
    if (hasManageTab) navigate('HostView', { screen: 'ManageTab', params: { listingId } });
    else navigate('ManageListingScreen', { listingId });
  }

  // Stays null or undefined while there is no answer, and also when the answer holds no
  // performanceScores. Both cards come from this one value, so they appear together.
  const scores = data?.performanceScores && describeScores(data.performanceScores, Localization(countryCode));
  // Nothing to show and nothing under way: the whole block goes, heading included. During loading
  // or after a failure it stays, so that the skeleton or the retry has a place.
  if (!scores && !isLoading && !hasFailed) return null;

  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <Text role="heading" preset="title-4">
          Scores
        </Text>
        <ScoresInfo listingId={listingId} />
      </View>
      {hasFailed && <LoadFailure message="Your scores did not load." onRetry={retry} />}
      {isLoading && <ScoresSkeleton />}
      {scores && (
        <>
          <ScoreCard
            title="Hosting"
            image={<HostDrawing aria-hidden width={28} height={28} />}
            scores={scores.hosting}
          />
          <ScoreCard
            title="Listing"
            image={<PoolDrawing aria-hidden width={28} height={28} />}
            scores={scores.listing}
          >
            <NavigationRow title="Manage listing" onPress={manage} />
          </ScoreCard>
        </>
      )}
    </View>
  );
}

/**
 * The listing id is used only for the analytics event and may be null. The texts are fixed, so the
 * sheet can explain the scores before any have loaded.
 */
const ScoresInfo = ({ listingId }: { listingId: string | null }) => (
  <InfoIconSheet
    title="Performance scores"
    description="These scores are based on the last 12 months of data. They indicate how active you are as a host and how optimized your listing page and settings are. Accounts with higher scores benefit from better search ranking and conversion."
    snapPoints={['80%', '95%']}
    onPress={() => SegmentService.client?.hostPerfPressedInfoIconScores({ listingId })}
  >
    <Box
      Picture={HostDrawing}
      title="Hosting scores"
      text="These scores reflect your hosting engagement on the platform. How fast you respond, often you accept requests, and the less you cancel will positively impact this score."
    />
    <Box
      Picture={PoolDrawing}
      title="Listing scores"
      text="These scores are all about the quality of your listing. Completing your listing, uploading great photos, and keeping your price competitive, yet affordable, will improve your listing score."
    />
  </InfoIconSheet>
);

type BoxProps = { Picture: ComponentType<SvgProps>; title: string; text: string };

/**
 * One explained group in the info sheet. The picture is passed as a component, not as an element,
 * so that its size is set here; it is hidden from screen readers because the title beside it says
 * enough.
 */
const Box = ({ Picture, title, text }: BoxProps) => (
  <View style={styles.box}>
    <View style={styles.heading}>
      <Picture aria-hidden width={32} height={32} />
      <Text role="heading" preset="headline">
        {title}
      </Text>
    </View>
    <Text preset="subheadline" color="secondary">
      {text}
    </Text>
  </View>
);

/**
 * Two cards of three columns, the same shape that describeScores yields, so the layout shifts less
 * when the scores arrive. The strings in the arrays are only React keys and are not shown. Screen
 * readers get a single label for the whole.
 */
const ScoresSkeleton = () => (
  <View role="progressbar" aria-label="Loading your scores" style={styles.cards}>
    {['hosting', 'listing'].map((card) => (
      <Card key={card} style={styles.card}>
        <SkeletonLoader width="40%" height={24} style={styles.line} />
        <View style={styles.scores}>
          {['first', 'second', 'third'].map((score) => (
            <View key={score} style={styles.score}>
              <SkeletonLoader width="60%" height={20} style={styles.line} />
              <SkeletonLoader width="80%" height={12} style={styles.line} />
              <SkeletonLoader width="90%" height={26} style={styles.pill} />
            </View>
          ))}
        </View>
      </Card>
    ))}
  </View>
);

type ScoreCardProps = {
  title: string;
  image: ReactNode;
  /**
   * Keyed by type when drawn, so no type may occur twice within one card.
   */
  scores: readonly SingleScoreProps[];
  /** Below the scores, behind a line. */
  children?: ReactNode;
};

/**
 * The footer, with its dividing line, is drawn only if there are children. Here the listing card
 * passes its "Manage listing" row and the hosting card passes none.
 */
const ScoreCard = ({ title, image, scores, children }: ScoreCardProps) => (
  <Card style={styles.scoreCard}>
    <View style={styles.scoreHeading}>
      {image}
      <Text role="heading" preset="headline">
        {title}
      </Text>
    </View>
    <View style={styles.scoreRow}>
      {scores.map((score) => (
        <SingleScore key={score.type} {...score} />
      ))}
    </View>
    {children && <View style={styles.scoreFooter}>{children}</View>}
  </Card>
);

/**
 * Asks for six figures, each with its own rating, and describeScores reads all twelve fields. The
 * result and variable types are generated elsewhere, so a change to the fields here has to go
 * along with those types.
 */
export const getPerformanceScores: TypedDocumentNode<
  PerformanceScoresQuery,
  PerformanceScoresQueryVariables
> = gql`
  query performanceScores($data: PerformanceScoresInput!) {
    performanceScores(data: $data) {
      median_response_time_hours
      median_response_time_rating
      cancellation_rate_percentage
      cancellation_rate_rating
      success_rate_percentage
      success_rate_rating
      availability_score
      availability_score_rating
      photo_score
      photo_score_rating
      average_price
      average_price_rating
    }
  }
`;

/**
 * The skeleton and the loaded cards have separate styles: card, scores and score belong to the
 * skeleton, the names with a score prefix to the real cards. The skeleton's row doesn't wrap,
 * while the real one does.
 */
const styles = StyleSheet.create({
  block: { gap: presets[3] },
  header: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  box: {
    gap: presets[2],
    marginTop: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  cards: { gap: presets[3] },
  card: { gap: presets[3] },
  scores: { flexDirection: 'row' },
  score: { flex: 1, alignItems: 'center', gap: presets[2] },
  line: { borderRadius: radius.sm },
  pill: { borderRadius: radius.full },
  scoreCard: { gap: presets[3], paddingHorizontal: presets[2] },
  scoreHeading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: presets[2],
  },
  // With large type, the scores stand below each other.
  scoreRow: { flexDirection: 'row', flexWrap: 'wrap', columnGap: presets[1], rowGap: presets[3] },
  scoreFooter: {
    marginBottom: -presets[2],
    paddingTop: presets[2],
    paddingHorizontal: presets[2],
    borderTopWidth: 1,
    borderTopColor: colors['border-tertiary'],
  },
});
