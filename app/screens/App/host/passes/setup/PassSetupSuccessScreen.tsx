/*
 * Declares the success route, whose params go without `config`, and shows `NotBuiltYet` under the
 * sharing title.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupSuccess: Omit<PassSetupParams, 'config'>;
  }
}

export function PassSetupSuccessScreen() {
  return <NotBuiltYet title="Share your pass" />;
}
