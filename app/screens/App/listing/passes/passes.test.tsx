/*
 * Checks the passes section and the passes sheet for a signed-in guest, rendered straight under
 * the listing context without a navigator. An unlock press must either hand the pass on or show
 * the under-age notice. The mock callback and the sheet ref are shared by the whole module.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { userStore } from '@/core/stores/userStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { ListingPoolPassesBrowseSheet } from './ListingPoolPassesBrowseSheet';
import { ListingPoolPassesSection } from './ListingPoolPassesSection';

// Sheets move on timers, which are faked here; promises rely on microtasks, which stay real so
// that `await` still returns.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const onUnlockPass = jest.fn();
const sheetRef = createRef<SheetHandle>();
const UNDER_AGE = /Verify you're 18/;

/**
 * Passes default to an empty list, since the context may not have them on the first render.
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
 * Clears the shared mock first, so that calls from an earlier test are not counted in this one.
 */
async function show(element: React.ReactElement) {
  onUnlockPass.mockClear();
  await renderWithApp(
    <ListingDetailContext.Provider listingId="1" bookingConfig={{ adults: 2 }}>
      {element}
    </ListingDetailContext.Provider>,
    { as: 'guest' },
  );
  await settleSheets();
}

const unlockFirst = async () => {
  // Takes the first card's button; the query throws if there is none.
  fireEvent.press(screen.getAllByRole('button', { name: 'Unlock pass' })[0], { nativeEvent: {} });
  await settleSheets();
};

test('the section hands on the pass whose card was pressed', async () => {
  await show(<ListingPoolPassesSection onUnlockPass={onUnlockPass} />);
  expect(screen.getByText('Early Bird')).toBeOnTheScreen();
  await unlockFirst();
  expect(onUnlockPass).toHaveBeenCalledWith(expect.objectContaining({ title: 'Early Bird' }));
});

test('the sheet leaves before the pass is handed on', async () => {
  await show(<Sheet />);
  act(() => sheetRef.current?.present());
  await settleSheets();
  await unlockFirst();
  expect(onUnlockPass).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Early Bird')).toBeNull();
});

test('a guest who is under age is told so, and stays with the passes', async () => {
  await show(<Sheet />);
  // Written straight into the client's store before the sheet is presented, so the guest is under
  // age by the time of the press.
  userStore.getState().updateUser({ is_under_age: true });
  act(() => sheetRef.current?.present());
  await settleSheets();
  await unlockFirst();
  expect(screen.getByText(UNDER_AGE)).toBeOnTheScreen();
  // Unlike a successful unlock, this path must not dismiss the passes.
  expect(screen.getByText('Early Bird')).toBeOnTheScreen();
  expect(onUnlockPass).not.toHaveBeenCalled();
});
