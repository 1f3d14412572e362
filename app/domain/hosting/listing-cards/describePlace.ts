import pluralize from 'pluralize';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { listingTypeInSentence } from '@/domain/listings/type-names/formatListingType';

type Described = Pick<
  HostListing,
  'title' | 'listingType' | 'custom_listing_type' | 'city' | 'state' | 'max_guests'
>;

/** Where it is and for how many. One that has no title yet is known by its kind. */
export function describePlace({ title, listingType, city, state, max_guests, ...own }: Described) {
  const kind =
    !title?.trim() && capitalize(listingTypeInSentence(listingType?.name, own.custom_listing_type));
  const guests = !!max_guests && pluralize('guest', max_guests, true);
  return [kind, [city, state].filter(Boolean).join(', '), guests].filter(Boolean).join(' · ');
}

const capitalize = (words: string) => words.charAt(0).toUpperCase() + words.slice(1);
