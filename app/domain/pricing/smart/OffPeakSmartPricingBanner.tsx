/*
 * Wraps the shared banner content in a rounded box with a secondary background, and leaves icon,
 * title and text to that content.
 */
import { colors, presets, radius } from 'korvane';
import { StyleSheet } from 'react-native';
import { moderateScale } from '@/components';
import { SmartPricingBannerContent } from './SmartPricingBannerContent';
import type { SmartPricingBannerProps } from './SmartPricingBannerProps';

/** Above the hours to choose from. */
export function OffPeakSmartPricingBanner({ pricing, style, testID }: SmartPricingBannerProps) {
  // The caller's style comes last, so it can override the banner's own margin, padding or colour.
  return (
    <SmartPricingBannerContent testID={testID} pricing={pricing} containerStyle={[styles.banner, style]} />
  );
}

const styles = StyleSheet.create({
  banner: {
    marginVertical: moderateScale(8),
    padding: presets[2] + presets[1],
    borderRadius: radius.md,
    backgroundColor: colors['background-secondary'],
  },
});
