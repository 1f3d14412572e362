/*
 * Plays a host's conversation with one guest: the button opens the sheet, a press on a card writes
 * the filled text to the drafts in `useMessageStore`, and the tests read it there. The button is
 * disabled until the booking's listing has arrived, so each test settles once before it presses
 * `Open`. Templates are queried only from then on, which is why a fault can still be set after
 * rendering.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Button } from '@/components';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useBookingChat } from '@/screens/App/messages/booking/useBookingChat';
import { useMessageStore } from '@/screens/App/messages/messageStore';
import { QuickRepliesSheet } from './QuickRepliesSheet';
import { useQuickReplies } from './useQuickReplies';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => {
  jest.useRealTimers();
  // Takes back the spy on `RootNavigation`.
  jest.restoreAllMocks();
});

const GUEST = '1';
const typed = () => useMessageStore.getState().drafts[GUEST];

function Conversation() {
  const { booking } = useBookingChat({ otherParticipantId: GUEST });
  const { quickReplies, openQuickReplies } = useQuickReplies({
    booking,
    otherParticipantId: GUEST,
    otherParticipant: { firstName: 'Maya' },
  });
  return (
    <>
      <Button text="Open" disabled={!openQuickReplies} onPress={openQuickReplies} />
      <QuickRepliesSheet {...quickReplies} />
    </>
  );
}

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
}

test('after a failed load, a reply filled for this guest goes behind what is typed', async () => {
  const { marketplace } = await renderWithApp(<Conversation />, { as: 'host' });
  await settleSheets();
  marketplace.faults.fail({ operation: 'listingMessageTemplatesForChat', times: 1, message: 'Resting.' });
  await press('Open');
  await press('Try again');

  // The space at the end is trimmed before the reply is joined with one of its own, so the pattern
  // below finds a single space.
  act(() => useMessageStore.getState().setDraft(GUEST, 'Glad you liked it. '));
  await press(/^Thank you/);
  expect(typed()).toMatch(/^Glad you liked it\. Thank you .*, Maya\./);
  expect(screen.queryByText('Quick replies')).toBeNull();
});

test('a guest whose request is still open is not told the way in', async () => {
  const template = { id: '1', listingId: '1', title: 'Check-in', isConfigured: true, enabled: true };
  // The booking isn't among the `STAYS`, so address and way in are emptied before filling; both
  // variables go with their leading spaces and `Hi Maya!` is left.
  const messageContent = 'Hi {{guest_first_name}}! {{address}} {{access_instructions}}';
  await renderWithApp(<Conversation />, {
    as: 'host',
    answers: { listingMessageTemplatesForChat: [{ ...template, messageContent }] },
  });
  await settleSheets();
  await press('Open');
  await press(/^Check-in/);
  expect(typed()).toBe('Hi Maya!');
});

test('a host without any is led to where templates are made', async () => {
  await renderWithApp(<Conversation />, {
    as: 'host',
    answers: { listingMessageTemplatesForChat: [] },
  });
  // Replaced, so that the press records its destination without a change of screen.
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockReturnValue();
  await settleSheets();
  await press('Open');
  await press('Create a template');
  expect(navigate).toHaveBeenCalledWith('ManageAutomatedMessagesV2', { listingId: expect.any(String) });
});
