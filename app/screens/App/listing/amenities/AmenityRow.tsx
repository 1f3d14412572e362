/*
 * Draws one amenity as a full-width row with its icon, its name and price on one line, and the
 * whole description below.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { unescapeContent } from '@/components';
import { AmenityIcon } from '@/domain/listings/amenities/AmenityIcon';
import type { ShownAmenity } from './listAmenities';

export function AmenityRow({ amenity, isFirst }: { amenity: ShownAmenity; isFirst: boolean }) {
  // The label goes into a template string, where `undefined` would be printed as a word. A price
  // of "$25" without a label gives " • $25".
  const { name, price, priceLabel = '' } = amenity;
  const description = unescapeContent(amenity.description);

  return (
    <View style={[styles.row, !isFirst && styles.line]}>
      <View style={styles.icon}>
        <AmenityIcon name={name} size={price ? 26 : 24} />
      </View>
      <View style={styles.texts}>
        <Text weight="semibold">
          {name}
          {!!price && <Text color="secondary">{` • ${price}${priceLabel}`}</Text>}
        </Text>
        {!!description && (
          <Text preset="subheadline" color="secondary">
            {description}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * The icon column is as wide as the larger icon, 26, so names line up whether the icon measures 26
 * or 24.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[3], paddingVertical: presets[3] },
  line: { borderTopWidth: 1, borderTopColor: colors['border-tertiary'] },
  icon: { width: 26, alignItems: 'center' },
  texts: { flex: 1, gap: presets[1] },
});
