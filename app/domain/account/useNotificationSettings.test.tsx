/*
 * Runs the notification settings hook inside the app against a sandbox server, and checks what is
 * sent, what is shown and what the caller hears. A small component passes each result of the hook
 * to a mock, from which the tests read the latest one. The phone's permission comes from the
 * simulator, and a return to the app is played by calling the listeners that were registered on
 * AppState. Faults are set on the sandbox after mounting, so that they hit the updates and not the
 * first load.
 */
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import Toast from 'react-native-toast-message';
import { markSessionEnded } from '@/core/lateAnswers/watchSession';
import { LinkHandler } from '@/core/links/LinkHandler';
import { UNANSWERED } from '@/core/toast/tellRefusal';
import { push } from '@/platform/push';
import type { PushPermission } from '@/platform/push/types';
import { simulator } from '@/platform/simulator';
import type { Faults } from '../../../sandbox/engine/Faults';
import { optInToPush } from './optInToPush';
import { useNotificationSettings } from './useNotificationSettings';

const operation = 'updateNotificationSettings';
const UNSAVED = 'Your notification settings were not saved.';

type Hook = ReturnType<typeof useNotificationSettings>;

/**
 * Draws nothing itself: it exists because a hook can only run inside a component.
 */
const Caller = ({ draw, onGranted }: { draw(hook: Hook): null; onGranted(): void }) =>
  draw(useNotificationSettings({ onPermissionGrantedCallback: onGranted }));

/**
 * Signs in as a guest unless told otherwise; passing an object without `as` mounts with nobody
 * signed in.
 */
async function mount(options: SandboxOptions = { as: 'guest' }) {
  const listen = jest.spyOn(AppState, 'addEventListener');
  // Spying again on the same method gives back the existing spy, so calls from earlier tests have
  // to be dropped, or their listeners would be run too.
  listen.mockClear();
  const onGranted = jest.fn();
  const draw = jest.fn((_hook: Hook) => null);
  const { marketplace } = await renderWithApp(<Caller draw={draw} onGranted={onGranted} />, options);

  // Has to be called afresh for every check, since a kept result belongs to an older render and
  // its functions see old state.
  const hook = () => draw.mock.lastCall?.[0] as Hook;
  // Loading ends only when the permission has been read as well. Without that first reading, a
  // grant would count as the starting state and not as a change, and nobody would be opted in.
  await waitFor(() => expect(hook().loading).toBe(false));
  return {
    hook,
    onGranted,
    marketplace,
    sent: () =>
      marketplace.requests.filter(({ operationName }) => operationName === 'updateNotificationSettings'),
    // The permission is set before the listeners run, because they read it at once. Acting
    // asynchronously lets the work they start go on before the test does.
    comeToFrontWith: (pushPermission: PushPermission) =>
      act(async () => {
        simulator.set({ pushPermission });
        for (const [event, listener] of listen.mock.calls) if (event === 'change') listener('active');
      }),
  };
}

/**
 * Returns a reader and not a list, so that toasts shown later are counted too. Title and detail
 * are joined by a space, which lets one text stand for both.
 */
function watchToasts() {
  const show = jest.spyOn(Toast, 'show');
  show.mockClear();
  return () => show.mock.calls.map(([{ text1, text2 }]) => (text2 ? `${text1} ${text2}` : text1));
}

test('a permission given in the system settings opts in, registers the phone and tells the caller, once', async () => {
  const register = jest.spyOn(LinkHandler, 'handleDeviceToken').mockResolvedValueOnce();
  const { hook, onGranted, sent, comeToFrontWith } = await mount();

  // The second return finds the permission already recorded as granted, so it is no change and
  // must send nothing.
  await comeToFrontWith('authorized');
  await comeToFrontWith('authorized');

  await waitFor(() => expect(hook().isChannelEnabled('PUSH')).toBe(true));
  expect(sent()).toMatchObject([{ variables: { data: { is_opted_in: true, channels: ['PUSH'] } } }]);
  expect(onGranted).toHaveBeenCalledTimes(1);
  expect(register).toHaveBeenCalledTimes(1);
});

test.each(['before', 'after'])(
  'a grant at the question opts in once, when the app is back in front %s the answer',
  async (when) => {
    // Replaced as soon as the promise is built, since its executor runs at once; the test can then
    // answer the permission question whenever it likes.
    let answer = (_permission: PushPermission) => {};
    jest.spyOn(push, 'requestPermission').mockReturnValueOnce(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    const { hook, onGranted, sent, comeToFrontWith } = await mount();
    // The press sends the opt-in without waiting for the answer to the question, so the one
    // request expected below is already under way here.
    await act(() => hook().toggleSetting('PUSH'));

    // Before the answer, the check on return is dropped because the question is still open. After
    // it, the check finds the grant already recorded. Either way there is no second opt-in.
    if (when === 'before') await comeToFrontWith('authorized');
    await act(async () => answer('authorized'));
    if (when === 'after') await comeToFrontWith('authorized');

    expect(hook().isChannelEnabled('PUSH')).toBe(true);
    expect(sent()).toHaveLength(1);
    expect(onGranted).toHaveBeenCalledTimes(1);
  },
);

test('a failed opt-in is told once, and made up for at a later return', async () => {
  const { hook, onGranted, marketplace, sent, comeToFrontWith } = await mount();
  // Covers both rounds of the loop, so that the third return is the first to succeed.
  marketplace.faults.fail({ operation, times: 2 });
  const toasts = watchToasts();

  // A failed opt-in puts the recorded permission back to unavailable, which makes the next return
  // look like a new grant and so tries again. Waiting for the end of saving keeps the rounds
  // apart.
  for (const count of [1, 2]) {
    await comeToFrontWith('authorized');
    await waitFor(() => expect(sent()).toHaveLength(count));
    await waitFor(() => expect(hook().isSaving).toBe(false));
  }
  expect(hook().permissionStatus).toBe('unavailable');
  expect(onGranted).not.toHaveBeenCalled();
  // Two failures but one toast: only a press allows a failure to be told again, and nobody has
  // pressed anything.
  expect(toasts()).toHaveLength(1);

  await comeToFrontWith('authorized');
  await waitFor(() => expect(hook().permissionStatus).toBe('granted'));
  expect(onGranted).toHaveBeenCalledTimes(1);
});

test('signed out, nothing is read and a grant opts nobody in', async () => {
  const { hook, marketplace, comeToFrontWith } = await mount({});
  await comeToFrontWith('authorized');

  // The permission is still followed without a user, but the settings query is skipped, so there
  // is nothing to be checked.
  expect(hook()).toMatchObject({ permissionStatus: 'granted', areAllChecked: undefined });
  expect(marketplace.requests).toEqual([]);
});

test.each<[string, (faults: Faults) => void, string[]]>([
  ['refuses', (faults) => faults.fail({ operation, message: 'Not now.' }), [`${UNSAVED} Not now.`]],
  ['has a fault', (faults) => faults.fail({ operation, status: 500 }), [`${UNSAVED} ${UNANSWERED}`]],
  [
    'is out of reach',
    (faults) => faults.cut({ operation }),
    [expect.stringMatching(/^We lost .* your notification settings/)],
  ],
  [
    'fails a user who has left',
    (faults) => {
      faults.fail({ operation, status: 500 });
      // Runs after both changes have begun to watch the session, so they see it end and their
      // failures stay silent.
      markSessionEnded();
    },
    [],
  ],
])('changes that were not made are told once, where the server %s', async (_name, fail, told) => {
  const { hook, marketplace } = await mount();
  const toasts = watchToasts();
  await act(async () => {
    // Both presses clear the mark for a told failure before either request can fail. The first
    // failure then shows the toast and the second finds the mark set, yet both promises reject.
    const changes = [hook().updateSetting('TEXT_MARKETING', false), hook().updateSetting('EMAIL', false)];
    fail(marketplace.faults);
    for (const change of changes) await expect(change).rejects.toThrow();
  });
  expect(toasts()).toEqual(told);
});

test('nor does a sign-in that could not switch pushes on keep silent', async () => {
  const { marketplace } = await mount();
  marketplace.faults.fail({ operation, status: 500 });
  await act(() => optInToPush());
  // Throws when the text is not on the screen, so it is the check itself.
  screen.getByText(UNSAVED);
});

test('an empty answer leaves the list in force, and a failed update rejects', async () => {
  // The sandbox answers the update with a list of no entries, which the hook passes over in favour
  // of the settings it loaded first.
  const { hook, marketplace } = await mount({ as: 'guest', answers: { updateNotificationSettings: [] } });
  await act(() => hook().updateSetting('EMAIL', false));
  expect(hook().isChannelEnabled('EMAIL')).toBe(true);

  marketplace.faults.fail({ message: 'Not now.' });
  await act(() => expect(hook().updateSetting('EMAIL', false)).rejects.toThrow('Not now.'));
});
