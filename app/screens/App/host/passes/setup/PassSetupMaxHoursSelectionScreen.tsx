import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupMaxHoursSelection: PassSetupStepParams;
  }
}

export function PassSetupMaxHoursSelectionScreen() {
  return <NotBuiltYet title="Visit length" />;
}
