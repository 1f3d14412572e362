/*
 * Parameters of the host's home routes: none for the home screen, and those of the guest's profile
 * tab for the profile.
 */
import type { GuestTabRoute } from '@/screens/App/navigation/GuestTabRoute';

export type HostHomeRoutes = {
  HostHomeScreen: undefined;
  ProfileScreen: GuestTabRoute['ProfileTab'];
};
