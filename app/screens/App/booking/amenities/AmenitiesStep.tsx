import { presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getBookingStartTimeForQuery, LoadFailure, ScreenLayout } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { AmenitiesSelector } from '@/domain/amenities/AmenitiesSelector';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { ListingPoolPassPurchaseSuccessOverlay } from '@/domain/booking-entry/ListingPoolPassPurchaseSuccessOverlay';
import { toBookingConfig } from '@/domain/booking-entry/toBookingConfig';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { getListingAmenitiesDetails } from '@/domain/listings/amenities/getListingAmenitiesDetails';
import { FooterRoom } from '@/screens/App/booking/FooterRoom';
import { AmenitiesFooter } from './AmenitiesFooter';
import { listFirstChoice } from './listFirstChoice';
import { SelectPremiumAmenitiesSkeleton } from './SelectPremiumAmenitiesSkeleton';

export const AMENITIES_TITLE = 'Add amenities';

type Props = { listing: BookedListing; params: BookingFlowParams };

export function AmenitiesStep({ listing, params }: Props) {
  const { guestPass, bookingId } = params;
  const bookingConfig = toBookingConfig(params);

  const { data, loading, reload } = useQuery(getListingAmenitiesDetails, {
    variables: {
      id: Number(listing.id),
      bookingStartTime: getBookingStartTimeForQuery(bookingConfig, listing.time_zone),
    },
    ...loadAnew,
  });
  const offered = data?.poolPublic?.enabled_premium_amenities.filter(({ enable }) => enable);

  const { premiumAmenities } = params;
  /** None until the guest touches the list, and again once the checkout has changed it. */
  const [picked, setPicked] = useState<{ from: typeof premiumAmenities; ids: string[] }>();
  const ids =
    picked && picked.from === premiumAmenities ? picked.ids : listFirstChoice(offered ?? [], params);
  const amenities = offered?.map(
    (amenity): CheckoutAmenity => ({ ...amenity, active: ids.includes(amenity.id) }),
  );

  function drawList() {
    if (loading) {
      const expected = listing.enabled_premium_amenities.filter(({ enable }) => enable).length;
      return (
        <SelectPremiumAmenitiesSkeleton
          showMembershipHeader={!!guestPass}
          itemCount={getAmenitySkeletonCount(expected)}
        />
      );
    }
    if (!amenities) {
      return <LoadFailure message="Unable to load amenities." buttonText="Tap to retry" onRetry={reload} />;
    }
    if (amenities.length === 0) {
      return <Text color="secondary">The host offers nothing extra at this time. Just go on.</Text>;
    }
    return (
      <AmenitiesSelector
        preserveOrder
        scrollEnabled={false}
        selectedAmenities={ids}
        listingAmenities={amenities}
        onChange={(next) => setPicked({ from: premiumAmenities, ids: next })}
        guestPass={guestPass}
        bookingConfig={bookingConfig}
        bookingId={bookingId === undefined ? undefined : String(bookingId)}
        listingTimezone={listing.time_zone}
        listingCountryCode={listing.country_code}
      />
    );
  }

  return (
    <ScreenLayout
      title={AMENITIES_TITLE}
      subtitle="Choose what you would like for your visit."
      headerPreset="largeBold"
      addHorizontalSpacing
      footer={
        <AmenitiesFooter
          listing={listing}
          params={params}
          bookingConfig={bookingConfig}
          amenities={loading ? undefined : amenities}
          isLoading={loading}
        />
      }
      testID="SelectPremiumAmenitiesScreen"
    >
      <View style={styles.list}>{drawList()}</View>
      <FooterRoom />
      <ListingPoolPassPurchaseSuccessOverlay />
    </ScreenLayout>
  );
}

const USUAL = 5;
const FEWEST = 3;
const MOST = 8;

/** How many rows stand for so many amenities. */
const getAmenitySkeletonCount = (amenities: number) =>
  amenities > 0 ? Math.min(MOST, Math.max(FEWEST, amenities)) : USUAL;

const styles = StyleSheet.create({ list: { paddingTop: presets[2] } });
