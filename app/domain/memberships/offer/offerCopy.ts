/*
 * Turns the server's membership offers into the finished texts of the offer cards and of the card
 * that leads to them. `getOfferCopies` sends both offers through `toCopy`, with an emoji and a
 * period for each, and `getEntryCopy` picks its texts by entry point. Missing offers become
 * undefined and missing texts become empty, so both can be called before the query has answered.
 * `getPurchaseFigures` parses `price` and `discountedPrice` back into amounts, so a change to
 * their wording also touches what the purchase reports.
 */
import type { SummerPassCopies, SummerPassCopy } from 'korvane';
import { template } from '@/components';
import { PurchaseSource } from '@/core/enums/membership';
import { Localization } from '@/core/localization/Localization';
import type { PremiumInfo } from './premiumInfoQuery';

export const PER_MONTH = '/mo';

type SummerOffer = NonNullable<PremiumInfo['summerPass']>;
type Offer = SummerOffer | NonNullable<PremiumInfo['monthlyPass']>;

const money = (amount?: number | null) => Localization().formatCurrency(amount);

/** The server's offers as finished texts. */
export function getOfferCopies(info?: PremiumInfo): SummerPassCopies {
  const { summerPass, monthlyPass } = info ?? {};
  return {
    passCopy: summerPass
      ? {
          ...toCopy(summerPass, { emoji: '\u2600\uFE0F', period: '' }),
          // Beside a monthly offer, the two option cards take its room.
          earlyBirdSpecial: monthlyPass ? undefined : toEarlyBirdCopy(summerPass),
        }
      : undefined,
    monthlyCopy: monthlyPass ? toCopy(monthlyPass, { emoji: '📆', period: PER_MONTH }) : undefined,
  };
}

/** What the card that leads to the offers says. `countryCode` is that of the listing whose booking it stands beside. */
export function getEntryCopy(entryPoint: PurchaseSource, info?: PremiumInfo, countryCode?: string) {
  const { profileEntryPoint: profile, bookingUpsell: upsell, summerPass } = info ?? {};
  switch (entryPoint) {
    case PurchaseSource.PROFILE:
      return { title: profile?.headerCopy ?? '', description: profile?.text ?? '' };
    case PurchaseSource.BOOKING_UPSELL:
      return {
        title: template(upsell?.upsellHeaderCopy ?? '', {
          // Credits are the member's own money, wherever the listing is.
          earnableCredits: money(upsell?.earnableCredits),
          serviceFeesSaved: Localization(countryCode).formatCurrency(upsell?.serviceFeesSaved),
        }),
        description: upsell?.upsellCopy ?? '',
      };
    // Any other entry point shows the summer pass's own title, without a description.
    default:
      return { title: summerPass?.title ?? '', description: '' };
  }
}

/**
 * `price` holds the full price when there is a discount, and otherwise the current price with its
 * period. A monthly offer at 19.99 of 39.99 gives "$39.99" and a discounted "$19.99"; at 20 of 20
 * it gives "$20/mo" and no discounted price.
 */
function toCopy(offer: Offer, { emoji, period }: { emoji: string; period: string }): SummerPassCopy {
  const price = money(offer.currentPrice);
  const fullPrice = money(offer.fullPrice);
  // Compares the amounts, not their texts. A missing amount counts as 0, so an offer without
  // either price has no discount.
  const isDiscounted = (offer.currentPrice ?? 0) !== (offer.fullPrice ?? 0);

  return {
    emoji,
    modalTitle: offer.title ?? '',
    benefitsText: offer.benefitsTitle ?? '',
    perks: offer.perks ?? [],
    title: offer.selection?.headerCopy ?? '',
    saleText: offer.selection?.salesCopy ?? '',
    price: isDiscounted ? fullPrice : price + period,
    discountedPrice: isDiscounted ? price : undefined,
    buttonCopy: template(offer.buyCopy ?? '', { price: price + period }),
    discountedButtonCopy: template(offer.buyCopy ?? '', { price }),
    disclaimerCopy: template(offer.disclaimerCopy ?? '', { price, fullPrice }),
  };
}

function toEarlyBirdCopy({ earlyBirdSpecial, currentPrice, fullPrice }: SummerOffer) {
  if (!earlyBirdSpecial) return undefined;
  // Multiplied first: (1 - 0.675) * 100 comes out a hair below the half.
  const percentOff = fullPrice ? ((fullPrice - (currentPrice ?? 0)) * 100) / fullPrice : 0;
  // The percentage is returned as a number of its own, so its placeholder is filled with nothing
  // and `trim` drops the space left behind: "Early bird {{discount}}" becomes "Early bird".
  return {
    title: template(earlyBirdSpecial.headerCopy ?? '', { discount: '' }).trim(),
    description: earlyBirdSpecial.text ?? '',
    percentOff: Math.round(percentOff),
  };
}
