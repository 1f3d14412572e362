/*
 * Drives the pricing editor as a host would, by labels and buttons, and then checks what the
 * sandbox listing holds. Each test opens the editor on a listing with given prices, changes some
 * through the dialog or the sheet for the pricing method, and saves. A price passes through two
 * steps, "Set price" for the form and "Save" for the listing, and the tests tell apart what is
 * refused at each. Faults make single operations fail, to show what stays on the screen.
 */
import { StackActions } from '@react-navigation/native';
import { comeToFront } from '@testing/comeToFront';
import { renderEditor } from '@testing/renderEditor';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Listing, Pricing } from '../../../../../sandbox/data/Listing';
import { ManagePoolPricingV2 } from './ManagePoolPricingV2';

const SUGGESTED = 'Suggested, not saved yet';

type Options = { maxGuests?: number; fault?: { operation: string; times: number; status?: number } };

/** The demo host's pool at these prices. */
const open = (pricing: Pricing, { maxGuests = 20, fault }: Options = {}) =>
  renderEditor('ManagePoolPricingV2', ManagePoolPricingV2, {
    prepare(listing, { faults }) {
      // Object.assign alone would take any fields; satisfies checks them against Listing.
      Object.assign(listing, { pricing, maxGuests } satisfies Partial<Listing>);
      if (fault) faults.fail(fault);
    },
  });

const press = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  // The async callback makes act wait for the promises that the press starts, so their updates are
  // on the screen before the next step.
  await act(async () => void fireEvent.press(button));
};

/**
 * Changes the form alone; the listing keeps its old price until "Save" is pressed.
 */
async function setPrice(of: string, typed: string) {
  await press(`Change the price for ${of}`);
  fireEvent.changeText(screen.getByPlaceholderText('0'), typed);
  await press('Set price');
}

/**
 * The clock turns fake before the press, so that what the sheets schedule lands on it, and real
 * again for the steps that follow. queueMicrotask and nextTick stay real, so work queued through
 * them runs without the clock being moved. The method is chosen in the form, not yet saved.
 */
async function changeMethod(name: RegExp) {
  const link = await screen.findByText(/change.your.pricing.method/);
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  fireEvent.press(link);
  await settleSheets();
  fireEvent.press(screen.getByRole('radio', { name }));
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await settleSheets();
  jest.useRealTimers();
}

/**
 * Amounts in the listing are in cents, so 4050 is $40.50, while the dialog takes dollars.
 */
const tiered: Pricing = {
  scheme: 'TIERED',
  tiers: [
    { minGuests: 1, maxGuests: 10, hourly: 4050 },
    { minGuests: 11, maxGuests: 20, hourly: 6000 },
  ],
};
const byDay: Pricing = {
  scheme: 'DAILY_TIERED',
  tiers: [
    { minGuests: 1, maxGuests: 15, daily: 40_000 },
    { minGuests: 16, maxGuests: 20, daily: 60_000 },
  ],
};

// The comma is read in two ways: "62,5" is 62.50 and stored as 6250, but "1,200." is twelve
// hundred and stored as 120000. An extra guest may cost 0, which the price of a tier may not. The
// last column names only the fields to compare.
test.each<[scheme: string, before: Pricing, of: string, typed: string, after: object]>([
  ['hourly sizes', tiered, '11 to 20 guests', '62,5', { tiers: [{ hourly: 4050 }, { hourly: 6250 }] }],
  [
    'the head',
    { scheme: 'PER_GUEST', hourly: 3000, includedGuests: 4, extraGuestHourly: 500 },
    'Additional guest fee',
    '0',
    { hourly: 3000, includedGuests: 4, extraGuestHourly: 0 },
  ],
  [
    'the hour, with more guests for nothing',
    { scheme: 'PER_GUEST', hourly: 3000, includedGuests: 4, extraGuestHourly: 0 },
    'Base price',
    '35',
    { hourly: 3500, includedGuests: 4, extraGuestHourly: 0 },
  ],
  ['the day', { scheme: 'DAILY', daily: 50_000 }, 'Up to 20 guests', '1,200.', { daily: 120_000 }],
  ['daily sizes', byDay, '1 to 15 guests', '450', { tiers: [{ daily: 45_000 }, { daily: 60_000 }] }],
])('changes one price of a listing that is let by %s', async (_scheme, before, of, typed, after) => {
  // Watching starts before the editor opens, so that an event sent on entry is caught as well.
  const track = watchEvents();
  const { listing } = await open(before);
  await setPrice(of, typed);
  await press('Save');
  await screen.findByText('Prices saved');
  // With full day prices, they are on sale no more.
  expect(!!screen.queryByText(/^Monthly passes on sale/)).toBe(!before.scheme.startsWith('DAILY'));
  expect(screen.getByText('HostView')).toBeOnTheScreen();
  expect(listing.pricing).toMatchObject({ scheme: before.scheme, ...after });
  expect(track).toHaveBeenCalledWith('hostPoolPricingEntered', expect.anything());
});

test('what is no price stays in the dialog, and what is refused stays on the screen', async () => {
  // Set for nine requests, the fault lasts until it is cleared below.
  const { listing, marketplace, navigation, sent } = await open(tiered, {
    fault: { operation: 'ServerOnboardingFullPriceListData', times: 9, status: 503 },
  });
  await screen.findByText("We couldn't load your prices.");
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  marketplace.faults.clear();
  await press('Try again');

  // A price of 0 is refused in the dialog itself, which stays open with its message.
  await setPrice('1 to 10 guests', '0');
  expect(screen.getByText('Please enter more than $0')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByPlaceholderText('0'), '70');
  // As a push would.
  await act(async () => navigation.dispatch(StackActions.push('HostView')));
  expect(screen.queryByPlaceholderText('0')).toBeNull();
  // The dialog was hidden under the other screen, not discarded: back here, "Set price" still
  // takes the typed 70.
  await act(async () => navigation.goBack());
  await press('Set price');
  // $70 for up to 10 guests stands above the $60 for 11 to 20. The form refuses that before any
  // request is sent.
  await press('Save');
  await screen.findByText('Invalid tier configuration');
  expect(sent('saveTieredPricing')).toEqual([]);

  await setPrice('1 to 10 guests', '50');
  // The server refuses once. The listing keeps its prices, and the form keeps the 50, so a second
  // press saves it without typing again.
  marketplace.faults.fail({ operation: 'saveTieredPricing', times: 1, message: 'Not on a Sunday.' });
  await press('Save');
  await screen.findByText('Not on a Sunday.');
  expect(listing.pricing).toEqual(tiered);
  await press('Save');
  await screen.findByText('Prices saved');
  expect(listing.pricing).toMatchObject({ tiers: [{ hourly: 5000 }, { hourly: 6000 }] });
});

test.each<[scheme: string, before: Pricing, suggested: number, saved: object]>([
  ['hourly sizes', tiered, 2, { minGuests: 31, maxGuests: 32, hourly: 99_900 }],
  ['daily sizes', byDay, 1, { minGuests: 31, maxGuests: 32, daily: 99_900 }],
])('with %s, a price that no guest pays yet says so', async (_scheme, before, suggested, saved) => {
  // The listing takes 32 guests though its tiers end at 20, so the editor fills in prices: two for
  // the hourly sizes, one for the daily ones.
  const { listing, navigation } = await open(before, { maxGuests: 32 });
  expect(await screen.findAllByText(SUGGESTED)).toHaveLength(suggested);
  await setPrice('31 to 32 guests', '999');
  // Setting a price by hand takes its mark away, and only its own.
  expect(screen.queryAllByText(SUGGESTED)).toHaveLength(suggested - 1);
  await press('Save');
  await screen.findByText('Prices saved');
  expect(listing.pricing).toMatchObject({ tiers: expect.arrayContaining([saved]) });

  // Saving stores the untouched suggestions, too, so after reopening none is marked.
  await act(async () => navigation.navigate('ManagePoolPricingV2', { listingId: '1' }));
  await screen.findByText('31 to 32 guests');
  expect(screen.queryByText(SUGGESTED)).toBeNull();
});

test('beside a price that is not recommended stand those that are', async () => {
  await open(tiered);
  await screen.findByText('Vexta suggests $50 to $80');
  // $40.50 lies below the range. $50 is its lower end and already counts as recommended, so the
  // hint goes.
  await setPrice('1 to 10 guests', '50');
  expect(screen.queryByText(/^Vexta suggests/)).toBeNull();
});

test('no price is called wrong while nobody knows the right one', async () => {
  // The pattern leaves out the first letter, so it matches whether that is a capital or not.
  await open(tiered, { fault: { operation: 'serverOnboardingBasePriceV2', times: 1 } });
  // Of the two prices, only one can be judged.
  expect(await screen.findAllByRole('img', { name: /ecommended price/ })).toHaveLength(1);
});

test('whoever gives up hourly prices reads what becomes of their passes, before they save', async () => {
  await open(tiered);
  // Nothing is saved in this test: the notice follows the method chosen in the form and goes once
  // an hourly one is back.
  await changeMethod(/full day/i);
  expect(screen.getByText(/^Monthly passes go off sale/)).toBeOnTheScreen();
  await changeMethod(/Per-guest/);
  expect(screen.queryByText(/passes/)).toBeNull();
});

test('a price that is being typed is saved with its scheme, though another one was chosen elsewhere', async () => {
  const { listing } = await open({
    scheme: 'PER_GUEST',
    hourly: 3000,
    includedGuests: 4,
    extraGuestHourly: 500,
  });
  await press('Change the price for Base price');
  fireEvent.changeText(screen.getByPlaceholderText('0'), '35');
  // The scheme changes in the listing while the dialog is open, and coming to the front loads it
  // behind the dialog.
  listing.pricing = { scheme: 'DAILY', daily: 50_000 };
  await comeToFront();
  await screen.findByText('Up to 20 guests');
  // The dialog still edits the base price, so setting it takes the form back to PER_GUEST, and the
  // save replaces the daily scheme.
  await press('Set price');
  await press('Save');
  await screen.findByText('Prices saved');
  expect(listing.pricing).toMatchObject({ scheme: 'PER_GUEST', hourly: 3500 });
});

test('a listing that never had a price for each guest begins with the usual ones, which can be changed', async () => {
  const { listing } = await open({ scheme: 'DAILY', daily: 50_000 });
  await changeMethod(/Per-guest/);
  // The base price and the fee for each additional guest.
  expect(screen.getAllByText(SUGGESTED)).toHaveLength(2);
  fireEvent.press(screen.getByText('10\u00A0guests'));
  fireEvent.changeText(screen.getByPlaceholderText('0'), '12');
  fireEvent(screen.getByPlaceholderText('0'), 'submitEditing');
  await press('Save');
  await screen.findByText('Prices saved');
  // The suggested $30 and $5 are saved as they stood; only the included guests went from 10 to 12.
  expect(listing.pricing).toEqual({
    scheme: 'PER_GUEST',
    hourly: 3000,
    includedGuests: 12,
    extraGuestHourly: 500,
  });
});
