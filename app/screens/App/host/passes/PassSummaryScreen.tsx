/*
 * Adds the PassSummary route, whose parameters extend those of the pass set-up, and renders a
 * placeholder.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { PassSetupParams } from './PassSetupStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSummary: PassSetupParams & { showUpdateModal?: boolean };
  }
}

export function PassSummaryScreen() {
  return <NotBuiltYet title="Pass summary" />;
}
