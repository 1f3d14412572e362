import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingTypeName } from '@/core/enums/listing';

/** The server knows this reason by these words, whatever the space. */
export const BOOKED_BY_ACCIDENT = 'I booked this pool by accident';

/** How a reason reads at a kind of space. All others stay as they are: somebody may have written them. */
export const wordCancelReason = <Text extends string | null>(reason: Text, listingType: ListingTypeName) =>
  reason === BOOKED_BY_ACCIDENT ? wordForSpace(reason, listingType) : reason;
