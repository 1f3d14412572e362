import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary';
import { CustomToast } from '@/components/toast/CustomToast';
import { SearchAnalyticsContext } from '@/core/analytics/SearchAnalyticsContext';
import { ApplicationContainer } from './ApplicationContainer';

export function App() {
  return (
    <ErrorBoundary>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <ActionSheetProvider>
          <GestureHandlerRootView>
            <BottomSheetModalProvider>
              <SearchAnalyticsContext>
                <ApplicationContainer />
                <CustomToast />
              </SearchAnalyticsContext>
            </BottomSheetModalProvider>
          </GestureHandlerRootView>
        </ActionSheetProvider>
      </SafeAreaProvider>
    </ErrorBoundary>
  );
}
