import { renderBookingStep } from '@testing/renderBookingStep';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import type { ScreenProps } from '@/core/navigation/routes';
import { messagesOf } from '../../../../../sandbox/messages/Message';
import { useInquiryDrafts } from './inquiryDrafts';
import { SendAnInquiryScreen } from './SendAnInquiryScreen';

/** Opens the screen as the summer banner does, as often as it is pressed. */
function FromBanner({ route, ...rest }: ScreenProps<'ContactHost'>) {
  const [isOpen, setOpen] = useState(true);
  const params = { ...route.params, autoFillMessage: true };
  return (
    <>
      <Text onPress={() => setOpen(!isOpen)}>Leave or return</Text>
      {isOpen && <SendAnInquiryScreen {...rest} route={{ ...route, params }} />}
    </>
  );
}
const options = { listingId: 1, now: () => new Date('2031-07-04T18:00Z') };

const box = () => screen.getByLabelText('Your message');
const send = () => fireEvent.press(screen.getByRole('button', { name: 'Start conversation' }));

afterEach(() => jest.restoreAllMocks());

test('a question survives a failure, and leads to the conversation in place of this screen', async () => {
  const params = { selectedDate: '2031-07-08', startTime: 13, endTime: 15.5, adults: 3, children: 1 };
  const { marketplace, next } = await renderBookingStep(SendAnInquiryScreen, { ...options, params });
  const track = watchEvents();
  expect(screen.getByRole('button', { name: 'Start conversation' })).toBeDisabled();
  expect(await screen.findByText(/for your visit$/)).toBeOnTheScreen();

  fireEvent.changeText(box(), 'Shade? Call 213-555-0101');
  expect(screen.getByRole('alert')).toBeOnTheScreen();
  marketplace.faults.fail({ operation: 'bookingInquiry', status: 503, times: 1 });
  send();
  expect(await screen.findByText(/did not go out/)).toBeOnTheScreen();
  expect(box()).toHaveDisplayValue('Shade? Call 213-555-0101');
  expect(next()).toBeUndefined();

  send();
  await waitFor(() => expect(next()?.name).toBe('ConversationScreen'));
  const message = messagesOf(marketplace.world).at(-1);
  expect(next()?.params).toMatchObject({ roomId: message?.roomId, receivers: [{ firstName: 'Daniel' }] });
  const asked = marketplace.world.bookings.find(({ id }) => id === message?.bookingId);
  expect(asked?.start.toISOString()).toBe('2031-07-08T20:00:00.000Z');
  expect(asked?.party).toEqual({ adults: 3, children: 1, infants: 0, pets: 0 });
  expect(useInquiryDrafts.getState().messages[1]).toBeUndefined();
  await waitFor(() =>
    expect(track).toHaveBeenCalledWith(
      'userSubmittedContactHostRequest',
      expect.objectContaining({ bookingTotalGuests: 4, dateSelected: '2031-07-08T00:00:00.000Z' }),
    ),
  );
});

test('the banner begins the question, what was typed is found again, and no day is needed', async () => {
  const { marketplace, next } = await renderBookingStep(FromBanner, { ...options, params: {} });
  expect(box()).toHaveDisplayValue(/^Hi Daniel! Is your pool open/);
  fireEvent.changeText(box(), 'Is it open?');
  for (const _ of ['leave', 'return']) fireEvent.press(screen.getByText('Leave or return'));
  expect(box()).toHaveDisplayValue('Is it open?');

  send();
  await waitFor(() => expect(next()?.name).toBe('ConversationScreen'));
  const sent = messagesOf(marketplace.world).filter(({ text }) => text === 'Is it open?');
  expect(sent).toHaveLength(1);
});
