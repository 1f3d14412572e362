/*
 * Stacks a close button over a bold title that screen readers announce as a heading; closing is
 * left wholly to the caller's `onClose`.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { horizontalSpacing } from '@/components/theme/spacing';
import { SheetCross } from './SheetCross';

/** The top of a tall sheet: a round close button above its title. */
export function SheetHeading({ title, onClose }: { title: string; onClose(): void }) {
  return (
    <View style={styles.heading}>
      <SheetCross onPress={onClose} />
      <Text role="heading" preset="h3" weight="bold" text={title} />
    </View>
  );
}

/**
 * `flex-start` keeps the button and title at their own width on the leading side, instead of
 * stretching them across.
 */
const styles = StyleSheet.create({
  heading: {
    alignItems: 'flex-start',
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[3],
  },
});
