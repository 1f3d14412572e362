import { fireEvent, render, screen } from '@testing-library/react-native';
import type { TrackingClient } from '@/core/analytics/plan/createClient';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { Tour360Button } from './Tour360Button';

test('shows only with an address, which it opens and then reports', () => {
  const told = jest.fn();
  jest.spyOn(RootNavigation, 'navigate').mockImplementation(told);
  SegmentService.client = { userPressed360Tour: told } as unknown as TrackingClient;
  const listing = { enteredFrom: 'PDP', listingId: 7, listingType: 'Pool' } as const;

  render(<Tour360Button {...listing} tour360URL="" />);
  expect(screen.toJSON()).toBeNull();

  screen.rerender(<Tour360Button {...listing} tour360URL="https://tours.test/7" />);
  fireEvent.press(screen.getByRole('button', { name: '360 Tour' }));
  expect(told.mock.calls).toEqual([
    ['WebViewComponent', { url: 'https://tours.test/7' }],
    [{ enteredFrom: 'PDP', listingId: 7, globalListingType: 'Pool' }],
  ]);
});
