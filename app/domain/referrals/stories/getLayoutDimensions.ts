/*
 * Computes the lengths from which the story is drawn, so that the preview and the posted picture
 * look alike. Nominal lengths belong to the nominal preview width and grow or shrink with the
 * actual one. Only a preview can be too low for its width; then its vertical spaces and its promo
 * card shrink further, while the text keeps to the width factor.
 */
import { moderateScale } from '@/components';
import {
  getDefaultReferralStoriesPreviewSize,
  REFERRAL_STORIES_ASPECT_RATIO,
  REFERRAL_STORIES_EXPORT_HEIGHT,
  REFERRAL_STORIES_EXPORT_WIDTH,
  REFERRAL_STORIES_PREVIEW_WIDTH,
  type StoriesPreviewSize,
} from './referralStoriesSizes';

export type StoriesLayout = 'preview' | 'export';

const LENGTHS = {
  duckSize: 42,
  brandFontSize: 32,
  brandLineHeight: 32,
  brandGap: 6,
  sloganFontSize: 14,
  sloganLineHeight: 24,
  sloganMarginTop: 6,
  headlineFontSize: 24,
  headlineLineHeight: 27,
  subtextFontSize: 14,
  subtextLineHeight: 18,
  textPaddingHorizontal: 18,
};

/** These give way first where a preview is low. */
const VERTICAL_SPACES = {
  headerPaddingTop: 44,
  promoMarginTop: 52,
  footerPaddingBottom: 44,
  subtextMarginTop: 24,
};

const SHORT_BELOW = 0.92;
/**
 * A ratio of 0.5 still leaves 0.75 of the spaces, so they do not collapse.
 */
const LEAST_SHORTNESS = 0.75;
const SHORT_CARD_SHARE = 0.92;
const TEXT_SHARE = 0.9;

function scaleAll<Key extends string>(lengths: Record<Key, number>, factor: number) {
  const entries = Object.entries<number>(lengths).map(([key, length]) => [
    key,
    moderateScale(length) * factor,
  ]);
  return Object.fromEntries(entries) as Record<Key, number>;
}

/** Every measure of the story, for the size at which it is drawn. */
export function getLayoutDimensions(layout: StoriesLayout, previewSize?: StoriesPreviewSize) {
  if (layout === 'export') {
    const width = REFERRAL_STORIES_EXPORT_WIDTH;
    return {
      width,
      height: REFERRAL_STORIES_EXPORT_HEIGHT,
      borderRadius: 0,
      promoCardWidth: width,
      textMaxWidth: width * TEXT_SHARE,
      ...scaleAll({ ...LENGTHS, ...VERTICAL_SPACES }, width / REFERRAL_STORIES_PREVIEW_WIDTH),
    };
  }

  const { width, height } = previewSize ?? getDefaultReferralStoriesPreviewSize();
  const widthFactor = width / REFERRAL_STORIES_PREVIEW_WIDTH;
  // Compares the height with that of a preview of nominal width, 325 / 0.5625 = 577.78 where
  // nothing is scaled.
  const heightRatio = height / (REFERRAL_STORIES_PREVIEW_WIDTH / REFERRAL_STORIES_ASPECT_RATIO);
  // Exactly 0.92 does not count as short.
  const isShort = heightRatio < SHORT_BELOW;
  const shortness = isShort ? Math.max(LEAST_SHORTNESS, heightRatio) : 1;

  return {
    width,
    height,
    borderRadius: moderateScale(24),
    promoCardWidth: isShort ? width * SHORT_CARD_SHARE : width,
    textMaxWidth: width * TEXT_SHARE,
    ...scaleAll(LENGTHS, widthFactor),
    ...scaleAll(VERTICAL_SPACES, widthFactor * shortness),
  };
}
