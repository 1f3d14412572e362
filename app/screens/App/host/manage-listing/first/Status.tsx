/*
 * Draws a white pill with a dot and a status text, both in one colour. The number from the caller
 * goes straight to `getUserFriendlyListingStatus`, which settles the words and the colour, so
 * nothing here decides on a status.
 */
import { colors, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale, verticalSpacing } from '@/components';
import { getUserFriendlyListingStatus } from '@/domain/listings/getUserFriendlyListingStatus';

/** Whether guests can book the listing, as a pill on its picture. */
export function Status({ status }: { status: number | null | undefined }) {
  const { status: label, color } = getUserFriendlyListingStatus(status);
  // Without a colour, the expression gives `false`, which a style skips, so the text keeps its
  // preset's colour.
  return (
    <View style={styles.pill}>
      <Text preset="subheadline" weight="bold" style={!!color && { color }}>
        {`● ${label}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: horizontalSpacing.small,
    paddingVertical: verticalSpacing.tiny / 2,
    borderRadius: moderateScale(6),
    backgroundColor: colors.white,
  },
});
