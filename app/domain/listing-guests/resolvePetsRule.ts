import { type ListingType, PetsRules } from '@/core/enums/listing';

/** Only a pool tells pets that may come from pets that may swim. */
export function resolvePetsRule(
  listingType: ListingType,
  petsAllowed: boolean,
  petsCanSwim = true,
): PetsRules {
  if (!petsAllowed) return PetsRules.NotAllowed;
  return listingType === 'pool' && petsCanSwim ? PetsRules.InSpace : PetsRules.NotInSpace;
}
