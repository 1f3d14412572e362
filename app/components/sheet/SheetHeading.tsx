/*
 * Draws a close button with the sheet's title beneath it, and leaves the closing itself to
 * `onClose`.
 */
import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { OutlineGlyphIcon } from '@/components/icon/OutlineGlyphIcon';
import { Text } from '@/components/text/Text';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';

/** The top of a tall sheet: a round close button above its title. */
export function SheetHeading({ title, onClose }: { title: string; onClose(): void }) {
  // The button holds only an icon, so its label is what a screen reader has to announce.
  return (
    <View style={styles.heading}>
      <Button preset="fab" accessibilityLabel="Close" onPress={onClose}>
        <OutlineGlyphIcon name="close" size={moderateScale(22)} color={colors['text-primary']} />
      </Button>
      <Text role="heading" preset="h3" weight="bold" text={title} />
    </View>
  );
}

/**
 * Without `flex-start` a column stretches its children, and the button could spread across the
 * sheet.
 */
const styles = StyleSheet.create({
  heading: {
    alignItems: 'flex-start',
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[3],
  },
});
