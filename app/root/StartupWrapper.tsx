import type { ReactNode } from 'react';
import { useAppStartup } from '@/core/startup/useAppStartup';

/** The gate: no screen mounts before the server's switches are in the app store. */
export function StartupWrapper({ children }: { children: ReactNode }) {
  return useAppStartup() ? children : null;
}
