import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    GuestVerification: undefined;
    VerificationGetStarted: { enteredFrom?: string } | undefined;
  }
}

export function GuestVerification() {
  return <NotBuiltYet title="Verify your identity" />;
}
