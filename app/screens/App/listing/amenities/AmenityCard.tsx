/*
 * Draws one amenity as a small tile: icon and price on top, then the name and a shortened
 * description.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, shortenContent } from '@/components';
import { AmenityIcon } from '@/domain/listings/amenities/AmenityIcon';
import type { ShownAmenity } from './listAmenities';

/**
 * The limit given to `shortenContent`, which keeps tiles of a row near one height.
 */
const MAX_DESCRIPTION = 30;

/** Two to a row. */
export const amenityCardWidth = { flexGrow: 1, flexBasis: '40%' } as const;

/**
 * Price and description are tested with `!!`, so an empty string becomes `false` and no bare text
 * lands in a `View`, where React Native does not allow it.
 */
export function AmenityCard({ amenity }: { amenity: ShownAmenity }) {
  const { name, price, priceLabel } = amenity;
  const description = shortenContent(amenity.description, MAX_DESCRIPTION);

  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <AmenityIcon name={name} size={moderateScale(36)} />
        {!!price && (
          <Text preset="subheadline" color="secondary" style={[styles.price, styles.line]}>
            <Text preset="subheadline" weight="semibold" color="secondary" style={styles.line}>
              {price}
            </Text>
            {priceLabel}
          </Text>
        )}
      </View>
      <Text weight="bold">{name}</Text>
      {!!description && (
        <Text preset="subheadline-small" color="secondary">
          {description}
        </Text>
      )}
    </View>
  );
}

/**
 * With a basis of 40%, two cards and their gap fit in a wrapping row while a third, making 120%,
 * moves on to the next; `flexGrow` then fills the remaining width.
 */
const styles = StyleSheet.create({
  card: {
    ...amenityCardWidth,
    gap: presets[1],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  top: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: presets[2],
    marginBottom: presets[2],
  },
  price: { flexShrink: 1, textAlign: 'right' },
  // Two of them are no higher than the icon, so that the names of a row stay level.
  line: { lineHeight: 17 },
});
