import { Dimensions } from 'react-native';
import { moderateScale } from '@/components';

/** Against which the sizes of a preview are measured. */
export const REFERRAL_STORIES_PREVIEW_WIDTH = moderateScale(325);
export const REFERRAL_STORIES_EXPORT_WIDTH = 1080;
export const REFERRAL_STORIES_EXPORT_HEIGHT = 1920;
export const REFERRAL_STORIES_ASPECT_RATIO = REFERRAL_STORIES_EXPORT_WIDTH / REFERRAL_STORIES_EXPORT_HEIGHT;
/** What the header and the footer around a preview take. */
export const REFERRAL_STORIES_PREVIEW_MODAL_CHROME_HEIGHT = moderateScale(128);

export type StoriesPreviewSize = { width: number; height: number };

type Room = { availableHeight: number; maxWidth?: number };

/** The largest preview that fits, up to its nominal width. */
export function getReferralStoriesPreviewDimensions({
  availableHeight,
  maxWidth = Dimensions.get('window').width,
}: Room): StoriesPreviewSize {
  const widest = Math.min(REFERRAL_STORIES_PREVIEW_WIDTH, maxWidth);
  const height = Math.min(widest / REFERRAL_STORIES_ASPECT_RATIO, availableHeight);
  return { width: height * REFERRAL_STORIES_ASPECT_RATIO, height };
}

export function getDefaultReferralStoriesPreviewSize() {
  const { width: windowWidth, height: windowHeight } = Dimensions.get('window');
  return getReferralStoriesPreviewDimensions({
    availableHeight: windowHeight - REFERRAL_STORIES_PREVIEW_MODAL_CHROME_HEIGHT - moderateScale(40),
    maxWidth: windowWidth - moderateScale(32),
  });
}
