import { type ListingType, PetsRules } from '@/core/enums/listing';

/** Until the host has said whether pets may swim, only those at a pool may. */
export function resolvePetsRule(
  listingType: ListingType | undefined,
  petsAllowed: boolean,
  petsCanSwim = listingType === 'pool',
): PetsRules {
  if (!petsAllowed) return PetsRules.NotAllowed;
  return petsCanSwim ? PetsRules.InSpace : PetsRules.NotInSpace;
}
