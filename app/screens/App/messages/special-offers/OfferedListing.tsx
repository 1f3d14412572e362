/*
 * Shows which listing the offer is for, with its cover picture beside its title and city.
 */
import { presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ResponsiveImage } from '@/components';
import { findCover } from '@/components/image/findCover';
import type { OfferListing } from './OfferRoutes';

/** The space that is offered. */
export const OfferedListing = ({ listing }: { listing: OfferListing }) => (
  <View style={styles.listing}>
    <ResponsiveImage source={findCover(listing.images)?.url} containerStyle={styles.picture} />
    <View style={styles.words}>
      <Text weight="bold" numberOfLines={2}>
        {listing.title}
      </Text>
      <Text preset="subheadline-small" color="secondary">
        {listing.city}
      </Text>
    </View>
  </View>
);

/**
 * The words take the width left by the 96-wide picture, so a long title wraps and is cut after two
 * lines. Hiding the overflow clips the picture to its rounded corners.
 */
const styles = StyleSheet.create({
  listing: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  picture: { width: 96, height: 72, borderRadius: radius.md, overflow: 'hidden' },
  words: { flex: 1, gap: 2 },
});
