/*
 * Lets a host view, upload or delete the video of one listing. The route's optional id goes
 * through `useEditedListingId`, and without a resulting id a notice replaces the editor. Otherwise
 * `ListingVideo` calls `useVideoTour` once and hands the result down, so the header and the
 * uploader work from the same state. Loading and failure each replace that content.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { BoldBlock } from '@/components/frames/header-scaffold/titles';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { RootStackParamList } from '@/core/navigation/routes';
import { NoListingChosen } from '@/domain/listing-editors/NoListingChosen';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { ListingVideosScreenHeader } from './ListingVideosScreenHeader';
import { ListingVideosUploader } from './ListingVideosUploader';
import { listingVideosScreenStrings } from './listingVideosScreenStrings';
import { useVideoTour } from './useVideoTour';

/**
 * Adds this route to the app-wide `RootRoutes` by interface merging, so the screen's parameters
 * are declared beside the screen itself.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    /**
     * `undefined` allows opening the screen with no parameters at all, which is why the component
     * reads `params?.listingId`.
     */
    ListingVideosScreen: { listingId?: string } | undefined;
  }
}

/** The first version of the video tour screen. Every change is saved at once. */
export function ListingVideosScreen() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'ListingVideosScreen'>>();
  // The result may be empty, and it is also the `key` of `ListingVideo`. A change of listing
  // therefore remounts the editor, and no upload or error state carries over from the previous
  // listing.
  const listingId = useEditedListingId(params?.listingId);

  return (
    <ScreenLayout>
      {listingId ? (
        <ListingVideo key={listingId} listingId={listingId} />
      ) : (
        <View style={styles.failure}>
          <NoListingChosen />
        </View>
      )}
    </ScreenLayout>
  );
}

/**
 * Needs a non-empty id. It is a separate component so that `useVideoTour` runs only once a listing
 * is known, as hooks can't be called conditionally.
 */
function ListingVideo({ listingId }: { listingId: string }) {
  const tour = useVideoTour(listingId);
  // Tested before the failure, so the skeleton wins if both flags are set.
  if (tour.loading) return <VideoSkeleton />;
  // Uses the plain "Your video tour" title without its description, and leaves the uploader out
  // until a reload succeeds.
  if (tour.hasFailedToLoad)
    return (
      <>
        <BoldBlock title={listingVideosScreenStrings.hasVideo.title} />
        <View style={styles.failure}>
          <LoadFailure message="We couldn't load your video tour." onRetry={tour.reload} />
        </View>
      </>
    );

  return (
    <>
      <ListingVideosScreenHeader hasVideo={tour.hasVideo} />
      <View style={styles.body}>
        <ListingVideosUploader tour={tour} />
      </View>
    </>
  );
}

/**
 * Stands in for the title, the description and the video, in that order. `accessible` groups the
 * blocks into one element, read as "Loading".
 */
const VideoSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.skeleton}>
    <SkeletonLoader width="60%" height={36} style={styles.words} />
    <SkeletonLoader height={96} style={styles.words} />
    <SkeletonLoader style={styles.video} />
  </View>
);

/**
 * `flexGrow` lets `failure` fill the free height, without which `justifyContent` would have no
 * room to centre the message.
 */
const styles = StyleSheet.create({
  body: { paddingTop: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  failure: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: horizontalSpacing.midLarge },
  skeleton: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  words: { borderRadius: radius.sm },
  video: { aspectRatio: 16 / 9, marginTop: presets[3], borderRadius: radius.lg },
});
