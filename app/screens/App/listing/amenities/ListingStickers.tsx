/*
 * Lists as tags what the space is suited for, under a title that names the type of listing. It
 * draws nothing, not even the divider, while the listing loads or when no tags are left.
 */
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, StaticTags } from '@/components';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { formatListingTypeArena } from '@/domain/listings/type-names/formatListingTypeArena';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { ListingSectionTitle } from '@/screens/App/listing/ListingSectionTitle';

export function ListingStickers() {
  const { listing, additionalDetails, loading } = ListingDetailContext.useListingDetailContext();
  // `filter(Boolean)` drops null and empty entries, so a list holding nothing else counts as empty
  // in the check below.
  const stickers = additionalDetails?.stickers?.filter(Boolean) ?? [];
  if (loading || !listing?.id || stickers.length === 0) return null;

  return (
    <View style={styles.section}>
      <ListingSectionDivider />
      <ListingSectionTitle>
        This {formatListingTypeArena(listing.listingType?.name)} is great for...
      </ListingSectionTitle>
      <StaticTags options={stickers} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingHorizontal: horizontalSpacing.midLarge } });
