/*
 * Draws a card of the reviewed place: its primary picture with the rating on top, and below it the
 * host's avatar beside a title that begins with the host's name.
 */
import { Image } from 'expo-image';
import { colors, presets, radius, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { getPrimaryImage, moderateScale, UserAvatar } from '@/components';
import { toPossesive } from '@/components/utils/text/toPossesive';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { RatingPill } from './RatingPill';

/**
 * Four fields suffice, so a caller need not have the whole reservation.
 */
type Reviewed = Pick<Reservation['poolPrivate'], 'images' | 'rating' | 'title' | 'user'>;

type ListingReviewCardProps = { reservation: { poolPrivate: Reviewed } };

/** The place that a review is about. */
export function ListingReviewCard({ reservation }: ListingReviewCardProps) {
  const { images, rating, title, user: host } = reservation.poolPrivate;

  // The pill follows the picture and is positioned absolutely, so it lies over it.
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
 * The picture repeats the card's radius because the card does not clip its content; without it,
 * square corners would stick out at the top.
 */
const styles = StyleSheet.create({
  card: { borderRadius: radius.md, backgroundColor: colors.white, boxShadow: shadows.card },
  picture: {
    height: moderateScale(120),
    borderTopLeftRadius: radius.md,
    borderTopRightRadius: radius.md,
  },
  rating: { position: 'absolute', top: presets[2], right: presets[2] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2], padding: presets[2] },
  title: { flex: 1 },
});
