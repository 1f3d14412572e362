/*
 * Draws the head of a guest's review: the question and, below it, a card with the listing's
 * picture, rating, host and title. A skeleton as tall as the card's two parts holds the room until
 * the listing is there, so that what follows moves little when it comes.
 */
import { Image } from 'expo-image';
import { colors, presets, radius, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { getPrimaryImage, moderateScale, SkeletonLoader, UserAvatar } from '@/components';
import { toPossesive } from '@/components/utils/text/toPossesive';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { RatingPill } from './RatingPill';

type Reviewed = Pick<Reservation['poolPrivate'], 'images' | 'rating' | 'title' | 'user'>;

/** The question that a guest's review answers, and the place that it is about, once it has loaded. */
export const ReviewedStay = ({ listing }: { listing?: Reviewed }) => (
  <>
    <Text role="heading" preset="title-2">
      How was your trip?
    </Text>
    {listing ? (
      <ListingReviewCard listing={listing} />
    ) : (
      <SkeletonLoader height={PICTURE + ROW} style={styles.skeleton} />
    )}
  </>
);

/**
 * The title is put after the host's name in the possessive, and is cut off after two lines.
 */
function ListingReviewCard({ listing }: { listing: Reviewed }) {
  const { images, rating, title, user: host } = listing;

  return (
    <View style={styles.card}>
      <Image aria-hidden source={getPrimaryImage(images)} contentFit="cover" style={styles.picture} />
      <RatingPill rating={rating} unrated="Not rated" style={styles.rating} />
      <View style={styles.row}>
        <UserAvatar size="s" user={{ img_url: host.img_url ?? '', firstname: host.firstname }} />
        <Text weight="bold" numberOfLines={2} style={styles.title}>
          {`${toPossesive(host.firstname)} ${title}`}
        </Text>
      </View>
    </View>
  );
}

/**
 * Scaled by `moderateScale`, while the row's height is not; the skeleton adds up the two as they
 * stand.
 */
const PICTURE = moderateScale(120);
/**
 * The least height of the row, which grows if the title needs more.
 */
const ROW = 56;

/**
 * `rating` is positioned absolutely, so the pill lies over the picture's corner and adds nothing
 * to the card's height.
 */
const styles = StyleSheet.create({
  card: { borderRadius: radius.md, backgroundColor: colors.white, boxShadow: shadows.card },
  picture: {
    height: PICTURE,
    borderTopLeftRadius: radius.md,
    borderTopRightRadius: radius.md,
  },
  rating: { position: 'absolute', top: presets[2], right: presets[2] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    minHeight: ROW,
    paddingHorizontal: presets[2],
  },
  skeleton: { borderRadius: radius.md },
  title: { flex: 1 },
});
