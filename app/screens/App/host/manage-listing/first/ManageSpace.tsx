import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageSpaceScreen: undefined;
  }
}

export function ManageSpace() {
  return <NotBuiltYet title="Your space" />;
}
