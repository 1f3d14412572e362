import type { Listing } from './Listing';

/** Where a listing's page is on the web. In stealth mode, it has another one, for those who were told of it. */
export const listingPagePath = ({ id, stealth }: Listing) => `/pooldetails/${stealth ? 's' : ''}${id}`;
