/*
 * Maps route names to screens and renders them as one group of the stack.
 */
import type { RootStack } from '@/core/navigation/routes';
import { renderScreens, type ScreenTable } from '@/screens/App/navigation/renderScreens';

/**
 * Each module is required when its function is called, not when this table loads.
 */
export const fansMessagingScreens = {
  FansChooseAudience: () => require('./FansChooseAudience').FansChooseAudience,
  FansChoosePromoCode: () => require('./FansChoosePromoCode').FansChoosePromoCode,
  FansPromoMessage: () => require('./FansPromoMessage').FansPromoMessage,
} satisfies ScreenTable;

export function renderFansMessagingStack(Stack: RootStack) {
  return <Stack.Group>{renderScreens(Stack, fansMessagingScreens)}</Stack.Group>;
}
