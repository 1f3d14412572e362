/*
 * Draws the head of a host's review: the guest's picture, rating, name and, where it is known, the
 * place, with the question below. Until `guest` arrives, skeleton shapes stand in for the person,
 * while the question shows from the start.
 */
import { presets, radius, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader, UserAvatar } from '@/components';
import { RatingPill } from './RatingPill';

type Props = {
  /** Absent until the stay has loaded. */
  guest?: { firstname: string; img_url?: string | null; rating?: number | null };
  /** Where they have been. */
  place?: string | null;
};

/** The guest whom a host's review is of, and the question that it answers. */
export const ReviewedGuest = ({ guest, place }: Props) => (
  <>
    {guest ? <Guest guest={guest} place={place} /> : <GuestSkeleton />}
    <Text role="heading" preset="title-2" style={styles.centred}>
      How was your guest?
    </Text>
  </>
);

/**
 * A round shape as wide as `AVATAR` and two lines of text to come; nothing stands in for the
 * rating.
 */
const GuestSkeleton = () => (
  <View style={styles.column}>
    <SkeletonLoader width={AVATAR} height={AVATAR} style={styles.skeleton} />
    <SkeletonLoader width={96} height={20} style={[styles.skeleton, styles.line]} />
    <SkeletonLoader width={180} height={16} style={[styles.skeleton, styles.line]} />
  </View>
);

/**
 * `guest` is required here, so the choice of the skeleton has to be made before this is drawn.
 */
function Guest({ guest: { firstname, img_url, rating }, place }: Required<Pick<Props, 'guest'>> & Props) {
  // `!!place` turns null, undefined and an empty string alike into false, which draws nothing.
  return (
    <View style={styles.column}>
      <UserAvatar size="m" user={{ firstname, img_url }} />
      <RatingPill rating={rating} unrated="Not Rated" style={styles.rating} />
      <Text preset="headline">{firstname}</Text>
      {!!place && (
        <Text preset="subheadline" color="secondary" style={styles.centred}>
          {place}
        </Text>
      )}
    </View>
  );
}

const AVATAR = 72;

/**
 * The negative top margin of `rating` pulls the pill up over the foot of the picture.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  rating: { marginTop: -presets[3], marginBottom: presets[2], boxShadow: shadows.control },
  centred: { textAlign: 'center' },
  skeleton: { borderRadius: radius.full },
  line: { marginTop: presets[2] },
});
