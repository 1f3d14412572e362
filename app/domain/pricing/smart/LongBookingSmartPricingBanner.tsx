/*
 * Draws an offer as a centred row of icon and description on a green ground. The title is not
 * shown, so the description must make sense alone. Its bold runs stand out by weight only, because
 * both colours are the same.
 */
import { colors, Icon, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';
import type { SmartPricingBannerProps } from './SmartPricingBannerProps';
import { SmartPricingDescriptionText } from './SmartPricingDescriptionText';

/** One line under the date of the checkout. */
export function LongBookingSmartPricingBanner({ pricing, style, testID }: SmartPricingBannerProps) {
  return (
    <View testID={testID} style={[styles.banner, style]}>
      <Icon name={pricing.icon} width={moderateScale(24)} color="dark-green" />
      <SmartPricingDescriptionText
        text={pricing.description}
        size="xs"
        baseColor="green-900"
        highlightColor="green-900"
        textStyle={styles.sentence}
      />
    </View>
  );
}

/**
 * The sentence may shrink, so that a long one wraps beside the icon; React Native doesn't shrink a
 * row's children by default.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(10),
    paddingVertical: presets[2],
    paddingHorizontal: presets[2] + presets[1],
    borderRadius: radius.md,
    backgroundColor: colors['green-100'],
  },
  sentence: { flexShrink: 1, textAlign: 'center' },
});
