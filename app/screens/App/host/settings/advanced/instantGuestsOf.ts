import type { ListingSettings } from '@/domain/listing-availability/listingSettingsStore';
import { startMaximum } from '@/screens/App/host/settings/how-lagunex-works/guestMaximum';

type Guests = Pick<ListingSettings, 'maxGuests' | 'maxInstantGuestCount'>;

/**
 * How many guests can book at once, where they can. A listing without instant booking has 0 stored, and one that takes
 * fewer guests by now may have too many.
 */
export function instantGuestsOf({ maxGuests, maxInstantGuestCount }: Guests): number {
  const guests = maxInstantGuestCount || startMaximum(maxGuests);
  return maxGuests > 0 ? Math.min(guests, maxGuests) : guests;
}
