import { Text } from 'korvane';
import { useAnnouncement } from '@/components/useAnnouncement';
import { listingVideosScreenStrings } from './listingVideosScreenStrings';

/** After a video that was refused, or didn't arrive. */
export function VideoError() {
  useAnnouncement(listingVideosScreenStrings.error);

  return (
    <Text role="alert" weight="bold" color="text-danger">
      {listingVideosScreenStrings.error}
    </Text>
  );
}
