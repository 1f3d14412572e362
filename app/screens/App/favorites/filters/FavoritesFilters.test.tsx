/*
 * Drives the whole filters screen through its buttons and fields, and checks the store, the
 * queries sent, the events and the current route. Edits go to the store's selected values, each
 * change there starts a count, and only the main button turns the selection into `searchFilters`.
 * The store is shared by the tests, which set its starting values directly before they open the
 * screen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { Panels, useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { systemAlert } from '@/platform/systemAlert';
import { FavoritesFilters } from './FavoritesFilters';

const Stack = createNativeStackNavigator<RootStackParamList>();
const Nothing = () => null;
const operation = 'favCollectionCount';
/**
 * The owner, the collaborator and the name come back in the submission report as `alphaUserId`,
 * `betaUserIds` and `favoriteCollectionName`.
 */
const favoriteList = { id: 1, name: 'Sunny', owner_id: 1, is_owner: true, collaborators: [{ id: 8 }] };
const FORECAST = [
  { value: '84°F', icon: { name: 'sunny' } },
  { value: '71°F', icon: { name: 'rainy' } },
];

const store = () => useFindSpaceStore.getState();

async function open(defaultPanel: Panels) {
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="GuestView" component={Nothing} />
      <Stack.Screen name="FavoriteListFilters" component={FavoritesFilters} />
    </Stack.Navigator>,
    { as: 'guest' },
  );
  // The filters are pushed on top of GuestView, so going back has a screen to land on, and the
  // route name shows that the form was left.
  await act(async () => app.navigation.navigate('FavoriteListFilters', { favoriteList, defaultPanel }));
  return app;
}

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name));
/**
 * An enabled button is taken as the sign that the running count has ended, with or without a
 * number.
 */
const counted = () => waitFor(() => expect(button(/^Show/)).toBeEnabled());

beforeEach(() => {
  // At 14:40 the next full hour is 3:00 PM, on which the expected times below rest. The fake clock
  // moves on with real time, so waits and timeouts still end.
  jest.useFakeTimers({ now: new Date('2031-07-20T14:40'), advanceTimers: true });
  useFindSpaceStore.setState({ forecast: FORECAST });
});
afterEach(() => jest.useRealTimers());

test('a day leads to a time and that to the party; the button alone takes them over, and reports them', async () => {
  const track = watchEvents();
  const { navigation, sent } = await open(Panels.datePanel);
  expect(button('When would you like to book?')).toBeExpanded();
  await counted();

  press('Today');
  expect(button('What time works best?')).toBeExpanded();
  fireEvent.press(screen.getByRole('radio', { name: 'Specific time' }));
  expect(store().selectedTimes).toEqual({ startTime: '3:00 PM', endTime: '5:00 PM' });
  fireEvent(screen.getByRole('adjustable', { name: 'Time, Maximum' }), 'accessibilityAction', {
    nativeEvent: { actionName: 'decrement' },
  });
  press(/^Who/);
  press('Increase Pets');
  // The field is typed into but never blurred, so the 4 is still a pending edit when the button is
  // pressed.
  fireEvent(screen.getByLabelText('Adults (13+)'), 'focus');
  fireEvent.changeText(screen.getByLabelText('Adults (13+)'), '4');
  expect(store().searchFilters).toBeUndefined();

  await counted();
  // The count still went out with 2 adults, as the typed 4 had not reached the store. The press
  // flushes it, which is why the report and the applied filters say 4.
  expect(sent(operation).at(-1)?.variables).toMatchObject({
    ...{ id: 1, date: '2031-07-20', start: '3:00 PM', adults: 2, pets: 1 },
  });
  const show = button(/^Show/);
  // The second press hits a form that is already leaving and must do nothing; just one report is
  // expected.
  for (const _ of [1, 2]) fireEvent.press(show);
  expect(navigation.getCurrentRoute()?.name).toBe('GuestView');
  const reports = track.mock.calls.filter(([name]) => name === 'userSubmittedBookingDetailsToFL');
  expect(reports).toEqual([
    [
      'userSubmittedBookingDetailsToFL',
      {
        ...{ adultGuests: 4, childGuests: 0, infantCount: 0, petCount: 1, date: '2031-07-20' },
        ...{ startTime: 15, endTime: expect.any(Number), favoriteCollectionId: 1, isAlphaUserId: true },
        ...{ alphaUserId: 1, betaUserIds: [8], favoriteCollectionName: 'Sunny' },
      },
    ],
  ]);
  expect(store().searchFilters?.selectedGuests).toMatchObject({ adults: 4, pets: 1 });
  expect(store().searching).toBe(false);
});

test('only the latest count is shown, and a failed one leaves the button to be pressed', async () => {
  const { marketplace, navigation } = await open(Panels.guestsPanel);
  await counted();
  const all = store().count;
  expect(all).toBeGreaterThan(1);

  // Holds back the count for the next change only, so that the one after it can overtake it.
  marketplace.faults.stall({ operation, times: 1 });
  press('Increase Adults (13+)');
  expect(store().searching).toBe(true);
  fireEvent(screen.getByLabelText('Adults (13+)'), 'focus');
  fireEvent.changeText(screen.getByLabelText('Adults (13+)'), '98');
  fireEvent(screen.getByLabelText('Adults (13+)'), 'blur');
  // No listing takes 98 adults, so the newer count is 0 and can be told from the late one.
  await waitFor(() => expect(store().count).toBe(0));
  await act(async () => {
    marketplace.faults.clear();
    // Gives the held-back count time to answer. Its effect was cleaned up when the party changed,
    // so its number must be dropped.
    await new Promise((resolve) => setTimeout(resolve, 200));
  });
  expect(store().count).toBe(0);

  press('Clear');
  await waitFor(() => expect(store().count).toBe(all));
  // A failed count sets the number to undefined and still ends the search, so the button becomes
  // usable, here without a number in its label.
  marketplace.faults.fail({ operation, times: 1 });
  press('Increase Pets');
  await counted();
  press('Show listings');
  expect(navigation.getCurrentRoute()?.name).toBe('GuestView');
});

test('leaving while it counts ends the search, and takes nothing over', async () => {
  const { marketplace, navigation } = await open(Panels.guestsPanel);
  await counted();
  marketplace.faults.stall({ operation, times: 1 });
  press('Increase Pets');
  expect(store().searching).toBe(true);
  await act(async () => navigation.goBack());
  // The effect's cleanup ends the search although its query never answered. The extra pet stays in
  // the selection, but not in the applied filters.
  expect(store()).toMatchObject({ searching: false, selectedGuests: { pets: 1 } });
  expect(store().searchFilters).toBeUndefined();
});

test('without a forecast a near day can be chosen too, and is reported without weather', async () => {
  // The 23rd is neither of the two cards' days, so each press below changes the day.
  useFindSpaceStore.setState({ forecast: undefined, selectedDate: '2031-07-23' });
  const track = watchEvents();
  await open(Panels.datePanel);
  press('Today');
  // Choosing a day has opened the time panel, so the date panel must be opened again to reach its
  // cards.
  press(/^When/);
  press('Tomorrow');
  expect(store().selectedDate).toBe('2031-07-21');
  expect(track.mock.calls.filter(([name]) => name === 'userFindASpaceScreenEditWhen')).toEqual(
    [20, 21].map((day) => [
      'userFindASpaceScreenEditWhen',
      { date: expect.stringContaining(`2031-07-${day}`) },
    ]),
  );

  press(/^When/);
  press('Any day is fine');
  expect(store().selectedDate).toBeUndefined();
  expect(button('What time works best?')).toBeExpanded();
});

test('times that have passed give way to the next that are left of today; another day keeps those that were chosen', async () => {
  const times = { startTime: '9:00 AM', endTime: '11:00 AM' };
  useFindSpaceStore.setState({ selectedDate: '2031-07-20', selectedTimes: times });
  await open(Panels.datePanel);
  // 9:00 to 11:00 AM is over at 14:40, so opening the form moves the choice to the next two hours
  // that start on a full hour.
  expect(store().selectedTimes).toEqual({ startTime: '3:00 PM', endTime: '5:00 PM' });
  act(() => store().setSelectedTimes({ startTime: '6:00 PM', endTime: '8:00 PM' }));
  press('Tomorrow');
  expect(button(/^What time/)).toBeExpanded();
  // Checks that the new day leaves the 6:00 PM choice as it was.
  expect(store().selectedTimes.startTime).toBe('6:00 PM');

  press('Clear');
  expect(screen.getByRole('radio', { name: 'Anytime' })).toBeChecked();
});

test('a full party takes nobody else', async () => {
  const alert = jest.spyOn(systemAlert, 'show').mockImplementation(() => {});
  useFindSpaceStore.setState({ selectedGuests: { adults: 98, children: 1, pets: 1 } });
  await open(Panels.guestsPanel);
  for (const kind of ['Adults (13+)', 'Children (2-12)', 'Infants (< 2)', 'Pets']) {
    expect(button(`Increase ${kind}`)).toBeDisabled();
  }
  // Typing goes past the disabled buttons, so it is tried as well: leaving the field must raise
  // one alert and keep the infants unset.
  fireEvent(screen.getByLabelText('Infants (< 2)'), 'focus');
  fireEvent.changeText(screen.getByLabelText('Infants (< 2)'), '5');
  fireEvent(screen.getByLabelText('Infants (< 2)'), 'blur');
  expect(alert).toHaveBeenCalledTimes(1);
  expect(store().selectedGuests.infants).toBeUndefined();
});
