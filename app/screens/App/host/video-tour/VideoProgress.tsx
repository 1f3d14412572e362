import { FakeLoader } from './FakeLoader';
import type { VideoTour } from './useVideoTour';

/** Over the video, while it is on its way to the server, and then while it is being prepared there. */
export const VideoProgress = ({ tour }: { tour: VideoTour }) =>
  tour.status === 'Uploading' ? (
    <FakeLoader text="Uploading video..." onFinished={tour.startProcessing} />
  ) : (
    <FakeLoader isInfinite text="Your video is being processed and will be ready in a few minutes" />
  );
