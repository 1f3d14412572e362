/*
 * Draws a listing's status as a small bold caption whose words and colour both come from one
 * lookup.
 */
import { Text } from 'korvane';
import { getUserFriendlyListingStatus } from '@/domain/listings/getUserFriendlyListingStatus';

/** Draws nothing where the status is not known. */
export function ListingStatusLine({ status }: { status?: number | null }) {
  // Null and 0 are both looked up as undefined.
  const label = getUserFriendlyListingStatus(status || undefined);
  if (!label.status) return null;

  return (
    <Text preset="caption" weight="bold" color={label.color}>
      {label.status}
    </Text>
  );
}
