/**
 * Turns a partly loaded listing, and the user if there is one, into the properties of an event.
 * Nullable lets a field be absent or null, and fields that are merely copied keep that gap.
 */
type Nullable<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

type Amenity = Nullable<{ active: boolean; enable: boolean }>;

export type TrackedUser = Nullable<{ email: string }> | null | undefined;

/** Whatever a screen has loaded of a listing. */
export type TrackedListing = Nullable<{
  id: string | number;
  title: string;
  latitude: number | string;
  longitude: number | string;
  city: string;
  state: string;
  hourly_price: number;
  instant_booking: boolean | number;
  amenities: readonly Amenity[];
  premium_amenities: readonly Amenity[];
  images: readonly Nullable<{ url: string }>[];
}>;

export function getListingEventData(user: TrackedUser, listing: TrackedListing) {
  // A list that has not loaded counts as empty.
  const amenities = [...(listing.amenities ?? []), ...(listing.premium_amenities ?? [])];

  // An amenity counts when either flag is set, and a null or absent flag counts as off. Without a
  // first image the cover is an empty string.
  return {
    location: { lat: listing.latitude, lon: listing.longitude },
    city: listing.city,
    state: listing.state,
    email: user?.email,
    amenities: amenities.filter(({ active, enable }) => active || enable),
    price: listing.hourly_price,
    instantBooking: Boolean(listing.instant_booking),
    listingId: listing.id,
    listingTitle: listing.title,
    coverImageUrl: listing.images?.[0]?.url ?? '',
  };
}
