/*
 * Renders up to three short facts about a host, each an icon with a text, in a column or in a
 * wrapping row. A fact whose condition fails is left out, and with none left the component renders
 * nothing.
 */
import { colors, presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg, moderateScale } from '@/components';

const ICON_SIZE = moderateScale(16);

type Props = {
  isVerified?: boolean | null;
  isProHost?: boolean | null;
  reviewsCount?: number;
  /** Under one another, or side by side. */
  layout?: 'stacked' | 'inline';
  /** Fewer reviews are not mentioned. By default, even "0 reviews" is. */
  minReviewsToShow?: number;
};

/** What speaks for a host. */
export function ListingHostVerifications({
  isVerified,
  isProHost,
  reviewsCount = 0,
  layout = 'stacked',
  minReviewsToShow = 0,
}: Props) {
  // With the default minimum of 0, a count of 0 passes and reads "0 reviews". With a minimum of 5,
  // a count of 4 is left out and 5 is shown.
  const showsReviews = reviewsCount >= minReviewsToShow;
  // Without this, an empty view would remain and could still take up a gap in the parent's layout.
  if (!isVerified && !isProHost && !showsReviews) return null;

  // The values of `layout` are also the names of the two container styles, so they have to be
  // renamed together. `pluralize` puts the number first: "1 review", "3 reviews".
  return (
    <View style={styles[layout]}>
      {isVerified && <Fact icon="FullyVerified" text="Verified host" />}
      {showsReviews && <Fact icon="Rating" text={pluralize('review', reviewsCount, true)} />}
      {isProHost && <Fact icon="ProHostColor" text="Pro Host" />}
    </View>
  );
}

const Fact = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.fact}>
    <LagunexSvg icon={icon} width={ICON_SIZE} height={ICON_SIZE} color={colors['accent-500']} />
    <Text preset="subheadline" color="secondary" style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  stacked: { gap: presets[2] },
  inline: { flexDirection: 'row', flexWrap: 'wrap', columnGap: presets[3], rowGap: presets[1] },
  fact: { flexDirection: 'row', alignItems: 'center', gap: presets[1] + 2 },
  text: { flexShrink: 1 },
});
