/*
 * Draws the upload button or the video, followed by the requirements, from a `tour` that the
 * parent owns. It keeps no state of its own: presses call `chooseVideo` and `deleteVideo`, and the
 * camera sheet returns the picked video through `takeVideo`.
 */
import { colors, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CameraSheet } from '@/components/camera/CameraSheet';
import { Loader } from '@/components/loader/modal/Loader';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { DeleteVideoButton } from './DeleteVideoButton';
import { ListingVideosScreenRestrictions } from './ListingVideosScreenRestrictions';
import type { VideoTour } from './useVideoTour';
import { VideoProgress } from './VideoProgress';

export function ListingVideosUploader({ tour }: { tour: VideoTour }) {
  // The player and its delete button are mounted only at "Ready". Before that `VideoProgress`
  // fills the frame alone, so nothing can be deleted from here during an upload or processing.
  const { status, listingVideo } = tour;

  return (
    <View>
      <Loader transparent loading={tour.isRemoving} />
      {!tour.hasVideo && (
        <Button preset="fullWidthInverse" text="Upload a video" onPress={tour.chooseVideo} />
      )}
      {tour.hasVideo && (
        <View style={styles.video}>
          {status === 'Ready' && (
            <>
              <VideoPlayer videoUri={listingVideo?.playbackUrl} posterUri={listingVideo?.thumbnailUrl} />
              <DeleteVideoButton onPress={tour.deleteVideo} />
            </>
          )}
          {status !== 'Ready' && <VideoProgress tour={tour} />}
        </View>
      )}
      <ListingVideosScreenRestrictions errors={tour.errors} isFailed={tour.isFailed} />
      <CameraSheet
        isModal
        isVideoUploader
        format="file"
        forwardRef={tour.cameraSheetRef}
        keptFor={tour.keptFor}
        videoCallback={tour.takeVideo}
      />
    </View>
  );
}

/**
 * The aspect ratio gives the frame its height. `VideoProgress` is absolutely positioned and adds
 * none, so without the ratio the frame would collapse while the panel is shown.
 */
const styles = StyleSheet.create({
  video: {
    aspectRatio: 16 / 9,
    borderRadius: radius.lg,
    overflow: 'hidden',
    backgroundColor: colors['extra-dark-blue'],
  },
});
