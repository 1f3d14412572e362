/*
 * Turns a listing's settings for ages, pets and restrooms into a text and the name of an icon. The
 * sentences on pets and restrooms come from `listingInfoConstants`, those on ages are written
 * here. The functions are pure and accept missing settings; `as const` keeps the icon names as
 * literal types for callers.
 */
import type { ListingTypeName } from '@/core/enums/listing';
import { PetsRules, RestroomAccessType } from '@/core/enums/listing';
import { listingInfoConstants } from './listingInfoConstants';
import { formatListingTypeArena } from './type-names/formatListingTypeArena';

type AgeRules = { children?: boolean | null; infants?: boolean | null; isPartnership?: boolean | null };

type ListingDetails = { restroomAccessType?: RestroomAccessType | null };

function describeAges({ children, infants, isPartnership }: AgeRules): string {
  if (children) return infants ? 'All ages welcome.' : 'Must be 2 or older.';
  if (infants) return 'No children (3-12).';
  // Reached only if neither group is allowed, so a partnership matters in this case alone.
  return `Must be ${isPartnership ? 21 : 13} or older.`;
}

export function childrenPolicy(rules: AgeRules) {
  return {
    description: describeAges(rules),
    icon: rules.children ? 'ChildrenAllowed' : 'ChildrenNotAllowed',
  } as const;
}

/** The description is empty for a rule that is missing or unknown. */
export function petsPolicy(rule: PetsRules | null | undefined, type: ListingTypeName) {
  // Both a missing rule and one without an entry end as an empty string, so `replace` below has
  // something to work on.
  const text = listingInfoConstants.petStatus[rule ?? 'default'] ?? '';
  // For a pool, "Pets are allowed {arena}" becomes "Pets are allowed in pool". "Pets not allowed."
  // has no slot and passes through unchanged.
  return {
    description: text.replace('{arena}', formatListingTypeArena(type, { withPreposition: true })),
    icon: rule === PetsRules.NotAllowed ? 'PetsNotAllowed' : 'PetsAllowed',
  } as const;
}

/** Null until the host has said whether there is one. */
export function restroomPolicy(details: ListingDetails | null | undefined) {
  const access = details?.restroomAccessType;
  if (!access) return null;
  const none = access === RestroomAccessType.NoRestroom;
  return {
    icon: none ? 'RestroomNotAvailable' : 'RestroomAvailable',
    title: none ? 'No restroom available' : 'Restroom available',
    subtitle: listingInfoConstants.restroomStatus[access],
  } as const;
}
