/*
 * Puts the shared banner content on a white, bordered card and leaves the layout of icon, title
 * and description to that content.
 */
import { colors, presets, radius } from 'korvane';
import { StyleSheet } from 'react-native';
import { moderateScale } from '@/components';
import { SmartPricingBannerContent } from './SmartPricingBannerContent';
import type { SmartPricingBannerProps } from './SmartPricingBannerProps';

/** Stands in the flow of a screen. */
export function SameDayCardSmartPricingBanner({ pricing, style, testID }: SmartPricingBannerProps) {
  // The caller's style follows the card's, so a marginVertical of 0 there removes the gap above
  // and below.
  return (
    <SmartPricingBannerContent testID={testID} pricing={pricing} containerStyle={[styles.card, style]} />
  );
}

const styles = StyleSheet.create({
  card: {
    marginVertical: moderateScale(8),
    padding: presets[2] + presets[1],
    borderWidth: 1,
    borderColor: colors['gray-3'],
    borderRadius: radius.md,
    backgroundColor: colors.white,
  },
});
