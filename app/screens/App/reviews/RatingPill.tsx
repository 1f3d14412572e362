/*
 * Shows a rating with a star, or the given words where there is none; a rating is also labelled as
 * a single image for screen readers.
 */
import { colors, presets, radius, Text } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components';

type Props = {
  /**
   * Null, absent and 0 count as unrated. Otherwise one decimal is shown, so 4.56 reads 4.6.
   */
  rating?: number | null;
  /** What stands for no rating yet. */
  unrated: string;
  style?: StyleProp<ViewStyle>;
};

/** How others have rated the guest or the space under review. */
export const RatingPill = ({ rating, unrated, style }: Props) => (
  <View
    {...(rating
      ? { accessible: true, role: 'img', 'aria-label': `Rated ${rating.toFixed(1)} out of 5` }
      : {})}
    style={[styles.pill, style]}
  >
    {!!rating && <Icon icon="poolCardStar" />}
    <Text preset="subheadline-small" weight="bold">
      {rating ? rating.toFixed(1) : unrated}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1],
    paddingVertical: presets[1],
    paddingHorizontal: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
});
