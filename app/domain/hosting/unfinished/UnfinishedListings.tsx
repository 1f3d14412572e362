/*
 * Shows a section with a card for each unfinished listing, and resumes the one that is pressed.
 * The host's listings come from a query and are narrowed to the incomplete ones, but whether the
 * section appears at all is judged on the full list. While the steps of a pressed listing load, a
 * loader covers the wait.
 */
import { Card, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components';
import { Loader } from '@/components/loader/modal/Loader';
import { useManageListingCard } from '@/domain/hosting/listing-cards/useManageListingCard';
import { useFreshMyPools } from '@/domain/hosting/my-listings/useFreshMyPools';
import { hasOnlyIncompleteManageListings } from '@/domain/hosting/selected-listing/manageTabSelection';
import { findIncompleteListings } from '@/domain/listings/ListingStatus';
import { useResumeListing } from './useResumeListing';

/**
 * Where somebody who has left their first listing half way finds it again. Who has finished one has other things
 * to do today, and finds the rest in their profile.
 */
export function UnfinishedListings() {
  // The hook returns a component, hence the capital letter, which JSX needs to tell it from a
  // built-in element.
  const ListingCard = useManageListingCard();
  const { resume, isResuming } = useResumeListing();
  // Until there is an answer, `all` is empty and the section stays hidden.
  const { data: all = [] } = useFreshMyPools();
  const listings = findIncompleteListings(all);
  // Comes after all the hooks, as React needs them called in the same order on each render. A host
  // with one finished and two unfinished listings sees nothing here.
  if (listings.length === 0 || !hasOnlyIncompleteManageListings(all)) return null;

  return (
    <View style={styles.section}>
      <Text role="heading" preset="title-3" weight="bold">
        {listings.length === 1 ? 'Finish your listing' : 'Finish your listings'}
      </Text>
      {listings.map((listing) => (
        <Card key={listing.id}>
          <ListingCard listing={listing} onPress={resume} />
        </Card>
      ))}
      <Loader loading={isResuming} transparent />
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    gap: presets[3],
    paddingTop: verticalSpacing.large,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
});
