/*
 * Registers the refund screens as one group of the root stack, each required only when its entry
 * in the table is called.
 */
import type { RootStack } from '@/core/navigation/routes';
import { renderScreens, type ScreenTable } from '@/screens/App/navigation/renderScreens';

export const refundScreens = {
  InitiateRefund: () => require('./InitiateRefund').InitiateRefund,
  SelectRefundReason: () => require('./RefundReasons').RefundReasons,
  RefundDetails: () => require('./RefundDetails').RefundDetails,
} satisfies ScreenTable;

export function renderRefundStack(Stack: RootStack) {
  return <Stack.Group>{renderScreens(Stack, refundScreens)}</Stack.Group>;
}
