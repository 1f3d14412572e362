import { renderWithApp } from '@testing/renderWithApp';
import { fireEventAsync, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { pusher } from '@/core/realtime/pusher';
import { PusherSheet } from './PusherSheet';
import { SvgShowdown } from './SvgShowdown';

const draw = (Wrapper: typeof PusherSheet) =>
  renderWithApp(
    <Wrapper>
      <Text>Version</Text>
    </Wrapper>,
  );
const hold = () => fireEventAsync(screen.getByText('Version'), 'longPress');

afterEach(() => jest.restoreAllMocks());

test('the channels are those held as the sheet opens, with every event ever listened to', async () => {
  const ignore = () => {};
  pusher.acquireChannel('private-chat.2');
  await draw(PusherSheet);
  pusher.releaseChannel('private-chat.2');
  pusher
    .channel('private-chat.1')
    .listen('.message.created', ignore)
    .stopListening('.message.created', ignore);

  await hold();
  await screen.findByText('* private-chat.1 (1)');
  expect(screen.queryByText(/private-chat\.2/)).toBeNull();
});

describe.each([
  [SvgShowdown, /^<LagunexSvg icon="A\w+" width=\{100\} height=\{100\} \/>$/],
  [PusherSheet, /^Status: [A-Z]+$/],
])('%p', (Wrapper, text) => {
  test('opens on a long press', async () => {
    await draw(Wrapper);
    await hold();
    await screen.findAllByText(text);
  });

  test('stays shut in a production build', async () => {
    jest.replaceProperty(require('@/core/config'), 'isProduction', true);
    await draw(Wrapper);
    await hold();
    await expect(screen.findAllByText(text, {}, { timeout: 300 })).rejects.toThrow();
  });
});
