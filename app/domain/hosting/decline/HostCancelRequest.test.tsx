/*
 * Walks the decline sheet from opening to closing against the sandbox marketplace. A small page
 * stands in for the opener: it polls the request's status and writes each callback it receives
 * into a shared list, whose order the tests compare. Tests bend the course through the
 * marketplace's faults or by changing the request's status by hand. Timers are faked, so each step
 * has to settle the sheets before anything is looked up.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, type Ref, useEffect, useState } from 'react';
import type { SheetHandle } from '@/components';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { type Booking, BookingStatus } from '../../../../sandbox/data/Booking';
import { createMarketplace, type Marketplace } from '../../../../sandbox/marketplace';
import { messagesOf } from '../../../../sandbox/messages/Message';
import { HostCancelRequest } from './HostCancelRequest';
import { toHostCancelRequestReservation } from './toHostCancelRequestReservation';

const guest = { id: 1, firstname: 'Maya', formatted_name: 'Maya A.' };
/**
 * What the opener was told, in order. Opening a sheet empties it, and some tests empty it again to
 * look at the last stretch alone.
 */
const calls: string[] = [];

/**
 * Gives the record held by the world itself, not a copy, so a test that sets its status changes
 * what the server knows.
 */
const findRequest = ({ world }: Marketplace) => {
  const request = world.bookings.find(
    ({ guestId, status }) => guestId === 1 && status === BookingStatus.Pending,
  );
  if (!request) throw new Error('The demo guest has asked for nothing.');
  return request;
};

/**
 * Plays the page that opens the sheet. It gets a holder for the request, because the request can
 * only be looked up after this page has rendered.
 */
function RequestPage({ request, sheet }: { request: { current?: Booking }; sheet: Ref<SheetHandle> }) {
  const [status, setStatus] = useState<number>(BookingStatus.Pending);
  // As when the server tells of every change at once.
  useEffect(() => {
    // Copies the server's status every 10 ms. While the holder is still empty, the known status
    // stays, which is Pending at first.
    const timer = setInterval(() => setStatus((known) => request.current?.status ?? known), 10);
    return () => clearInterval(timer);
  }, [request]);
  return (
    <HostCancelRequest
      forwardRef={sheet}
      reservation={toHostCancelRequestReservation({
        // Every world begins the same.
        id: findRequest(createMarketplace()).id,
        status,
        edited_fields: { host_can_earn: 120 },
        poolPrivate: { id: 2, country_code: 'US' },
        user: guest,
      })}
      refresh={() => {
        calls.push('refresh');
        setStatus(request.current?.status ?? status);
      }}
      afterChange={() => calls.push('afterChange')}
      onApproveInstead={() => calls.push('approve')}
    />
  );
}

/**
 * Renders the page, links it to the request of this very marketplace and presents the sheet. Tests
 * get the live request and the sheet's handle back.
 */
async function openSheet() {
  calls.length = 0;
  const sheet = createRef<SheetHandle>();
  const known: { current?: Booking } = {};
  const app = await renderWithApp(<RequestPage request={known} sheet={sheet} />, { as: 'host' });
  const request = findRequest(app.marketplace);
  // Until here the page polls an empty holder. From now on it sees every status a test sets.
  known.current = request;
  act(() => sheet.current?.present());
  await settleSheets();
  return { ...app, sheet, request };
}

beforeEach(() => {
  // Promises and their microtasks have to run for real, or awaited answers would hang while the
  // timers stand still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
});
afterEach(() => {
  jest.useRealTimers();
});

/**
 * Looks the button up by its accessible name, and throws if there is none or more than one.
 */
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
}

/**
 * Goes through all steps up to a written note, and stops short of sending it, so that each test
 * can set up its fault first.
 */
async function fillIn() {
  await press('Decline anyways');
  await press('Continue with declining');
  fireEvent.press(screen.getByRole('radio', { name: 'Poor weather conditions' }));
  await press('Next');
  // A single space trims to nothing, so the button has to stay disabled.
  fireEvent.changeText(screen.getByLabelText('Your note'), ' ');
  expect(screen.getByRole('button', { name: 'Confirm decline' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Your note'), 'A storm is coming. Try next week?');
}

test('a request is declined with a reason and a note, and its opener hears of it when the sheet has gone', async () => {
  const events = watchEvents();
  const { request, marketplace, sheet } = await openSheet();
  await fillIn();
  // Fails one call only, so the next press of the same button gets through.
  marketplace.faults.fail({ operation: 'declineReservation', times: 1, message: 'The server sleeps.' });
  await press('Confirm decline');
  screen.getByText('The server sleeps.');
  expect(request.status).toBe(BookingStatus.Pending);

  // What was typed is still there. The page below may hear of the decline before the answer comes.
  marketplace.faults.stall({ operation: 'declineReservation', times: 1 });
  // The answer hangs, which leaves time to change the status while the decline is under way.
  await press('Confirm decline');
  screen.getByRole('button', { name: 'Confirm decline', busy: true });
  // The page now polls Declined before the sender has its answer. The sheet must not take this for
  // a request that is gone.
  request.status = BookingStatus.Declined;
  await settleSheets();
  // Put back so that the held call finds a pending request when the fault is cleared.
  request.status = BookingStatus.Pending;
  marketplace.faults.clear();
  await settleSheets();
  screen.getByText(/^Keep your score up/);
  expect(request.status).toBe(BookingStatus.Declined);
  expect(messagesOf(marketplace.world).at(-1)?.text).toBe('A storm is coming. Try next week?');
  expect(
    marketplace.requests.findLast(({ operationName }) => operationName === 'declineReservation')?.variables,
  ).toMatchObject({ data: { decline_reason: 'Poor weather conditions' } });
  // The button was pressed twice, but the refused attempt must not count as a decline.
  expect(events.mock.calls.filter(([name]) => name === 'hostSubmittedDecline')).toHaveLength(1);
  calls.length = 0;

  act(() => sheet.current?.dismiss());
  await settleSheets();
  // The first attempt has refreshed already, yet the decline came after it, so closing has to
  // refresh once more before it reports the change.
  expect(calls).toEqual(['refresh', 'afterChange']);
});

test('a decline whose answer got lost is found, and counts, once the server can be reached', async () => {
  const { request, marketplace } = await openSheet();
  await fillIn();
  // With the connection cut, nobody can tell whether the decline arrived, and the host reads just
  // that.
  marketplace.faults.cut();
  await press('Confirm decline');
  screen.getByText(UNCERTAIN);
  marketplace.faults.clear();

  // This time the decline reaches the server and only its answer is lost. The status shows it was
  // carried out, and the flow has to go on to the score as if it had been answered.
  marketplace.faults.lose({ operation: 'declineReservation', times: 1 });
  await press('Confirm decline');
  expect(request.status).toBe(BookingStatus.Declined);
  screen.getByText(/^Keep your score up/);
});

test('the last step shows the score, and leads to the calendar of the listing', async () => {
  const navigate = jest.spyOn(RootNavigation, 'navigate');
  await openSheet();
  await fillIn();
  await press('Confirm decline');
  screen.getByRole('img', { name: /out of 100/ });
  calls.length = 0;

  await press('Take me to my calendar');
  expect(navigate.mock.calls).toEqual([
    [
      'HostView',
      { screen: 'CalendarTab', params: { poolId: '2', isTab: false, linkHandlingID: expect.any(Number) } },
    ],
  ]);
  // One refresh, not two: the button refreshes by itself, and closing then skips its own.
  expect(calls).toEqual(['refresh', 'afterChange']);
});

test('a refusal is told in the server’s words, and is no decline', async () => {
  const { marketplace, request } = await openSheet();
  await fillIn();
  marketplace.faults.stall({ operation: 'declineReservation', times: 1 });
  await press('Confirm decline');
  // Expires while the call hangs, so the server finds a request it can no longer decline.
  request.status = BookingStatus.Expired;
  marketplace.faults.clear();
  await settleSheets();
  screen.getByText('This request has expired.');
  expect(screen.queryByText(/^Keep your score up/)).toBeNull();
});

test('an answer that finds the sheet closed is told at once, and opens nothing', async () => {
  const { marketplace, sheet } = await openSheet();
  await fillIn();
  marketplace.faults.stall({ operation: 'declineReservation', times: 1 });
  await press('Confirm decline');
  act(() => sheet.current?.dismiss());
  await settleSheets();
  // Closing has made its own calls by now. Emptying the list leaves only what the late answer
  // causes.
  calls.length = 0;

  marketplace.faults.clear();
  await settleSheets();
  // No dismissal is left to wait for, so the late decline has to report by itself.
  expect(calls).toEqual(['refresh', 'afterChange']);
  expect(screen.queryByText(/^Keep your score up/)).toBeNull();
});

test('a request that is taken back meanwhile closes the sheet, and says why', async () => {
  const { request } = await openSheet();
  await press('Decline anyways');
  request.status = BookingStatus.Cancelled;
  await settleSheets();
  await settleSheets();
  screen.getByText('This request is no longer open.');
  expect(screen.queryByText('What happens when you decline')).toBeNull();
  // Nothing was refreshed before the sheet closed, so closing does both.
  expect(calls).toEqual(['refresh', 'afterChange']);
});

test('a host who thinks better of it approves at once', async () => {
  await openSheet();
  await press('Approve instead');
  // Approving takes care of its own reload, so neither refresh nor afterChange may follow.
  expect(calls).toEqual(['approve']);
});
