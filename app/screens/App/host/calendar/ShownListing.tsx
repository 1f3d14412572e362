/*
 * Shows the calendar's listing as a selector, a plain name or a note that there is none, depending
 * on loading and on how many listings can be chosen.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { ListingName } from '@/domain/listing-selector/ListingName';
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
  // While loading, a missing listing falls through to ListingName, so the note appears only once
  // loading has ended.
  if (!listing && !isLoading) return <Text color="secondary">No listings available</Text>;
  // An empty choice gives the plain name too, even with a listing.
  if (!listing || choice.length < 2) return <ListingName listing={listing} />;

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
  selector: { paddingTop: presets[2] },
});
