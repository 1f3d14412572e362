import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    DeleteAccountScreen: undefined;
  }
}

export function DeleteAccountScreen() {
  return <NotBuiltYet title="Delete account" />;
}
