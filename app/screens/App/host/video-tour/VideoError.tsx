import { Text } from 'korvane';
import { useAnnouncement } from '@/components/useAnnouncement';
import { listingVideosScreenStrings } from './listingVideosScreenStrings';
import type { VideoErrors } from './useVideoTour';

const { error, requirements } = listingVideosScreenStrings;

/** After a video that was refused, or didn't arrive. Names the limits that it broke where the screen doesn't. */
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
