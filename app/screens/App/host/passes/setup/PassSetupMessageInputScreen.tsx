import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupMessageInput: PassSetupStepParams;
  }
}

export function PassSetupMessageInputScreen() {
  return <NotBuiltYet title="Note to pass holders" />;
}
