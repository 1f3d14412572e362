/*
 * Draws three tilted photo cards in a row with an Instagram emblem over their lower edge. The
 * caller passes the listing's images in; entries with a playback_url are dropped, and the first
 * three left fill the cards from left to right. The row has three cards whatever the number of
 * photos, so its shape is the same before the images have arrived.
 */
import { colors, Icon, presets, radius, shadows } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { ImageFragment } from '@/core/graphql/generated';
import { ListingPhoto } from '@/domain/results/card/ListingPhoto';

/** Photos of the listing as a little feed, which the account's will then be. */
export function FeedPreview({ images }: { images: readonly ImageFragment[] | undefined }) {
  // Of [video, a, b] the cards get a, b and undefined. Undefined images stay undefined, and the
  // cards are then left empty instead of rendering ListingPhoto without an address.
  const photos = images?.filter(({ playback_url }) => !playback_url);

  return (
    <View aria-hidden style={styles.frame}>
      {TILTS.map((rotate, place) => (
        <View key={rotate} style={[styles.card, { transform: [{ rotate }] }, place === 1 && styles.front]}>
          <View style={styles.photo}>{photos && <ListingPhoto url={photos[place]?.url} width={92} />}</View>
        </View>
      ))}
      <View style={styles.emblem}>
        <Icon name="third-party/instagram" width={40} />
      </View>
    </View>
  );
}

/**
 * One entry makes one card, and the tilt doubles as its React key, so the values must differ.
 * Index 1 is the card raised in front.
 */
const TILTS = ['-8deg', '0deg', '8deg'];

/**
 * The negative side margins make neighbouring cards overlap. The two margins of front cancel out,
 * so the middle card moves up without changing the height of the row.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingHorizontal: presets[3],
    paddingTop: presets[5],
    paddingBottom: presets[6],
    borderRadius: radius.xl,
    backgroundColor: colors['accent-100'],
  },
  card: {
    width: '32%',
    maxWidth: 100,
    marginHorizontal: -presets[1],
    padding: presets[1],
    borderRadius: radius.md,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
  front: { zIndex: 1, marginTop: -presets[2], marginBottom: presets[2] },
  photo: {
    aspectRatio: 1,
    overflow: 'hidden',
    borderRadius: radius.sm,
    backgroundColor: colors['accent-50'],
  },
  emblem: {
    position: 'absolute',
    bottom: presets[3],
    zIndex: 2,
    padding: presets[1],
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
});
