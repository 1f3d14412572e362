/*
 * Checks the booking bar from outside, by pressing its button and reading its texts. Two tests
 * cover quick presses, on one bar and across two steps; the other two cover how an amount is
 * rewritten for a region and for an hourly price.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { takesTouches } from '@testing/takesTouches';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { PriceWave } from './PriceWave';

const sections = [
  {
    lines: [
      {
        title: 'Total',
        amount: '$1',
        subtitle: null,
        is_discount: false,
        is_total: true,
        is_subtotal: false,
      },
    ],
  },
];

test('a second press within half a second does not count', async () => {
  const now = jest.spyOn(Date, 'now');
  const onPress = jest.fn();
  await renderWithApp(<PriceWave buttonText="Next" onPress={onPress} />);

  // The spy passes through to the real clock until a value is set, so this is the true time.
  const start = Date.now();
  // The press at 200 ms falls within the 500 ms guard and is dropped. It does not move the mark,
  // so the one at 600 is measured from 0 and counts: two calls in all.
  for (const after of [0, 200, 600]) {
    now.mockReturnValue(start + after);
    fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  }
  // Put back before the expectation, so that a failure there does not leave the clock mocked.
  now.mockRestore();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('the second half of a double tap does not reach the next step', () => {
  const steps = (isNextOpen: boolean) => (
    <View>
      <PriceWave buttonText="First" />
      {isNextOpen && <PriceWave buttonText="Second" />}
    </View>
  );
  const { rerender } = render(steps(false));
  const first = screen.getByRole('button', { name: 'First' });
  fireEvent.press(first);
  // The second bar appears after the press, as a next step would.
  rerender(steps(true));
  expect(takesTouches(first)).toBe(true);
  expect(takesTouches(screen.getByRole('button', { name: 'Second' }))).toBe(false);
});

test('an amount is written anew, as its region does', async () => {
  const price = {
    price: 'CAD $1,250.00',
    previousPrice: '$1,400.50',
    showDiscount: true,
    showZeroCents: true,
  };
  // The region names the currency, not the text: "CAD $1,250.00" becomes "AUD $1,250.00", its
  // number unchanged.
  await renderWithApp(<PriceWave buttonText="Next" region="AU" sections={sections} {...price} />);
  for (const text of ['Subtotal', 'AUD $1,250.00', 'AUD $1,400.50', 'See details']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

test('an hourly price has neither cents nor a breakdown', async () => {
  // The hourly flag outweighs showZeroCents, so "$45.00" loses its cents.
  await renderWithApp(
    <PriceWave buttonText="Next" showHourlyPrice showZeroCents price="$45.00" sections={sections} />,
  );
  expect(screen.getByText('$45 / hr')).toBeOnTheScreen();
  expect(screen.queryByText('Subtotal')).toBeNull();
  expect(screen.queryByText('See details')).toBeNull();
});
