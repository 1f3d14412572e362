/*
 * Checks which ways out the unfinished screen offers, depending on what lies beneath it. The first
 * tests use a bare stack that starts with a ready history. The last one goes through the app's
 * test wrapper, signed in as a host, because it follows the way out to another route.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { render, screen, userEvent } from '@testing-library/react-native';
import { NotBuiltYet } from './NotBuiltYet';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();

const Empty = () => null;
const Photos = () => <NotBuiltYet title="Photos" />;
const Chat = () => <NotBuiltYet title="Chat" />;
/**
 * Chat opens first although Home stands before it. Tabs by default go back to their first route,
 * so there is somewhere to go, and the screen must still show no back button.
 */
const Tabs = () => (
  <Tab.Navigator initialRouteName="Chat" screenOptions={{ headerShown: false }}>
    <Tab.Screen name="Home" component={Empty} />
    <Tab.Screen name="Chat" component={Chat} />
  </Tab.Navigator>
);

/**
 * The names are the stack's routes from bottom to top, and the last is on screen: 'Tabs', 'Photos'
 * starts on Photos with the tabs beneath.
 */
function renderStack(...names: string[]) {
  render(
    <NavigationContainer initialState={{ routes: names.map((name) => ({ name })) }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="SplashScreen" component={Empty} />
        <Stack.Screen name="Tabs" component={Tabs} />
        <Stack.Screen name="Photos" component={Photos} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

test('leads back to the screen behind it', async () => {
  renderStack('Tabs', 'Photos');
  await userEvent.press(screen.getByRole('button', { name: 'Go back' }));

  expect(screen.getByRole('heading', { name: 'Chat' })).toBeOnTheScreen();
  expect(screen.queryByText('Photos')).not.toBeOnTheScreen();
});

test.each([
  ['alone', ['Photos']],
  ['over the empty first route', ['SplashScreen', 'Photos']],
  ['inside a tab', ['Photos', 'Tabs']],
])('offers no way back %s', (_, names) => {
  renderStack(...names);

  // Finding the text first shows that the screen was drawn, so a missing button means something.
  expect(screen.getByText('This screen is not built yet.')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Go back' })).not.toBeOnTheScreen();
});

test('a step of a resumed listing, with nothing beneath, leads out to the host’s tabs', async () => {
  const { navigation } = await renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Onboarding_Photos" component={Photos} />
      <Stack.Screen name="HostView" component={Empty} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  await userEvent.press(screen.getByRole('button', { name: 'Finish later' }));
  // An array must match in length too, so this also proves that the step is gone and not merely
  // covered.
  expect(navigation.getRootState()?.routes).toMatchObject([{ name: 'HostView' }]);
});
