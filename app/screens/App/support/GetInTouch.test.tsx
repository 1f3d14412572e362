/*
 * Plays the support card against a sandboxed marketplace, from the button that opens it to the
 * chat or page it ends in. `Caller` joins `useGetInTouchModal` to `GetInTouch`; `mount` renders it
 * and spies on the exits, while `fetches` counts the requests for options. Time runs on fake
 * timers, so the tests can stop on either side of the card's closing delay.
 */
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEventAsync, screen, waitFor } from '@testing-library/react-native';
import { Button } from 'korvane';
import { Logger } from '@/core/logging/Logger';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { userStore } from '@/core/stores/userStore';
import { NO_CONNECTION, zendeskService } from '@/core/zendeskService';
import { monitoring } from '@/platform/monitoring';
import { GetInTouch } from './GetInTouch';
import { useGetInTouchModal } from './useGetInTouchModal';

const FAILURE = 'Something went wrong. Please try again or open support chat.';

function Caller() {
  const { openModal, closeModal, refetchContactOptions, ...state } = useGetInTouchModal();
  return (
    <>
      <Button onPress={openModal}>Help</Button>
      <GetInTouch {...state} title="Contact us" onRetryFetch={refetchContactOptions} onDismiss={closeModal} />
    </>
  );
}

/**
 * The chat is mocked, so nothing opens, whereas `navigate` is only watched and still runs. Both
 * spies are set after rendering, before the first press.
 */
async function mount(options?: SandboxOptions) {
  const { marketplace } = await renderWithApp(<Caller />, { as: 'guest', ...options });
  return {
    marketplace,
    openChat: jest.spyOn(zendeskService, 'openMessagingView').mockResolvedValue(),
    navigate: jest.spyOn(RootNavigation, 'navigate'),
    fetches: () =>
      marketplace.requests.filter(({ operationName }) => operationName === 'getLagunexContactOptions').length,
  };
}

const press = async (name: string | RegExp) =>
  fireEventAsync.press(await screen.findByRole('button', { name }));
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** A new row takes no touch at once. */
async function choose(name: string | RegExp) {
  await screen.findByRole('button', { name });
  // Must outlast the guard that ignores touches on rows that have just appeared.
  await pass(700);
  await press(name);
}

// These two stay real so that code waiting on them goes on without the clock being moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('a double tap chooses nothing; a page opens once the card has gone, and opening the card again drops a choice', async () => {
  const { navigate, openChat, fetches } = await mount();
  expect(fetches()).toBe(0);

  await press('Help');
  // Comes right after the opening press, so it must count for nothing; otherwise the card would
  // start closing here.
  await press(/Chat with us/);
  await choose(/Request a call/);
  // 300 ms is short of the 350 ms closing delay; the next 50 complete it.
  await pass(300);
  expect(navigate).not.toHaveBeenCalled();
  await pass(50);
  expect(navigate.mock.calls).toEqual([
    ['WebViewComponent', { url: expect.stringMatching(/request-a-call$/) }],
  ]);

  await press('Help');
  await choose(/Chat with us/);
  await pass(300);
  // Reopened 50 ms before the chat was due: the effect's cleanup clears the timer, and closing
  // later without an action doesn't bring it back.
  await press('Help');
  await pass(1000);
  await press('Close');
  await pass(1000);
  expect(openChat).not.toHaveBeenCalled();
  // One for each opening, cached options or not.
  expect(fetches()).toBe(3);
});

test.each([
  ['Invalid channel', "The support chat can't be opened right now."],
  [NO_CONNECTION, NO_CONNECTION],
])(
  'goes straight to the chat when the server says so; after "%s", the user reads "%s"',
  async (cause, words) => {
    const { openChat } = await mount({ answers: { lagunexContactOptions: { open_chat_directly: true } } });
    const error = new Error(cause);
    openChat.mockRejectedValue(error);
    const log = jest.spyOn(monitoring, 'log');
    jest.spyOn(Logger.log, 'error').mockReturnValue();

    await press('Help');
    await waitFor(() => expect(openChat).toHaveBeenCalled());
    await pass(1000);

    // Closing turns off the flag behind the effect, so the second of waiting must not bring
    // another call.
    expect(openChat).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('Contact us')).toBeNull();
    expect(screen.getByText(words)).toBeOnTheScreen();
    expect(log).toHaveBeenCalledWith('warn', 'Error opening Zendesk messaging view', { error });
  },
);

test('an option without a page is reported, and the card stays', async () => {
  // There is no `url` and the type isn't `CHAT`, so choosing this has nowhere to go; the unknown
  // icon must not keep the row from being drawn.
  const options = [{ type: 'SCHEDULE_MEETING', icon: 'unheard-of', title: { text: 'Meet us' } }];
  await mount({ answers: { lagunexContactOptions: { open_chat_directly: false, options } } });
  const report = jest.spyOn(monitoring, 'reportError');

  await press('Help');
  await choose('Meet us');
  await pass(1000);

  expect(report.mock.calls).toMatchObject([
    [
      {
        message: 'Unhandled lagunex contact option without url',
        stack: expect.stringContaining('"optionType": "SCHEDULE_MEETING"'),
      },
    ],
  ]);
  expect(screen.getByText('Meet us')).toBeOnTheScreen();
});

test('a failure offers the chat and another try, unless there are options from before', async () => {
  const { marketplace, openChat } = await mount();
  marketplace.faults.fail();
  await press('Help');
  await press('Open support chat');
  await pass(350);
  expect(openChat).toHaveBeenCalledTimes(1);

  await press('Help');
  await screen.findByText(FAILURE);
  marketplace.faults.clear();
  await press('Try again');
  await screen.findByText('Chat with us');

  await press('Close');
  // Still fading out: the rows stay although the query is skipped once the card is hidden.
  expect(screen.getByText('Chat with us')).toBeOnTheScreen();
  await pass(1000);
  marketplace.faults.fail();
  await press('Help');
  await pass(1000);
  expect(screen.getByText('Chat with us')).toBeOnTheScreen();
  expect(screen.queryByText(FAILURE)).toBeNull();
});

test('another user means another fetch, also while the card is hidden', async () => {
  const { fetches } = await mount();
  // The reset turns the user's id into null, which makes the hook reload even though its query is
  // skipped.
  await act(async () => userStore.getState().reset());
  await pass(1000);
  expect(fetches()).toBe(1);
});
