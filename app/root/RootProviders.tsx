import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { SearchAnalyticsContext } from '@/core/analytics/SearchAnalyticsContext';
import { GestureRoot } from './GestureRoot';
import { SheetHost } from './SheetHost';

/** What every part of the app may count on from the first frame, before there is a client. */
export function RootProviders({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <GestureRoot>
        <SheetHost>
          <SearchAnalyticsContext>{children}</SearchAnalyticsContext>
        </SheetHost>
      </GestureRoot>
    </SafeAreaProvider>
  );
}
