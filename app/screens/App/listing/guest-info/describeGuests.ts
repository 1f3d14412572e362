/*
 * Joins the policy on ages and the policy on pets into one line of text.
 */
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { childrenPolicy, petsPolicy } from '@/domain/listings/listingPolicies';

type Rules = Pick<
  ListingRecord,
  'guests_children_allowed' | 'guests_infants_allowed' | 'listingType' | 'pets_rule'
>;

/** Which children and pets may come. */
export function describeGuests(listing: Rules, isPartnership: boolean) {
  const ages = childrenPolicy({
    children: listing.guests_children_allowed,
    infants: listing.guests_infants_allowed,
    isPartnership,
  });
  const pets = petsPolicy(listing.pets_rule, listing.listingType?.name);
  // An empty description is dropped before joining, so a missing pets rule leaves "Must be 2 or
  // older." with no trailing space.
  return [ages.description, pets.description].filter(Boolean).join(' ');
}
