import { presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { ListingOutlineButton } from '@/domain/listings/ListingOutlineButton';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { ListingSectionTitle } from '@/screens/App/listing/ListingSectionTitle';
import { AmenitiesModal } from './AmenitiesModal';
import { AmenityCard, amenityCardWidth } from './AmenityCard';
import { listAmenities } from './listAmenities';

const MAX_CARDS = 4;

/** What the host offers with the space, free or for a price. */
export function ListingPremiumFeatures() {
  const { listing, loading } = ListingDetailContext.useListingDetailContext();
  const [isListOpen, setIsListOpen] = useState(false);
  if (loading || !listing?.id) return null;

  const amenities = listAmenities(listing.enabled_premium_amenities ?? [], listing.country_code);
  if (amenities.length === 0) return null;
  const cards = amenities.slice(0, MAX_CARDS);

  return (
    <View style={styles.section}>
      <ListingSectionDivider />
      <ListingSectionTitle>What makes it special</ListingSectionTitle>
      <View style={styles.content}>
        <View style={styles.cards}>
          {cards.map((amenity) => (
            <AmenityCard key={amenity.id} amenity={amenity} />
          ))}
          {cards.length % 2 === 1 && <View style={amenityCardWidth} />}
        </View>
        {amenities.length > MAX_CARDS && (
          <ListingOutlineButton
            title={isListOpen ? 'Show less' : `Show all ${amenities.length} amenities`}
            onPress={() => setIsListOpen(!isListOpen)}
          />
        )}
      </View>
      <AmenitiesModal isVisible={isListOpen} amenities={amenities} onClose={() => setIsListOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge },
  content: { gap: presets[3] },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[3] },
});
