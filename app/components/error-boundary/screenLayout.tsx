import type { ComponentProps, ReactNode } from 'react';
import { PlaceLayout } from '@/core/navigation/places';
import { CrashCatcher, reportCrash } from './CrashCatcher';
import { ScreenFallback } from './ScreenFallback';

type Props = { route: { params?: object }; children: ReactNode };

/** For tabs: a screen that crashes leaves the other tabs and the way back as they are. */
export const screenLayout = ({ route, children }: Props) => (
  <CrashCatcher
    onCatch={(crash) => reportCrash(crash, false)}
    fallback={(_, reset) => <ScreenFallback params={route.params} onRetry={reset} />}
  >
    {children}
  </CrashCatcher>
);

/** The same for the root stack, each of whose screens is a place of its own. */
export const rootScreenLayout = (props: ComponentProps<typeof PlaceLayout> & Props) => (
  <PlaceLayout {...props}>{screenLayout(props)}</PlaceLayout>
);
