import { useListingBasics } from './useListingBasics';

/** What kind of space one of the host's listings is, for the words of screens that load no listing. */
export const useListingType = (listingId: string | number | null | undefined) =>
  useListingBasics(listingId).listingType;
