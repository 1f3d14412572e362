/*
 * Declares the route on which the set-up flow finishes, with its params, and shows `NotBuiltYet`
 * under the confirming title.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupConfirmation: PassSetupParams & { isSummary?: boolean; totalPassHolderCount?: number };
  }
}

export function PassSetupConfirmationScreen() {
  return <NotBuiltYet title="Confirm your pass" />;
}
