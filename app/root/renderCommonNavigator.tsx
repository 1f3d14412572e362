/*
 * Registers the routes that open above the tabs, and proves at compile time that no declared route
 * has been forgotten. The screens come from two maps, from the render functions of single
 * features, and from a few entries written out here. The type half takes the keys of the same
 * maps, which the features export for it, and subtracts them from the declared route names;
 * anything left over is a type error.
 */
import { isProduction } from '@/core/config';
import type { RootStack, RouteName } from '@/core/navigation/routes';
import {
  type abandonCartScreens,
  renderAbandonCartStack,
} from '@/screens/App/host/abandon-cart/renderAbandonCartStack';
import {
  type fansMessagingScreens,
  renderFansMessagingStack,
} from '@/screens/App/host/fans-messaging/renderFansMessagingStack';
import {
  type hostMembershipsScreens,
  renderHostMembershipsNavigator,
} from '@/screens/App/host/memberships/renderHostMembershipsNavigator';
import {
  type onboardingScreens,
  renderOnboardingStack,
} from '@/screens/App/host/onboarding/renderOnboardingStack';
import {
  type onboardingV2Screens,
  renderOnboardingStackV2,
} from '@/screens/App/host/onboarding-v2/renderOnboardingStackV2';
import {
  type hostPassesScreens,
  renderHostPassesNavigator,
} from '@/screens/App/host/passes/renderHostPassesNavigator';
import { renderScreens } from '@/screens/App/navigation/renderScreens';
import {
  type guestPassesScreens,
  renderGuestPassesNavigator,
} from '@/screens/App/passes/guest-passes/renderGuestPassesNavigator';
import { type refundScreens, renderRefundStack } from '@/screens/App/refunds/renderRefundStack';
import { guestScreens } from './guestScreens';
import { hostScreens } from './hostScreens';

/** Every route that opens on top of the tabs. A screen's file loads when its route is first opened. */
export function renderCommonNavigator(Stack: RootStack) {
  // ManagePoolAvailabilityScreen is a second name for the AvailabilitySettings screen. Initial
  // params lie beneath those of the call, so navigating with { listingId: '1' } arrives with
  // isEditing: true as well. For the debug routes, isProduction is read on each call and hides
  // them even where the build has kept them.
  return (
    <>
      {renderScreens(Stack, guestScreens)}
      {renderScreens(Stack, hostScreens)}
      <Stack.Screen
        name="ManagePoolAvailabilityScreen"
        getComponent={hostScreens.AvailabilitySettings}
        initialParams={{ isEditing: true }}
      />
      {/* The bundler can read the first test, and leaves the screens out of a live build. */}
      {process.env.EXPO_PUBLIC_LIVE !== 'true' && !isProduction && (
        <>
          <Stack.Screen
            name="LagunexDebug"
            getComponent={() => require('@/screens/App/debug/LagunexDebug').LagunexDebug}
          />
          <Stack.Screen
            name="Gallery"
            getComponent={() => require('@/screens/App/debug/gallery/GalleryScreen').GalleryScreen}
          />
          <Stack.Screen
            name="GallerySettingsStep"
            getComponent={() => require('@/screens/App/debug/gallery/SettingsStep').SettingsStep}
          />
        </>
      )}
      {renderAbandonCartStack(Stack)}
      {renderFansMessagingStack(Stack)}
      {renderGuestPassesNavigator(Stack)}
      {renderHostMembershipsNavigator(Stack)}
      {renderHostPassesNavigator(Stack)}
      {renderRefundStack(Stack)}
      {renderOnboardingStack(Stack)}
      {renderOnboardingStackV2(Stack)}
    </>
  );
}

/**
 * These are not registered by renderCommonNavigator, so they are named by hand. The compiler takes
 * the names on trust: one whose screen is removed must be removed here too.
 */
type RootRoute =
  | 'SplashScreen'
  | 'ATTConsentScreen'
  | 'IntroScreen'
  | 'GuestView'
  | 'HostView'
  | 'Authentication'
  | 'WebViewComponent';

/**
 * A screen added to one of the maps counts by itself, while one written out in the function above
 * needs its name here.
 */
type Registered =
  | RootRoute
  | 'ManagePoolAvailabilityScreen'
  | 'LagunexDebug'
  | 'Gallery'
  | 'GallerySettingsStep'
  | keyof typeof guestScreens
  | keyof typeof hostScreens
  | keyof typeof abandonCartScreens
  | keyof typeof fansMessagingScreens
  | keyof typeof guestPassesScreens
  | keyof typeof hostMembershipsScreens
  | keyof typeof hostPassesScreens
  | keyof typeof refundScreens
  | keyof typeof onboardingScreens
  | keyof typeof onboardingV2Screens;

/**
 * Takes nothing but never. If Exclude leaves 'SomeRoute' over, that name does not extend never,
 * and the error shows it.
 */
type None<Names extends never> = Names;

/** Fails the type check, with the route's name, when a screen declares a route that nothing registers. */
export type UnregisteredRoutes = None<Exclude<RouteName, Registered>>;
