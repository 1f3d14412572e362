import { colors, presets, radius, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Icon, UserAvatar } from '@/components';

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
      <View
        {...(rating
          ? { accessible: true, role: 'img', 'aria-label': `Rated ${rating.toFixed(1)} out of 5` }
          : {})}
        style={styles.pill}
      >
        {!!rating && <Icon icon="poolCardStar" />}
        <Text preset="subheadline-small" weight="bold">
          {rating ? rating.toFixed(1) : 'Not Rated'}
        </Text>
      </View>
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
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1],
    marginTop: -presets[3],
    marginBottom: presets[2],
    paddingVertical: presets[1],
    paddingHorizontal: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
  place: { textAlign: 'center' },
});
