import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    WaitlistConfirmationScreen: { listing: unknown };
  }
}

export function WaitlistConfirmationScreen() {
  return <NotBuiltYet title="Waitlist" />;
}
