/*
 * Renders everything that needs a GraphQL client, once the client for the chosen region exists.
 * The region from the locale store starts the creation, the settled result goes into state, and
 * the client then passes through the provider to the startup gate and the screens inside it. Until
 * there is a region and a client, nothing is rendered.
 */
import { init } from 'korvane';
import { useEffect, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ConnectionBanner } from '@/components/ConnectionBanner';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { GraphQLService } from '@/core/graphql/GraphQLService';
import { useLocaleStore } from '@/core/localization/localeStore';
import { ExperimentsAndPopups } from '@/core/popups/ExperimentsAndPopups';
import { AppUpdate } from '@/core/updates/AppUpdate';
import { AppUpdateAlert } from '@/core/updates/AppUpdateAlert';
import { StripeInitializer } from '@/domain/payments/StripeInitializer';
import { LagunexDebugProvider } from '@/screens/App/debug/LagunexDebugProvider';
import { RootNavigator } from './RootNavigator';
import { StartupWrapper } from './StartupWrapper';
import { UnsentMessages } from './UnsentMessages';
import { userInitializer } from './userInitializer';

export function ApplicationContainer() {
  const client = useRegionClient();
  if (!client) return null;

  return (
    <LagunexDebugProvider>
      <GraphQLProvider client={client}>
        <StartupWrapper>
          <AppUpdateAlert />
          <AppUpdate />
          <ConnectionBanner />
          {/* Measured anew, so that screens do not keep clear of a top edge that the banner has taken. */}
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
  // Keeps the former region's client until the next creation settles, so the screens are not taken
  // down in between.
  const [creation, setCreation] = useState<PromiseSettledResult<GraphQLClient>>();

  useEffect(() => {
    if (!region) return;
    // Belongs to one run of the effect. If the region changes from US to AU before the US client
    // is ready, the late US result is dropped.
    let isCurrent = true;
    // Without its fonts the app is plainer, not broken: `init` is waited for, but may fail.
    Promise.allSettled([init(), GraphQLService.createGraphQLClient({ region })]).then(([, created]) => {
      if (!isCurrent) return;
      // Comes before the state change, so it has the client before any screen renders with it.
      if (created.status === 'fulfilled') userInitializer(created.value);
      setCreation(created);
    });
    return () => {
      isCurrent = false;
    };
  }, [region]);

  // Thrown while rendering, because an error boundary does not catch what a promise rejects with.
  if (creation?.status === 'rejected') throw creation.reason;
  return creation?.value;
}
