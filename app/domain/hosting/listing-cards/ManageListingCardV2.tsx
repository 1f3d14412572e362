import { Text } from 'korvane';
import { getPercentageComplete, isListingPending } from '@/domain/listings/ListingStatus';
import { FinishListingProgress } from './FinishListingProgress';
import type { ManageListingCardProps } from './ManageListingCardProps';
import { ManageListingRow } from './ManageListingRow';

/** One of the host's listings, in the second generation. Its steps are only loaded when the host goes on with it. */
export function ManageListingCardV2({ listing, title, subtitle, onPress }: ManageListingCardProps) {
  const percentage = getPercentageComplete(listing);

  return (
    <ManageListingRow listing={listing} title={title} onPress={() => onPress(listing)}>
      {subtitle && (
        <Text preset="subheadline-small" color="secondary">
          {subtitle}
        </Text>
      )}
      {!subtitle && isListingPending(listing) && (
        <FinishListingProgress text={`${percentage}`} value={percentage} />
      )}
    </ManageListingRow>
  );
}
