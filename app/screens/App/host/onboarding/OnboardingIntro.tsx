/*
 * Declares the intro's route, with an optional `omitPending` flag, and renders a placeholder page.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    OnboardingIntro: { omitPending?: boolean } | undefined;
  }
}

export function OnboardingIntro() {
  return <NotBuiltYet title="List your space" />;
}
