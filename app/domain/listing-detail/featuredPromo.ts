/*
 * Turns a listing's featured promo into one of two shapes: checkout state while can_redeem is
 * true, or a discount row marked as redeemed when it is false. Both start from the same lookup and
 * compare the flag strictly, so a listing gives at most one of them, and a flag that is absent
 * gives neither.
 */
import { DiscountType } from '@/core/enums/booking';
import type { CheckoutPromoCode } from '@/domain/bookings/checkoutRecords';
import type { PricingDiscount } from '@/domain/pricing/pricingDetailsQuery';
import type { ListingRecord } from './ListingRecord';

type Promoted = Pick<ListingRecord, 'id' | 'featured_promo_code'> | { id?: undefined } | null | undefined;

/**
 * Null becomes undefined here, so callers have a single empty value to handle. A listing without
 * an id counts as having no promo.
 */
const promoOf = (listing: Promoted) => (listing?.id ? listing.featured_promo_code : undefined) ?? undefined;

export const hasApplicableFeaturedPromo = (listing: Promoted) => promoOf(listing)?.can_redeem === true;

export const applicableFeaturedPromo = (listing: Promoted) =>
  hasApplicableFeaturedPromo(listing) ? promoOf(listing) : undefined;

type ListingPromoCode = CheckoutPromoCode & { listingId: string };

export function promoCodeStateForFeaturedPromo(listing: Promoted): ListingPromoCode | undefined {
  const promo = applicableFeaturedPromo(listing);
  if (!promo || !listing?.id) return undefined;
  return {
    id: String(promo.id),
    discountPercent: promo.percent_off,
    discountType: 'percent',
    name: promo.promo_code,
    listingId: listing.id,
    discountValue: promo.percent_off,
  };
}

/** The row of a code that this guest has used up. */
export function mapUnreedemablePromoToDiscount(listing: Promoted): PricingDiscount | undefined {
  const promo = promoOf(listing);
  // A missing promo leaves here too, since undefined is not false.
  if (promo?.can_redeem !== false) return undefined;
  return {
    __typename: 'PricingDiscount',
    discount: promo.percent_off,
    discount_type: DiscountType.FEATURED_PROMO,
    title: `Extra ${promo.percent_off}% off`,
    amount: promo.percent_off,
    can_redeem: false,
    subtitle: promo.feature_text,
    urgency_text: 'Already redeemed',
  };
}
