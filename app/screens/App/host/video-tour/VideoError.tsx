import { Text } from 'korvane';
import { useAnnouncement } from '@/components/useAnnouncement';
import { listingVideosScreenStrings } from './listingVideosScreenStrings';
import type { VideoErrors } from './useVideoTour';

const { error, requirements } = listingVideosScreenStrings;

/**
 * Shown after a video was refused or failed to upload. With `errors`, it also lists the limits that the video has
 * exceeded.
 */
export function VideoError({ errors }: { errors?: VideoErrors }) {
  const broken = requirements.rules.filter(({ errorSelector }) => errorSelector && errors?.[errorSelector]);
  const words = [error, ...broken.map(({ text }) => text)].join('\n');
  useAnnouncement(words);

  return (
    <Text role="alert" weight="bold" color="text-danger">
      {words}
    </Text>
  );
}
