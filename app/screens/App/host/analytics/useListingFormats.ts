import { Localization } from '@/core/localization/Localization';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';

/** Of the selected listing's country: a host may look after it from another one. */
export const useListingFormats = () =>
  Localization(useHostAnalyticsStore((state) => state.selectedListing?.country_code));
