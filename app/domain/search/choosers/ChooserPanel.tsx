/*
 * Draws the frame of a chooser: a close button, a heading and below them the children it is given.
 * It keeps no state, and the button only calls `onClose`, so the owner has to take the panel away.
 */
import { colors } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { OutlineGlyphIcon } from '@/components/icon/OutlineGlyphIcon';
import { Text } from '@/components/text/Text';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';

type Props = { title: string; onClose(): void; children: ReactNode };

export function ChooserPanel({ title, onClose, children }: Props) {
  // The button shows nothing but an icon, so its label is what a screen reader announces.
  return (
    <View style={styles.panel}>
      <Button preset="fab" accessibilityLabel="Close" onPress={onClose}>
        <OutlineGlyphIcon name="close" size={moderateScale(21)} color={colors['blackAlpha-45']} />
      </Button>
      <Text role="heading" preset="h2" weight="bold" text={title} style={styles.title} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    overflow: 'hidden',
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: verticalSpacing.medium,
  },
  title: { marginVertical: verticalSpacing.medium },
});
