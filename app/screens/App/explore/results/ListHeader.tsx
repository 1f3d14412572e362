import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { AllInPricingRow } from '@/domain/pricing/AllInPricingRow';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import type { DiscoveryCollection } from '@/domain/search/discovery';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import { PartnershipSearchBanner } from '@/screens/App/explore/partners/PartnershipSearchBanner';
import { CollectionResultsHeader } from './CollectionResultsHeader';
import { useListingCountLabel } from './listingCountLabel';

/** Keeps the line's height until the first search fills it. */
const NO_COUNT_YET = '\u00A0';

type Props = {
  listings: SearchPool[];
  listingsAmount: number;
  collectionHeader?: DiscoveryCollection;
  loading: boolean;
};

export function ListHeader({ listings, listingsAmount, collectionHeader, loading }: Props) {
  const latestLabel = useListingCountLabel(listingsAmount, listings);
  // While a search runs, the count is still the former category's, so the noun must be too.
  const [countLabel, setCountLabel] = useState(latestLabel);
  if (!loading && countLabel !== latestLabel) setCountLabel(latestLabel);
  const hasBanner = useIsKnownWithResults(useActivePartnerships().partnerships.length > 0, loading);
  const color = useCategoryStore((state) => state.selectedSpaceType?.space_type.color);

  return (
    <View style={styles.header}>
      <AllInPricingRow
        listingText={listingsAmount > 0 ? `Showing ${countLabel}` : NO_COUNT_YET}
        loading={loading && listingsAmount > 0}
        loadingColor={color ?? undefined}
        showBackground
      />
      {collectionHeader && <CollectionResultsHeader collection={collectionHeader} />}
      {hasBanner && <PartnershipSearchBanner />}
    </View>
  );
}

/**
 * What arrives after the results would push them down while they are read, so it waits for the next search.
 */
function useIsKnownWithResults(isKnown: boolean, loading: boolean) {
  const [wasLoading, setWasLoading] = useState(true);
  const [wasKnown, setWasKnown] = useState(false);
  if (wasLoading !== loading) {
    setWasLoading(loading);
    if (!loading) setWasKnown(isKnown);
  }
  return wasKnown;
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: horizontalSpacing.midLarge },
});
