/*
 * Checks the promotion card's close control and its loading state, by pressing the rendered card
 * and reading the shared sheets store.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { sheetsStore } from '@/core/stores/sheetsStore';
import { PremiumOrNewOrNivloPass, type PromotionContent } from './PremiumOrNewOrNivloPass';

const content: PromotionContent = {
  action: 'get-premium',
  title: 'Go Premium',
  description: 'No service fees',
  backgroundColor: ['white', 'blue'],
};

test('closing snoozes the card for a week from the last press, and does not select it', () => {
  // The faked clock decides the expiry dates, while the two queues named here stay real, so work
  // put on them runs without advancing any timers.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  const onSelect = jest.fn();
  render(<PremiumOrNewOrNivloPass content={content} onSelect={onSelect} />);

  // Presses on 1 and 3 June. The second has to replace the first entry, which leaves one that
  // expires on 3 + 7 = 10 June.
  for (const day of [1, 3]) {
    jest.setSystemTime(new Date(2027, 5, day));
    fireEvent.press(screen.getByRole('button', { name: 'Close Go Premium' }));
  }

  expect(sheetsStore.getState().firstTimeSheetsTimer).toEqual([
    { name: 'get-premium', expiresOn: new Date(2027, 5, 10) },
  ]);
  expect(onSelect).not.toHaveBeenCalled();
});

test('a loading card has nothing to press', () => {
  render(<PremiumOrNewOrNivloPass content={content} isLoading onSelect={jest.fn()} />);

  expect(screen.getByLabelText('Loading')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});
