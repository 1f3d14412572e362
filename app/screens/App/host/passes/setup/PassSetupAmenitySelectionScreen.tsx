import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupAmenitySelection: PassSetupStepParams;
  }
}

export function PassSetupAmenitySelectionScreen() {
  return <NotBuiltYet title="Included amenities" />;
}
