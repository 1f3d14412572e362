/*
 * Opens another screen over a settings form whose save is still on its way, lets that save
 * succeed, and comes back to save another time. The form has to take the second change and then
 * leave for the screen below it, with two saves sent in all.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { SpaceSettingDynamicFormForNavigation } from '@/screens/App/host/settings/SpaceSettingDynamicFormForNavigation';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Draws nothing, so the radios and buttons that the test finds belong to the form.
 */
const Elsewhere = () => null;

test('a form over which a link opens while it is saved can be changed and saved again afterwards', async () => {
  const { navigation, marketplace, sent } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Elsewhere} />
      <Stack.Screen name="DynamicForm" component={SpaceSettingDynamicFormForNavigation} />
      <Stack.Screen name="ConversationScreen" component={Elsewhere} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  await act(async () => navigation.navigate('DynamicForm', { screen: 'privacy', listingId: '1' }));
  fireEvent.press(await screen.findByRole('radio', { name: /Nobody can see in/ }));

  // Holds the answer back until the other screen covers the form.
  marketplace.faults.stall({ operation: 'updateListingProperties' });
  fireEvent.press(screen.getByRole('button', { name: 'Save privacy setting' }));
  await act(async () => navigation.navigate('ConversationScreen', {} as never));
  marketplace.faults.clear();
  // The toast follows a successful save, so from here on the first one is known to have gone
  // through.
  await screen.findByText('Successfully saved');
  await act(async () => navigation.goBack());

  const choices = await screen.findAllByRole('radio');
  // The cast holds because `findAllByRole` rejects when it finds no radio.
  fireEvent.press(choices.at(-1) as (typeof choices)[number]);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save privacy setting' })).toBeEnabled());
  fireEvent.press(screen.getByRole('button', { name: 'Save privacy setting' }));
  // Leaving is the last step of a save, so the requests can be counted once the route has changed.
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('HostView'));
  expect(sent('updateListingProperties')).toHaveLength(2);
});
