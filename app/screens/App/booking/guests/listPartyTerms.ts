/*
 * Puts a listing's rules for parties into words: one sentence on how many fit, and a list of terms
 * with an icon each. The terms keep a fixed order, from the price of extra guests and the limit
 * for instant booking to ages and pets, and one that does not apply is left out. It all comes from
 * the listing and two flags, with no hooks or state.
 */
import pluralize from 'pluralize';
import type { IconName } from '@/components';
import { Localization } from '@/core/localization/Localization';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { childrenPolicy, petsPolicy } from '@/domain/listings/listingPolicies';

type PartyTerm = { icon: IconName; text: string };

const countGuests = (count: number) => pluralize('guest', count, true);

/** How many fit, by the listing's own way of counting. */
export function describeRoom({ max_guests, guests_infants_allowed, guests_pets_allowed }: BookedListing) {
  // Unset flags are filtered out, so infants alone give ", infants included" and neither gives
  // nothing.
  const counted = [guests_infants_allowed && 'infants', guests_pets_allowed && 'pets'].filter(Boolean);
  const included = counted.length > 0 ? `, ${counted.join(' and ')} included` : '';
  return `Up to ${countGuests(max_guests)}${included}.`;
}

/** What a guest should know before they count their party. */
export function listPartyTerms(
  listing: BookedListing,
  { isPartnership, hasPass }: { isPartnership: boolean; hasPass: boolean },
): PartyTerm[] {
  const { max_guests, instant_group_size, currentPoolPrice: price } = listing;
  const terms: PartyTerm[] = [];

  const extraGuest = price.full_price_per_guest ?? price.price_per_guest;
  const included = price.price_per_guest_threshold ?? 0;
  // A pass has a number of guests of its own.
  const isPaidByHead = price.is_price_per_guest_enabled && !isPartnership && !hasPass;
  // With 4 included and room for 10, guests 5 to 10 cost extra. With room for just 4 there would
  // be no one to charge, and no term.
  if (isPaidByHead && extraGuest && included < max_guests) {
    const amount = Localization(listing.country_code).formatCurrency(extraGuest);
    const text = `${countGuests(included)} included, then ${amount} an hour for each one more.`;
    terms.push({ icon: 'PricingPerGuest', text });
  }
  // Left out when the instant limit covers the largest party allowed, since the host would then
  // never be asked because of its size.
  if (listing.default_instant_booking && instant_group_size < max_guests && !isPartnership) {
    const text = `Up to ${countGuests(instant_group_size)} are confirmed right away. For more, the host is asked first.`;
    terms.push({ icon: 'InstantBook', text });
  }

  const ages = childrenPolicy({
    children: listing.guests_children_allowed,
    infants: listing.guests_infants_allowed,
    isPartnership,
  });
  const pets = petsPolicy(listing.pets_rule, listing.listingType.name);
  for (const { icon, description } of [ages, pets]) {
    // Some of these sentences lack their full stop.
    if (description) terms.push({ icon, text: description.replace(/\.?$/, '.') });
  }
  return terms;
}
