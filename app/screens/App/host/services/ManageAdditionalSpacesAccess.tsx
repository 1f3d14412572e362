import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageAdditionalSpacesAccess: undefined;
  }
}

export function ManageAdditionalSpacesAccess() {
  return <NotBuiltYet title="Additional spaces" />;
}
