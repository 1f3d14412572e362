/*
 * Plays the host's cancellation through a rendered app and a sandbox server. `open` renders the
 * page, presents the sheet and gives access to the booking and the cancel requests, and `press`
 * and `chooseReason` walk through the steps. The page's callbacks push words into `calls`, which
 * shows how the flow was left. Helpers wait for the sheet to settle after a press, because the
 * next step's buttons are not there before.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components';
import { setShortRelativeTimeWording } from '@/components/utils/time/formatRelativeTime';
import { useQuery } from '@/core/graphql/hooks';
import { reservationDetails } from '@/domain/reservations/reservationDetails';
import { pressBackButton } from '@/platform/backButton';
import { cancelBooking } from '../../../../../sandbox/booking/moveBooking';
import { NO_REFUND } from '../../../../../sandbox/booking/planRefund';
import { BookingStatus } from '../../../../../sandbox/data/Booking';
import { bookingById } from '../../../../../sandbox/data/lookups';
import { HostCancelReservation } from './HostCancelReservation';

const NOW = new Date('2031-07-02T19:10:00Z');
/** The demo guest's next visit to the demo host, three days from now. */
const VISIT = 1;

const sheet = createRef<SheetHandle>();
const calls: string[] = [];

type PageProps = { isUnlisted?: boolean };

/**
 * Renders nothing until the reservation has loaded. An unlisted space is imitated just in the
 * prop, while the sandbox keeps the listing, so the cancellation itself runs as usual.
 */
function Page({ isUnlisted }: PageProps) {
  const { data } = useQuery(reservationDetails, {
    variables: { bookingId: VISIT, bookingID: String(VISIT) },
  });
  const reservation = data?.reservationDetails;
  return (
    reservation && (
      <HostCancelReservation
        forwardRef={sheet}
        reservation={
          isUnlisted ? { ...reservation, poolPrivate: { ...reservation.poolPrivate, id: '' } } : reservation
        }
        onReschedule={() => calls.push('reschedule')}
        onContactGuest={() => calls.push('contact')}
        onDismiss={() => calls.push('cancelled')}
      />
    )
  );
}

beforeEach(() => {
  // Emptied in place, because the page's callbacks push into this same array.
  calls.length = 0;
  jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] });
});
afterEach(() => jest.useRealTimers());

async function present() {
  // The ref is empty until the page has its data, and the call would then do nothing without a
  // word. That is why `open` settles before it presents.
  act(() => sheet.current?.present());
  await settleSheets();
}

async function open(props: PageProps = {}) {
  const { marketplace } = await renderWithApp(<Page {...props} />, { as: 'host', now: () => NOW });
  await settleSheets();
  await present();
  // A function, so that it filters the requests made up to the moment it is called.
  const sent = () =>
    marketplace.requests.filter(({ operationName }) => operationName === 'cancelReservation');
  return { marketplace, sent, booking: bookingById(marketplace.world, VISIT) };
}

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
}

async function chooseReason(name: string) {
  // A listed space has three screens with this button before the reasons. An unlisted one has a
  // single screen, so its test presses the button itself.
  for (let step = 0; step < 3; step++) await press('I need to cancel');
  fireEvent.press(screen.getByRole('radio', { name }));
  await press('Next');
}

const write = (note: string) => fireEvent.changeText(screen.getByLabelText('Your note'), note);

test('a host cancels once, with the note as it stands at the press', async () => {
  const events = watchEvents();
  const { marketplace, sent, booking } = await open();
  await chooseReason('Bad weather');
  // A note of blanks counts as empty, and the button stays disabled.
  write(' ');
  await settleSheets();
  expect(screen.getByRole('button', { name: 'Confirm cancellation' })).toBeDisabled();
  write('A storm');
  await settleSheets();

  marketplace.faults.fail({ operation: 'cancelReservation', times: 1, message: 'The server sleeps.' });
  await press('Confirm cancellation');
  screen.getByText('The server sleeps.');
  expect([calls, booking.status]).toEqual([[], BookingStatus.Confirmed]);

  // Nothing settles between typing and pressing, so the request must carry the text just typed and
  // not the one from the refused try. The second press comes before the first is answered, and
  // must send nothing.
  write('A storm is coming. So sorry!');
  const confirm = screen.getByRole('button', { name: 'Confirm cancellation' });
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  await settleSheets();
  await settleSheets();

  // The first request is the refused one. Exactly one may follow it, in spite of the double press.
  expect(sent().slice(1)).toEqual([
    expect.objectContaining({
      variables: {
        data: {
          booking_id: VISIT,
          cancel_reason: 'Bad weather',
          cancel_reason_message: 'A storm is coming. So sorry!',
        },
      },
    }),
  ]);
  expect(booking.status).toBe(BookingStatus.Cancelled);
  expect(calls).toEqual(['cancelled']);
  expect(screen.queryByLabelText('Your note')).toBeNull();
  // The submission is recorded once, although the server was asked twice: the refused try leaves
  // no event.
  expect(events.mock.calls.map(([name]) => name).filter((name) => name.startsWith('host'))).toEqual([
    'hostPressedToContinueCancellation',
    'hostSelectedCancellationReason',
    'hostSubmittedCancellation',
  ]);
});

test('of a space that is no longer listed, nobody is told to reschedule', async () => {
  const events = watchEvents();
  const { booking } = await open({ isUnlisted: true });
  expect(screen.queryByText(/reschedul/i)).toBeNull();
  await press('Close');
  expect(screen.queryByRole('button', { name: 'I need to cancel' })).toBeNull();

  // The sheet was closed on its first step, and opens again with the penalties, as the steps about
  // rescheduling are left out.
  await present();
  await press('I need to cancel');
  // The event must not depend on the rescheduling steps, which this host never sees.
  expect(events.mock.calls.map(([name]) => name)).toContain('hostPressedToContinueCancellation');
  fireEvent.press(screen.getByRole('radio', { name: 'Bad weather' }));
  await press('Next');
  write('A storm');
  await settleSheets();
  await press('Confirm cancellation');
  expect(booking.status).toBe(BookingStatus.Cancelled);
});

test('a host whose guest wants to cancel turns to the guest first', async () => {
  const { sent } = await open();
  await chooseReason('My guest needs to cancel');
  await press('Contact your guest');
  expect(calls).toEqual(['contact']);

  // Contacting the guest closed the sheet, so the host starts over from the first step.
  await present();
  await chooseReason('My guest needs to cancel');
  await press('Cancel anyways');
  write('As you wished.');
  await settleSheets();
  await press('Confirm cancellation');
  // The reason has passed through the screen about contacting the guest and must still arrive with
  // the request.
  expect(sent()).toMatchObject([{ variables: { data: { cancel_reason: 'My guest needs to cancel' } } }]);
});

test('a host whose guest was quicker is told so, and left with nothing to cancel', async () => {
  const { marketplace, booking } = await open();
  await chooseReason('Bad weather');
  write('A storm');
  await settleSheets();
  // The guest cancels directly in the sandbox once the host has filled in everything, so the
  // host's sheet still shows the booking as it was.
  cancelBooking(marketplace.world, booking, { by: 'guest', at: NOW, reason: 'Rain' }, NO_REFUND);
  await press('Confirm cancellation');
  await settleSheets();
  screen.getByText('Your guest has already canceled this booking.');
  // The flow reports the booking as cancelled here too, although it wasn't the host who did it.
  expect(calls).toEqual(['cancelled']);
});

test('back goes through the steps, and a new visit begins with the first', async () => {
  // The cards of a busy host switch the whole app to this.
  setShortRelativeTimeWording();
  await open();
  await press('I need to cancel');
  screen.getByText('6 guests');
  // The sheet has to keep the long wording even after the app has been switched to the short one.
  screen.getByText('in 3 days');
  await press('I need to cancel');
  await press('Back');
  screen.getByText('6 guests');

  // The first step back used the button on screen, this one uses the device's. Both must move a
  // single step, and 6 guests belongs to the second.
  act(() => void pressBackButton());
  await settleSheets();
  expect(screen.queryByText('6 guests')).toBeNull();
  await press('I need to cancel');
  await press('Close');
  // The sheet was closed on its second step. Try rescheduling belongs to the first, so finding it
  // shows that the old position was forgotten.
  await present();
  await press('Try rescheduling');
  expect(calls).toEqual(['reschedule']);
  expect(screen.queryByText('No penalties')).toBeNull();
});
