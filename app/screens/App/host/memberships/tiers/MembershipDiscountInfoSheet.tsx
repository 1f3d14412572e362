/*
 * Explains in a bottom sheet how the monthly price of one tier is reached. The caller owns the ref
 * that opens the sheet and passes in the hours, the discount and the hourly price. calculateTotals
 * supplies the amounts, which are then spelled out as a standard price and a member price. While
 * the hourly price is unknown, the sheet is mounted without content.
 */
import { colors, presets, radius, Text } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, horizontalSpacing, type IconName, LagunexSvg, type SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { Localization } from '@/core/localization/Localization';
import type { BundleHours } from '@/domain/passes/hourBundles';
import { calculateTotals } from '@/domain/passes/upsell/calculateTotals';
import { nameTier, VISITS } from './tierTexts';
import type { TierPreview } from './useTierPreviews';

/**
 * The button in the sheet dismisses it through the same sheetRef with which the caller presents
 * it. An undefined info means that the price isn't known yet.
 */
type Props = {
  sheetRef: RefObject<SheetHandle | null>;
  hours: BundleHours;
  discount: number;
  info: TierPreview | undefined;
};

/**
 * Rounds to two decimals and drops trailing zeros by going back to a number: 37.456 becomes 37.46,
 * and 40 stays 40 rather than 40.00.
 */
const plain = (amount: number) => Number(amount.toFixed(2));

/** How the price of a tier comes about. */
export function MembershipDiscountInfoSheet({ sheetRef, hours, discount, info }: Props) {
  // The bottom inset is added to the padding of the body, so that the button stays clear of the
  // system's area at the screen's edge.
  const { bottom } = useSafeAreaInsets();
  // This runs before the check on info further down, so calculateTotals has to accept undefined.
  // At 50 an hour, 8 hours and 20% off, the calculation in the sheet reads as 400 and then 320:
  // totalHours is the sum before the discount, total the one after it.
  const { total, totalHours } = calculateTotals(info, discount);
  const rate = Localization().formatCurrency(total);
  const name = nameTier(hours);
  // The text of each line serves as its React key, so the texts must differ. The icon couldn't do
  // that, as the clock appears twice.
  const lines: [icon: IconName, text: string][] = [
    ['ClockOutlined', VISITS[hours]],
    ['DollarOutlined', `Your monthly rate: ${rate}/mo*`],
    ['ClockOutlined', 'Avg swim length: 2 hours'],
  ];

  // CustomSheet is rendered even without info, which keeps sheetRef attached to a sheet while the
  // price loads.
  return (
    <CustomSheet sheetRef={sheetRef} backdropPressBehavior="close" accessibilityLabel={name}>
      {info && (
        <View style={[styles.body, { paddingBottom: bottom + presets[3] }]}>
          <LagunexSvg icon="PassesColored" width={50} height={44} />
          <Text role="heading" preset="title-3" weight="extrabold">
            {name}
          </Text>
          <View style={styles.lines}>
            {lines.map(([icon, text]) => (
              <View key={text} style={styles.line}>
                <LagunexSvg icon={icon} color={colors['text-primary']} />
                <Text style={styles.text}>{text}</Text>
              </View>
            ))}
          </View>
          <View style={styles.box}>
            <Text preset="subheadline" color="secondary">
              *This example is based off of your price for 10 guests. Guests can purchase Passes for lower
              number of guests and the Pass price would reflect that based on your listing's prices.
            </Text>
            <Text weight="bold">Calculation</Text>
            <Text preset="subheadline">
              {`Standard price ($${plain(info.hourlyPrice)}/hr x ${hours} hours) = $${plain(totalHours)}`}
            </Text>
            <Text preset="subheadline">
              {`Member price ($${plain(totalHours)}/mo - ${discount}% off) = `}
              <Text preset="subheadline" weight="bold" color="blue">{`${rate}/mo`}</Text>
            </Text>
          </View>
          <Button preset="fullWidthBlue" text="Sounds good" onPress={() => sheetRef.current?.dismiss()} />
        </View>
      )}
    </CustomSheet>
  );
}

/**
 * The text takes the width that the icon leaves in a line, so that long wording wraps instead of
 * running out of the sheet.
 */
const styles = StyleSheet.create({
  body: { gap: presets[3], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  lines: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  box: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
});
