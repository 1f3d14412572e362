import { createContext, use } from 'react';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';

/** The listing's codes, which the stack loads. */
export const PromoCodesContext = createContext<readonly ListingPromocode[]>([]);

/** The listing's codes as they are now. What a route was `given` may be older, and counts until there are any. */
export function useListingPromoCodes(given: readonly ListingPromocode[] = []) {
  const codes = use(PromoCodesContext);
  return codes.length > 0 ? codes : given;
}
