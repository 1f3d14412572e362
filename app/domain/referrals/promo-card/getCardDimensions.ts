import { moderateScale } from '@/components';
import { isLowWindow } from '@/domain/referrals/isLowWindow';

export type PromoCardSize = 'default' | 'compact';

type Size = { width: number; height: number };

const WIDEST_PHONE = 430;

/** As wide as its container, where there is one, and always in the proportions of its picture. */
export function getCardDimensions(size: PromoCardSize, picture: Size, window: Size, containerWidth?: number) {
  const room = Math.min(window.width, window.height, WIDEST_PHONE);
  const ownWidth = size === 'compact' ? moderateScale(104) : room * (isLowWindow(window) ? 0.72 : 0.88);
  const cardWidth = containerWidth ?? ownWidth;
  return { cardWidth, cardHeight: (cardWidth * picture.height) / picture.width };
}
