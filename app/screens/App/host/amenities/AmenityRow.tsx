/*
 * Renders one amenity as a pressable row, in one of two forms chosen by its enable flag. An
 * offered one shows a tick, its price and a chevron, another a "+ Add" pill. Both forms call the
 * same onPress, so the caller decides what a press opens.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { AmenityIconDisc } from './AmenityIconDisc';
import type { AmenityItem } from './AmenityItem';
import { formatAmenityPrice } from './formatAmenityPrice';

type Props = {
  amenity: AmenityItem;
  /** Of the listing, whose currency the price is in. */
  countryCode?: string;
  onPress(): void;
};

export function AmenityRow({ amenity, countryCode, onPress }: Props) {
  const { title, iconName, enable } = amenity;
  // Worked out for both forms, though an amenity that is not offered shows no price and is
  // announced as "Add Sauna", say.
  const price = formatAmenityPrice(amenity, countryCode);

  return (
    <Touchable
      aria-label={enable ? `${title}, ${price}` : `Add ${title}`}
      onPress={onPress}
      style={styles.row}
    >
      <AmenityIconDisc iconName={iconName} size={40} isOffered={enable} />
      <Text weight="semibold" style={styles.title}>
        {title}
      </Text>
      {enable ? (
        <View style={styles.offer}>
          <LagunexSvg icon="CheckBold" width={16} height={16} color={colors['text-success']} />
          <Text preset="subheadline" weight="semibold" color="secondary" style={styles.price}>
            {price}
          </Text>
          <LagunexSvg icon="ChevronRight" width={16} height={16} color={colors['icon-secondary']} />
        </View>
      ) : (
        <View style={styles.pill}>
          <Text preset="subheadline" weight="bold" color="text-accent">
            + Add
          </Text>
        </View>
      )}
    </Touchable>
  );
}

/**
 * A long price can shrink and wrap within 60% of the row, which leaves the title some room. The
 * row has a minimum height, not a fixed one, so it can grow with wrapped text.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingVertical: presets[2],
  },
  title: { flex: 1 },
  offer: { maxWidth: '60%', flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  price: { flexShrink: 1, textAlign: 'right' },
  pill: {
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
});
