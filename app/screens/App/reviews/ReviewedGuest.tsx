import { presets, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { UserAvatar } from '@/components';
import { RatingPill } from './RatingPill';

type Props = {
  guest: { firstname: string; img_url?: string | null; rating?: number | null };
  /** Where they have been. */
  place?: string | null;
};

/** The guest whom a host's review is of. */
export function ReviewedGuest({ guest, place }: Props) {
  const { firstname, img_url, rating } = guest;

  return (
    <View style={styles.column}>
      <UserAvatar size="m" user={{ firstname, img_url }} />
      <RatingPill rating={rating} unrated="Not Rated" style={styles.rating} />
      <Text preset="headline">{firstname}</Text>
      {!!place && (
        <Text preset="subheadline" color="secondary" style={styles.place}>
          {place}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  rating: { marginTop: -presets[3], marginBottom: presets[2], boxShadow: shadows.control },
  place: { textAlign: 'center' },
});
