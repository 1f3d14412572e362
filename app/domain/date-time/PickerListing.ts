import type { Zone } from '@/components/utils/time/zones';
import type { ListingTypeName } from '@/core/enums/listing';

/** What the pickers need to know of a listing. */
export type PickerListing = {
  id?: string;
  time_zone?: Zone;
  listingType?: { name?: ListingTypeName } | null;
  // Never optional: a document that forgets a limit would lift it.
  /** In days. */
  availability_window: number | null;
  /** In hours. */
  min_booking_length: number | null;
};
