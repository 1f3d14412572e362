/*
 * Draws a back button with a chevron pointing left, and gives it a spoken label, since the icon
 * has no words of its own.
 */
import { StyleSheet } from 'react-native';
import { BACK_LABEL, Button, LagunexSvg } from '@/components';

/** At the top left of a sheet's step. */
export const BackControl = ({ onPress, disabled }: { onPress(): void; disabled?: boolean }) => (
  <Button
    preset="shadowFab"
    aria-label={BACK_LABEL}
    disabled={disabled}
    onPress={onPress}
    style={styles.control}
  >
    <LagunexSvg icon="ChevronLeft" />
  </Button>
);

const styles = StyleSheet.create({ control: { alignSelf: 'flex-start' } });
