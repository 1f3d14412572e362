/*
 * Lets a host pick which paid amenities of a listing come with a pass. `Amenities` keeps the
 * chosen ids in state and hands them to `PassSetupStepFrame`, which does the saving.
 * `PassAmenitySelector` holds no choice of its own: it gets the ids, loads the listing and asks
 * for a new list on each press. As the load happens inside the frame, the header and footer stay
 * in place while it runs or after it fails.
 */
import { presets, radius, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MessageCard } from '@/components/banners/MessageCard';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { isOffered } from '@/domain/bookings/chosenAmenities';
import { getListingAmenitiesDetails } from '@/domain/listings/amenities/getListingAmenitiesDetails';
import { PassAmenity } from '@/domain/passes/amenities/PassAmenity';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { forPass, type PassStepProps } from '@/screens/App/host/passes/forPass';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { PassSetupStepFrame } from './PassSetupStepFrame';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupAmenitySelection: PassSetupStepParams;
  }
}

/**
 * `Amenities` can be passed here, above its body, because function declarations are hoisted; as a
 * `const` it would be read before it is set.
 */
export const PassSetupAmenitySelectionScreen = forPass(Amenities);

/**
 * Used for the first choice and for `shown` alike, so that a pass without a list and an empty
 * selection compare as the same.
 */
const readAmenities = (pass?: HostPassV2) => pass?.passAmenities ?? [];

function Amenities({ params, pass }: PassStepProps) {
  const [passAmenities, setPassAmenities] = useState(() => readAmenities(pass));

  return (
    <PassSetupStepFrame
      params={params}
      step={PassSetupStep.Amenities}
      chosen={{ passAmenities }}
      shown={(stored) => ({ passAmenities: readAmenities(stored) })}
      headline="Include amenities"
    >
      <MessageCard
        title="For your consideration:"
        message="Providing free amenities to passholders can greatly increase sales. Amenities not covered by the pass can still be bought at checkout or added after booking."
      />
      <PassAmenitySelector
        listingID={params.listingID}
        selectedIds={passAmenities}
        setSelectedIds={setPassAmenities}
      />
    </PassSetupStepFrame>
  );
}

type PassAmenitySelectorProps = {
  listingID: number;
  selectedIds: readonly string[];
  setSelectedIds(ids: string[]): void;
};

/** The listing's paid amenities, any of which can come with a pass. */
function PassAmenitySelector({ listingID, selectedIds, setSelectedIds }: PassAmenitySelectorProps) {
  // A cached listing is shown at once and refreshed behind. `notifyOnNetworkStatusChange` turns
  // `loading` on again for a retry, so the skeleton takes the place of the failure.
  const { data, loading, reload } = useQuery(getListingAmenitiesDetails, {
    variables: { id: listingID },
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
    notifyOnNetworkStatusChange: true,
  });
  const listing = data?.poolPublic;

  if (!listing && loading) {
    return (
      <View aria-label="Loading amenities" style={styles.list}>
        <SkeletonLoader height={ROW_HEIGHT} style={styles.row} />
        <SkeletonLoader height={ROW_HEIGHT} style={styles.row} />
      </View>
    );
  }
  if (!listing) {
    return <LoadFailure message="The amenities could not be loaded." onRetry={reload} />;
  }

  const paid = listing.enabled_premium_amenities.filter(
    (amenity) => isOffered(amenity) && amenity.price_amount > 0,
  );
  // An empty cached list may be out of date, so the message waits until loading has ended.
  if (paid.length === 0 && !loading) {
    return (
      <Text color="secondary" style={styles.none}>
        Your listing doesn’t have any paid amenities.
      </Text>
    );
  }

  // Builds a new array each time: with a and b chosen, pressing a gives b alone, and pressing c
  // gives a, b, c. The frame keeps the first `chosen` to compare with, and a change in place would
  // alter that too.
  const toggle = (id: string) =>
    setSelectedIds(
      selectedIds.includes(id) ? selectedIds.filter((selected) => selected !== id) : [...selectedIds, id],
    );

  return (
    <View style={styles.list}>
      {paid.map((amenity) => (
        <PassAmenity
          key={amenity.id}
          amenity={amenity}
          isSelected={selectedIds.includes(amenity.id)}
          countryCode={listing.country_code}
          onPress={() => toggle(amenity.id)}
        />
      ))}
    </View>
  );
}

const ROW_HEIGHT = 80;

const styles = StyleSheet.create({
  list: { gap: presets[2] },
  row: { borderRadius: radius.md },
  none: { paddingVertical: presets[4], textAlign: 'center' },
});
