import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupMaxGuestsSelection: PassSetupStepParams;
  }
}

export function PassSetupMaxGuestsSelectionScreen() {
  return <NotBuiltYet title="Guests per visit" />;
}
