import { colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';
import { Check } from '@/components/icon/Check';

export type WaitlistOffer = { onAddToWaitlist(): void; successfullyAdded: boolean; loading: boolean };

type Props = WaitlistOffer & {
  /** Fills the button and writes the confirmation. Without it both are white, for a coloured card. */
  color?: string;
};

/** The button of a waitlist, and the confirmation that takes its place. */
export function NotifyButton({ onAddToWaitlist, successfullyAdded, loading, color }: Props) {
  if (successfullyAdded) {
    const ink = color ?? colors.white;
    return (
      <View style={styles.row}>
        <Text weight="bold" style={{ color: ink }}>
          {"You'll be notified! "}
        </Text>
        <Check aria-hidden color={ink} width={20} height={20} />
      </View>
    );
  }

  return (
    <Touchable
      aria-label="Notify me!"
      aria-busy={loading}
      onPress={onAddToWaitlist}
      style={[styles.row, styles.button, color ? { backgroundColor: color } : styles.outlined]}
    >
      {loading ? (
        <ActivityIndicator color={colors.white} />
      ) : (
        <Text preset="subheadline" weight="bold" color="white">
          Notify me!
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: MIN_TARGET },
  // Wider than its label, so that it holds still under the spinner.
  button: { minWidth: moderateScale(160), paddingHorizontal: presets[4], borderRadius: moderateScale(12) },
  outlined: { borderWidth: 1, borderColor: colors.white },
});
