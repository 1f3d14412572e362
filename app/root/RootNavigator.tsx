/*
 * Holds the app's root stack and decides when navigation starts from scratch. A run number serves
 * as the key of the navigation container: when it rises, React discards the whole tree and mounts
 * a new one, which begins at SplashScreen and goes through the ready sequence again. State changes
 * inside the container are passed up as route names, and the component above it, which outlives
 * such restarts, reports them to analytics.
 */
import { DefaultTheme, NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { colors } from 'korvane';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { rootScreenLayout } from '@/components/error-boundary/screenLayout';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { useApolloClient } from '@/core/graphql/hooks';
import { onStackChange, RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { whereabouts } from '@/core/navigation/whereabouts';
import { useClearAppBadge } from '@/core/session/useClearAppBadge';
import { useAppStore } from '@/core/stores/appStore';
import { backButton } from '@/platform/backButton';
import { IntroScreen } from '@/screens/App/auth/IntroScreen';
import { FavoriteListInviteSheets } from '@/screens/App/favorites/sharing/FavoriteListInviteSheets';
import { BehindSheets } from './BehindSheets';
import { renderCommonNavigator } from './renderCommonNavigator';
import { runReadySequence } from './runReadySequence';
import { SheetHost } from './SheetHost';

/**
 * Adds the one route that is defined here to the shared route types, so the stack accepts its
 * name.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SplashScreen: undefined;
  }
}

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.white } };

export function RootNavigator() {
  const client = useApolloClient();
  const run = useNavigationRun(client);
  useClearAppBadge();

  // Lives above the keyed container, so a restart does not make it forget the last report. State
  // changes that leave the route as it was, such as new parameters, are dropped by this
  // comparison.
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
  // One string for both flags, so a change of either gives a new value, such as "true true"
  // becoming "true false". A fresh object would differ at every store update.
  const generation = useAppStore(({ onboardingV2, proTab }) => `${onboardingV2} ${proTab}`);
  const stays = useSyncExternalStore(onStackChange, () => whereabouts.view() !== 'host');
  const [last, setLast] = useState({ client, generation, run: 0 });

  if (client === last.client && generation === last.generation) return last.run;
  // A new client always raises the run, say from 0 to 1. New flags raise it only while the host's
  // view is open; elsewhere it stays 0.
  const run = client === last.client && stays ? last.run : last.run + 1;
  // Setting state while rendering makes React render again at once. The new generation is stored
  // even if the run stays the same: this ends the loop at the check above, and opening the host's
  // view later causes no belated restart.
  setLast({ client, generation, run });
  return run;
}

type NavigationProps = { client: GraphQLClient; onRouteChange(name: string): void };

function Navigation({ client, onRouteChange }: NavigationProps) {
  const navigation = useNavigationContainerRef<RootStackParamList>();

  // What `onPress` returns becomes the clean-up of the effect, so it has to be the function that
  // stops listening.
  useEffect(() => backButton.onPress(handleBackPress), []);

  // Gives the innermost focused route, so a tab is reported by its own name, not by that of the
  // navigator around it.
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

/** The hardware back button. Always handled, so that it never closes the app. */
function handleBackPress(): true {
  // On a home view the press is swallowed without any effect.
  if (whereabouts.mayGoBack()) RootNavigation.goBack();
  return true;
}

const Stack = createNativeStackNavigator<RootStackParamList>();

/** For the screens that the app can start on: they are there when the launch screen lifts, and do not slide in. */
const firstScreenOptions = { animation: 'fade' } as const;

function RootStack() {
  // Both flags choose the component behind HostView, and `proTab` wins when both are on. The
  // `require` calls load a screen's code when it is first needed, not at the start.
  const onboardingV2 = useAppStore((state) => state.onboardingV2);
  const proTab = useAppStore((state) => state.proTab);

  return (
    <Stack.Navigator {...stackDefaults} screenLayout={rootScreenLayout}>
      <Stack.Screen name="SplashScreen" component={InitialScreen} />
      <Stack.Screen name="IntroScreen" getComponent={() => IntroScreen} options={firstScreenOptions} />
      <Stack.Screen
        name="ATTConsentScreen"
        getComponent={() => require('@/screens/App/consent/AttConsentScreen').AttConsentScreen}
      />
      <Stack.Screen
        name="WebViewComponent"
        getComponent={() => require('@/screens/App/web-view/WebViewComponent').WebViewComponent}
      />
      <Stack.Screen
        name="GuestView"
        getComponent={() => require('@/screens/App/guest-tabs/GuestNavigator').GuestNavigator}
        options={firstScreenOptions}
      />
      <Stack.Screen
        name="HostView"
        getComponent={
          proTab
            ? () => require('@/screens/App/host/navigators/HostNavigatorProTab').HostNavigatorProTab
            : onboardingV2
              ? () => require('@/screens/App/host/navigators/HostNavigatorV2').HostNavigatorV2
              : () => require('@/screens/App/host/navigators/HostNavigator').HostNavigator
        }
        options={firstScreenOptions}
      />
      <Stack.Screen
        name="Authentication"
        getComponent={() => require('@/screens/App/auth/AuthenticationScreen').AuthenticationScreen}
        options={{ presentation: 'modal' }}
      />
      {renderCommonNavigator(Stack)}
    </Stack.Navigator>
  );
}

/** Lies under the launch screen until the sign-in check has chosen a screen. */
const InitialScreen = () => null;
