import type { ScreenProps } from '@/core/navigation/routes';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { MissingListing } from '@/screens/App/booking/MissingListing';
import { AMENITIES_TITLE, AmenitiesStep } from './AmenitiesStep';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectPremiumAmenitiesScreen: BookingFlowParams;
  }
}

/** The extras that a host offers with a booking, between the party and the checkout. */
export function SelectPremiumAmenitiesScreen({
  route: { params },
}: ScreenProps<'SelectPremiumAmenitiesScreen'>) {
  const listing = params.pool ?? params.listing;
  if (!listing) return <MissingListing title={AMENITIES_TITLE} />;
  return <AmenitiesStep listing={listing} params={params} />;
}
