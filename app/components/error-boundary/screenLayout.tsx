import type { ReactNode } from 'react';
import { CrashCatcher, reportCrash } from './CrashCatcher';
import { ScreenFallback } from './ScreenFallback';

type Props = { route: { params?: object }; children: ReactNode };

/** For the root stack and the tabs: a screen that crashes leaves the other tabs and the way back as they are. */
export const screenLayout = ({ route, children }: Props) => (
  <CrashCatcher
    onCatch={(crash) => reportCrash(crash, false)}
    fallback={(_, reset) => <ScreenFallback params={route.params} onRetry={reset} />}
  >
    {children}
  </CrashCatcher>
);
