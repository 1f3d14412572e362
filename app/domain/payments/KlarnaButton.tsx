/*
 * Draws the button that confirms a payment with Klarna. While loading it can't be pressed and
 * shows dots in place of its words. Its label for screen readers is fixed, so it keeps its name
 * even then.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { DotsLoader, LagunexSvg, moderateScale } from '@/components';

type Props = {
  loading?: boolean;
  /** Pale, but still to be pressed. */
  isDimmed?: boolean;
  onPress(): void;
};

export function KlarnaButton({ loading = false, isDimmed, onPress }: Props) {
  // Loading and dimming look equally pale, but only loading disables the button. A press on a
  // dimmed one still reaches `onPress`, so the caller has to deal with it there.
  return (
    <Touchable
      aria-label="Confirm and pay with Klarna"
      aria-busy={loading}
      disabled={loading}
      onPress={onPress}
      style={[styles.button, (loading || isDimmed) && styles.pale]}
    >
      {loading ? (
        <DotsLoader size={8} dotCount={5} dotColor={colors.white} />
      ) : (
        <>
          <Text weight="bold" color="white">
            Confirm and pay with
          </Text>
          <LagunexSvg icon="KlarnaWhite" />
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    minHeight: moderateScale(50),
    borderRadius: moderateScale(8),
    backgroundColor: colors['neutralLight-950'],
  },
  pale: { opacity: 0.5 },
});
