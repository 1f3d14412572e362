import { useState } from 'react';
import { DuckNotice, ListNotice, ScreenLayout } from '@/components';
import type { ScreenProps } from '@/core/navigation/routes';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { toListingRecord } from '@/domain/listing-detail/ListingRecord';
import { useListingQuery } from '@/domain/listing-detail/useListingQuery';
import { Checkout } from './Checkout';
import type { CheckoutParams } from './CheckoutParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    BookingDetailsScreen: CheckoutParams;
  }
}

/** Another booking that is opened on the same screen starts anew; what else changes in the parameters does not. */
const keyOf = (listing: BookedListing, params: CheckoutParams) =>
  [listing.id, params.bookingId, params.selectedDate, params.startTime, params.endTime, params.mode].join();

/** The last step of a booking: all of it at one look, its price, and the button that books. */
export function BookingDetailsScreen({ route }: ScreenProps<'BookingDetailsScreen'>) {
  const { params } = route;
  const listing = params.pool ?? params.listing ?? params.poolDetails;
  return listing ? (
    <Checkout key={keyOf(listing, params)} listing={listing} params={params} />
  ) : (
    <CheckoutById params={params} />
  );
}

/** Opened by somebody who knows no more than the listing's id. */
function CheckoutById({ params }: { params: CheckoutParams }) {
  const [bookingConfig] = useState({ ...params, adults: params.adults ?? 1 });
  const { data, loading, retry } = useListingQuery(params.poolId ?? params.listingId, bookingConfig);
  const listing = toListingRecord(data);
  if (listing.id) return <Checkout key={keyOf(listing, params)} listing={listing} params={params} />;
  const isGone = !!data;
  return (
    <ScreenLayout
      title="Checkout"
      loading={loading}
      error={!loading}
      errorComponent={
        isGone ? (
          <DuckNotice title="This space can't be booked" message="It is no longer listed." />
        ) : (
          <ListNotice
            picture="ErrorNetwork"
            title="We can't show this booking"
            action="Try again"
            onPress={retry}
          />
        )
      }
      onLeftPress={params.customOnBack}
    />
  );
}
