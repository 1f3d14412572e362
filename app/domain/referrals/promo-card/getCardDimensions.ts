import { moderateScale, windowHeight, windowWidth } from '@/components';

export type PromoCardSize = 'default' | 'compact';

/** On a low window the card leaves room for what stands around it. */
export const isLowWindow = windowHeight < 700;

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
