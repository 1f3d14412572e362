import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';

/** What a host reads once prices are saved. Passes are sold by the hour, so with full day prices none is on sale. */
export const describeSavedPrices = (scheme: string) => ({
  text1: 'Prices saved',
  text2: pricingSchemeUtils.isDailyPricing(scheme) ? undefined : 'Monthly passes on sale keep their price.',
});
