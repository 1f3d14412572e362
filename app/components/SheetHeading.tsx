/*
 * Lays out a close button with the title beneath it, both starting at the left edge. It keeps no
 * state and hides nothing itself: a press only calls `onClose`, and the caller has to close the
 * sheet.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from './button/Button';
import { OutlineGlyphIcon } from './icon/OutlineGlyphIcon';
import { Text } from './text/Text';
import { palette } from './theme/palette';
import { moderateScale } from './theme/scaling';
import { horizontalSpacing } from './theme/spacing';

/** The top of a tall sheet: a round close button above its title. */
export function SheetHeading({ title, onClose }: { title: string; onClose(): void }) {
  return (
    <View style={styles.heading}>
      <Button preset="fab" accessibilityLabel="Close" onPress={onClose}>
        <OutlineGlyphIcon name="close" size={moderateScale(25)} color={palette.navIcon} />
      </Button>
      <Text role="heading" preset="h3" weight="medium" text={title} />
    </View>
  );
}

/**
 * `flex-start` also keeps the button from being stretched across the sheet's width.
 */
const styles = StyleSheet.create({
  heading: {
    alignItems: 'flex-start',
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[3],
  },
});
