/*
 * Shows the current way to pay as one pressable row, with the payment and the press handler both
 * coming from usePaymentMethodSelection.
 */
import { colors, presets, radius, Touchable, Typography } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components';
import { PaymentMark } from './PaymentMark';
import { type PaymentChoice, usePaymentMethodSelection } from './usePaymentMethodSelection';

/**
 * The props are the PaymentChoice itself, handed on whole to the hook, so callers spread it and
 * add nothing.
 */
export function LagunexPremiumPaymentSection(choice: PaymentChoice) {
  const { payment, onPayWith } = usePaymentMethodSelection(choice);

  return (
    <Touchable onPress={onPayWith} style={styles.row}>
      <PaymentMark icon={payment.icon} />
      <Typography size="sm" weight="extrabold" color="gray-dark" style={styles.description}>
        {payment.description}
      </Typography>
      <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />
    </Touchable>
  );
}

/**
 * A minimum height, not a fixed one, lets a description that wraps make the row taller.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-100'],
  },
  description: { flex: 1 },
});
