import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LoadFailure, NavigationRow } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useFigures } from '@/core/graphql/useFigures';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppStore } from '@/core/stores/appStore';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import HostDrawing from '@/screens/App/host/analytics/performance/assets/host.svg';
import PoolDrawing from '@/screens/App/host/analytics/performance/assets/pool.svg';
import { getPerformanceScores } from '@/screens/App/host/analytics/performance/performanceDocuments';
import { type OnDataLoaded, useReportLoaded } from '@/screens/App/host/analytics/performance/useReportLoaded';
import { useListingFormats } from '@/screens/App/host/analytics/useListingFormats';
import { describeScores } from './describeScores';
import { ScoreCard } from './ScoreCard';
import { ScoresInfo } from './ScoresInfo';
import { ScoresSkeleton } from './ScoresSkeleton';

/** How the host and the selected listing do in the eyes of Lagunex. */
export function Scores({ onDataLoaded }: { onDataLoaded?: OnDataLoaded }) {
  const { navigate } = useAppNavigation();
  const hasManageTab = useAppStore(({ proTab, onboardingV2 }) => proTab || onboardingV2);
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  const { data, isLoading, hasFailed, retry } = useFigures(getPerformanceScores, {
    variables: { data: { pool_id: Number(listingId) } },
    skip: !listingId,
  });
  useReportLoaded(!!data || hasFailed, onDataLoaded);
  const formats = useListingFormats();

  function manage() {
    if (!listingId) return;
    SegmentService.client?.hostPerfPressedManageListings({ listingId });
    if (hasManageTab) navigate('HostView', { screen: 'ManageTab', params: { listingId } });
    else navigate('ManageListingScreen', { listingId });
  }

  const scores = data?.performanceScores && describeScores(data.performanceScores, formats);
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

const styles = StyleSheet.create({
  block: { gap: presets[3] },
  header: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
});
