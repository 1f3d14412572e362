/*
 * Registers a route whose parameters can be left out one by one or altogether, and draws
 * `NotBuiltYet` there.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    GeneralSettings:
      | {
          poolId?: string | number;
          forwardScreen?: string;
          onNavigateBack?: () => void;
          enteredFrom?: string;
        }
      | undefined;
  }
}

export function GeneralSettings() {
  return <NotBuiltYet title="Days and hours" />;
}
