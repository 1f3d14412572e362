import { useState } from 'react';
import type { PickedVideo, VideoMetadata } from '@/components/camera/handleVideo';
import { FailureReason } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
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

  return {
    ...videos,
    errors,
    isFailed,
    hasVideo: !isFailed && videos.status !== 'NotUploaded',
    chooseVideo() {
      SegmentService.client?.hostPressedUploadVideoTour(ofListing);
      setErrors(undefined);
      openVideoUploader();
    },
    takeVideo(...video: PickedVideo) {
      const { errors: found } = video[1];
      if (found.exceedsDuration || found.exceedsSize) setErrors(found);
      else void cameraSheetCallback(...video);
    },
    deleteVideo() {
      SegmentService.client?.hostPressedDeleteVideoTour(ofListing);
      removeVideo();
    },
  };
}
