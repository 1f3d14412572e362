/*
 * Drives both discount editors against the sandbox server and compares what the host sees with
 * what the listing holds afterwards. `renderEditor` lets a test alter the listing through
 * `prepare`, and the tests then read or change that same listing object directly. The tests also
 * set the onboarding flag in `appStore` themselves, as it is shared between them. Arriving at
 * 'HostView' is the sign that a save went through.
 */
import { renderEditor } from '@testing/renderEditor';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { appStore } from '@/core/stores/appStore';
import { ManagePromotions } from './ManagePromotions';
import { OffPeakDiscountsScreen } from './OffPeakDiscountsScreen';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/** Presses the last match, which is in the sheet if one is open. */
async function press(name: string, role: 'button' | 'checkbox' = 'button') {
  // `getAllByRole` throws when nothing matches, so the fallback to the root only satisfies the
  // type.
  fireEvent.press(screen.getAllByRole(role, { name }).at(-1) ?? screen.root);
  await settleSheets();
  await settleSheets();
}

test('a host changes one promotion, is refused, and the others stay as they were', async () => {
  appStore.getState().setOnboardingV2(true);
  const { listing, routeName } = await renderEditor('ManagePromotions', ManagePromotions, {
    prepare(pool) {
      // The same 15% on days 1 to 4, which the screen shows as one weekday promotion.
      pool.dayDiscounts = { 1: 15, 2: 15, 3: 15, 4: 15 };
      pool.promotions = { offPeak: 0, sameDay: 40 };
    },
  });
  await screen.findByText('15% off');
  expect(screen.getByText(/guests get all of them/)).toBeOnTheScreen();
  const weekday = screen.getByRole('checkbox', { name: 'Weekday discount' });
  // Switches the weekday discount off. Confirming 15% in the sheet then switches it on again,
  // which is checked below.
  await press('Weekday discount', 'checkbox');
  await press('15% off');
  expect(screen.getByRole('radio', { name: '15% off' })).toBeChecked();
  // While the sheet is open this is the sheet's own button, being the last match; nothing is saved
  // to the listing yet.
  await press('Save');
  expect(weekday).toBeChecked();
  await press('Long booking discount', 'checkbox');

  const { hostId } = listing;
  // Taking the listing away from the host makes the server refuse the save. The editor must stay
  // open with the changes in it.
  listing.hostId = 0;
  await press('Save');
  await screen.findByText('This listing is not yours.');
  expect(routeName()).toBe('ManagePromotions');
  // With the owner restored, the same changes are sent again without being entered anew.
  listing.hostId = hostId;
  await press('Save');
  await screen.findByText('HostView');
  // The 20 comes from switching on a long booking discount that had no value. Same-day keeps its
  // 40 and off-peak its 0, though neither was touched.
  expect(listing).toMatchObject({
    dayDiscounts: { 1: 15, 4: 15 },
    promotions: { offPeak: 0, sameDay: 40, longBooking: 20 },
  });
});

test('no discount switches a promotion off, and switching it on takes something off again', async () => {
  appStore.getState().setOnboardingV2(true);
  const { listing } = await renderEditor('ManagePromotions', ManagePromotions, {
    prepare: (pool) => Object.assign(pool, { promotions: { sameDay: 40, longBooking: 30 } }),
  });
  const sameDay = await screen.findByRole('checkbox', { name: 'Same-day discount' });
  const longBooking = screen.getByRole('checkbox', { name: 'Long booking discount' });
  // Each round opens a promotion by its stored percentage, picks none, and confirms in the sheet.
  for (const stored of ['40% off', '30% off']) {
    await press(stored);
    fireEvent.press(screen.getByRole('radio', { name: 'No Discount' }));
    await press('Save');
  }
  expect(sameDay).not.toBeChecked();
  // Switched on again after "none", it gets 20: neither zero nor the former 30.
  await press('Long booking discount', 'checkbox');
  expect(longBooking).toBeChecked();
  await press('Save');
  await screen.findByText('HostView');
  expect(listing.promotions).toMatchObject({ sameDay: 0, longBooking: 20 });
});

describe('the weekday discount', () => {
  // The tests above leave the flag on, so it is set back before each test of this group.
  beforeEach(() => appStore.getState().setOnboardingV2(false));

  test('is kept though it is no longer on offer, and saved before the screen that asked hears of it', async () => {
    const heard: unknown[] = [];
    const { listing, marketplace, routeName } = await renderEditor(
      'OffPeakDiscounts',
      OffPeakDiscountsScreen,
      {
        params: {
          listingId: '1',
          goBackOnSave: true,
          // Reads the listing at the moment of the call, so a callback that ran before the save
          // would record only Monday's discount.
          onBackAction: () => heard.push(listing.dayDiscounts),
        },
        prepare(pool) {
          // Only Monday, and at a percentage that is not among the regular choices.
          pool.dayDiscounts = { 1: 15 };
        },
      },
    );
    await screen.findByText('15% off (Mon - Thur)');
    // Fails once, so the second press goes through with the same value.
    marketplace.faults.fail({ operation: 'savePoolDiscountDays', times: 1, message: 'Not on a Sunday.' });
    await press('Save discount');
    await screen.findByText('Not on a Sunday.');
    // After the refusal the editor is still in front and the callback has not run.
    expect([routeName(), heard]).toEqual(['OffPeakDiscounts', []]);

    await press('Save discount');
    await screen.findByText('HostView');
    // Monday's 15 has been written to all four days, and the callback already sees it.
    expect(heard).toEqual([{ 1: 15, 2: 15, 3: 15, 4: 15 }]);
  });

  test('leads back to the menu that it was opened from', async () => {
    const { navigation } = await renderEditor('OffPeakDiscounts', OffPeakDiscountsScreen);
    const routes = [
      { name: 'HostView' },
      { name: 'ManagePoolPricingScreen', params: { listingId: '1' } },
      { name: 'OffPeakDiscounts', params: { listingId: '1' } },
    ] as const;
    // Puts the pricing menu right below the editor, with the editor on top at index 2.
    await act(async () => navigation.reset({ index: 2, routes: [...routes] }));
    await screen.findByText('No Discount');
    await press('Save discount');
    await screen.findByText('ManagePoolPricingScreen');
    // Two routes are left, so the save went back to the existing menu; pushing another one would
    // have made the stack longer.
    expect(navigation.getRootState()?.routes).toHaveLength(2);
  });

  test('asks for a listing where the host has none', async () => {
    await renderEditor('OffPeakDiscounts', OffPeakDiscountsScreen, {
      params: {},
      prepare(_pool, { world }) {
        // No listing belongs to the host any more, and the empty params name none either.
        for (const listing of world.listings) listing.hostId = 0;
      },
    });
    await screen.findByText('Please choose one of your listings first.');
    expect(screen.queryByRole('button', { name: 'Save discount' })).toBeNull();
  });
});
