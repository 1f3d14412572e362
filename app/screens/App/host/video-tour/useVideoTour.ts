import { useEffect, useEffectEvent, useState } from 'react';
import { handleVideo, type PickedVideo, type VideoMetadata } from '@/components/camera/handleVideo';
import { handleImagePickerError } from '@/components/image/handleImagePickerError';
import { FailureReason } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { imagePicker } from '@/platform/imagePicker';
import { useListingVideos } from './useListingVideos';

export type VideoErrors = VideoMetadata['errors'];
export type VideoTour = ReturnType<typeof useVideoTour>;

/** The logic that both versions of the video tour screen share. */
export function useVideoTour(listingId: string) {
  /** Why the last picked video was refused. */
  const [errors, setErrors] = useState<VideoErrors>();
  const ofListing = { listingId: Number(listingId) };

  const { openVideoUploader, cameraSheetCallback, removeVideo, ...videos } = useListingVideos({
    listingId,
    onVideoSuccess: () => SegmentService.client?.hostVideoTourUploadSuccess(ofListing),
    onVideoFailure: () =>
      SegmentService.client?.hostVideoTourUploadFailure({
        ...ofListing,
        failureReason: FailureReason.Content,
      }),
  });
  const isFailed = videos.status === 'Failed';
  const keptFor = `video of listing ${listingId}`;

  function takeVideo(...video: PickedVideo) {
    const { errors: found } = video[1];
    if (found.exceedsDuration || found.exceedsSize) setErrors(found);
    else void cameraSheetCallback(...video);
  }

  /** What the host recorded or picked when Android ended the app. */
  const addInterrupted = useEffectEvent(async () => {
    for (const film of await imagePicker.takeInterrupted(keptFor)) {
      takeVideo(...(await handleVideo(film, 'file')));
    }
  });

  // Only then: it would take the place of a video that is there.
  const hasNone = videos.listingVideo === null;
  useEffect(() => {
    if (hasNone) addInterrupted().catch(handleImagePickerError);
  }, [hasNone]);

  return {
    ...videos,
    /** For the camera sheet. */
    keptFor,
    errors,
    isFailed,
    hasVideo: !isFailed && videos.status !== 'NotUploaded',
    chooseVideo() {
      SegmentService.client?.hostPressedUploadVideoTour(ofListing);
      setErrors(undefined);
      openVideoUploader();
    },
    takeVideo,
    deleteVideo() {
      SegmentService.client?.hostPressedDeleteVideoTour(ofListing);
      removeVideo();
    },
  };
}
