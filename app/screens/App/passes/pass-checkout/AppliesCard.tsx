/*
 * Draws the listing of a pass as a card: a slightly tilted cover beside the host's name, the title
 * and the rating. It keeps no state and asks for nothing, so what it shows follows from the
 * listing it is given. Without a first name for the host, a neutral sentence takes the place of
 * the personal one.
 */
import { colors, presets, radius, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ResponsiveImage } from '@/components';
import { findCover } from '@/components/image/findCover';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { RatingMark } from '@/domain/reviews/RatingMark';

/** The space that a pass is good for. */
export function AppliesCard({ listing }: { listing: BookedListing }) {
  const { title, images, rating, reviewsCount, user } = listing;
  // Undefined where no cover is found. The whole frame is then left out, since its white border
  // would otherwise stand empty.
  const cover = findCover(images)?.url;

  return (
    <View style={styles.card}>
      {cover && (
        <View style={styles.frame}>
          <ResponsiveImage source={cover} containerStyle={styles.picture} />
        </View>
      )}
      <View style={styles.words}>
        <Text preset="caption" color="secondary">
          {user?.firstname ? `Your pass to ${user.firstname}’s space` : 'Your pass is good at'}
        </Text>
        <View style={styles.name}>
          <Text weight="semibold" numberOfLines={2}>
            {title}
          </Text>
        </View>
        <RatingMark rating={rating} reviewsCount={reviewsCount} />
      </View>
    </View>
  );
}

/**
 * The words take the rest of the row, so a long title wraps inside the card, up to two lines.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    marginTop: presets[3],
    padding: presets[3],
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors['border-secondary'],
    backgroundColor: colors['background-secondary'],
  },
  frame: {
    borderWidth: 3,
    borderRadius: 15,
    borderColor: colors.white,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
    transform: [{ rotate: '-3deg' }],
  },
  picture: { width: 48, height: 48, borderRadius: radius.lg, overflow: 'hidden' },
  words: { flex: 1, gap: 4 },
  name: { paddingBottom: 4, borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
});
