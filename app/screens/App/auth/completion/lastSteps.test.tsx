/*
 * Runs the last steps of the auth flow on fake timers against a sandbox server: the profile form,
 * the notifications step and the welcome questions. Each test opens one step with a prepared flow
 * state, acts on the screen, and then compares the requests sent, the analytics events or the step
 * now showing. Where `afterInAppPrompt` is passed, a call to it means that the flow has handed
 * control back. `press` taps twice, so an expected single request or call also shows that the
 * second tap had no effect.
 */
import type { SandboxOptions } from '@testing/connectToSandbox';
import { type Flow, renderAuthentication } from '@testing/renderAuthentication';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { userStore } from '@/core/stores/userStore';
import { simulator } from '@/platform/simulator';
import type { StepName } from '@/screens/App/auth/flow/AuthenticationRoutes';

const NAMES = { firstname: 'Mia', lastname: 'Stone' };

let track: ReturnType<typeof watchEvents>;
const afterInAppPrompt = jest.fn();

beforeEach(() => {
  // The day is fixed (month 5 is June) because the latest birthday is counted from it. Microtasks
  // stay real, so promises can settle while the clock stands still.
  jest.useFakeTimers({ now: new Date(2027, 5, 15, 12), doNotFake: ['queueMicrotask', 'nextTick'] });
  // `afterInAppPrompt` is shared by the whole file, so without this its calls would carry over
  // into the next test.
  jest.clearAllMocks();
  track = watchEvents();
});
afterEach(() => jest.useRealTimers());

/**
 * Drops the common prefix: `userAccountProfileDetailsAdded` becomes `ProfileDetailsAdded`.
 */
const events = () => track.mock.calls.map(([name]) => name.replace('userAccount', ''));
const settle = () => act(() => jest.advanceTimersByTimeAsync(400));

/** Always twice, as an impatient thumb would. */
async function press(name: string | RegExp) {
  // Looked up once, with both taps in one `act`, so the second lands before a new render could
  // disable or remove the button.
  const button = screen.getByRole('button', { name });
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await settle();
}

/**
 * 'granted' is the default, so the notifications step stays out of the way unless a test's flow
 * overrides it.
 */
const open = (step: StepName, flow: Flow, options?: SandboxOptions) =>
  renderAuthentication(step, { notificationsPermissions: 'granted', ...flow }, { as: 'guest', ...options });

describe('the profile form', () => {
  test('names what is missing, then saves it all once', async () => {
    const { sent, current } = await open('CompleteProfile', { isCreatingAccount: true });
    // A single space must still count as a missing last name.
    fireEvent.changeText(screen.getByLabelText('Last name'), ' ');
    await press('Continue');
    expect(
      screen.getByText('Please enter the following details: first name and last name'),
    ).toBeOnTheScreen();

    fireEvent.changeText(screen.getByLabelText('First name'), 'Mia');
    // `getByHintText` throws on more than one match, so this also proves that editing the first
    // name cleared its own mark and left the other.
    expect(screen.getByHintText('Required')).toBe(screen.getByLabelText('Last name'));
    fireEvent.changeText(screen.getByLabelText('Last name'), 'Stone');
    fireEvent.changeText(screen.getByLabelText('Bio'), 'Swims');
    expect(screen.getByText('5/2000')).toBeOnTheScreen();
    await press('Birthdate');
    // The clock says 2027 and the minimum age is 18, so 2009 is the last year on offer.
    expect(screen.queryByText('2010')).toBeNull();
    // Nothing is chosen in the picker, so the latest allowed day, 2009-06-15, is what gets stored.
    await press('Confirm');
    await press('Continue');

    const data = { ...NAMES, isModify: true, description: 'Swims', date_birthday: '2009-06-15' };
    expect(sent('createProfile')).toEqual([{ data }]);
    expect(events()).toEqual(['ProfileDetailsFormViewed', 'ProfileDetailsAdded']);
    expect(current()).toBe('WelcomeScreen');
  });

  test('asks for the picture that the gate needs, and hands back to the gate when closed', async () => {
    // With the picture among the required keys, the message must list it after the names. A
    // waiting gate also removes the skip button and the second sentence of the birthday hint.
    const { sent } = await open('CompleteProfile', { afterInAppPrompt, userKeysRequired: ['img_url'] });
    expect(screen.queryByText(/Do this later|may be verified/)).toBeNull();
    await press('Continue');
    expect(screen.getByText(/details: first name, last name, and picture$/)).toBeOnTheScreen();
    await press('Close');
    expect(sent('createProfile')).toEqual([]);
    expect(afterInAppPrompt).toHaveBeenCalledTimes(1);
  });

  test('saves a complete form that is skipped, also when an answer is lost, and asks about notifications first', async () => {
    const flow = { profileDetails: NAMES, notificationsPermissions: 'denied' } as const;
    const { faults, sent, current } = await open('CompleteProfile', flow);
    // The answer to the first request is lost, so the save is sent again and `sent` counts two.
    // The extra `settle` below leaves time for that repeat.
    faults.lose({ operation: 'createProfile', times: 1, hangUp: true });
    await press('Do this later');
    await settle();
    expect(sent('createProfile')).toHaveLength(2);
    // The event still says skipped, although the complete form was saved.
    expect(events()).toEqual(['ProfileDetailsFormViewed', 'ProfileDetailsSkipped']);
    expect(current()).toBe('Permissions');
  });

  test('stays after a failure and after a refusal, and says why', async () => {
    const profileDetails = { ...NAMES, img_url: 'https://pictures.example/me.png' };
    const { faults, current } = await open('CompleteProfile', { profileDetails });
    faults.fail({ operation: 'createProfile', times: 1, message: 'Not now.' });
    // The fault is used up by the first round. The second round reaches the server's own check,
    // which refuses the picture.
    for (const reason of ['Not now.', 'This file is not a photo that we can show.']) {
      await press('Sign in');
      expect(screen.getByText(reason)).toBeOnTheScreen();
      expect(current()).toBe('CompleteProfile');
    }
  });

  test('leads nowhere once the person has left', async () => {
    const { faults, goBack } = await open('CompleteProfile', { profileDetails: NAMES, afterInAppPrompt });
    // The stall outlasts the 400 ms that `press` waits, so the save is still open when the person
    // goes back. The next `settle` brings the total to 800 ms, past the answer.
    faults.stall({ operation: 'createProfile', ms: 600 });
    await press('Continue');
    goBack();
    await settle();
    expect(afterInAppPrompt).not.toHaveBeenCalled();
  });
});

describe('the notifications step', () => {
  // Each row holds an answer, the events it should cause and the opt-in requests it should send.
  // The settings test uses only the first two.
  const ANSWERS = [
    ['authorized', ['NotificationsEnrolled'], [{ data: { is_opted_in: true, channels: ['PUSH'] } }]],
    ['denied', [], []],
  ] as const;
  const toldBraze = () => simulator.calls('engagement', 'setPushSubscription');

  test.each(ANSWERS)(
    'ends the flow when the prompt answers %s',
    async (pushPermissionAnswer, expected, optIns) => {
      // 'denied' can still be asked through the prompt; 'blocked', in the next test, leads to the
      // settings instead.
      const { sent } = await open('Permissions', { notificationsPermissions: 'denied', afterInAppPrompt });
      simulator.set({ pushPermissionAnswer });
      await press('Turn on notifications');
      expect(events()).toEqual(expected);
      expect(afterInAppPrompt).toHaveBeenCalledTimes(1);
      expect(sent('updateNotificationSettings')).toEqual(optIns);
      expect(toldBraze()).toHaveLength(optIns.length);
    },
  );

  test.each(ANSWERS)('waits for the return from the settings, with %s', async (pushPermission, expected) => {
    await open('Permissions', { notificationsPermissions: 'blocked', afterInAppPrompt });
    await press('Turn on notifications');
    const listen = jest.mocked(AppState.addEventListener).mock;
    // Calls the listener that was subscribed last, in place of a real change of app state.
    const becomes = (state: 'active' | 'background') => act(async () => listen.lastCall?.[1](state));
    // Leaving for the settings is a change of state too, and must not end the flow.
    await becomes('background');
    expect(simulator.calls('device', 'openAppSettings')).toHaveLength(1);
    expect(afterInAppPrompt).not.toHaveBeenCalled();

    // Set while the app is away, so the step has to read the permission on return and cannot rely
    // on what it knew before.
    simulator.set({ pushPermission });
    await becomes('active');
    await settle();
    expect(listen.results.at(-1)?.value.remove).toHaveBeenCalled();
    expect(events()).toEqual(expected);
    expect(afterInAppPrompt).toHaveBeenCalledTimes(1);
  });

  test('opts in to push once the user is loaded, not before', async () => {
    const { faults, marketplace } = await open('Permissions', { notificationsPermissions: 'denied' });
    // Without a user in the store, the opt-in has to wait for `getMe`, which fails the first time.
    act(() => userStore.setState({ user: null }));
    simulator.set({ pushPermissionAnswer: 'authorized' });
    faults.fail({ operation: 'getMe', times: 1 });
    const asked = () => marketplace.requests.map(({ operationName }) => operationName);
    await press('Turn on notifications');
    expect(asked()).not.toContain('updateNotificationSettings');

    // The failed load left the step open, so the same button can be pressed again.
    await press('Turn on notifications');
    // `lastIndexOf` passes over the failed `getMe` and finds the later one, which must come before
    // the first opt-in.
    expect(asked().lastIndexOf('getMe')).toBeLessThan(asked().indexOf('updateNotificationSettings'));
    expect(toldBraze()).toHaveLength(1);
  });

  test('can be skipped again when the user could not be loaded', async () => {
    const { faults } = await open('Permissions', { notificationsPermissions: 'denied' });
    // With no `times`, the fault holds for both presses. Each press reports one skip, which shows
    // that the button works again after the failure.
    faults.fail({ operation: 'getMe' });
    await press("Don't enable notifications");
    await press("Don't enable notifications");
    expect(events()).toEqual(['NotificationsSkipped', 'NotificationsSkipped']);
  });
});

describe('the welcome questions', () => {
  // Tapped once, unlike `press`, because a second tap would undo the first.
  const toggle = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));

  // Also checks that no answer is chosen beforehand and that "Other" closes the list.
  async function answer(name: string) {
    await press(/^How did you hear/);
    await settleSheets();
    expect(screen.queryByRole('radio', { checked: true })).toBeNull();
    expect(screen.getAllByRole('radio').at(-1)).toHaveTextContent('Other');
    fireEvent.press(screen.getByRole('radio', { name }));
    await settleSheets();
  }

  test('sends the spaces in the order of choosing, again after a failure', async () => {
    const { sent, faults } = await open('WelcomeScreen', { afterInAppPrompt });
    // Pools is already chosen at the start, so this tap clears it and leaves nothing to submit.
    // Homes and then Pools follow, which gives HOME before POOL.
    toggle('Pools');
    expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
    toggle('Homes');
    toggle('Pools');
    faults.fail({ operation: 'storeCalibrationData', times: 1 });
    await press('Submit');
    expect(screen.getByText('Error saving data')).toBeOnTheScreen();
    expect(afterInAppPrompt).not.toHaveBeenCalled();

    await answer('From a friend');
    await press('Submit');
    const interested_in = ['HOME', 'POOL'];
    // The first request has no `heard_about_us` key, since no answer had been given. The second
    // repeats the interests, so the failure did not lose them.
    expect(sent('storeCalibrationData')).toEqual([
      { interested_in },
      { interested_in, heard_about_us: 'FROM_A_FRIEND' },
    ]);
    // Only the submission that succeeded is reported, and under other names than the server's:
    // HOME becomes HOMES, and FROM_A_FRIEND becomes FromFriend.
    expect(track.mock.calls).toEqual([
      [
        'userAccountProfileContextAdded',
        { userOrigin: 'FromFriend', userSpaceInterests: ['HOMES', 'POOLS'] },
      ],
    ]);
    expect(afterInAppPrompt).toHaveBeenCalledTimes(1);
  });

  test('stores nothing when closed', async () => {
    // Closing skips the questions but not the notifications step, which still follows for
    // 'blocked'.
    const { sent, current } = await open('WelcomeScreen', { notificationsPermissions: 'blocked' });
    await press('Close');
    expect(sent('storeCalibrationData')).toEqual([]);
    expect(events()).toEqual(['ProfileContextSkipped']);
    expect(current()).toBe('Permissions');
  });

  test('holds a new host to an answer, and keeps their interests', async () => {
    const { sent } = await open('WelcomeScreen', {
      profileCompletionEnteredFrom: 'HostOnboarding',
      afterInAppPrompt,
    });
    // A new host gets neither a way to close nor the checkboxes, so the one question has to be
    // answered.
    expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
    expect(screen.queryByRole('checkbox')).toBeNull();
    await press('Submit');
    expect(screen.getByText('Please select an answer')).toBeOnTheScreen();

    await answer('Other');
    await press('Submit');
    // The single entry shows that the submission without an answer sent nothing. The interests
    // come from the account, as none could be chosen here.
    expect(sent('storeCalibrationData')).toEqual([
      { interested_in: ['POOL', 'PICKLEBALL'], heard_about_us: 'OTHER' },
    ]);
  });
});
