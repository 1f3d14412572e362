import type { ListingTypeName } from '@/core/enums/listing';
import { formatListingTypeArena } from './formatListingTypeArena';

const DRY_AREAS = ['court', 'gym', 'kitchen', 'studio'];

/** Whether guests may come near water. A home or a backyard can have a pool, and so can a kind that is not known. */
export const mayHaveWater = (type: ListingTypeName) =>
  type !== 'pcBackyard' && !DRY_AREAS.includes(formatListingTypeArena(type));
