/*
 * Checks the sheet as a plain chooser, inside a real native stack, so that a pressed row can be
 * followed to the route it opens. `Overview` passes no listing, which is what turns the rows from
 * ticks into links.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { View } from 'react-native';
import type { SheetHandle } from '@/components';
import { ManageCollectionsSheet } from './ManageCollectionsSheet';

const Stack = createNativeStackNavigator();
/**
 * Shared between `Overview`, which hands it to the sheet, and the test, which presents the sheet
 * through it.
 */
const sheet = createRef<SheetHandle>();
const Overview = () => <ManageCollectionsSheet forwardRef={sheet} onCreate={() => {}} />;
const Details = () => <View />;

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('without a listing, a row closes the sheet and opens its list', async () => {
  const { navigation } = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="FavoritesList" component={Overview} />
      <Stack.Screen name="FavoriteListDetails" component={Details} />
    </Stack.Navigator>,
    { as: 'guest' },
  );
  act(() => sheet.current?.present());
  await settleSheets();
  expect(screen.getByText('Your lists')).toBeOnTheScreen();
  // There is nothing to save without a listing, so the footer with its button must be absent.
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();

  // The row is found by its accessible name, which joins the list's name and its count.
  fireEvent.press(screen.getByRole('button', { name: 'Sunday pickleball, 3 listings' }));
  await settleSheets();
  expect(screen.queryByText('Your lists')).toBeNull();
  // The route has to carry the id of the pressed list, not its position among the rows.
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'FavoriteListDetails',
    params: { favoriteListId: 2 },
  });
});
