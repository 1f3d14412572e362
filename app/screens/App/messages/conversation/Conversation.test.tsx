import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createElement as mockCreateElement } from 'react';
import type { RootStackParamList } from '@/core/navigation/routes';
import { initPusher } from '@/core/realtime/initPusher';
import { pusherConnection } from '@/core/realtime/pusherConnection';
import { userStore } from '@/core/stores/userStore';
import { simulator } from '@/platform/simulator';
import { demoUser } from '../../../../../sandbox/data/lookups';
import type { Marketplace } from '../../../../../sandbox/marketplace';
import { addMessage } from '../../../../../sandbox/messages/addMessage';
import { messagesOf } from '../../../../../sandbox/messages/Message';
import { publishMessageNews } from '../../../../../sandbox/messages/messageNews';
import { ConversationScreen } from './ConversationScreen';

const mockDrawn = jest.fn<void, [text: string]>();
jest.mock('./views/UserMessageView', () => {
  const { UserMessageView } = jest.requireActual('./views/UserMessageView');
  return {
    UserMessageView(props: { message: { message: string } }) {
      mockDrawn(props.message.message);
      return mockCreateElement(UserMessageView, props);
    },
  };
});

const Stack = createNativeStackNavigator<RootStackParamList>();

/** The demo guest writes to the demo host. */
async function openConversation(before?: (marketplace: Marketplace) => void) {
  const app = await renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="SplashScreen">{() => null}</Stack.Screen>
      <Stack.Screen name="ConversationScreen" component={ConversationScreen} />
    </Stack.Navigator>,
    { as: 'guest' },
  );
  const { marketplace } = app;
  const { world } = marketplace;
  const [guest, host] = [demoUser(world, 'guest'), demoUser(world, 'host')];
  before?.(marketplace);

  const receivers = [{ id: String(host.id), firstName: '', lastName: '', imageUrl: '' }];
  await act(() => app.navigation.navigate('ConversationScreen', { receivers }));

  const receive = (text: string) => {
    addMessage(world, { senderId: host.id, receiverId: guest.id, text, at: new Date() });
    act(() =>
      publishMessageNews(world, '', (channel, event, data) =>
        marketplace.channels.publish(channel, event, data),
      ),
    );
  };
  return { ...app, host, receive };
}

const field = () => screen.getByLabelText('Message');
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeAll(() => {
  initPusher();
  pusherConnection.start();
});
afterAll(() => pusherConnection.stop());

test('one reads, writes and hears, and only what has changed is drawn anew', async () => {
  const { marketplace, receive } = await openConversation();
  await screen.findByRole('heading', { name: 'Daniel Okafor' });
  await waitFor(() => expect(simulator.calls('realtime', 'subscribed').length).toBeGreaterThan(0));
  mockDrawn.mockClear();

  fireEvent.changeText(field(), 'Is the gate');
  fireEvent.changeText(field(), 'Is the gate open?');
  expect(mockDrawn).not.toHaveBeenCalled();

  // A busy phone handles two taps before it draws.
  act(() => {
    press('Send');
    press('Send');
  });
  expect(screen.getByText('Is the gate open?')).toBeOnTheScreen();
  expect(field().props.value).toBe('');
  await waitFor(() => expect(messagesOf(marketplace.world).at(-1)?.text).toBe('Is the gate open?'));
  await act(async () => {});

  mockDrawn.mockClear();
  receive('It is!');
  await screen.findByText('It is!');
  const drawn = new Set(mockDrawn.mock.calls.map(([text]) => text));
  // And the bubble that has passed its tail on.
  expect([...drawn]).toEqual(['It is!', expect.stringMatching(/^So happy you liked it!/)]);
});

test('messages that did not come can be asked for again, and one that did not go can be sent again', async () => {
  const { marketplace } = await openConversation(({ faults }) =>
    faults.fail({ operation: 'conversation', times: 1 }),
  );
  await screen.findByText("We couldn't load your messages.");
  press('Try again');
  await screen.findByRole('heading', { name: 'Daniel Okafor' });

  marketplace.faults.fail({ operation: 'sendMessage', times: 1 });
  fireEvent.changeText(field(), 'Hello?');
  press('Send');
  fireEvent.press(await screen.findByRole('button', { name: 'Not sent. Send again' }));
  await waitFor(() => expect(messagesOf(marketplace.world).at(-1)?.text).toBe('Hello?'));
  expect(screen.getAllByText('Hello?')).toHaveLength(1);
});

test('where one has blocked the other, a sentence stands in for the composer', async () => {
  const { host } = await openConversation();
  await screen.findByRole('heading', { name: 'Daniel Okafor' });
  act(() => userStore.getState().updateUser({ blocked_user_ids: [host.id] }));

  expect(screen.getByText(/^You've blocked Daniel/)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Message')).toBeNull();
});
