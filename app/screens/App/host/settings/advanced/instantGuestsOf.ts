import type { ListingSettings } from '@/domain/listing-availability/listingSettingsStore';
import { startMaximum } from '@/screens/App/host/settings/how-lagunex-works/guestMaximum';

type Guests = Pick<ListingSettings, 'maxGuests' | 'maxInstantGuestCount'>;

/**
 * The largest group that can book instantly. The stored number is 0 for a listing without instant booking, and may
 * exceed the listing's current guest limit.
 */
export function instantGuestsOf({ maxGuests, maxInstantGuestCount }: Guests): number {
  const guests = maxInstantGuestCount || startMaximum(maxGuests);
  return maxGuests > 0 ? Math.min(guests, maxGuests) : guests;
}
