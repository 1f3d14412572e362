import { init } from 'korvane';
import { type ReactNode, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AlertHost } from '@/components/AlertHost';
import { ConnectionBanner } from '@/components/ConnectionBanner';
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary';
import { CustomToast } from '@/components/toast/CustomToast';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { GraphQLService } from '@/core/graphql/GraphQLService';
import { useLocaleStore } from '@/core/localization/localeStore';
import { ExperimentsAndPopups } from '@/core/popups/ExperimentsAndPopups';
import { usePusherConnection } from '@/core/realtime/usePusherConnection';
import { useAppStartup } from '@/core/startup/useAppStartup';
import { AppUpdate } from '@/core/updates/AppUpdate';
import { AppUpdateAlert } from '@/core/updates/AppUpdateAlert';
import { StripeInitializer } from '@/domain/payments/StripeInitializer';
import { LagunexDebugProvider } from '@/screens/App/debug/LagunexDebugProvider';
import { blurOnKeyboardHide } from './blurOnKeyboardHide';
import { keepOpeningLink } from './openingLink';
import { RootNavigator } from './RootNavigator';
import { RootProviders } from './RootProviders';
import { UnsentMessages } from './UnsentMessages';
import { userInitializer } from './userInitializer';

export function App() {
  // In the component, not once a process: a link can start a new activity in a process that lives on.
  useEffect(keepOpeningLink, []);
  useEffect(blurOnKeyboardHide, []);

  return (
    <ErrorBoundary>
      <RootProviders>
        <StatusBar barStyle="dark-content" />
        <ApplicationContainer />
        <CustomToast />
        <AlertHost />
        <PusherConnector />
      </RootProviders>
    </ErrorBoundary>
  );
}

function PusherConnector() {
  usePusherConnection();
  return null;
}

function ApplicationContainer() {
  const client = useRegionClient();
  if (!client) return null;

  return (
    <LagunexDebugProvider>
      <GraphQLProvider client={client}>
        <StartupWrapper>
          <AppUpdateAlert />
          <AppUpdate />
          <ConnectionBanner />
          {/* Measures again below the banner: where that covers the top edge, screens need not keep clear of it. */}
          <SafeAreaProvider>
            <RootNavigator />
          </SafeAreaProvider>
          <StripeInitializer />
          <ExperimentsAndPopups />
          <UnsentMessages />
        </StartupWrapper>
      </GraphQLProvider>
    </LagunexDebugProvider>
  );
}

function useRegionClient() {
  const region = useLocaleStore((state) => state.region);
  const [creation, setCreation] = useState<PromiseSettledResult<GraphQLClient>>();

  useEffect(() => {
    if (!region) return;
    let isCurrent = true;
    // Without its fonts the app is plainer, not broken: `init` is waited for, but may fail.
    Promise.allSettled([init(), GraphQLService.createGraphQLClient({ region })]).then(([, created]) => {
      if (!isCurrent) return;
      if (created.status === 'fulfilled') userInitializer(created.value);
      setCreation(created);
    });
    return () => {
      isCurrent = false;
    };
  }, [region]);

  if (creation?.status === 'rejected') throw creation.reason;
  return creation?.value;
}

/** The gate: no screen mounts before the server's switches are in the app store. */
function StartupWrapper({ children }: { children: ReactNode }) {
  return useAppStartup() ? children : null;
}
