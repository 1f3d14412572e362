/*
 * Adds PassHolderSummary to the typed routes, so that opening it takes a pass holder besides the
 * set-up's parameters, and renders a placeholder.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { PassHolder } from '@/domain/passes/hostPassDocuments';
import type { PassSetupParams } from './PassSetupStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassHolderSummary: PassSetupParams & { passHolder: PassHolder; totalPassHolderCount?: number };
  }
}

export function PassHolderSummaryScreen() {
  return <NotBuiltYet title="Pass holder" />;
}
