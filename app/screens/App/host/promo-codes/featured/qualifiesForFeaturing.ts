/*
 * Lets a code through only if it is unexpired, valid and featurable.
 */
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';

export const qualifiesForFeaturing = ({ isExpired, isValid, canBeFeatured }: ListingPromocode) =>
  !isExpired && isValid && canBeFeatured;
