/*
 * Types prices into the sheet and checks which buttons they enable, which error they bring up and
 * what a save hands on. Timers are faked, so the sheet's opening and closing have to be settled
 * before the screen is read. A price that can be saved is followed further, through the tracked
 * event to a second opening of the same sheet.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components';
import { NO_AMOUNT } from '@/domain/listing-pricing/parseAmount';
import { SpecialPriceSheet } from './SpecialPriceSheet';

const setPrice = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * Hands back the ref, since a save dismisses the sheet and the test must present the same one
 * again.
 */
async function open() {
  const sheet = createRef<SheetHandle>();
  await renderWithApp(
    <SpecialPriceSheet
      isUpdateFlow
      forwardRef={sheet}
      listing={{ country_code: 'US' }}
      sections={[]}
      basePrice={200.5}
      loadingPrice={false}
      customSetPrice={setPrice}
      bookingId={7}
    />,
  );
  act(() => sheet.current?.present());
  await settleSheets();
  return sheet;
}

const button = (name: string) => screen.getByRole('button', { name });
/**
 * Open means that the button can be pressed, not that the sheet is up.
 */
const isOpen = (name: string) => button(name).props.accessibilityState?.disabled !== true;

// An `amount` of 0 beside some text marks a price that can't be read. At 0.5 the buttons differ:
// setting needs at least 1, saving doesn't.
test.each<[text: string, amount: number, canSet: boolean, canSave: boolean]>([
  ['1,250', 1250, true, true],
  ['85,50', 85.5, true, true],
  ['20000', 20_000, true, true],
  ['20000.01', 20_000.01, false, false],
  ['0.5', 0.5, false, true],
  ['1.200,50', 0, false, false],
  ['', 0, false, false],
])('"%s" is a price of %d', async (text, amount, canSet, canSave) => {
  const track = watchEvents();
  const sheet = await open();
  fireEvent.changeText(screen.getByLabelText('Special price'), text);
  // Android would write it over the text.
  expect(screen.getByLabelText('Special price').props.defaultValue).toBeUndefined();
  expect([isOpen('Set price'), isOpen('Save custom price')]).toEqual([canSet, canSave]);
  expect(screen.queryByText("Price can't exceed $20,000") !== null).toBe(amount > 20_000);
  expect(screen.queryByText(NO_AMOUNT) !== null).toBe(text !== '' && amount === 0);

  fireEvent.press(button('Save custom price'));
  await settleSheets();
  expect(setPrice.mock.calls).toEqual(canSave ? [[amount]] : []);
  if (!canSave) return;
  // Prices are tracked in whole units: 200.5 becomes 200, and 85.5 becomes 85.
  expect(track).toHaveBeenCalledWith('hostSavedSpecialPrice', {
    originalPrice: 200,
    specialOfferPrice: Math.trunc(amount),
    bookingId: 7,
  });

  // The typed text lives in the sheet's component and so outlasts the dismissal.
  act(() => sheet.current?.present());
  await settleSheets();
  expect(screen.getByLabelText('Special price')).toHaveDisplayValue(text);
});
