/*
 * Adds the pass management screen to a stack as a group; its module loads only once its getter
 * runs.
 */
import type { RootStack } from '@/core/navigation/routes';
import { renderScreens, type ScreenTable } from '@/screens/App/navigation/renderScreens';

export const guestPassesScreens = {
  ManagePasses: () => require('./ManagePassesScreen').ManagePassesScreen,
} satisfies ScreenTable;

export function renderGuestPassesNavigator(Stack: RootStack) {
  return <Stack.Group>{renderScreens(Stack, guestPassesScreens)}</Stack.Group>;
}
