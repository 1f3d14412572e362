import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { ContextMenu } from './ContextMenu';
import { RequestRefundSystemMessage } from './RequestRefundSystemMessage';

afterEach(() => jest.restoreAllMocks());

test('a long press offers the menu, and a screen reader reaches its actions without', async () => {
  const onPress = jest.fn();
  await renderWithApp(
    <ContextMenu testID="bubble" actions={[{ title: 'Copy' }]} onPress={onPress}>
      <Text>See you at two!</Text>
    </ContextMenu>,
  );
  fireEvent(screen.getByText('See you at two!'), 'longPress');
  fireEvent.press(screen.getByRole('menuitem', { name: 'Copy' }));
  expect(onPress).toHaveBeenLastCalledWith({ nativeEvent: { name: 'Copy' } });
  expect(screen.queryByRole('menuitem')).toBeNull();

  fireEvent(screen.getByTestId('bubble'), 'accessibilityAction', { nativeEvent: { actionName: 'Copy' } });
  expect(onPress).toHaveBeenCalledTimes(2);
});

const RESERVATION = { id: '31', status_name: 'Completed', user: { id: 1 }, poolPrivate: { user: { id: 2 } } };

test.each([
  ['host', RESERVATION, true],
  ['guest', RESERVATION, false],
  ['host', undefined, false],
] as const)('the %s of %j finds the way to a refund: %s', async (as, reservation, isOffered) => {
  await renderWithApp(
    <RequestRefundSystemMessage message="Maya asks for a refund." reservation={reservation} />,
    { as },
  );
  const track = watchEvents();
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockReturnValue();
  const link = screen.queryByRole('link');
  if (link) fireEvent.press(link);
  expect(navigate.mock.calls).toEqual(isOffered ? [['InitiateRefund', { reservation }]] : []);
  expect(track.mock.calls).toEqual(
    isOffered
      ? [
          [
            'hostPressedInitiateRefund',
            { bookingId: 31, bookingStatus: 'Completed', enteredFrom: 'ConversationScreen', guestId: 1 },
          ],
        ]
      : [],
  );
});
