import type { ReactNode } from 'react';
import { isProduction } from '@/core/config';

export function LagunexDebugProvider({ children }: { children: ReactNode }) {
  // The bundler can read the first test, and leaves the tools out of a live build.
  if (process.env.EXPO_PUBLIC_LIVE !== 'true' && !isProduction) {
    const { DebugProvider }: typeof import('./DebugProvider') = require('./DebugProvider');
    return <DebugProvider>{children}</DebugProvider>;
  }
  return children;
}
