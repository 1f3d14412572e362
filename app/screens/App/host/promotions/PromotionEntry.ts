/*
 * Joins a promotion's discount with the title, icon and description for its card, taking from the
 * fallbacks of its type what the promotion lacks.
 */
import { type IconName, isIconName } from 'korvane';
import type { Discount, ListingPromotion } from '@/domain/listing-promotions/useListingPromotions';
import { PROMOTION_FALLBACKS } from './promotionFallbacks';

/** A promotion as its card shows it. */
type PromotionEntry = Discount & { title: string; icon: IconName; description: string };

export function toPromotionEntry(
  { promotionType, title, icon, description }: ListingPromotion,
  discount: Discount,
): PromotionEntry {
  const fallback = PROMOTION_FALLBACKS[promotionType];
  // An empty title is kept, as only null or undefined is replaced; an unknown icon name is
  // replaced too.
  return {
    ...discount,
    title: title ?? fallback.title,
    icon: icon && isIconName(icon) ? icon : fallback.icon,
    description: description ?? fallback.description,
  };
}
