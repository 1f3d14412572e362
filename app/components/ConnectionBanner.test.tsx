/*
 * Drives the banner through the connection store itself, from one outage to another and back to
 * connected.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useConnectionStore } from '@/core/graphql/connectionStore';
import { ConnectionBanner } from './ConnectionBanner';

test('says what is wrong, retries once at a time, and leaves with the outage', () => {
  // The mock sets `checking` and leaves it set, so the button is still busy at the second press.
  const retry = jest.fn(async () => useConnectionStore.setState({ checking: true }));
  useConnectionStore.setState({ status: 'offline', retry });
  render(<ConnectionBanner />);
  expect(screen.getByRole('alert')).toHaveTextContent(/You're offline/);

  act(() => useConnectionStore.setState({ status: 'unreachable' }));
  expect(screen.getByRole('alert')).toHaveTextContent(/can't reach Lagunex/);

  fireEvent.press(screen.getByRole('button', { name: 'Retry', busy: false }));
  // A loading button ignores the press, which keeps the count at one.
  fireEvent.press(screen.getByRole('button', { name: 'Retry', busy: true }));
  expect(retry).toHaveBeenCalledTimes(1);

  act(() => useConnectionStore.setState({ status: 'connected' }));
  expect(screen.toJSON()).toBeNull();
});
