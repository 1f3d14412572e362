import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    DeleteAccountConfirmationScreen: undefined;
  }
}

export function DeleteAccountConfirmationScreen() {
  return <NotBuiltYet title="Account deletion" />;
}
