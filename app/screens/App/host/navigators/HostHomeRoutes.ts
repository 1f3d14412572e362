import type { GuestTabRoute } from '@/screens/App/guest-tabs/GuestTabRoute';

export type HostHomeRoutes = {
  HostHomeScreen: undefined;
  ProfileScreen: GuestTabRoute['ProfileTab'];
};
