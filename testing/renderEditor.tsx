/*
 * Opens one editor screen for the demo host with "HostView" beneath it. The app is first drawn
 * without the editor, which leaves a moment to change the listing in the sandbox, and a reset of
 * the navigation then brings the editor up.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import type { RootStackParamList, RouteName, ScreenProps } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import type { Listing } from '../sandbox/data/Listing';
import { listingById } from '../sandbox/data/lookups';
import type { Marketplace } from '../sandbox/marketplace';
import type { SandboxOptions } from './connectToSandbox';
import { renderWithApp } from './renderWithApp';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Shows the name of its route, so a test can see that the editor has led there.
 */
const Elsewhere = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;

type Options = Pick<SandboxOptions, 'isTerse'> & {
  params?: object;
  /** Sets up the demo host's pool and its marketplace, before the editor asks for anything. */
  prepare?(listing: Listing, marketplace: Marketplace): void;
};

/** The demo host opens an editor of their pool. */
export async function renderEditor<Name extends RouteName>(
  name: Name,
  Editor: ComponentType<ScreenProps<Name>>,
  { params = { listingId: '1' }, prepare, isTerse }: Options = {},
) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Elsewhere} />
      <Stack.Screen name="ManagePoolPricingScreen" component={Elsewhere} />
      <Stack.Screen name={name} component={Editor} />
    </Stack.Navigator>,
    { as: 'host', isTerse },
  );
  // The sandbox's own object and no copy: what `prepare` changes is what the server answers with,
  // and a test can read saved changes from it. It is listing 1 even when `params` names another.
  const listing = listingById(app.marketplace.world, 1);
  prepare?.(listing, app.marketplace);
  // Sets both routes at once with the editor in front, at index 1, so that going back leads to
  // "HostView".
  await act(async () => app.navigation.reset({ index: 1, routes: [{ name: 'HostView' }, { name, params }] }));
  return { ...app, listing, routeName: () => app.navigation.getCurrentRoute()?.name };
}
