import type { ReactNode } from 'react';
import { appStore } from '@/core/stores/appStore';
import { CrashCatcher, reportCrash } from './CrashCatcher';
import { ErrorFallback } from './ErrorFallback';

/** Around the whole app, for what no screen's own boundary has caught. */
export const ErrorBoundary = ({ children }: { children: ReactNode }) => (
  <CrashCatcher
    onCatch={(crash) => reportCrash(crash, true)}
    fallback={(crash, reset) => {
      if (!appStore.getState().errorBoundaryActive) throw crash.error;
      return <ErrorFallback {...crash} onReset={reset} />;
    }}
  >
    {children}
  </CrashCatcher>
);
