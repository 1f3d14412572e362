import { moderateScale, windowWidth } from '@/components';
import { isLowWindow } from '@/domain/referrals/isLowWindow';

export type PromoCardSize = 'default' | 'compact';

/** As wide as its container, where there is one, and always in the proportions of its picture. */
export function getCardDimensions(
  size: PromoCardSize,
  referenceWidth: number,
  referenceHeight: number,
  containerWidth?: number,
) {
  const ownWidth = size === 'compact' ? moderateScale(104) : windowWidth * (isLowWindow ? 0.72 : 0.88);
  const cardWidth = containerWidth ?? ownWidth;
  return { cardWidth, cardHeight: (cardWidth * referenceHeight) / referenceWidth };
}
