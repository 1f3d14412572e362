import { renderWithApp } from '@testing/renderWithApp';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { userStore } from '@/core/stores/userStore';
import { PendingRequestsBanner } from './PendingRequestsBanner';
import { usePendingHostBookingsCount } from './usePendingHostBookingsCount';

type Asked = { input: { skip: number } };

/** A page of the next bookings, of which some wait for an answer. */
const page = (pending: number, hasMoreItems = false) => ({
  data: [...Array(pending).fill(0), 3, 3].map((status, id) => ({ id: String(id), status })),
  paginatorInfo: { hasMoreItems },
});

let pending: ReturnType<typeof usePendingHostBookingsCount>;
const fetchPendingCount: typeof pending.fetchPendingCount = (options) => pending.fetchPendingCount(options);

function Today() {
  pending = usePendingHostBookingsCount();
  return <PendingRequestsBanner pendingCount={pending.pendingCount} />;
}

const hasPending = (has_pending_bookings: boolean) =>
  userStore.getState().updateUser({ has_pending_bookings });

async function open(hostBookings: (asked: Asked) => unknown) {
  const app = await renderWithApp(<Today />, { as: 'host', answers: { hostBookings } });
  return { ...app, asked: () => app.sent('pendingHostBookings').length };
}

test('counts through the pages', async () => {
  const { asked } = await open(({ input }) => (input.skip === 0 ? page(3, true) : page(2)));
  await screen.findByText('You have 5 pending bookings');
  expect(asked()).toBe(2);
});

test('leaves out a request that the host has answered with a change', async () => {
  const { data, ...rest } = page(2);
  const answered = { ...data[0], booking_update_request: { id: '9', requester: { id: '2' } } };
  await open(() => ({ ...rest, data: [answered, ...data.slice(1)] }));
  await screen.findByText('You have 1 pending booking');
});

test('stops after a thousand bookings', async () => {
  const { asked } = await open(() => page(100, true));
  await screen.findByText('You have 1000 pending bookings');
  expect(asked()).toBe(10);
});

test.each([
  ['on its way', () => new Promise(() => {}), true],
  ['failed', () => Promise.reject(new Error('The bookings are out swimming.')), false],
])('with the first count %s, the banner keeps its room or gives it up', async (_state, answer, isAwaited) => {
  await open(answer);
  await waitFor(() => expect(pending.isAwaited).toBe(isAwaited));
});

test('asks a host without requests only when told to', async () => {
  const { asked } = await open(() => page(1));
  await screen.findByText('You have 1 pending booking');
  await act(async () => hasPending(false));
  expect(screen.queryByTestId('PendingRequestsBanner')).toBeNull();

  const before = asked();
  await act(() => fetchPendingCount());
  expect(asked()).toBe(before);
  await act(() => fetchPendingCount({ force: true }));
  expect(screen.getByText('You have 1 pending booking')).toBeOnTheScreen();
});

test('a slow, old count does not bring back requests that are answered, and a failure keeps the last', async () => {
  let answerSlowly = (_page: object) => {};
  const slow = new Promise<object>((resolve) => {
    answerSlowly = resolve;
  });
  const answers = [slow, page(1)];
  const { marketplace } = await open(() => answers.shift());
  await act(() => fetchPendingCount({ force: true }));
  await act(async () => answerSlowly(page(3)));
  expect(screen.getByText('You have 1 pending booking')).toBeOnTheScreen();

  marketplace.faults.fail({ operation: 'pendingHostBookings', message: 'The bookings are out swimming.' });
  await act(() => fetchPendingCount({ force: true }));
  expect(screen.getByText('You have 1 pending booking')).toBeOnTheScreen();
});

test.each([
  { counts: [2], isShown: false },
  { counts: [2, 3], isShown: true },
  { counts: [4], isShown: true },
  { counts: [0, 1], isShown: true },
])('closed at 3 requests, then $counts: shown $isShown', async ({ counts, isShown }) => {
  const { rerender } = render(<PendingRequestsBanner pendingCount={3} />);
  await userEvent.press(screen.getByRole('button', { name: 'Dismiss pending bookings banner' }));
  expect(screen.queryByTestId('PendingRequestsBanner')).toBeNull();

  for (const count of counts) rerender(<PendingRequestsBanner pendingCount={count} />);
  expect(screen.queryByTestId('PendingRequestsBanner') !== null).toBe(isShown);
});
