import { type ListingType, PetsRules } from '@/core/enums/listing';

/** Only at pools and hot tubs hosts are asked whether pets may swim. Without an answer, they may go anywhere but in a hot tub. */
export function resolvePetsRule(
  listingType: ListingType | undefined,
  petsAllowed: boolean,
  petsCanSwim = listingType !== 'nivlo',
): PetsRules {
  if (!petsAllowed) return PetsRules.NotAllowed;
  return petsCanSwim ? PetsRules.InSpace : PetsRules.NotInSpace;
}
