/*
 * Reads the route registrations out of the element tree that renderCommonNavigator returns,
 * without mounting it, to check that each screen loads and that debug routes stay out of
 * production. Only the last test mounts a navigator and moves through it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen } from '@testing-library/react-native';
import { Children, isValidElement, type ReactNode } from 'react';
import type { RootStackParamList } from '@/core/navigation/routes';
import { renderCommonNavigator } from './renderCommonNavigator';

const Stack = createNativeStackNavigator<RootStackParamList>();
const Empty = () => null;

type Registration = { name: string; getComponent: () => unknown };

/**
 * Looks through fragments down to the Stack.Screen elements. Children.toArray drops false and
 * null, so a group that is switched off adds nothing. A component that renders screens inside
 * itself would not be looked into.
 */
function registrationsIn(node: ReactNode): Registration[] {
  return Children.toArray(node)
    .filter((child) => isValidElement<Registration & { children?: ReactNode }>(child))
    .flatMap(({ type, props }) => (type === Stack.Screen ? [props] : registrationsIn(props.children)));
}

const registrations = () => registrationsIn(renderCommonNavigator(Stack));

const RootStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="SplashScreen" component={Empty} />
    {renderCommonNavigator(Stack)}
  </Stack.Navigator>
);

afterEach(() => jest.restoreAllMocks());

test('every route loads its screen', () => {
  for (const { name, getComponent } of registrations())
    expect({ name, Screen: getComponent() }).toEqual({ name, Screen: expect.anything() });
}, 120_000);

test.each(['LagunexDebug', 'Gallery'])('a production build has no %s', (route) => {
  const names = () => registrations().map(({ name }) => name);
  // Shows that the route is there at first, so its absence below is due to the flag.
  expect(names()).toContain(route);

  jest.replaceProperty(require('@/core/config'), 'isProduction', true);
  expect(names()).not.toContain(route);
});

test("a host's availability tip opens the listing's settings for editing", async () => {
  const app = await renderWithApp(<RootStack />, { as: 'host' });
  await act(async () => app.navigation.navigate('ManagePoolAvailabilityScreen', { listingId: '1' }));

  await screen.findByText('Availability');
  // Only listingId was passed; isEditing comes from the route's initial params.
  expect(app.navigation.getCurrentRoute()?.params).toMatchObject({ listingId: '1', isEditing: true });
});
