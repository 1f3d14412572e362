/*
 * Shows an offer on a white card with a shadow, and adds a cross when the caller passes onDismiss.
 * The card keeps no state: a press on the cross only calls back, and the parent has to stop
 * rendering the card.
 */
import { colors, Icon, presets, radius, shadows, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';
import type { SmartPricingBannerProps } from './SmartPricingBannerProps';
import { SmartPricingDescriptionText } from './SmartPricingDescriptionText';
import { SmartPricingIconTile } from './SmartPricingIconTile';

const CROSS_SIZE = moderateScale(18);
/**
 * Padding on each side of the cross that makes its target at least 44 wide. A cross of 18 gets 13,
 * and 18 + 26 is 44; one scaled to 24 would get 10, so the minimum of 12 applies and the target is
 * 48.
 */
const CROSS_REACH = Math.max(12, (44 - CROSS_SIZE) / 2);

type Props = SmartPricingBannerProps & { onDismiss?(): void };

/** Lies over a picture. */
export function SameDayFloatingSmartPricingBanner({ pricing, style, testID, onDismiss }: Props) {
  return (
    <View testID={testID} style={[styles.card, style]}>
      <SmartPricingIconTile icon={pricing.icon} size={40} radius={12} />
      <View style={styles.words}>
        {!!pricing.title && (
          <Typography weight="extrabold" color="green-900">
            {pricing.title}
          </Typography>
        )}
        <SmartPricingDescriptionText text={pricing.description} />
      </View>
      {onDismiss && (
        <Touchable aria-label="Dismiss promotion" onPress={onDismiss} style={styles.cross}>
          <Icon name="x" width={CROSS_SIZE} color="secondary" />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2] + presets[1],
    width: '100%',
    padding: presets[2] + presets[1],
    borderRadius: radius.lg,
    backgroundColor: colors.white,
    boxShadow: shadows.floating,
  },
  words: { flex: 1 },
  // Its target reaches into the card's padding.
  cross: { margin: -CROSS_REACH + presets[1], padding: CROSS_REACH },
});
