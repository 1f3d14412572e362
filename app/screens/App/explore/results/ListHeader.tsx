import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { AllInPricingRow } from '@/domain/pricing/AllInPricingRow';
import { useCategoryStore } from '@/domain/search/categoryStore';
import type { DiscoveryCollection } from '@/domain/search/discovery';
import type { SearchPool } from '@/domain/search/SearchPool';
import { PartnershipSearchBanner } from '@/screens/App/explore/partners/PartnershipSearchBanner';
import { CollectionResultsHeader } from './CollectionResultsHeader';
import { useListingCountLabel } from './listingCountLabel';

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
  const color = useCategoryStore((state) => state.selectedSpaceType?.space_type.color);

  return (
    <View style={styles.header}>
      <AllInPricingRow
        listingText={`Showing ${countLabel}`}
        loading={loading}
        loadingColor={color ?? undefined}
        showBackground
      />
      {collectionHeader && <CollectionResultsHeader collection={collectionHeader} />}
      <PartnershipSearchBanner />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: horizontalSpacing.midLarge },
});
