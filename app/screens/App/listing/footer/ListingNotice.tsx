import { Text } from 'korvane';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { isListingPaused } from '@/domain/listings/ListingStatus';

type Props = { listing: ListingRecord; isOwn: boolean };

/** What keeps this user from booking the space, or from booking it soon. */
export function ListingNotice({ listing, isOwn }: Props) {
  const isPaused = isListingPaused(listing);
  if (!isOwn && !isPaused) return null;

  // A planned pause leaves the days after it open.
  const guestWords = 'The host has paused this space for now. Later days may still be free.';
  const ownWords = `This is your space, as guests see it.${isPaused ? ' It is paused.' : ''}`;
  return (
    <Text preset="subheadline" color="secondary">
      {isOwn ? ownWords : guestWords}
    </Text>
  );
}
