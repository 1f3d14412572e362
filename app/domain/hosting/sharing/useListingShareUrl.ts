import { Localization } from '@/core/localization/Localization';
import { useLocaleStore } from '@/core/localization/localeStore';

/** The address of a listing's page on the web. */
export function useListingShareUrl({ listingId }: { listingId: number | string }) {
  const region = useLocaleStore((state) => state.region);
  return `${Localization(region).getValuesFromRegion().webUrl}pooldetails/${listingId}`;
}
