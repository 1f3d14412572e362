import { Localization } from '@/core/localization/Localization';

const currencyIn = (region?: string | null) => Localization(region).getValuesFromRegion().currency;

/**
 * Whether credits are worth what was paid at a listing. They count as the phone's currency, at face value: of US$180,
 * a Canadian would have 180 Canadian dollars left.
 */
export const areCreditsRecommended = (countryCode?: string | null) =>
  currencyIn(countryCode) === currencyIn();
