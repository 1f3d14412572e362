/** Says in a listing's link that its host has shared it. A text that is no address stays as it is. */
export function withListingShareUtm(link: string, listingId: number | string) {
  try {
    const address = new URL(link);
    address.searchParams.set('utm_source', 'manage_share_button');
    address.searchParams.set('utm_medium', 'app');
    address.searchParams.set('utm_campaign', String(listingId));
    return address.toString();
  } catch {
    return link;
  }
}
