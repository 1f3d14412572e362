/*
 * Checks the status line under the pass's name for each standing a pass can have, by changing a
 * few fields of one paid, running and renewing pass.
 */
import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { PassAndListingInfo } from './PassAndListingInfo';

type ShownPass = ComponentProps<typeof PassAndListingInfo>['guestPass'];

/**
 * Noon UTC is still June 5 across nearly all time zones, which matters because the date is written
 * by the device's clock. A null listing leaves out the picture part.
 */
const guestPass: ShownPass = {
  state: 'PAID',
  isActive: true,
  autoRenewState: 'ENABLED',
  end: '2031-06-05T12:00:00Z',
  renewAvailable: true,
  pass: { name: 'Morning swims', type: 'EARLY_BIRD', listing: null },
};

test.each<[Partial<ShownPass>, string]>([
  [{}, 'Renews on June 5, 2031'],
  [{ autoRenewState: undefined }, 'Renews on June 5, 2031'],
  [{ autoRenewState: 'DISABLED' }, 'Expires on June 5, 2031'],
  [{ renewAvailable: false }, 'Expires on June 5, 2031'],
  [{ isActive: false }, 'Expired on June 5, 2031'],
  [{ state: 'CANCELED' }, 'Cancelled'],
  [{ state: 'PENDING', isActive: false }, 'Starts on June 5, 2031'],
  [{ state: 'PAYMENT_FAILED', isActive: false }, 'Payment failed'],
])('%j: %s', (changes, line) => {
  render(<PassAndListingInfo guestPass={{ ...guestPass, ...changes }} />);
  expect(screen.getByText(line)).toBeOnTheScreen();
});
