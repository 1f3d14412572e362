import type { ListingTypeName } from '@/core/enums/listing';
import { ANY_OTHER_AREA, SHORT_AREA_WORDS } from './listingTypeWords';

/** Shorter and coarser than `formatListingTypeArena`: a backyard is a "yard", a studio just a "space". */
export const arenaForListingType = (type?: ListingTypeName) => SHORT_AREA_WORDS[type ?? ''] ?? ANY_OTHER_AREA;
