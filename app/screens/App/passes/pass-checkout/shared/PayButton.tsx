/*
 * Runs `onPay` through the shared payment lock and shows dots until the lock is released.
 */
import { colors, presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { Button, DotsLoader, DoubleTapGuard } from '@/components';
import { payOnce, usePaymentLock } from '@/domain/payments/paymentLock';

type Props = { text: string; disabled: boolean; onPay(): Promise<unknown> };

/** Pays once, however often it is pressed. */
export function PayButton({ text, disabled, onPay }: Props) {
  // The state is the lock's and not the button's own, so a payment started elsewhere under the
  // same lock disables this button too. The label keeps its text for screen readers while the dots
  // replace it.
  const isPaying = usePaymentLock((state) => state.isPaying);
  return (
    <DoubleTapGuard>
      <Button
        preset="fullWidthPrimary"
        aria-label={text}
        aria-busy={isPaying}
        disabled={disabled || isPaying}
        onPress={() => void payOnce(onPay)}
        style={styles.button}
      >
        {isPaying ? <DotsLoader size={5} height={5} dotCount={3} dotColor={colors.white} /> : text}
      </Button>
    </DoubleTapGuard>
  );
}

const styles = StyleSheet.create({
  // Large type takes two lines.
  button: { minHeight: 56, paddingVertical: presets[2] },
});
