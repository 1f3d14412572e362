/*
 * Declares the `AllSet` route, without params, and renders its placeholder page.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    AllSet: undefined;
  }
}

export function OnboardingAllSet() {
  return <NotBuiltYet title="All set" />;
}
