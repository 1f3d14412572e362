import { renderWithApp } from '@testing/renderWithApp';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { MessageNavigationType } from '@/screens/App/messages/booking/conversationBookingUtils';
import { chatConfiguration } from '@/screens/App/messages/conversation/data/chatConfiguration';
import { SystemMessageRow } from '@/screens/App/messages/conversation/list/SystemMessageRow';
import { ContextMenu } from './ContextMenu';
import { RefundSystemMessage } from './RefundSystemMessage';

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

test('a refund is told a sentence a line, and neither a time nor the name of a space breaks', async () => {
  const message =
    'Daniel refunded the booking for Tuesday, July 15 at 6 PM (St. Clair Pool). Maya gets back $66.00.';
  await renderWithApp(<RefundSystemMessage message={message} />);
  expect(screen.getByText(/^Daniel/).props.children).toBe(
    'Daniel refunded the booking for Tuesday, July\u00a015 at\u00a06\u00a0PM (St. Clair Pool).\nMaya gets back $66.00.',
  );
});

test.each([
  ['host', '2', true],
  ['guest', '2', false],
  ['host', '9', false],
] as const)('the %s finds the way to a refund of a stay with host %s: %s', async (as, hostId, isOffered) => {
  const navigateToCTA = jest.fn();
  const message = {
    ...chatConfiguration.systemMessages.initialCircumventionMsg,
    id: '5',
    type: 'RequestRefundMessage' as const,
    metadata: { __typename: 'BookingMessageMetadata' as const, bookingId: '31', hostId },
  };
  await renderWithApp(<SystemMessageRow isHost isLoading={false} {...{ message, navigateToCTA }} />, { as });
  const link = screen.queryByRole('link');
  if (link) fireEvent.press(link);
  const refund = expect.objectContaining({ bookingId: '31', navigateTo: MessageNavigationType.refund });
  expect(navigateToCTA.mock.calls).toEqual(isOffered ? [[refund, '5']] : []);
});
