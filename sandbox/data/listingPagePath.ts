import type { Listing } from './Listing';

/** Where a listing's page is on the web. In stealth mode, it has an address that only its host gives out. */
export const listingPagePath = ({ id, stealth }: Listing) => `/pooldetails/${stealth ? 's' : ''}${id}`;
