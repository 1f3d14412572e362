import { type RouteProp, useRoute } from '@react-navigation/native';
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { ListingVideosScreenHeader } from './ListingVideosScreenHeader';
import { ListingVideosUploader } from './ListingVideosUploader';
import { useVideoTour } from './useVideoTour';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingVideosScreen: { listingId?: string } | undefined;
  }
}

/** The video tour in the first generation: whatever is done here holds at once. */
export function ListingVideosScreen() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'ListingVideosScreen'>>();
  const listingId = useEditedListingId(params?.listingId);

  return (
    <ScreenLayout addHorizontalSpacing>
      {listingId ? (
        <ListingVideo key={listingId} listingId={listingId} />
      ) : (
        <LoadFailure
          message="Please choose one of your listings first."
          buttonText="Go back"
          onRetry={RootNavigation.goBack}
        />
      )}
    </ScreenLayout>
  );
}

function ListingVideo({ listingId }: { listingId: string }) {
  const tour = useVideoTour(listingId);
  if (tour.loading) return <VideoSkeleton />;
  if (tour.hasFailedToLoad)
    return <LoadFailure message="We couldn't load your video tour." onRetry={tour.reload} />;

  return (
    <>
      <ListingVideosScreenHeader hasVideo={tour.hasVideo} />
      <ListingVideosUploader tour={tour} />
    </>
  );
}

const VideoSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.skeleton}>
    <SkeletonLoader width="60%" height={28} style={styles.words} />
    <SkeletonLoader height={64} style={styles.words} />
    <SkeletonLoader height={200} style={styles.video} />
  </View>
);

const styles = StyleSheet.create({
  skeleton: { gap: presets[3] },
  words: { borderRadius: radius.sm },
  video: { borderRadius: radius.lg },
});
