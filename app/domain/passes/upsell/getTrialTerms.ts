import { Localization } from '@/core/localization/Localization';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { getMonthlyPrice } from './getPassUpsellInfo';
import { getTrialEnd } from './getTrialEnd';

type Options = { countryCode?: string | null; hideFees?: boolean };

/** What follows a trial by itself, in a sentence. Nothing while its price or its day is not known. */
export function getTrialTerms(
  pricing: ListingPass | undefined,
  bookingDate: string | undefined,
  { countryCode, hideFees }: Options = {},
) {
  const monthlyPrice = getMonthlyPrice(pricing, hideFees);
  const end = getTrialEnd(bookingDate);
  if (monthlyPrice === undefined || !end) return undefined;
  const price = `${Localization(countryCode).formatCurrency(monthlyPrice)}${hideFees ? ' + fees' : ''}`;
  return `Continues at ${price} a month, unless you cancel before ${end}.`;
}
