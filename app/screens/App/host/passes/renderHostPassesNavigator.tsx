/*
 * Maps the route names of the host's pass screens to their components and turns that table into a
 * group for the app's stack. Each entry is a function around a require, so a screen's module is
 * not loaded by importing the table, only once its entry is called.
 */
import type { RootStack } from '@/core/navigation/routes';
import { renderScreens, type ScreenTable } from '@/screens/App/navigation/renderScreens';

/**
 * A key has to match its route name, and each function picks the named export out of the module.
 * The satisfies check tests the table's shape but keeps its exact keys in the type.
 */
export const hostPassesScreens = {
  PassSetup: () => require('./overview/PassSetupScreen').PassSetupScreen,
  PassSetupDayTimeSelection: () =>
    require('./setup/PassSetupDayTimeSelectionScreen').PassSetupDayTimeSelectionScreen,
  PassSetupMaxHoursSelection: () =>
    require('./setup/PassSetupMaxHoursSelectionScreen').PassSetupMaxHoursSelectionScreen,
  PassSetupMaxGuestsSelection: () =>
    require('./setup/PassSetupMaxGuestsSelectionScreen').PassSetupMaxGuestsSelectionScreen,
  PassSetupAmenitySelection: () =>
    require('./setup/PassSetupAmenitySelectionScreen').PassSetupAmenitySelectionScreen,
  PassSetupPriceSelection: () =>
    require('./setup/PassSetupPriceSelectionScreen').PassSetupPriceSelectionScreen,
  PassSetupMessageInput: () => require('./setup/PassSetupMessageInputScreen').PassSetupMessageInputScreen,
  PassSetupConfirmation: () =>
    require('./confirmation/PassSetupConfirmationScreen').PassSetupConfirmationScreen,
  PassSetupSuccess: () => require('./overview/PassSetupSuccessScreen').PassSetupSuccessScreen,
  PassSummary: () => require('./overview/PassSummaryScreen').PassSummaryScreen,
  PassHolderSummary: () => require('./holders/PassHolderSummaryScreen').PassHolderSummaryScreen,
} satisfies ScreenTable;

/**
 * Called as a function and not rendered as a component, because a React Navigation navigator
 * accepts only screens, groups and fragments as its direct children.
 */
export function renderHostPassesNavigator(Stack: RootStack) {
  return <Stack.Group>{renderScreens(Stack, hostPassesScreens)}</Stack.Group>;
}
