import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, unescapeContent } from '@/components';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { formatListingTypeArena } from '@/domain/listings/formatListingTypeArena';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { ListingSectionTitle } from '@/screens/App/listing/ListingSectionTitle';
import { hasListingCharacteristics } from './characteristics/hasListingCharacteristics';
import { ListingCharacteristics } from './characteristics/ListingCharacteristics';
import { DescriptionBlock } from './description/DescriptionBlock';
import { ListingDynamicFeatures } from './ListingDynamicFeatures';
import { showFeatures } from './showFeatures';

/** The space itself: its facts, its host's words, and what there is to find. */
export function ListingFeatures() {
  const { listing, additionalDetails, loading } = ListingDetailContext.useListingDetailContext();
  if (loading || !listing?.id) return null;

  const hasCharacteristics = hasListingCharacteristics(additionalDetails);
  const hasDescription = !!unescapeContent(listing.description).trim();
  if (!hasCharacteristics && !hasDescription && !showFeatures(additionalDetails)) return null;

  return (
    <View style={styles.section}>
      <ListingSectionDivider />
      <ListingSectionTitle>
        About this {formatListingTypeArena(listing.listingType?.name)}
      </ListingSectionTitle>
      <View style={styles.content}>
        {hasCharacteristics && <ListingCharacteristics />}
        {hasDescription && <DescriptionBlock description={listing.description} />}
        <ListingDynamicFeatures />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge },
  content: { gap: presets[4] },
});
