import { aboutChildren, aboutNoChildren } from '@/components/image/artwork';
import { unescapeContent } from '@/components/utils/text/unescapeContent';
import { ListingType, type ListingTypeName, PetsRules } from '@/core/enums/listing';
import { formatListingTypeArena } from '@/domain/listings/type-names/formatListingTypeArena';

/** What a listing says about who may come, and how to behave. */
export type ListingRules = {
  guests_children_allowed?: boolean | null;
  guests_infants_allowed?: boolean | null;
  guests_pets_allowed?: boolean | null;
  pets_rule?: PetsRules | null;
  rules?: readonly { name: string }[] | null;
  /** May hold markup. */
  additional_rules?: string | null;
  /** A pool by default. */
  listingType?: { name?: ListingTypeName } | null;
};

export function childrenRules({
  guests_children_allowed: children,
  guests_infants_allowed: infants,
}: ListingRules) {
  if (children && infants) return { label: 'Children and infant friendly', icon: aboutChildren };
  if (children) return { label: 'Infants are not allowed.', icon: aboutNoChildren };
  if (infants) return { label: 'Children are not allowed.', icon: aboutNoChildren };
  return { label: 'Children and infants are not allowed.', icon: aboutNoChildren };
}

/** A sentence, despite the name. */
export function isPetFriendly({ guests_pets_allowed, pets_rule, listingType }: ListingRules) {
  if (!guests_pets_allowed) return 'Pets are not allowed';
  if (pets_rule !== PetsRules.NotInSpace) return 'Pets are allowed ';
  const place = formatListingTypeArena(listingType?.name ?? ListingType.pool, { withPreposition: true });
  const exception = 'in the property, but not in pool'.replace('in pool', place);
  return `Pets are allowed ${exception}`;
}

/** What a house forbids: "No glass. No diving." */
export const chosenRules = ({ rules }: ListingRules) => rules?.map(({ name }) => `${name}.`).join(' ');

/** The host's own rules without their markup and their empty lines. */
export function additionalRules({ additional_rules }: ListingRules) {
  return unescapeContent(additional_rules)
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean)
    .join('\n');
}
