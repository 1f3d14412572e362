/*
 * Draws a small card with the picture, title and city of the booked pool, so that it stays clear
 * which booking is being edited. It holds no state and takes everything from the pool it is given.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, ResponsiveImage } from '@/components';
import { findCover } from '@/components/image/findCover';
import type { BookingInfo } from '@/domain/booking-changes/editBookingDocuments';

/** Which booking it is that changes. */
export function ChangedBooking({ pool: { title, city, images } }: Pick<BookingInfo, 'pool'>) {
  // May come back empty, in which case the picture is left out and the words fill the card.
  const cover = findCover(images);

  // The double negation on city matters: an empty string would otherwise be rendered itself, and
  // React Native wants strings inside a Text.
  return (
    <View style={styles.card}>
      {cover && <ResponsiveImage source={cover.url} containerStyle={styles.picture} />}
      <View style={styles.words}>
        <Text weight="bold" numberOfLines={2}>
          {title}
        </Text>
        {!!city && (
          <Text preset="subheadline" color="secondary" numberOfLines={1}>
            {city}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * The picture scales with the device, while the words flex into whatever width is left.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    marginBottom: presets[3],
    padding: presets[2],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  picture: {
    width: moderateScale(96),
    height: moderateScale(72),
    borderRadius: radius.md,
    overflow: 'hidden',
  },
  words: { flex: 1, gap: 2, paddingRight: presets[2] },
});
