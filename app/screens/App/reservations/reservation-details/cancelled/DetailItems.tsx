/*
 * Draws titled texts in one shaded box with dividers between them, and shows nothing at all if no
 * item has a description. An item flagged with showUserCanRequestRefund also gets a paragraph
 * whose link calls onRequestRefund.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Divider, moderateScale } from '@/components';
import type { DetailItem } from './getReservationInfoDetails';

type Props = { items: readonly DetailItem[]; onRequestRefund?(): void };

/** Titled texts in one box. */
export function DetailItems({ items, onRequestRefund }: Props) {
  // A cancellation without a recorded reason can yield an item with an empty description; such a
  // title is not shown on its own.
  const told = items.filter(({ description }) => description);
  if (told.length === 0) return null;

  // The index counts only the items that are left, so the first one drawn has no divider above it
  // whichever items were dropped.
  return (
    <View style={styles.box}>
      {told.map(({ title, description, showUserCanRequestRefund }, index) => (
        <View key={title} style={styles.item}>
          {index > 0 && <Divider style={styles.divider} />}
          <Text preset="subheadline" weight="bold">
            {title}
          </Text>
          <Text preset="subheadline" color="secondary">
            {description}
          </Text>
          {showUserCanRequestRefund && (
            <Text preset="subheadline" color="secondary" style={styles.request}>
              You may request a refund from the Host up to 48 hours after the cancellation. Refunds are at the
              Host's sole discretion.{' '}
              <Text preset="subheadline" color="text-accent" role="link" onPress={onRequestRefund}>
                Click{' '}
                <Text preset="subheadline" weight="bold" color="text-accent">
                  here
                </Text>{' '}
                to proceed
              </Text>
            </Text>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The divider's margin leaves out presets[1] because the item's gap already adds it; together they
 * match the gap of the box.
 */
const styles = StyleSheet.create({
  box: {
    gap: presets[3],
    padding: presets[3],
    borderRadius: moderateScale(8),
    backgroundColor: colors['neutralLight-200'],
  },
  item: { gap: presets[1] },
  divider: { marginBottom: presets[3] - presets[1], backgroundColor: colors['neutralLight-400'] },
  request: { marginTop: presets[2] },
});
