import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';

const { isDailyPricing } = pricingSchemeUtils;

/** What a change of the pricing scheme does to the listing's passes, which are sold by the hour. */
export const describePassSale = (stored: string | undefined, chosen: string) =>
  isDailyPricing(chosen) && !isDailyPricing(stored)
    ? 'Monthly passes go off sale with full day prices. You can put them back on sale once you have hourly prices again.'
    : undefined;
