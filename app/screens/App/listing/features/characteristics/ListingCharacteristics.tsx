/*
 * Chooses the facts to show by the kind of space and lays them out in a wrapping row. The listing
 * and its details come from the context; the country code goes on to pools and homes, whose
 * measures depend on it. Without a listing id or details, or for another kind, nothing is drawn.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { AdditionalDetails } from '@/domain/listing-detail/basicListingInfo';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { BasketballCourtCharacteristics } from './BasketballCourtCharacteristics';
import { HomeCharacteristics } from './HomeCharacteristics';
import { PickleballCharacteristics } from './PickleballCharacteristics';
import { PoolCharacteristics } from './PoolCharacteristics';
import { TennisCourtCharacteristics } from './TennisCourtCharacteristics';

/**
 * A new kind needs a case here and one in `hasListingCharacteristics`, or `ListingFeatures` may
 * leave its facts out.
 */
function pickCharacteristics(details: AdditionalDetails, countryCode: string) {
  switch (details.__typename) {
    case 'PoolListing':
      return <PoolCharacteristics details={details} countryCode={countryCode} />;
    case 'HomeListing':
      return <HomeCharacteristics details={details} countryCode={countryCode} />;
    case 'PickleballCourtListing':
      return <PickleballCharacteristics details={details} />;
    case 'TennisCourtListing':
      return <TennisCourtCharacteristics details={details} />;
    case 'BasketballCourtListing':
      return <BasketballCourtCharacteristics details={details} />;
    default:
      return null;
  }
}

/** How big, how deep, of what: the facts of the space, side by side. */
export function ListingCharacteristics() {
  const { listing, additionalDetails } = ListingDetailContext.useListingDetailContext();
  const characteristics =
    listing?.id && additionalDetails && pickCharacteristics(additionalDetails, listing.country_code);
  // Tests the element, not what it draws: a known kind without facts still gets its empty row.
  return characteristics ? <View style={styles.row}>{characteristics}</View> : null;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: presets[3] },
});
