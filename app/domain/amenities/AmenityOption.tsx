/*
 * Draws a single extra as a row with icon, title, optional description and pass label, and its
 * price. It holds no state: the caller says whether the row is selected, disabled or faded, and
 * whether it can be pressed at all.
 */
import { colors, Icon, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { unescapeContent } from '@/components';
import { Localization } from '@/core/localization/Localization';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { getPriceTypeLabel } from '@/domain/listings/amenities/getPriceTypeLabel';
import { getAmenityIcon } from './getAmenityIcon';

/**
 * Only the amenity is required; with nothing else given, the row is plain and can only be read.
 */
type Props = {
  amenity: CheckoutAmenity;
  /**
   * Decides how the currency is written, not how much is charged.
   */
  countryCode?: string | null;
  /** What the guest's pass makes free. */
  passLabel?: string;
  isSelected?: boolean;
  isDisabled?: boolean;
  /**
   * Halves the opacity and nothing more: a faded row with an `onPress` still takes presses.
   */
  isFaded?: boolean;
  /** Without it the row is only read. */
  onPress?(): void;
};

/** One extra of a listing, with its price. */
export function AmenityOption({
  amenity,
  countryCode,
  passLabel,
  isSelected = false,
  isDisabled = false,
  isFaded = false,
  onPress,
}: Props) {
  const { title, price_amount, price_type } = amenity;
  const description = unescapeContent(amenity.description);
  // Drawn only beside an amount, so a free extra shows no unit.
  const suffix = getPriceTypeLabel(price_type);

  // With an amount of 15 the price is a plus sign, the formatted 15 and the suffix, if there is
  // one. With 0 or null it is just "Free", and the double negation keeps the 0 itself from being
  // drawn after it.
  const content = (
    <>
      <Icon name={getAmenityIcon(amenity.amenity?.name)} width={35} />
      <View style={styles.words}>
        <Text weight="semibold">{title}</Text>
        {!!description && (
          <Text preset="subheadline" weight="light" color="secondary">
            {description}
          </Text>
        )}
        {!!passLabel && (
          <View style={styles.pill}>
            <Text preset="caption" weight="bold" color="white">
              {passLabel}
            </Text>
          </View>
        )}
      </View>
      <Text weight="bold" style={styles.price}>
        {price_amount ? `+${Localization(countryCode).formatCurrency(price_amount)}` : 'Free'}
        {!!price_amount && !!suffix && (
          <Text weight="regular" color="secondary">
            {` ${suffix}`}
          </Text>
        )}
      </Text>
    </>
  );
  // The order counts: the selected colours have to follow the plain row's to replace them.
  const look = [styles.row, isSelected && styles.selected, isFaded && styles.faded];

  // A row for reading is a plain View, without the checkbox role or a checked state.
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <Touchable role="checkbox" aria-checked={isSelected} disabled={isDisabled} onPress={onPress} style={look}>
      {content}
    </Touchable>
  );
}

/**
 * The pill aligns itself to the start, or it would stretch across the whole column of words.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: colors['border-secondary'],
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['neutralLight-200'] },
  faded: { opacity: 0.5 },
  words: { flex: 1, gap: 2 },
  pill: {
    alignSelf: 'flex-start',
    marginTop: presets[1],
    paddingHorizontal: presets[2],
    paddingVertical: 2,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
  price: { flexShrink: 1, maxWidth: '35%', textAlign: 'right' },
});
