/*
 * Fetches a listing's amenities and shows those that belong to a pass. The raw offers pass through
 * `getIncludedAmenities`, which does the choosing, and the content component only draws the
 * result. Until there is a listing, a spinner or a retry message takes its place.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets } from 'korvane';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { LoadFailure } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { getListingAmenitiesDetails } from '@/domain/listings/amenities/getListingAmenitiesDetails';
import { ListingPassIncludedAmenitiesContent } from '@/domain/passes/pills/ListingPassIncludedAmenitiesContent';
import { getIncludedAmenities } from './getIncludedAmenities';

type Props = {
  listingId: number;
  /**
   * Ids of the amenities that the host put into the pass. With null and `includeFree` off, nothing
   * is listed.
   */
  passAmenities?: readonly string[] | null;
  /** Also lists what costs nothing anyway. */
  includeFree?: boolean;
  hidePrice?: boolean;
};

/** The body of a sheet with snap points, which scrolls by itself: what comes with a pass. */
export function PassAmenitiesSheet({
  listingId,
  passAmenities,
  includeFree = false,
  hidePrice = false,
}: Props) {
  // `notifyOnNetworkStatusChange` turns `loading` on again during a `reload`, so a retry replaces
  // the failure message with the spinner.
  const { data, loading, reload } = useQuery(getListingAmenitiesDetails, {
    variables: { id: listingId },
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
    notifyOnNetworkStatusChange: true,
  });
  const listing = data?.poolPublic;

  // The listing is checked before `loading`, so a cached one stays on screen while the network
  // refreshes it.
  if (!listing) {
    return loading ? (
      <ActivityIndicator
        accessibilityLabel="Loading"
        size="large"
        color={colors['accent-500']}
        style={styles.loading}
      />
    ) : (
      <LoadFailure message="The amenities could not be loaded" onRetry={reload} />
    );
  }

  return (
    <BottomSheetScrollView showsVerticalScrollIndicator={false}>
      <ListingPassIncludedAmenitiesContent
        amenities={getIncludedAmenities(listing.enabled_premium_amenities, { passAmenities, includeFree })}
        hidePrice={hidePrice}
        countryCode={listing.country_code}
      />
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({ loading: { marginVertical: presets[6] } });
