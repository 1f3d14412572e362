import { Localization } from '@/core/localization/Localization';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';

/** Those of the selected listing's country, which need not be the host's. */
export const useListingFormats = () =>
  Localization(useHostAnalyticsStore((state) => state.selectedListing?.country_code));
