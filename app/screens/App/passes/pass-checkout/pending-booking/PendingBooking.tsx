/*
 * Draws the card of the booking under way: cover picture, title, details and whatever the caller
 * adds below. The listing comes in as a prop, while `BookingDetails` reads dates and guests from
 * the checkout store itself. Both reservation headers share this card and give it their own
 * background and title weight.
 */
import { presets, radius, Text, type TextProps } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { moderateScale, ResponsiveImage } from '@/components';
import { findCover } from '@/components/image/findCover';
import type { PassCheckoutListing } from '@/screens/App/passes/pass-checkout/PassCheckoutListing';
import { BookingDetails } from './BookingDetails';

type Props = {
  listing: Pick<PassCheckoutListing, 'images' | 'title'>;
  titleWeight: TextProps['weight'];
  /**
   * Applied after the card's own style, so a caller can override the layout as well as set the
   * background.
   */
  style: StyleProp<ViewStyle>;
  /** Below the details. */
  children?: ReactNode;
};

/** The booking under way, which a pass would make cheaper. */
export function PendingBooking({ listing, titleWeight, style, children }: Props) {
  // Without a cover the picture is left out altogether, and the words, which flex, take the full
  // width.
  const cover = findCover(listing.images)?.url;
  return (
    <View style={[styles.card, style]}>
      {cover && <ResponsiveImage source={cover} containerStyle={styles.picture} />}
      <View style={styles.words}>
        <Text preset="subheadline" weight={titleWeight} numberOfLines={2}>
          {listing.title}
        </Text>
        <BookingDetails />
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
  },
  picture: {
    width: moderateScale(80),
    height: moderateScale(70),
    borderRadius: radius.md,
    overflow: 'hidden',
  },
  words: { flex: 1, gap: 2 },
});
