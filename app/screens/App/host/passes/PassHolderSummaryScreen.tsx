import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { PassSetupParams } from './PassSetupStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassHolderSummary: PassSetupParams & { passHolder: unknown; totalPassHolderCount?: number };
  }
}

export function PassHolderSummaryScreen() {
  return <NotBuiltYet title="Pass holder" />;
}
