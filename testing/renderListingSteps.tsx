/*
 * Sets up the host's onboarding with only the steps under test as real screens.
 * `renderListingSteps` draws the app and turns the demo host's first listing into a half-finished
 * draft. `goTo` must follow, as it sets the flag for the flow, places the routes and restores the
 * onboarding from that draft.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList, RouteName } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { appStore } from '@/core/stores/appStore';
import { type Listing, ListingStatus } from '../sandbox/data/Listing';
import { demoUser, listingsOfHost } from '../sandbox/data/lookups';
import type { SandboxOptions } from './connectToSandbox';
import { renderWithApp } from './renderWithApp';

type Steps = { [Name in RouteName]?: ComponentType<never> };

type Options = Pick<SandboxOptions, 'isTerse'> & {
  /** What the listing has so far, where it differs from the demo host's first pool. */
  draft?: Partial<Listing>;
  /**
   * Takes effect in `goTo`, not when the app is drawn.
   */
  onboardingV2?: boolean;
};

const Stack = createNativeStackNavigator<RootStackParamList>();
const Elsewhere = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;

const ROUTES: RouteName[] = [
  'HostView',
  'ManageListingScreenV2',
  'Onboarding_V2_ListingType',
  ...Object.values(OnboardingScreenName).map((name) => `Onboarding_${name}` as const),
];

/** The demo host lists a space. The steps that a test doesn't bring only show the names of their routes. */
export async function renderListingSteps(
  steps: Steps,
  { draft, onboardingV2 = true, isTerse }: Options = {},
) {
  // Steps may name routes that are already in `ROUTES`. The set drops the repeats, as a navigator
  // refuses two screens of the same name.
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      {[...new Set([...ROUTES, ...(Object.keys(steps) as RouteName[])])].map((name) => (
        <Stack.Screen key={name} name={name} component={(steps[name] as ComponentType) ?? Elsewhere} />
      ))}
    </Stack.Navigator>,
    { as: 'host', isTerse },
  );
  const { world } = app.marketplace;
  const [listing] = listingsOfHost(world, demoUser(world, 'host').id);
  if (!listing) throw new Error('The demo host has no listing.');
  // The later source wins, so a `draft` with its own `type` or `onboardingPercent` replaces the
  // values given here.
  Object.assign(listing, { type: 'pool', status: ListingStatus.Waitlisted, onboardingPercent: 50 }, draft);

  return {
    ...app,
    listing,
    routeName: () => app.navigation.getCurrentRoute()?.name,
    /** Stands on the last of these routes, with the others beneath it. */
    goTo: (...names: RouteName[]) =>
      act(async () => {
        appStore.getState().setOnboardingV2(onboardingV2);
        // Needs at least one name. For two names the index is 1, so the second is in front and the
        // first is where going back leads.
        RootNavigation.reset({ index: names.length - 1, routes: names.map((name) => ({ name })) });
        // Reads the listing at the time of the call, so a change of its type between two calls of
        // `goTo` is taken up.
        onboardingStore.getState().restoreOnboarding(listing.id, listing.type, [], 'HostOnboardingFlow');
      }),
  };
}
