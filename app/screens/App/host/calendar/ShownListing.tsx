import { presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { ListingSelectorV2 } from '@/domain/listing-selector/ListingSelectorV2';

type Props = {
  isLoading: boolean;
  listing: HostListing | undefined;
  /** Those that the host can change to. */
  choice: readonly HostListing[];
  onSelect(id: string): void;
};

/** Whose days the calendar shows. */
export function ShownListing({ isLoading, listing, choice, onSelect }: Props) {
  if (isLoading) return <SkeletonLoader width="60%" height={24} style={styles.skeleton} />;
  if (!listing) return <Text color="secondary">No listings available</Text>;
  if (choice.length < 2) return <Text color="secondary">{listing.title || 'Untitled Listing'}</Text>;

  return (
    <View style={styles.selector}>
      <ListingSelectorV2
        directSelection
        listings={choice}
        selectedListing={listing}
        onSelectListingId={onSelect}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  skeleton: { borderRadius: radius.sm },
  selector: { paddingTop: presets[2] },
});
