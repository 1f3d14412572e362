/*
 * Draws a round back button that reports its press to the caller, with a spoken label since it
 * shows just an icon.
 */
import { colors } from 'korvane';
import { StyleSheet } from 'react-native';
import { Button, StrokeGlyphIcon } from '@/components';

/** At the top left of a sheet's step. */
export const BackControl = ({ onPress, disabled }: { onPress(): void; disabled?: boolean }) => (
  <Button
    preset="shadowFab"
    aria-label="Go back"
    disabled={disabled}
    onPress={onPress}
    style={styles.control}
  >
    <StrokeGlyphIcon name="chevron-left" size={18} color={colors['text-primary']} />
  </Button>
);

/**
 * Keeps the button from stretching across the column.
 */
const styles = StyleSheet.create({ control: { alignSelf: 'flex-start' } });
