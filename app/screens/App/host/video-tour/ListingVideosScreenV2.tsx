/*
 * Edits the video of a listing inside the shared `EditorFrame`. `useVideoTour` holds the state:
 * without a video the body offers examples and an upload button, and with one it shows `VideoBox`.
 * The button calls `chooseVideo`, and `CameraSheet` returns the picked video through `takeVideo`.
 * Errors appear at the top of the body, and the screen scrolls there when one arises.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Button, presets, radius, videoTour } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CameraSheet } from '@/components/camera/CameraSheet';
import type { ScreenScrollHandle } from '@/components/frames/ScrollBody';
import { Loader } from '@/components/loader/modal/Loader';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { moderateScale } from '@/components/theme/scaling';
import { Screen } from '@/core/enums/manage';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { EditorFrame } from '@/domain/listing-editors/EditorFrame';
import { DeleteVideoButton } from './DeleteVideoButton';
import { ExampleVideos } from './ExampleVideos';
import { useVideoTour, type VideoTour } from './useVideoTour';
import { VideoError } from './VideoError';
import { VideoProgress } from './VideoProgress';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    /**
     * Unlike in `ListingVideosScreen`, the id is required here, so the parameters are read without
     * a fallback.
     */
    ListingVideosScreenV2: { listingId: string };
  }
}

/** Every change is saved at once, so "Save" only goes back. */
export function ListingVideosScreenV2() {
  const { listingId } = useRoute<RouteProp<RootStackParamList, 'ListingVideosScreenV2'>>().params;
  // The key gives each listing its own hook state, refs and scroll position when the route's id
  // changes.
  return <ListingVideo key={listingId} listingId={listingId} />;
}

function ListingVideo({ listingId }: { listingId: string }) {
  const tour = useVideoTour(listingId);
  // A refusal with listed errors and a plain failure both count. `VideoError` copes with `errors`
  // being undefined and then shows just the general message.
  const hasError = !!tour.errors || tour.isFailed;

  // Scrolls up to the error message, as the upload button may be far below it.
  const scroll = useRef<ScreenScrollHandle>(null);
  // Runs when `hasError` changes, not on each render, so the host can scroll away while the
  // message stays. A second error scrolls up again only if the flag was false in between.
  useEffect(() => {
    if (hasError) scroll.current?.scrollToPosition(0, 0);
  }, [hasError]);

  // `Loader` and `CameraSheet` are siblings of the frame, so they stay mounted whether the frame
  // is loading, has failed or shows the video.
  return (
    <>
      <EditorFrame
        scrollViewRef={scroll}
        screen={Screen.VideoTour}
        title={videoTour.title}
        subtitle={videoTour.description}
        loading={tour.loading}
        skeleton={<SkeletonLoader height={VIDEO_HEIGHT} style={styles.skeleton} />}
        failure={
          tour.hasFailedToLoad
            ? { message: "We couldn't load your video tour.", onRetry: tour.reload }
            : undefined
        }
        saveDisabled={tour.saveDisabled}
        onSave={() => RootNavigation.goBack()}
      >
        <View style={styles.body}>
          {hasError && <VideoError errors={tour.errors} />}
          {tour.hasVideo ? (
            <VideoBox tour={tour} />
          ) : (
            <>
              <ExampleVideos />
              <Button
                size="lg"
                buttonStyle="capsule"
                leftIcon="plus"
                backgroundColor="background-accent"
                onPress={tour.chooseVideo}
              >
                {videoTour.mobileCta}
              </Button>
            </>
          )}
        </View>
      </EditorFrame>
      <Loader transparent loading={tour.isRemoving} />
      <CameraSheet
        isModal
        isVideoUploader
        format="file"
        forwardRef={tour.cameraSheetRef}
        keptFor={tour.keptFor}
        videoCallback={tour.takeVideo}
      />
    </>
  );
}

/**
 * Stacks three layers in drawing order: the player, the progress panel and the delete button. The
 * button must stay last, as the panel fills the whole box and would otherwise cover it. This way a
 * video can be deleted while it is still uploading or processing.
 */
function VideoBox({ tour }: { tour: VideoTour }) {
  const { status, listingVideo, deleteVideo } = tour;
  // Any other status hides the playback controls and shows the panel, which treats everything
  // except "Uploading" as processing.
  const isReady = status === 'Ready';

  return (
    <View style={styles.video}>
      <VideoPlayer
        fullscreen
        controls={isReady}
        videoUri={listingVideo?.playbackUrl}
        posterUri={listingVideo?.thumbnailUrl}
      />
      {!isReady && <VideoProgress tour={tour} />}
      <DeleteVideoButton onPress={deleteVideo} />
    </View>
  );
}

/**
 * Used for both the skeleton and the video box, so the video takes up the same height as its
 * placeholder.
 */
const VIDEO_HEIGHT = moderateScale(220);

const styles = StyleSheet.create({
  body: { gap: presets[4] },
  skeleton: { marginTop: presets[3], borderRadius: radius.lg },
  video: { height: VIDEO_HEIGHT, borderRadius: radius.lg, overflow: 'hidden' },
});
