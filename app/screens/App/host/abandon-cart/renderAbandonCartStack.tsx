/*
 * Registers the two abandoned cart screens as one group of the given root stack.
 */
import type { RootStack } from '@/core/navigation/routes';
import { renderScreens, type ScreenTable } from '@/screens/App/navigation/renderScreens';

/**
 * Each require sits in a function, so a screen's module is loaded only when that function is
 * called.
 */
export const abandonCartScreens = {
  AbandonCartIntro: () => require('./AbandonCartIntro').AbandonCartIntro,
  AbandonCartForm: () => require('./AbandonCartForm').AbandonCartForm,
} satisfies ScreenTable;

export function renderAbandonCartStack(Stack: RootStack) {
  return <Stack.Group>{renderScreens(Stack, abandonCartScreens)}</Stack.Group>;
}
