/*
 * A full-width button with a label that turns into moving dots while it loads, guarded against
 * double taps.
 */
import { presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { DotsLoader, DoubleTapGuard, moderateScale, palette } from '@/components';

type Props = { label: string; loading: boolean; disabled: boolean; onPress(): void };

/**
 * Loading blocks presses just as `disabled` does, but the button is dimmed only if it is disabled
 * and not loading. The label is also given as `aria-label`, so the button keeps its name while the
 * dots replace the text.
 */
export const CommitButton = ({ label, loading, disabled, onPress }: Props) => (
  <DoubleTapGuard>
    <Touchable
      aria-label={label}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={onPress}
      style={[styles.button, disabled && !loading && styles.disabled]}
    >
      {loading ? (
        <DotsLoader size={5} dotColor={palette.white} />
      ) : (
        <Text weight="bold" color="white" style={styles.label}>
          {label}
        </Text>
      )}
    </Touchable>
  </DoubleTapGuard>
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: moderateScale(50),
    paddingVertical: presets[2],
    paddingHorizontal: presets[4],
    borderRadius: radius.full,
    backgroundColor: palette.ctaBlue,
  },
  disabled: { opacity: 0.5 },
  label: { textAlign: 'center' },
});
