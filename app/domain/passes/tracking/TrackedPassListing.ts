/** What the events of a pass tell of its listing. */
export type TrackedPassListing = {
  id: string;
  title?: string | null;
  city?: string | null;
  state?: string | null;
  country_code?: string | null;
  max_guests?: number | null;
  rating?: number | null;
  reviewsCount?: number | null;
  images?: readonly { url?: string | null; cover?: boolean | null }[] | null;
  listingType?: { name: string } | null;
  user?: { country_code?: string | null } | null;
};
