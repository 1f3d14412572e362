/*
 * Puts a stack inside a screen of another stack and checks that closing the inner one's only step
 * takes just that screen out of the outer history, whether it is in front or covered.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { RootNavigation } from './RootNavigation';
import { stackDefaults } from './stackDefaults';

const Stack = createNativeStackNavigator();

const Step = ({ navigation }: { navigation: { goBack(): void } }) => (
  <Text onPress={navigation.goBack}>Close</Text>
);

const Flow = () => (
  <Stack.Navigator {...stackDefaults}>
    <Stack.Screen name="Step" component={Step} />
  </Stack.Navigator>
);

const names = () => RootNavigation.openRoutes().map(({ name }) => name);

test.each([[['Flow']], [['Flow', 'Chat']]])('the only step of a flow closes the flow: %j', async (open) => {
  await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="Home">{() => null}</Stack.Screen>
      <Stack.Screen name="Flow" component={Flow} />
      <Stack.Screen name="Chat">{() => null}</Stack.Screen>
    </Stack.Navigator>,
  );
  // The cast only satisfies the types; the name that is opened comes from the row.
  for (const name of open) await act(async () => RootNavigation.navigate(name as 'Invite'));
  expect(names()).toEqual(['Home', ...open]);

  // Under "Chat" the button counts as hidden, so the query must include such elements.
  const close = screen.getByText('Close', { includeHiddenElements: true });
  await act(async () => void fireEvent.press(close));
  // A second press on the same element, whose flow is already gone, must not close "Home" or
  // "Chat" as well.
  await act(async () => void fireEvent.press(close));
  expect(names()).toEqual(['Home', ...open.slice(1)]);
});
