/*
 * Checks the button without an address and then with one. A single mock stands in for `navigate`
 * and also collects the analytics events, so the list of its calls shows which of the two came
 * first.
 */
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { Tour360Button } from './Tour360Button';

test('shows only with an address, which it opens and then reports', () => {
  const told = watchEvents();
  jest.spyOn(RootNavigation, 'navigate').mockImplementation(told as never);
  const listing = { enteredFrom: 'PDP', listingId: 7, listingType: 'Pool' } as const;

  render(<Tour360Button {...listing} tour360URL="" />);
  expect(screen.toJSON()).toBeNull();

  screen.rerender(<Tour360Button {...listing} tour360URL="https://tours.test/7" />);
  fireEvent.press(screen.getByRole('button', { name: '360 Tour' }));
  // The screen opens before the event goes out, and `listingType` arrives there as
  // `globalListingType`.
  expect(told.mock.calls).toEqual([
    ['WebViewComponent', { url: 'https://tours.test/7' }],
    ['userPressed360Tour', { enteredFrom: 'PDP', listingId: 7, globalListingType: 'Pool' }],
  ]);
});
