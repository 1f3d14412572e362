/*
 * Draws an icon button that leaves its effect to the caller's flashPopable.
 */
import { colors, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components';

const SIZE = 20;

export function CheckoutCancellationPolicyInfo({ flashPopable }: { flashPopable(): void }) {
  return (
    <Touchable aria-label="About the cancellation policy" onPress={flashPopable} style={styles.target}>
      <LagunexSvg icon="AlertOutlined" width={SIZE} height={SIZE} color={colors['text-accent']} />
    </Touchable>
  );
}

/**
 * The margin comes to (20 - 44) / 2 = -12 on each side, so a target of 44 takes up just 20 in the
 * row.
 */
const TARGET = 44;

const styles = StyleSheet.create({
  // The target reaches beyond the icon without making its row higher.
  target: {
    width: TARGET,
    height: TARGET,
    margin: (SIZE - TARGET) / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
