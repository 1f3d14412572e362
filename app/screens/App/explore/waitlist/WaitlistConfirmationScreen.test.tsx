/*
 * Opens the confirmation with two kinds of listing and checks its words and both ways out of it.
 * The second route is a blank that gives the navigation somewhere to land.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { fireEvent, screen } from '@testing-library/react-native';
import { WaitlistConfirmationScreen } from './WaitlistConfirmationScreen';

const Stack = createNativeStackNavigator();
const Blank = () => null;

const EMAIL = "You'll receive an email confirming your booking if you've made it off the waitlist.";

// The first type belongs to a priced partnership with a lead of its own, so it also promises a
// refund. The second falls back to the plural of its arena, and leaves by the close button instead
// of the one in the footer.
test.each([
  [
    { id: '16', name: 'roofDeck' },
    'Sounds good!',
    `Sunset Sessions are first come, first serve. ${EMAIL} If declined you will receive a full refund.`,
  ],
  [{ id: '3', name: 'tennisCourt' }, 'Close', `Courts are first come, first serve. ${EMAIL}`],
])('a listing of the type %j is confirmed, and "%s" leads to Explore', async (listingType, button, text) => {
  const { navigation } = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen
        name="WaitlistConfirmationScreen"
        component={WaitlistConfirmationScreen}
        initialParams={{ listing: { title: 'High Noon', images: [], listingType } }}
      />
      <Stack.Screen name="GuestView" component={Blank} />
    </Stack.Navigator>,
  );

  // Waited for, because the lead and the refund depend on the partnerships.
  await screen.findByText(text);
  expect(screen.getByText("You've joined the High Noon waitlist")).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: button }));
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'GuestView', params: { screen: 'ExploreTab' } });
});
