/*
 * Runs the price screen inside the app against a simulated marketplace, and checks what the host
 * reads as well as what the server holds. Each test opens the screen through openPrices, presses
 * buttons by their names and waits for the text that follows. Covered are a saved surge, a
 * refusal, a lost answer, clearing, and days with different prices.
 */
import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import type { CalendarRoutes } from '@/screens/App/host/calendar/CalendarRoutes';
import { calendarStore } from '@/screens/App/host/calendar/calendarStore';
import { listingById } from '../../../../../../sandbox/data/lookups';
import { PriceDetails } from './PriceDetails';

const Root = createNativeStackNavigator();
const Stack = createNativeStackNavigator<CalendarRoutes>();
/**
 * ManageDates is a bare text, there to be recognized when PriceDetails is left.
 */
const Steps = () => (
  <Stack.Navigator {...stackDefaults}>
    <Stack.Screen name="ManageDates">{() => <Text>Manage dates</Text>}</Stack.Screen>
    <Stack.Screen name="PriceDetails" component={PriceDetails} />
  </Stack.Navigator>
);
const days = ['2031-07-04', '2031-07-05'];
const refresh = jest.fn();
const lookAgain = jest.fn();
// Clears the recorded calls, so that each test counts its own; an answer set with
// mockResolvedValue isn't removed by this.
beforeEach(() => jest.clearAllMocks());

/**
 * The clock is set to 2 July 2031, so the selected days lie ahead. Fields in scheduleData replace
 * the defaults, which stand for days at the usual price.
 */
async function openPrices(scheduleData = {}) {
  const app = await renderWithApp(
    <Root.Navigator {...stackDefaults}>
      <Root.Screen name="CalendarScreen" component={Steps} />
    </Root.Navigator>,
    { as: 'host', now: () => new Date('2031-07-02T10:00-07:00') },
  );
  const data = {
    reservationCount: 0,
    blockCount: 0,
    priceModifier: 0,
    hasMixedPrices: false,
    ...scheduleData,
  };
  await act(async () => {
    // The days are selected before the screen is pushed, since it is left when none are.
    calendarStore.setState({ listing: { id: '1' } as never, selectedDays: days });
    app.navigation.dispatch(
      StackActions.push('PriceDetails', { scheduleData: data, schedules: [], refresh, lookAgain }),
    );
  });
  // A function, so that prices are read at the time of the call, after the save.
  return { ...app, prices: () => listingById(app.marketplace.world, 1).dayPrices };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a surge holds on the selected days once the server has taken it', async () => {
  const { prices } = await openPrices({ reservationCount: 2 });
  screen.getByText('Your default prices apply');
  // The picker begins with a discount, and the button with it.
  await screen.findByRole('button', { name: 'Apply Discount' });
  fireEvent.press(screen.getByRole('radio', { name: '30% surge' }));
  press('Apply Boost');

  await screen.findByText('Guests pay 30% more than your default prices.');
  // The text awaited above shows that the save is through; only then is the server's data
  // compared.
  expect(prices()).toEqual({ '2031-07-04': 30, '2031-07-05': 30 });
  expect(refresh).toHaveBeenCalledTimes(1);
});

test('a refused price is told, and not shown as if it held', async () => {
  const { marketplace } = await openPrices();
  const message = 'Days that are over cannot be changed.';
  // The server answers with an error here, unlike the lost answer further down, so its message can
  // be shown.
  marketplace.faults.fail({ operation: 'saveListingAvailabilityOverride', message });
  fireEvent.press(await screen.findByRole('button', { name: 'Apply Discount' }));

  await screen.findByText('Error saving discount/boost');
  screen.getByText(message);
  screen.getByText('Your default prices apply');
  expect(refresh).not.toHaveBeenCalled();
});

// Columns: the end of the test's name, the price found on the days afterwards, the sentence about
// it, and the alert. The button applies a 10% discount, so finding -10 means that it was saved and
// finding 20 that it wasn't.
test.each([
  [
    'holds, so it was saved',
    -10,
    'Guests pay at least 10% less than your default prices.',
    /^10% discount applied/,
  ],
  ['does not hold', 20, 'Guests pay 20% more than your default prices.', /^Error saving/],
])('a price without an answer is told as the days have it: it %s', async (_, priceModifier, price, word) => {
  const { marketplace } = await openPrices({});
  const found = { reservationCount: 0, blockCount: 0, hasMixedPrices: false };
  // Stands for the second look at the days, which decides the outcome when the save gets no
  // answer.
  lookAgain.mockResolvedValue({ ...found, priceModifier });
  marketplace.faults.lose({ operation: 'saveListingAvailabilityOverride' });
  fireEvent.press(await screen.findByRole('button', { name: 'Apply Discount' }));

  await screen.findByText(price);
  expect(screen.getByRole('alert')).toHaveTextContent(word);
});

test('a discount is cleared after a question', async () => {
  const { prices } = await openPrices({ priceModifier: -20 });
  press('Clear discount');
  await screen.findByText('Removing the discount resets your prices back to your default settings.');
  // The screen and the dialog both have a button of this name, so the search is narrowed to the
  // dialog.
  const dialog = within(screen.getByLabelText('Clear discount?'));
  fireEvent.press(dialog.getByRole('button', { name: 'Clear discount' }));

  await screen.findByText('Your default prices apply');
  // Clearing sets the days to 0 and doesn't remove their entries.
  expect(prices()).toEqual({ '2031-07-04': 0, '2031-07-05': 0 });
});

test('days with different prices name none of them, and are left once they are given up', async () => {
  await openPrices({ priceModifier: -20, hasMixedPrices: true });
  screen.getByText('These dates have different prices');
  // The -20 is passed in, yet must not be shown as the price of all days. queryByText gives null
  // where getByText would throw.
  expect(screen.queryByText(/20%/)).toBeNull();

  // Emptying the selection closes the screen, which uncovers ManageDates beneath it.
  act(() => calendarStore.getState().resetDays());
  await screen.findByText('Manage dates');
});
