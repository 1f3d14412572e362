/*
 * Draws a row with the cover of a listing, the name of a pass and how long the pass is valid. The
 * month decides the last line: undefined shows it as loading, null removes it, and a loaded month
 * gives either its last day or the words for a whole month.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, LoadingText, moderateScale, ResponsiveImage } from '@/components';
import { findCover } from '@/components/image/findCover';
import type { PassMonth } from '@/domain/passes/usePassMonth';
import type { PassCheckoutListing } from './PassCheckoutListing';

type Props = {
  listing: PassCheckoutListing;
  /**
   * Without a pass, the badge is left out and the line for its name stays empty.
   */
  pass?: { name?: string | null };
  /** As soon as it is known. Null if it did not load. */
  month?: PassMonth | null;
};

/** The pass, and the space that it opens. */
export function ListingDetails({ listing, pass, month }: Props) {
  // Where there is no cover, the grey background of the box shows, and the row keeps its measures.
  const cover = findCover(listing.images)?.url;

  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        {cover && <ResponsiveImage source={cover} containerStyle={StyleSheet.absoluteFill} />}
        {pass && (
          <View style={styles.badge}>
            <LagunexSvg icon="PassesColored" width={moderateScale(25)} height={moderateScale(22)} />
          </View>
        )}
      </View>
      <View style={styles.words}>
        <Text weight="semibold" numberOfLines={2}>
          {pass?.name}
        </Text>
        <Text color="secondary" numberOfLines={1}>
          {listing.title}
        </Text>
        {month !== null && (
          <LoadingText preset="caption" color="secondary" numberOfLines={1} loading={!month}>
            {month?.lastDay ? `Valid until ${month.lastDay}` : 'Valid for one month'}
          </LoadingText>
        )}
      </View>
    </View>
  );
}

/**
 * Width and height share this one value, so that the full radius makes a circle.
 */
const BADGE = moderateScale(42);

/**
 * The cover fills the picture box absolutely and is rendered before the badge, which therefore
 * lies on top of it, centred by the box.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], marginTop: presets[4] },
  picture: {
    width: moderateScale(110),
    height: moderateScale(75),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
    overflow: 'hidden',
    backgroundColor: colors['background-secondary'],
  },
  badge: {
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
  words: { flex: 1, gap: 2 },
});
