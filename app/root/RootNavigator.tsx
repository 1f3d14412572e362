import { DefaultTheme, NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { colors } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { useApolloClient } from '@/core/graphql/hooks';
import { handleBackPress } from '@/core/navigation/handleBackPress';
import type { RootStackParamList } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/session/authStore';
import { useClearAppBadge } from '@/core/session/useClearAppBadge';
import { useAppStore } from '@/core/stores/appStore';
import { useUserStore } from '@/core/stores/userStore';
import { backButton } from '@/platform/backButton';
import { RootStack } from './RootStack';
import { runReadySequence } from './runReadySequence';
import { SheetHost } from './SheetHost';
import { useAppScreens } from './useAppScreens';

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
 * the host's screens. A visitor has no such screens and stays where they are, also after a
 * sign-in through the gate.
 */
function useNavigationRun(client: GraphQLClient) {
  const generation = useAppStore(({ onboardingV2, proTab }) => `${onboardingV2} ${proTab}`);
  const isSignedIn = useUserStore((state) => state.user !== null);
  const isInGuestView = useAppStore((state) => state.appView === 'guest');
  const cameThroughGate = useAuthStore((state) => state.afterInAppPrompt !== undefined);
  const stays = !isSignedIn || (cameThroughGate && isInGuestView);
  const [last, setLast] = useState({ client, generation, run: 0 });

  if (client === last.client && generation === last.generation) return last.run;
  const run = client === last.client && stays ? last.run : last.run + 1;
  setLast({ client, generation, run });
  return run;
}

type NavigationProps = { client: GraphQLClient; onRouteChange(name: string): void };

function Navigation({ client, onRouteChange }: NavigationProps) {
  const navigation = useNavigationContainerRef<RootStackParamList>();
  const { renderAppScreens, onUnhandledAction } = useAppScreens(navigation);

  useEffect(() => backButton.onPress(() => handleBackPress(navigation)), [navigation]);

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
      onUnhandledAction={onUnhandledAction}
    >
      <SheetHost>
        <RootStack renderAppScreens={renderAppScreens} />
      </SheetHost>
    </NavigationContainer>
  );
}
