import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupPriceSelection: PassSetupStepParams;
  }
}

export function PassSetupPriceSelectionScreen() {
  return <NotBuiltYet title="Pass price" />;
}
