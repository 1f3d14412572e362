/*
 * Lists the host's membership screens and turns them into a group for a stack navigator. The table
 * maps each route name to a getter, and the function hands that table to renderScreens with the
 * caller's stack.
 */
import type { RootStack } from '@/core/navigation/routes';
import { renderScreens, type ScreenTable } from '@/screens/App/navigation/renderScreens';

/**
 * Each getter calls require only when it runs, so importing this table doesn't load the screens.
 * With satisfies, the table is checked against ScreenTable and still keeps its exact route names.
 */
export const hostMembershipsScreens = {
  MembershipSetup: () => require('./MembershipSetupScreen').MembershipSetupScreen,
  MembershipManagement: () => require('./MembershipManagementScreen').MembershipManagementScreen,
  MembershipMembers: () => require('./members/MembershipMembersScreen').MembershipMembersScreen,
  MembershipMemberSummary: () =>
    require('./members/MembershipMemberSummaryScreen').MembershipMemberSummaryScreen,
} satisfies ScreenTable;

/**
 * To be called as a plain function, not mounted as a component: a React Navigation navigator
 * accepts only screens, groups and fragments as its direct children.
 */
export function renderHostMembershipsNavigator(Stack: RootStack) {
  return <Stack.Group>{renderScreens(Stack, hostMembershipsScreens)}</Stack.Group>;
}
