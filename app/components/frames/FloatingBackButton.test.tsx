/*
 * Mounts the back button inside real stack and tab navigators and checks when it is offered and
 * where it leads. Each case starts from a ready-made list of routes instead of navigating there,
 * and a heading with the route's name tells which screen is in front.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { FloatingBackButton } from './FloatingBackButton';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();

const Empty = () => null;
const Waiting = ({ route }: { route: { name: string } }) => (
  <>
    <FloatingBackButton />
    <Text role="heading">{route.name}</Text>
  </>
);
const Tabs = () => (
  <Tab.Navigator initialRouteName="Chat" screenOptions={{ headerShown: false }}>
    <Tab.Screen name="Home" component={Empty} />
    <Tab.Screen name="Chat" component={Waiting} />
  </Tab.Navigator>
);

/**
 * The last name is the screen in front, as a stack state without an index opens on its last route.
 */
function renderStack(...names: string[]) {
  render(
    <NavigationContainer initialState={{ routes: names.map((name) => ({ name })) }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="SplashScreen" component={Empty} />
        <Stack.Screen name="Tabs" component={Tabs} />
        <Stack.Screen name="Photos" component={Waiting} />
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

// Each case fails a different condition: the first has nothing beneath it, the second only a route
// that `mayGoBack` refuses, and in the third the nearest navigator is a tab bar, where 'Chat'
// stands second but not on top of 'Home'.
test.each([
  ['alone', ['Photos']],
  ['over the empty first route', ['SplashScreen', 'Photos']],
  ['inside a tab', ['Photos', 'Tabs']],
])('offers no way back %s', (_, names) => {
  renderStack(...names);

  // Proves that the screen was drawn, so the missing button below is not due to an empty render.
  expect(screen.getByRole('heading')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Go back' })).not.toBeOnTheScreen();
});
