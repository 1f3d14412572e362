import { presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getBookingStartTimeForQuery, LoadFailure, ScreenLayout } from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { Localization } from '@/core/localization/Localization';
import type { ScreenProps } from '@/core/navigation/routes';
import { getCheckoutId } from '@/core/session/storedValues';
import { AmenitiesSelector } from '@/domain/amenities/AmenitiesSelector';
import { describeAmenityForTrack } from '@/domain/amenities/describeAmenityForTrack';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { ListingPoolPassPurchaseSuccessOverlay } from '@/domain/booking-entry/ListingPoolPassPurchaseSuccessOverlay';
import { passToUse } from '@/domain/booking-entry/passToUse';
import { toBookingConfig } from '@/domain/booking-entry/toBookingConfig';
import { updateOpenSteps } from '@/domain/booking-entry/updateOpenSteps';
import { usePreBookingChecks } from '@/domain/booking-entry/usePreBookingChecks';
import type { BookingConfig, CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { chosenOf, isOffered } from '@/domain/bookings/chosenAmenities';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { getListingAmenitiesDetails } from '@/domain/listings/amenities/getListingAmenitiesDetails';
import { useFittingTrial } from '@/domain/passes/upsell/useFittingTrial';
import { PriceWave } from '@/domain/price-breakdown/PriceWave';
import { describePrice } from '@/screens/App/booking/describePrice';
import { FooterRoom } from '@/screens/App/booking/FooterRoom';
import { handBack } from '@/screens/App/booking/handBack';
import { MissingListing } from '@/screens/App/booking/MissingListing';
import { openBookingStep } from '@/screens/App/booking/openBookingStep';
import { useStepPrice } from '@/screens/App/booking/useStepPrice';
import { listFirstChoice } from './listFirstChoice';
import { planAfterAmenities } from './planAfterAmenities';
import { SelectPremiumAmenitiesSkeleton } from './SelectPremiumAmenitiesSkeleton';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectPremiumAmenitiesScreen: BookingFlowParams;
  }
}

const TITLE = 'Add amenities';

/** The extras that a host offers with a booking, between the party and the checkout. */
export function SelectPremiumAmenitiesScreen({
  route: { params },
}: ScreenProps<'SelectPremiumAmenitiesScreen'>) {
  const listing = params.pool ?? params.listing;
  if (!listing) return <MissingListing title={TITLE} />;
  return <AmenitiesChoice listing={listing} params={params} />;
}

type AmenitiesChoiceProps = { listing: BookedListing; params: BookingFlowParams };

function AmenitiesChoice({ listing, params }: AmenitiesChoiceProps) {
  const { bookingId } = params;
  const guestPass = passToUse(params);
  const bookingConfig = toBookingConfig(params);

  const { data, loading, reload } = useFormQuery(getListingAmenitiesDetails, {
    variables: {
      id: Number(listing.id),
      bookingStartTime: getBookingStartTimeForQuery(bookingConfig, listing.time_zone),
    },
  });
  const offered = data?.poolPublic?.enabled_premium_amenities.filter(isOffered);

  const { premiumAmenities } = params;
  /** As the guest has ticked them here. It no longer counts once the checkout has changed the choice. */
  const [picked, setPicked] = useState<{ from: typeof premiumAmenities; amenities?: CheckoutAmenity[] }>();
  const ids = listFirstChoice(offered ?? [], {
    ...params,
    premiumAmenities: picked?.from === premiumAmenities ? picked?.amenities : premiumAmenities,
  });
  const tick = (chosen: readonly string[]) =>
    offered?.map((amenity): CheckoutAmenity => ({ ...amenity, active: chosen.includes(amenity.id) }));
  const amenities = tick(ids);

  function drawList() {
    if (loading) {
      const expected = listing.enabled_premium_amenities.filter(isOffered).length;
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
        onChange={(next) => setPicked({ from: premiumAmenities, amenities: tick(next) })}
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
      title={TITLE}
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

/** How many skeleton rows stand for so many amenities. */
const getAmenitySkeletonCount = (amenities: number) =>
  amenities > 0 ? Math.min(MOST, Math.max(FEWEST, amenities)) : USUAL;

type AmenitiesFooterProps = {
  listing: BookedListing;
  params: BookingFlowParams;
  bookingConfig: BookingConfig;
  /** With the guest's choice in `active`. Absent until they have loaded. */
  amenities?: CheckoutAmenity[];
  isLoading: boolean;
};

/** The price with the chosen extras, and the button to the next step. */
function AmenitiesFooter({ listing, params, bookingConfig, amenities, isLoading }: AmenitiesFooterProps) {
  const { fromScreen, upsellPassInfo } = params;
  const checkout = useOwnCheckout();
  const { searchId } = useSearchAnalytics();
  const chosen = chosenOf(amenities ?? []);
  const ids = chosen.map(({ id }) => id);

  const request = { bookingConfig, amenityIds: ids, skip: !amenities };
  const { trial, check: trialCheck } = useFittingTrial(upsellPassInfo, params.guestPass, {
    ...request,
    listingId: listing.id,
    listingTimezone: listing.time_zone,
    promoCodeId: params.promoInfo?.id,
  });
  const summary = useStepPrice(listing, params, {
    ...request,
    upsellPassId: trial && Number(trial.hostPass.id),
  });
  // Not every earlier step hands on whether the host must accept the booking.
  const check = usePreBookingChecks({
    ...bookingConfig,
    poolId: listing.id,
    timeZone: listing.time_zone,
    instantOverride: params.instantOverride,
    skip: params.isReservation !== undefined,
  });

  function navigateToNext() {
    if (!amenities || check.loading) return;
    const { updateBookingConfig, updateAmenitiesActive } = checkout.getState();
    updateBookingConfig(bookingConfig);
    updateAmenitiesActive(ids);
    void trackAmenities(chosen, { listing, searchId: searchId.current, fromScreen });

    if (fromScreen !== 'Summary') updateOpenSteps(checkout, { premiumAmenities: amenities });
    const isReservation = params.isReservation ?? check.isReservation;
    const next = planAfterAmenities(params, bookingConfig, amenities, isReservation);
    if (next.screen === 'Summary') return handBack(next.screen, next.params);
    openBookingStep(next, listing);
  }

  const price = describePrice(summary, listing);
  return (
    <PriceWave
      buttonText="Continue"
      disabled={!amenities || check.loading}
      onPress={navigateToNext}
      {...price}
      isLoading={isLoading || price.isLoading || trialCheck.loading}
    />
  );
}

type Visit = { listing: BookedListing; searchId: string; fromScreen?: string };

async function trackAmenities(chosen: readonly CheckoutAmenity[], { listing, searchId, fromScreen }: Visit) {
  const checkoutId = await getCheckoutId();
  SegmentService.client?.userSubmittedAmenity({
    currency: Localization(listing.country_code).getCurrency(),
    checkoutId,
    listingId: listing.id,
    isMultiDip: false,
    searchId,
    enteredFromReservationEdit: fromScreen === 'Summary',
    amenities: chosen.map(describeAmenityForTrack),
  });
}

const styles = StyleSheet.create({ list: { paddingTop: presets[2] } });
