import type { ScreenProps } from '@/core/navigation/routes';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { MissingListing } from '@/screens/App/booking/MissingListing';
import { MEMBERSHIP_TITLE, MembershipStep } from './MembershipStep';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectMembershipScreen: BookingFlowParams;
  }
}

/** The booking alone, or as the trial of a monthly pass. */
export function SelectMembershipScreen({ route: { params } }: ScreenProps<'SelectMembershipScreen'>) {
  const listing = params.pool ?? params.listing ?? params.poolDetails;
  if (!listing) return <MissingListing title={MEMBERSHIP_TITLE} />;
  return <MembershipStep listing={listing} params={params} />;
}
