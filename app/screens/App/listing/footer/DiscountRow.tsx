/*
 * Draws one discount as a rounded pill with an icon, a bold title and a line below. The discount's
 * type picks one of two looks, and that look sets background, icon and ink together.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';
import { DiscountType } from '@/core/enums/booking';
import type { PricingDiscount } from '@/domain/pricing/pricingDetailsQuery';

const ICON_SIZE = moderateScale(16);

/**
 * The two characters after the green are the alpha digits of a hex colour, about 7% here, so that
 * token has to be a six-digit hex value.
 */
const LOOKS = {
  deal: { background: `${colors['green-500']}12`, icon: 'DealIcon', ink: colors['green-500'] },
  discount: { background: colors['accent-50'], icon: 'DiscountIcon', ink: colors['accent-500'] },
} as const;

/**
 * Typed as plain strings so that includes accepts whatever type a discount carries.
 */
const DEALS: readonly string[] = [DiscountType.FEATURED_PROMO, DiscountType.FIRST_BOOKING];

export function DiscountRow({ discount }: { discount: PricingDiscount }) {
  // FIRST_BOOKING gives the green deal look; a type that isn't listed falls back to the discount
  // look.
  const look = LOOKS[DEALS.includes(discount.discount_type) ? 'deal' : 'discount'];
  return (
    <View style={[styles.pill, { backgroundColor: look.background }]}>
      <LagunexSvg icon={look.icon} width={ICON_SIZE} height={ICON_SIZE} color={look.ink} />
      <View style={styles.words}>
        <Text preset="caption" weight="bold">
          {discount.title}
        </Text>
        <Text preset="caption" color={look.ink}>
          {discount.urgency_text ?? discount.subtitle}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    paddingVertical: presets[1],
    paddingLeft: presets[2] + presets[1],
    paddingRight: presets[3],
    borderRadius: radius.full,
  },
  words: { flexShrink: 1 },
});
