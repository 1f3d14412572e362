import type { Zone } from '@/components/utils/time/zones';
import type { ListingTypeName } from '@/core/enums/listing';

/** What the pickers need to know of a listing. */
export type PickerListing = Limits & {
  id?: string;
  time_zone?: Zone;
  listingType?: { name?: ListingTypeName } | null;
};

/** None is optional: a document that forgets a limit would lift it. */
type Limits = {
  /** In days. */
  availability_window: number | null;
  /** In hours. */
  min_booking_length: number | null;
};

/** For made-up listings. */
export const NO_LIMITS: Limits = { availability_window: null, min_booking_length: null };
