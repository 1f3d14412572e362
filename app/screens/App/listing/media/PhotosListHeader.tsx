/*
 * Heads the photos with the listing's title and, if the listing has a 360 tour address, a banner
 * with a button for the tour. The button also gets the listing's id, its mapped type and the
 * Photos origin, which tell analytics where the tour was entered.
 */
import { colors, presets, radius, Spacer, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Tour360Button } from '@/components';
import { UserPressed360TourEnteredFrom } from '@/core/analytics/plan/enums';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/mapListingTypeToTrackingProperty';

/**
 * The `!!` makes a boolean of the address: an empty string would otherwise become a bare text
 * child of a View, which React Native does not allow.
 */
export function PhotosListHeader({ listing }: { listing: ListingRecord }) {
  return (
    <View style={styles.header}>
      <Spacer height={6} />
      <Text role="heading" preset="headline" weight="semibold" style={styles.title}>
        {listing.title}
      </Text>
      {!!listing.tour_360_url && (
        <View style={styles.banner}>
          <Text preset="subheadline" style={styles.words}>
            Explore every corner with our 360 Tour.
          </Text>
          <Tour360Button
            tour360URL={listing.tour_360_url}
            enteredFrom={UserPressed360TourEnteredFrom.Photos}
            listingId={listing.id}
            listingType={mapListingTypeToTrackingProperty(listing.listingType.name)}
          />
        </View>
      )}
    </View>
  );
}

/**
 * `words` takes the width the button leaves, so a long sentence wraps instead of pushing the
 * button out.
 */
const styles = StyleSheet.create({
  header: { gap: presets[3], paddingBottom: presets[3] },
  title: { textAlign: 'center' },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
  words: { flex: 1 },
});
