import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupDayTimeSelection: PassSetupStepParams;
  }
}

export function PassSetupDayTimeSelectionScreen() {
  return <NotBuiltYet title="Pass days and times" />;
}
