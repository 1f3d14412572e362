/*
 * Draws one amenity as a row with icon, title, description and price. The same content goes either
 * into a plain view or into a checkbox, depending on `isViewOnly`. The row keeps no selection
 * itself: the parent passes `isSelected` and changes it in `onPress`.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { unescapeContent } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { AmenityIcon } from '@/domain/listings/amenities/AmenityIcon';
import { getPriceTypeLabel } from '@/domain/listings/amenities/getPriceTypeLabel';
import type { OfferedAmenity } from './getIncludedAmenities';

type Props = {
  amenity: OfferedAmenity;
  /**
   * Has no effect on a view-only row, and neither has `onPress`.
   */
  isSelected?: boolean;
  onPress?(): void;
  /** Tells of the amenity, and cannot be pressed. */
  isViewOnly?: boolean;
  hidePrice?: boolean;
  /**
   * Passed to `Localization`, which formats the price.
   */
  countryCode?: string | null;
};

/** An amenity that comes with a pass, or that its host may put into it. */
export function PassAmenity({
  amenity,
  isSelected = false,
  onPress,
  isViewOnly = false,
  hidePrice = false,
  countryCode,
}: Props) {
  const { title, price_amount, price_type } = amenity;
  const description = unescapeContent(amenity.description);

  // A price of 0 or null is left out even when prices are shown. An amount of 2 charged per guest
  // reads "$2 /guest"; when the price type has an empty label, `trim` removes the space that
  // `join` leaves behind.
  const content = (
    <>
      <View style={styles.icon}>
        <AmenityIcon name={amenity.amenity.name} size={24} />
      </View>
      <View style={styles.words}>
        <Text weight="bold">{title}</Text>
        {!!description && (
          <Text preset="subheadline" color="secondary">
            {description}
          </Text>
        )}
      </View>
      {!!price_amount && !hidePrice && (
        <Text weight="bold" color="secondary">
          {[Localization(countryCode).formatCurrency(price_amount), getPriceTypeLabel(price_type)]
            .join(' ')
            .trim()}
        </Text>
      )}
    </>
  );

  if (isViewOnly) return <View style={[styles.row, styles.viewOnly]}>{content}</View>;
  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.row, isSelected && styles.selected]}
    >
      {content}
    </Touchable>
  );
}

/**
 * Every state keeps the border of 2 and changes only its colour, transparent for view-only rows,
 * so a row doesn't change size when it is selected.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderWidth: 2,
    borderRadius: radius.md,
    borderColor: colors['border-secondary'],
    backgroundColor: colors.white,
  },
  viewOnly: { borderColor: colors.transparent, backgroundColor: colors['background-secondary'] },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['accent-50'] },
  icon: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
  words: { flex: 1 },
});
