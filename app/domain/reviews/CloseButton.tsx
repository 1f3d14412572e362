/*
 * Wraps an "x" glyph in the shared header button and disc, held to the left edge by its own style.
 * The press event is dropped, so onClose is called without arguments.
 */
import { StyleSheet, View } from 'react-native';
import { moderateScale, StrokeGlyphIcon } from '@/components';
import { HeaderButton } from '@/components/frames/HeaderButton';
import { HeaderDisc } from '@/components/frames/HeaderDisc';

const SIZE = 35;

/** Leaves a review. */
export const CloseButton = ({ onClose }: { onClose(): void }) => (
  <View style={styles.place}>
    <HeaderButton aria-label="Close" hitSlop={5} onPress={() => onClose()}>
      <HeaderDisc size={SIZE}>
        <StrokeGlyphIcon name="x" size={moderateScale(20)} />
      </HeaderDisc>
    </HeaderButton>
  </View>
);

const styles = StyleSheet.create({
  place: { alignSelf: 'flex-start' },
});
