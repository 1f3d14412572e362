import { DefaultTheme, NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { colors } from 'korvane';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { useApolloClient } from '@/core/graphql/hooks';
import { handleBackPress } from '@/core/navigation/handleBackPress';
import { onStackChange } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';
import { useClearAppBadge } from '@/core/session/useClearAppBadge';
import { useAppStore } from '@/core/stores/appStore';
import { backButton } from '@/platform/backButton';
import { FavoriteListInviteSheets } from '@/screens/App/favorites/sharing/FavoriteListInviteSheets';
import { BehindSheets } from './BehindSheets';
import { RootStack } from './RootStack';
import { runReadySequence } from './runReadySequence';
import { SheetHost } from './SheetHost';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.white } };

export function RootNavigator() {
  const client = useApolloClient();
  const run = useNavigationRun(client);
  useClearAppBadge();

  const reportedRoute = useRef('');
  const reportScreenView = (name: string) => {
    if (name === reportedRoute.current) return;
    reportedRoute.current = name;
    SegmentService.client?.screen(name);
  };

  return <Navigation key={run} client={client} onRouteChange={reportScreenView} />;
}

/**
 * Counts the times that navigation starts anew: with another region's client, and with another generation of
 * the host's screens while those are open. Everybody else stays where they are.
 */
function useNavigationRun(client: GraphQLClient) {
  const generation = useAppStore(({ onboardingV2, proTab }) => `${onboardingV2} ${proTab}`);
  const stays = useSyncExternalStore(onStackChange, () => whereabouts.view() !== 'host');
  const [last, setLast] = useState({ client, generation, run: 0 });

  if (client === last.client && generation === last.generation) return last.run;
  const run = client === last.client && stays ? last.run : last.run + 1;
  setLast({ client, generation, run });
  return run;
}

type NavigationProps = { client: GraphQLClient; onRouteChange(name: string): void };

function Navigation({ client, onRouteChange }: NavigationProps) {
  const navigation = useNavigationContainerRef<RootStackParamList>();

  useEffect(() => backButton.onPress(handleBackPress), []);

  const handleStateChange = () => {
    const route = navigation.getCurrentRoute();
    if (route) onRouteChange(route.name);
  };

  return (
    <NavigationContainer
      ref={navigation}
      theme={theme}
      documentTitle={{ enabled: false }}
      onReady={() => void runReadySequence(client, navigation)}
      onStateChange={handleStateChange}
    >
      <SheetHost>
        <BehindSheets>
          <RootStack />
        </BehindSheets>
        <FavoriteListInviteSheets />
      </SheetHost>
    </NavigationContainer>
  );
}
