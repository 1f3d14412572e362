/*
 * Draws the option to book without a trial: the cover picture of the listing, a starting price for
 * the party and a button that hands over to the caller. The price comes from getStandardPrice,
 * which picks the amount and its unit together, and is then formatted for the country of the
 * listing. The card keeps no state, so a new guest count simply yields a new price.
 */
import { colors, presets, radius, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, moderateScale, ResponsiveImage } from '@/components';
import { findCover } from '@/components/image/findCover';
import { Localization } from '@/core/localization/Localization';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { formatRoundedDisplayCurrency } from '@/domain/pricing/roundedPrices';
import { getStandardPrice } from './getStandardPrice';

type Props = { listing: BookedListing; guests: number; onPress(): void };

/** A booking like any other, by the hour or the day. */
export function StandardBookingCard({ listing, guests, onPress }: Props) {
  const { images, country_code, currentPoolPrice } = listing;
  const cover = findCover(images);
  const { amount, unit } = getStandardPrice(currentPoolPrice, guests);
  // Formatted even when there is no amount; the check for null further down keeps that text off
  // the card. An amount of 0 passes the check and is shown.
  const price = formatRoundedDisplayCurrency(Localization(country_code).formatCurrency, amount);

  return (
    <View style={styles.card}>
      <View style={styles.top}>
        {cover && <ResponsiveImage source={cover.url} containerStyle={styles.picture} />}
        <View style={styles.words}>
          <Text role="heading" preset="title-4" weight="bold">
            Standard booking
          </Text>
          {amount != null && (
            <Text preset="subheadline" color="secondary">
              {`From ${price} ${unit}`}
            </Text>
          )}
        </View>
      </View>
      <Button preset="fullWidthPrimary" text="Select date & time" onPress={onPress} />
    </View>
  );
}

/**
 * One scaled number serves as width and height, so the picture stays square on every screen size.
 */
const PICTURE = moderateScale(72);

const styles = StyleSheet.create({
  card: {
    gap: presets[3],
    padding: presets[3],
    borderWidth: 1.5,
    borderColor: colors['border-accent'],
    borderRadius: radius.lg,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderWidth: 3,
    borderColor: colors.white,
    borderRadius: radius.md,
    overflow: 'hidden',
    boxShadow: shadows.control,
  },
  words: { flex: 1, gap: 2 },
});
