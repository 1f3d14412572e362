/*
 * Runs the phone steps through the rendered authentication screens: signing in by a texted code,
 * signing up, and adding a number to an account. Each test opens a step with some flow state,
 * presses buttons by their accessible names and then checks the screen, the session and user
 * stores, or the requests that `sent` recorded. `faults` makes chosen operations fail, stall or
 * lose their answer. The clock is faked, so nothing that waits for a timer happens until a test
 * moves time on.
 */
import { renderAuthentication } from '@testing/renderAuthentication';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getAccessToken } from '@/core/session/accessToken';
import { useAuthStore } from '@/core/session/authStore';
import { userStore } from '@/core/stores/userStore';

/**
 * MAYA's number can sign in, DANIEL's is in use by another account, and FREE is the one that tests
 * give to a user.
 */
const MAYA = '2135550101';
const DANIEL = '2135550102';
const FREE = '2135550199';

// `queueMicrotask` and `nextTick` stay real, so work queued through them goes on while the timers
// stand still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * Moves the clock by 300 ms inside `act`, so that due timers, the promises between them and the
 * resulting renders are done before the next check.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(300));
const codeField = () => screen.getByLabelText('Verification code');

/**
 * Throws if no button has this name. Tests that need a second event before the first is answered
 * call `fireEvent` themselves instead.
 */
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

describe('signing in', () => {
  test('turns down a wrong code, and lets the right one in once, however it is pressed', async () => {
    const afterInAppPrompt = jest.fn(async () => {});
    const { sent } = await renderAuthentication('VerifyMobile', { phoneNumber: MAYA, afterInAppPrompt });
    expect(screen.getByText('Enter the code we sent to +1 (213) 555-0101')).toBeOnTheScreen();
    expect(screen.queryByRole('checkbox')).toBeNull();

    // Overwrites the code that the test build has filled in; the tests that press Continue without
    // typing rely on that filled-in code.
    fireEvent.changeText(codeField(), '000000');
    await press('Continue');
    expect(screen.getByText(/That code isn't right/)).toBeOnTheScreen();
    expect(await getAccessToken()).toBeFalsy();

    // Resending does two things here: it removes the error and replaces 000000 with the code just
    // sent, which the next submission uses.
    await press('Resend');
    expect(screen.queryByText(/That code isn't right/)).toBeNull();
    // Nothing settles between the button and the keyboard's submit, so the second event comes
    // while the first request is still open.
    fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
    fireEvent(codeField(), 'submitEditing');
    await settle();
    // One request for 000000 and one for the two events together; a third would mean that the
    // double press got through.
    expect(sent('mobileLogin')).toHaveLength(2);
    expect(await getAccessToken()).toBeTruthy();
    expect(afterInAppPrompt).toHaveBeenCalledTimes(1);
  });

  test('in place of a password, names the account by its address', async () => {
    // The masked number ends in 01 while the flow's `phoneNumber` ends in 99, so the text below
    // can only come from the profile.
    const userProfile = { id: '1', mobile_number: '••••••••01' };
    const flow = { email: 'maya@lagunex.test', userProfile, phoneNumber: FREE, afterInAppPrompt: jest.fn() };
    await renderAuthentication('VerifyMobile', flow, { params: { isRecover: true } });
    expect(screen.getByText('your number ending in 01')).toBeOnTheScreen();
    await press('Continue');
    expect(flow.afterInAppPrompt).toHaveBeenCalled();
  });

  test('goes on without a new code after the end of the flow has failed', async () => {
    // Only the first call rejects, so the second press can finish the flow.
    const afterInAppPrompt = jest.fn().mockRejectedValueOnce(new Error('No connection'));
    const { sent } = await renderAuthentication('VerifyMobile', { phoneNumber: MAYA, afterInAppPrompt });
    await press('Continue');
    await press('Continue');
    expect(afterInAppPrompt).toHaveBeenCalledTimes(2);
    // The code was accepted on the first press. The second press must repeat only the end of the
    // flow, not the login.
    expect(sent('mobileLogin')).toHaveLength(1);
  });

  test('signs nobody in who has gone back meanwhile', async () => {
    const { faults, goBack } = await renderAuthentication('VerifyMobile', { phoneNumber: MAYA });
    // Keeps the login open, so that the person leaves before it is answered. The token is checked
    // only after the fault is cleared and time has passed.
    faults.stall({ operation: 'mobileLogin' });
    await press('Continue');
    goBack();
    faults.clear();
    await settle();
    expect(await getAccessToken()).toBeFalsy();
  });

  test('asks for a new code when the answer to the last one was lost', async () => {
    const afterInAppPrompt = jest.fn(async () => {});
    const { faults } = await renderAuthentication('VerifyMobile', { phoneNumber: MAYA, afterInAppPrompt });
    // Only one answer is lost. A second press with the same code must lead to the advice to
    // resend, not to a sign-in.
    faults.lose({ operation: 'mobileLogin', times: 1, hangUp: true });
    await press('Continue');
    await press('Continue');
    expect(screen.getByText(/Tap Resend for a new one/)).toBeOnTheScreen();

    await press('Resend');
    await press('Continue');
    expect(afterInAppPrompt).toHaveBeenCalled();
  });

  test('says so when no code could be sent', async () => {
    // Two digits are refused as a number, so no code is filled in and Continue stays disabled.
    await renderAuthentication('VerifyMobile', { phoneNumber: '12' });
    expect(screen.getByText('Please enter a valid mobile number.')).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  });
});

test('a sign-up keeps the code and the opt-ins for the next step, also on a second visit', async () => {
  const { current, goBack, sent } = await renderAuthentication('AuthIntro');
  act(() => useAuthStore.setState({ countryCode: '61', phoneNumber: '412345678' }));
  await press('Continue');
  await settle();
  expect(screen.getByText('+61 412 345 678')).toBeOnTheScreen();
  // The boxes start ticked: this press turns marketing off, and the untouched one is expected as
  // `receiveSms: true` at the end.
  fireEvent.press(screen.getByRole('checkbox', { name: /marketing/ }));
  // A sign-up moves on even with 000000, because this step only keeps the code for later.
  fireEvent.changeText(codeField(), '000000');
  await press('Continue');
  expect(current()).toBe('EnterEmail');

  // Cleared by hand, to show that the second visit sets it again.
  act(() => useAuthStore.getState().setIsCreatingAccount(false));
  goBack();
  fireEvent.changeText(codeField(), '123456');
  await press('Continue');
  expect(current()).toBe('EnterEmail');
  // Coming back must not text another code; the one send belongs to the first visit.
  expect(sent('sendVerificationCodeToMobile')).toHaveLength(1);
  expect(useAuthStore.getState()).toMatchObject({
    verificationCode: '123456',
    isCreatingAccount: true,
    receiveMktNotifications: false,
    receiveSms: true,
  });
});

describe('adding a number', () => {
  const typeNumber = (digits: string) => fireEvent.changeText(screen.getByLabelText('Mobile number'), digits);

  test('stays for a failed lookup and a number in use, and skips to the profile when closed', async () => {
    const { faults, current } = await renderAuthentication('EnterMobile', {}, { as: 'guest' });
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    typeNumber(DANIEL);
    // Fails one lookup only, so pressing Continue again with the same number gets the real answer:
    // it is in use.
    faults.fail({ operation: 'lookupMobileNumber', times: 1, message: 'Try again later.' });
    await press('Continue');
    expect(screen.getByText('Try again later.')).toBeOnTheScreen();

    await press('Continue');
    await settleSheets();
    expect(screen.getByText('Cannot verify +1 (213) 555-0102')).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: 'Change phone number' }));
    await settleSheets();
    await settleSheets();
    expect(screen.queryByText(/Cannot verify/)).toBeNull();
    expect(current()).toBe('EnterMobile');

    await press('Close');
    expect(current()).toBe('CompleteProfile');
  });

  test("does not take a new account's own number, verified unheard, for somebody else's", async () => {
    const flow = { userProfile: { id: '1' } };
    const { current } = await renderAuthentication('EnterMobile', flow, { as: 'guest' });
    // With no user in the store, only the flow's profile id 1 can tell that the number is the
    // person's own.
    act(() => userStore.setState({ user: null }));
    typeNumber(MAYA);
    await press('Continue');
    await settle();
    expect(current()).toBe('VerifyMobile');
    expect(codeField()).toHaveDisplayValue('123456');
  });

  test("verifies it, stores both opt-ins and returns to the gate's action", async () => {
    const afterInAppPrompt = jest.fn(async () => {});
    const { sent, faults } = await renderAuthentication('EnterMobile', { afterInAppPrompt }, { as: 'guest' });
    act(() => useAuthStore.getState().setCountryCode('61'));
    typeNumber('491570156');
    await press('Continue');
    // Both boxes start ticked, so pressing each one turns both opt-ins off.
    for (const optIn of screen.getAllByRole('checkbox')) fireEvent.press(optIn);

    fireEvent.changeText(codeField(), '000000');
    await press('Continue');
    expect(screen.getByText('There was an error verifying your number')).toBeOnTheScreen();

    // The first try gives the number, and the second one hears that its code is spent.
    faults.lose({ operation: 'verifyUserMobileNumber', times: 1, hangUp: true });
    // The first press then has neither an answer nor a user record to confirm the number, and must
    // not finish. On the second, the code is refused but `getMe` answers with the new number,
    // which counts as verified.
    faults.cut({ operation: 'getMe', times: 4 });
    fireEvent.changeText(codeField(), '123456');
    await press('Continue');
    expect(afterInAppPrompt).not.toHaveBeenCalled();
    await press('Continue');
    // An exact list: the presses that did not verify the number must have stored no opt-ins.
    expect(sent('updateNotificationSettings')).toEqual([
      { data: { channels: ['TEXT_MARKETING'], is_opted_in: false } },
      { data: { channels: ['TEXT_TRANSACTIONAL'], is_opted_in: false } },
    ]);
    // The email shows that the new number is merged into the user and does not replace the record.
    expect(userStore.getState().user).toMatchObject({
      mobile_number: '491570156',
      country_phone_code: '61',
      email: 'maya@lagunex.test',
    });
    expect(afterInAppPrompt).toHaveBeenCalledTimes(1);
  });

  // Each row gives the case's name, the change to the user, and the number expected in the store:
  // FREE where a user exists to receive it, undefined where none is loaded.
  test.each([
    ['has no picture', () => userStore.getState().updateUser({ img_url: null }), FREE],
    ['is not loaded yet', () => userStore.setState({ user: null }), undefined],
  ])('opens the profile form for a user who %s', async (_case, prepare, storedNumber) => {
    const flow = { phoneNumber: FREE, afterInAppPrompt: jest.fn() };
    const { current } = await renderAuthentication('VerifyMobile', flow, {
      as: 'guest',
      params: { isComingFromEmail: true },
    });
    // Runs after rendering, so the step must read the user when Continue is pressed, not when it
    // opened.
    act(prepare);
    await press('Continue');
    expect(current()).toBe('CompleteProfile');
    expect(userStore.getState().user?.mobile_number).toBe(storedNumber);
    expect(flow.afterInAppPrompt).not.toHaveBeenCalled();
  });
});
