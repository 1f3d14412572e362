/*
 * Translates a listing's fields into the props that the guests selector takes.
 */
import type { ListingTypeName } from '@/core/enums/listing';
import type { GuestsSelectorProps } from './GuestsSelector';

/**
 * A missing `max_guests` becomes null, but the three permissions pass through as they are, so null
 * or undefined still differs from false.
 */
export type GuestRules = {
  max_guests?: number | null;
  guests_children_allowed?: boolean | null;
  guests_infants_allowed?: boolean | null;
  guests_pets_allowed?: boolean | null;
  listingType?: { name?: ListingTypeName } | null;
};

/** Who is welcome at a listing, as the selector takes it. */
export const readGuestRules = (
  listing: GuestRules,
): Pick<GuestsSelectorProps, 'maxGuests' | 'allowed' | 'listingType'> => ({
  listingType: listing.listingType?.name,
  maxGuests: listing.max_guests ?? null,
  allowed: {
    children: listing.guests_children_allowed,
    infants: listing.guests_infants_allowed,
    pets: listing.guests_pets_allowed,
  },
});
