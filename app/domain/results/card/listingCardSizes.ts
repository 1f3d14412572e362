import { horizontalSpacing, moderateScale } from '@/components';

/** The photo's height on Home's cards. On a result card it follows the width. */
export const LISTING_CARD_IMAGE_HEIGHT = moderateScale(200);

export const LISTING_CARD_CAROUSEL_ASPECT_RATIO = 81 / 65;

export const listingCardWidthIn = (width: number) => width - 2 * horizontalSpacing.midLarge;

/** How far the badges and the words stand in from a photo's round corners. */
export const LISTING_CARD_INSET = horizontalSpacing.small + horizontalSpacing.tiny;
