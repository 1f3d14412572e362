/*
 * Presses through the invite sheet as a guest and checks what was handed to the simulated share,
 * which events were tracked and whether `onCompletion` ran. `beforeEach` renders and presents the
 * sheet with no address to share. A test then sets `address` and the simulator's replies before it
 * presses, since both are read while the press is handled.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components';
import { simulator } from '@/platform/simulator';
import type { Marketplace } from '../../../sandbox/marketplace';
import { InviteGuestsSheet } from './InviteGuestsSheet';

const sheet = createRef<SheetHandle>();
const onCompletion = jest.fn();

/**
 * One number has a country code and one has none. Both lose their spaces and dashes in the text's
 * recipients, and the plus stays.
 */
const addressBook = [
  { givenName: 'Ana', phones: [{ number: '+61 412 345 678' }] },
  { givenName: 'Ben', phones: [{ number: '213-555-0112' }] },
];
const join = 'https://lagunex.test/join?booking=a1b2';
/**
 * The sandbox's answer is a function that reads this at each request, so a test can change it
 * after the sheet is rendered.
 */
let address: string | null;
let marketplace: Marketplace;

/**
 * Waits for the sheets to settle, so that the next step is on the screen before the next press
 * looks for its button.
 */
const press = async (name: string | RegExp, role: 'button' | 'checkbox' = 'button') => {
  act(() => void fireEvent.press(screen.getByRole(role, { name })));
  await settleSheets();
};

beforeEach(async () => {
  // The clock is faked, but these two stay real, so promises can go on resolving while no time
  // passes.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  onCompletion.mockClear();
  address = null;
  ({ marketplace } = await renderWithApp(
    <InviteGuestsSheet
      reservation={{ id: '7' }}
      reservationDate="2027-07-04"
      reservationStartTime={13.25}
      reservationEndTime={24}
      enteredFrom="a test"
      forwardRef={sheet}
      closeBottomSheet={() => sheet.current?.dismiss()}
      onCompletion={onCompletion}
    />,
    { as: 'guest', answers: { reservationDetails: () => ({ id: 7, booking_invite_url: address }) } },
  ));
  act(() => sheet.current?.present());
  await settleSheets();
});
afterEach(() => jest.useRealTimers());

/**
 * The address has a query already, so what is added begins with "&" and not with "?".
 */
const JOIN = `${join}&utm_medium=referral`;
const sharedTexts = () => simulator.calls('share').map(({ details }) => details);

test('without an address nothing leaves the phone, and the person hears of it', async () => {
  const track = watchEvents();
  // Even choosing from contacts needs the address first: without one, that step doesn't open and
  // the methods stay on the screen for the next press.
  for (const method of ['Send a text', 'Share invite link', 'Choose from contacts']) await press(method);

  expect(screen.getByText('Failed to generate invite link, please try again later.')).toBeOnTheScreen();
  expect(sharedTexts()).toEqual([]);
  expect(track).not.toHaveBeenCalled();

  // It is asked for again at each press.
  address = join;
  await press('Share invite link');
  expect(sharedTexts()).toMatchObject([{ message: `${JOIN}&utm_source=link&utm_campaign=1` }]);
  expect(onCompletion).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Invite friends!')).toBeNull();
});

test.each([
  ['samsung', ','],
  ['Pixel', ';'],
])('friends among the contacts get one text from a %s', async (brand, separator) => {
  simulator.set({ addressBook, brand });
  address = join;
  const track = watchEvents();
  // The row's label is the name and the number together, hence the patterns below instead of whole
  // names.
  await press('Choose from contacts');
  await press(/Ana/, 'checkbox');
  await press(/Ben/, 'checkbox');
  await press('Invite selected (2)');

  // 13.25 hours is 1:15 PM, and 24 is written as 12:00 AM.
  const when = 'Sunday, July 4th from 1:15 PM to 12:00 AM';
  expect(sharedTexts()).toEqual([
    {
      recipient: `+61412345678${separator}2135550112`,
      message: `I’m inviting you to a lagunex on ${when}! RSVP using the link below!\n\n${JOIN}&utm_source=text&utm_campaign=1`,
    },
  ]);
  // No event tells who they are.
  expect(JSON.stringify(track.mock.calls)).not.toMatch(/412|555|Ana|Ben/);
  // The list is empty although two friends were chosen.
  expect(track).toHaveBeenLastCalledWith('userSubmittedBookingInvites', {
    bookingId: '7',
    methodSelected: 'SMS',
    inviteRecipients: [],
  });
});

test('a text is written for whoever keeps their contacts private, too', async () => {
  address = join;
  // Nor does the phone tell that they sent nothing.
  simulator.set({ contactsPermission: 'blocked', shareAnswer: 'dismissed' });
  // A text counts as an invitation even when the phone answers "dismissed"; the next test shows
  // that a shared link does not.
  await press('Send a text');
  expect(sharedTexts()).toMatchObject([{ recipient: '' }]);
  expect(onCompletion).toHaveBeenCalledTimes(1);
});

test('what no other app has taken counts as none, and a failure is told', async () => {
  address = join;
  simulator.set({ shareAnswer: 'dismissed' });
  const track = watchEvents();
  await press('Share invite link');

  simulator.set({ shareAnswer: 'failed' });
  await press('Send a text');
  expect(screen.getByText('Your text message could not be opened. Please try again.')).toBeOnTheScreen();
  await press('Share invite link');
  expect(screen.getByText('Your link could not be shared. Please try again.')).toBeOnTheScreen();

  // The dismissed link, the failed text and the failed link were all tried, and none of them
  // completes an invitation.
  expect(sharedTexts()).toHaveLength(3);
  expect(onCompletion).not.toHaveBeenCalled();
  expect(track).not.toHaveBeenCalledWith('userSubmittedBookingInvites', expect.anything());
});

test('an address that comes after the sheet has gone opens nothing, and one that never comes is told', async () => {
  // The request stays open, so the sheet has to give up by itself. Four seconds of the faked clock
  // are enough for that.
  marketplace.faults.stall({ operation: 'bookingInviteURL' });
  const wait = () => act(() => jest.advanceTimersByTimeAsync(4000));
  await press('Share invite link');
  expect(screen.getByRole('button', { name: 'Share invite link' })).toBeBusy();
  // Dismissing runs the sheet's `reset`, which stops the waiting send, so its failure isn't told
  // to somebody who has left.
  act(() => sheet.current?.dismiss());
  await settleSheets();
  await wait();
  expect(screen.queryByText(/^Failed to generate/)).toBeNull();

  // Stopping ends just that one send: after the sheet is presented again, a new press waits and
  // tells its failure.
  act(() => sheet.current?.present());
  await settleSheets();
  await press('Share invite link');
  await wait();
  expect(screen.getByText(/^Failed to generate/)).toBeOnTheScreen();
  expect(sharedTexts()).toEqual([]);
});
