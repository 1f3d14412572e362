/*
 * Words the invitation to book a place again, as a title and an offer with a price, from the
 * listing and the name its host may have given its type.
 */
import { toPossesive } from '@/components/utils/text/toPossesive';
import { Localization } from '@/core/localization/Localization';
import { listingTypeInSentence } from '@/domain/listings/type-names/formatListingType';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type Rebooked = Pick<Reservation['poolPrivate'], 'country_code' | 'listingType'> & {
  user: { firstname: string };
  currentPoolPrice?: Reservation['poolPrivate']['currentPoolPrice'] | null;
};

export function describeRebook(
  { user, listingType, country_code, currentPoolPrice }: Rebooked,
  customName?: string | null,
) {
  const type = listingTypeInSentence(listingType.name, customName);
  const price = pricingSchemeUtils.defaultPriceToDisplay(currentPoolPrice);
  // Without a price there is no unit either, and the offer reads "Book again from $0". `price` is
  // returned as found, without that fallback to 0.
  const unit = pricingSchemeUtils.timeUnitSuffix(currentPoolPrice?.pricing_scheme) ?? '';
  return {
    title: `Book ${toPossesive(user.firstname)} ${type} again!`,
    offer: `Book again from ${Localization(country_code).formatCurrency(price ?? 0)}${unit}`,
    price,
  };
}
