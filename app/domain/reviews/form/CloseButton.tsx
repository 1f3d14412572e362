/*
 * Draws a close button at the start of its column and calls `onClose` without arguments, so the
 * press event never reaches a handler that takes an optional parameter.
 */
import { StyleSheet, View } from 'react-native';
import { HeaderButton } from '@/components/frames/HeaderButton';
import { NavGlyph } from '@/components/frames/header-scaffold/NavGlyph';

/** The cross that closes a review, written or not. */
export const CloseButton = ({ onClose }: { onClose(): void }) => (
  <View style={styles.place}>
    <HeaderButton aria-label="Close" hitSlop={5} onPress={() => onClose()}>
      <NavGlyph name="close" />
    </HeaderButton>
  </View>
);

const styles = StyleSheet.create({
  place: { alignSelf: 'flex-start' },
});
