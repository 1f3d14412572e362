/*
 * Runs the passes section and the passes sheet in a navigation stack and checks what an unlock
 * press leads to: the pass handed on, the under-age notice, or the sign-in. The stack has empty
 * Authentication and IntroScreen routes, so that a signed-out visitor can be led away from the
 * listing and back. One mock callback and one sheet ref serve all the tests.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, type ReactElement } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { userStore } from '@/core/stores/userStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { setAuthData } from '@/screens/App/auth/flow/setAuthData';
import { demoUser } from '../../../../../sandbox/data/lookups';
import { ListingPoolPassesBrowseSheet } from './ListingPoolPassesBrowseSheet';
import { ListingPoolPassesSection } from './ListingPoolPassesSection';

// Microtasks and `nextTick` stay real so that awaited promises still settle, while the timers run
// on the fake clock.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const Stack = createNativeStackNavigator();
const Empty = () => null;

const onUnlockPass = jest.fn();
const sheetRef = createRef<SheetHandle>();
const UNDER_AGE = /Verify you're 18/;

/**
 * Feeds the sheet from the listing context, with an empty list until the passes have arrived.
 */
function Sheet() {
  const { listing, availablePassesV2 = [] } = ListingDetailContext.useListingDetailContext();
  return (
    <ListingPoolPassesBrowseSheet
      sheetRef={sheetRef}
      listing={listing}
      availablePasses={availablePassesV2}
      onUnlockPass={onUnlockPass}
      onSheetAnimate={undefined}
      footerComponent={undefined}
    />
  );
}

/**
 * Leaving out `as` renders the app signed out. The marketplace is returned so that a test can
 * change its data and sign someone in later.
 */
async function show(element: ReactElement, as?: 'guest') {
  onUnlockPass.mockClear();
  const { marketplace } = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="Listing">
        {() => (
          <ListingDetailContext.Provider listingId="1" bookingConfig={{ adults: 2 }}>
            {element}
          </ListingDetailContext.Provider>
        )}
      </Stack.Screen>
      <Stack.Screen name="Authentication" component={Empty} />
      <Stack.Screen name="IntroScreen" component={Empty} />
    </Stack.Navigator>,
    { as },
  );
  await settleSheets();
  return marketplace;
}

const unlockFirst = async () => {
  const [button] = screen.getAllByRole('button', { name: 'Unlock pass' });
  // `getAllByRole` throws when it finds no button, so this condition only narrows the type.
  if (button) fireEvent.press(button, { nativeEvent: {} });
  await settleSheets();
};

test('the section hands on the pass whose card was pressed', async () => {
  await show(<ListingPoolPassesSection onUnlockPass={onUnlockPass} />, 'guest');
  expect(screen.getByText('Early Bird')).toBeOnTheScreen();
  await unlockFirst();
  expect(onUnlockPass).toHaveBeenCalledWith(expect.objectContaining({ title: 'Early Bird' }));
});

test('the sheet leaves before the pass is handed on', async () => {
  await show(<Sheet />, 'guest');
  act(() => sheetRef.current?.present());
  await settleSheets();
  await unlockFirst();
  expect(onUnlockPass).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Early Bird')).toBeNull();
});

test('a guest who is under age is told so, and stays with the passes', async () => {
  await show(<Sheet />, 'guest');
  userStore.getState().updateUser({ is_under_age: true });
  act(() => sheetRef.current?.present());
  await settleSheets();
  await unlockFirst();
  expect(screen.getByText(UNDER_AGE)).toBeOnTheScreen();
  // The passes are still mounted but can count as hidden behind the under-age sheet, so the query
  // has to include hidden elements.
  expect(screen.getByText('Early Bird', { includeHiddenElements: true })).toBeOnTheScreen();
  expect(onUnlockPass).not.toHaveBeenCalled();
});

test('a visitor whose sheet makes way for the sign-in is asked for their age after it', async () => {
  const marketplace = await show(<Sheet />);
  act(() => sheetRef.current?.present());
  await settleSheets();
  await unlockFirst();
  // The sign-in has taken the focus from the listing's screen, and that dismissed the sheet.
  expect(screen.queryByText('Early Bird')).toBeNull();

  // Changed in the marketplace before the sign-in, so that the user the app then loads is already
  // under age.
  demoUser(marketplace.world, 'guest').birthday = '2020-01-01';
  setAuthData({ access_token: marketplace.signIn('guest') });
  // Not awaited at once: the end of the flow may depend on timers that `settleSheets` moves on,
  // and waiting for it first could hang on the fake clock.
  const ended = endFlow();
  await settleSheets();
  await ended;
  // The notice appears although the passes have gone, because its sheet is rendered beside theirs
  // and not within it.
  expect(screen.getByText(UNDER_AGE)).toBeOnTheScreen();
  expect(onUnlockPass).not.toHaveBeenCalled();
});
