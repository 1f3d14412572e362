/*
 * Types the host's home screens; the profile shares the guest tab's parameters.
 */
import type { GuestTabRoute } from './GuestTabRoute';

export type HostHomeRoutes = {
  HostHomeScreen: undefined;
  ProfileScreen: GuestTabRoute['ProfileTab'];
};
