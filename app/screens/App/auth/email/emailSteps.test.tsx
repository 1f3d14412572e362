/*
 * Walks through the email steps as a person would, against a sandbox that stands in for the
 * server. The helpers open the flow at the address step, type, press and wait until things have
 * settled. The tests then look at the screen, the requests sent, the tracked events and the stored
 * token. Several of them disturb the connection through `faults` to see how the flow recovers.
 */
import type { SandboxOptions } from '@testing/connectToSandbox';
import { type Flow, renderAuthentication } from '@testing/renderAuthentication';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { OnMethod } from '@/core/analytics/plan/enums';
import { getAccessToken } from '@/core/session/accessToken';
import { useAuthStore } from '@/core/session/authStore';
import { simulator } from '@/platform/simulator';

/**
 * Has an account in the sandbox, while the newcomer's address below has none until a test signs up
 * with it.
 */
const MAYA = 'maya@lagunex.test';
const NEWCOMER = 'noor@lagunex.test';
const NUMBER = { country_phone_code: '1', mobile_number: '2135550199' };
/**
 * A phone sign-up as it stands on reaching the address step, with the code that the sandbox
 * accepts.
 */
const BY_PHONE = {
  signOnMethod: OnMethod.Mobile,
  isCreatingAccount: true,
  phoneNumber: NUMBER.mobile_number,
  verificationCode: '123456',
};

let track: ReturnType<typeof watchEvents>;

beforeEach(() => {
  // Timers are faked, but microtasks and `nextTick` stay real so that promises can still settle on
  // their own.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  track = watchEvents();
});
afterEach(() => jest.useRealTimers());

/** The address step, above the code step where the flow has a number, else above the entry. */
async function showSteps(flow: Flow = {}, options?: SandboxOptions) {
  // The email method is a default; a flow that names its own method, such as `BY_PHONE`, overrides
  // it.
  const attempt = { signOnMethod: OnMethod.Email, ...flow };
  const shown = await renderAuthentication(flow.phoneNumber ? 'VerifyMobile' : 'AuthIntro', attempt, options);
  // Navigates on top of the first screen instead of starting here, so that going back has
  // somewhere to go.
  await act(async () => shown.navigation.navigate('EnterEmail' as never));
  return shown;
}

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const button = (name: string) => screen.getByRole('button', { name });

async function press(name: string) {
  fireEvent.press(button(name));
  await settleSheets();
}

/** Presses the return key twice, as an impatient finger does. */
async function enter(label: string, text: string) {
  // Because of the double press, every test that expects a single request also proves that the
  // second one was swallowed.
  type(label, text);
  const field = screen.getByLabelText(label);
  fireEvent(field, 'submitEditing');
  fireEvent(field, 'submitEditing');
  await settleSheets();
}

/**
 * Gives the payloads of one event in the order they were tracked, so their number can be checked
 * as well.
 */
const tracked = (event: string) =>
  track.mock.calls.filter(([name]) => name === event).map(([, payload]) => payload);

describe('signing up', () => {
  // The flow still carries a phone number, but its method is email, so the number must not reach
  // the sign-up.
  test('by e-mail takes a strong password, and nothing of an abandoned phone attempt', async () => {
    const { current, sent } = await showSteps({
      ...BY_PHONE,
      signOnMethod: OnMethod.Email,
      receiveSms: false,
    });
    // An incomplete address must not be looked up, not even by the return key.
    await enter('Email address', 'noor@');
    expect(sent('lookupEmail')).toEqual([]);
    await enter('Email address', ` ${NEWCOMER} `);
    // Has the length and a number but no symbol, hence two marks and a disabled button.
    await enter('Password', 'deepend7');
    expect(screen.getAllByLabelText('Met')).toHaveLength(2);
    expect(button('Continue')).toBeDisabled();

    await enter('Password', 'deep-end-7');
    // The recorded request shows the password masked. The country code is sent, while
    // `mobile_number` must be absent, which `toEqual` would notice.
    const data = { email: NEWCOMER, password: '***', country_phone_code: '1' };
    expect(sent('signUp')).toEqual([{ data: { ...data, opt_in_notification_channels: [] } }]);
    expect(tracked('userLeadCompletedAccountCreationMethod')).toMatchObject([{ creationMethod: 'Email' }]);
    expect(await getAccessToken()).toBeTruthy();
    expect(current()).toBe('EnterMobile');
  });

  test('by phone needs no password', async () => {
    const { current, sent } = await showSteps(BY_PHONE);
    await enter('Email address', NEWCOMER);
    // A phone sign-up opts in to both kinds of text message, whereas the one by email sends an
    // empty list.
    const optIns = ['TEXT_MARKETING', 'TEXT_TRANSACTIONAL'];
    expect(sent('signUp')).toMatchObject([{ data: { ...NUMBER, opt_in_notification_channels: optIns } }]);
    expect(current()).toBe('CompleteProfile');
  });

  // The code was typed a step earlier, but the sign-up is the first to have it checked, so the
  // refusal surfaces at the address.
  test('with a wrong texted code leads back to it, and reports no code', async () => {
    const { current } = await showSteps({ ...BY_PHONE, verificationCode: '987654' });
    await enter('Email address', NEWCOMER);
    const reports = JSON.stringify(simulator.calls('monitoring'));
    expect(reports).toContain('Error on enter-email (signup). ');
    expect(reports).not.toContain('987654');
    await press('Re-enter code');
    expect(current()).toBe('VerifyMobile');
  });

  test('says so when the answer is not a yes', async () => {
    // Brings a token along with a status that isn't a success, to show that the token isn't stored
    // on its own merit.
    const signUp = { status: 'PENDING', id: 1, access_token: 'none' };
    const { current } = await showSteps(BY_PHONE, { answers: { signUp } });
    await enter('Email address', NEWCOMER);
    expect(screen.getByText('Something went wrong. Please try again.')).toBeOnTheScreen();
    expect(await getAccessToken()).toBeFalsy();
    expect(current()).toBe('EnterEmail');
  });

  test.each([
    ['by e-mail', {}, 'emailLogin', 'EnterMobile'],
    ['by phone', BY_PHONE, 'lookupMobileNumber', 'CompleteProfile'],
  ])('%s goes on after a lost answer, at once or at the next try', async (_way, flow, look, next) => {
    const { current, faults, navigation } = await showSteps(flow);
    // Works by identity, since `test.each` hands over the very object from the table.
    const isByPhone = flow === BY_PHONE;
    // The account gets made but the app doesn't hear of it, and the look that would find it is cut
    // off too. That leaves the person with a network error and an account they don't know about.
    faults.lose({ operation: 'signUp', times: 1, hangUp: true });
    // A look repeats itself, a login doesn't.
    faults.cut({ operation: look, times: isByPhone ? 4 : 1 });
    await enter('Email address', NEWCOMER);
    if (!isByPhone) await enter('Password', 'deep-end-7');
    expect(screen.getByText('Network error')).toBeOnTheScreen();

    // The second try finds the account made by the first and says so, instead of calling the
    // address taken.
    await press('Continue');
    expect(screen.getByText(/^Your account is ready/)).toBeOnTheScreen();
    await act(async () => navigation.goBack());
    // Now the sign-up's answer alone is lost. The look gets through, so this one press already
    // leads to the code.
    faults.lose({ operation: 'signUp', times: 1 });
    await press('Continue');

    await enter('Verification code', '123456');
    expect(current()).toBe(next);
    expect(await getAccessToken()).toBeTruthy();
    // Several sign-ups were sent, yet the creation is tracked once.
    expect(tracked('userLeadCompletedAccountCreationMethod')).toHaveLength(1);
  });

  test('by phone with a taken address turns into a login, with a code step of its own', async () => {
    const { navigation } = await showSteps(BY_PHONE);
    await enter('Email address', MAYA);
    expect(screen.getByText(/you can add your phone number under "Account"/)).toBeOnTheScreen();
    await press('Log in with this email');
    await press('Forgot password?');
    await press('SMS login code');
    // Skips the code step and the address step the test began with. A second `VerifyMobile` on top
    // shows that recovery pushes its own step rather than returning to the one of the sign-up.
    expect(navigation.getRootState()?.routes.at(-1)?.state?.routes.slice(2)).toMatchObject([
      { name: 'EnterPassword' },
      { name: 'VerifyMobile', params: { isRecover: true } },
    ]);
  });
});

describe('signing in', () => {
  test('takes the password and the mailed code, each after a wrong one', async () => {
    const afterInAppPrompt = jest.fn(async () => {});
    const { sent } = await showSteps({ afterInAppPrompt });
    await enter('Email address', MAYA);
    await enter('Password', 'rainy-morning');
    expect(screen.getByText('The email or password is incorrect.')).toBeOnTheScreen();
    await enter('Password', 'sunny-afternoon');

    // Five digits are one short, so nothing is sent, and the list of logins below has no entry for
    // them.
    await enter('Verification code', '12345');
    expect(button('Continue')).toBeDisabled();
    await enter('Verification code', '111111');
    expect(screen.getByText(/That code isn't right/)).toBeOnTheScreen();
    await press('Resend');
    expect(screen.getByText('Verification code resent!')).toBeOnTheScreen();
    await enter('Verification code', '123456');

    // In order: the wrong password, the right one, the wrong code, the resend and the right code.
    // Only the two tries with a code carry the field at all.
    expect(sent('emailLogin').map((each) => 'verification_code' in each)).toEqual([
      false,
      false,
      true,
      false,
      true,
    ]);
    // One for the wrong password and one for the wrong code.
    expect(tracked('userLeadExistingAccountSignOnFailed')).toHaveLength(2);
    expect(afterInAppPrompt).toHaveBeenCalledTimes(1);
  });

  test('after a mistyped address starts afresh', async () => {
    await showSteps();
    await enter('Email address', NEWCOMER);
    // Typed but not submitted, so the store holds a password that belongs to the first address.
    type('Password', 'deep-end-7');
    await press('Go back');
    await enter('Email address', MAYA);
    expect(screen.getByRole('heading', { name: 'Welcome back, Maya' })).toBeOnTheScreen();
    // Changing the address must have dropped the old password, or it would be offered for Maya's
    // account.
    expect(screen.getByLabelText('Password')).toHaveDisplayValue('');
  });

  test('stays on a failed lookup, and a late one opens nothing', async () => {
    const { marketplace, current } = await showSteps();
    // Fails a single time, so the next press gets past this fault and runs into the stalled lookup
    // instead.
    marketplace.faults.fail({ operation: 'lookupEmail', times: 1, message: 'Try later.' });
    await enter('Email address', MAYA);
    expect(screen.getByText('Try later.')).toBeOnTheScreen();

    marketplace.faults.stall({ operation: 'lookupEmail' });
    await press('Continue');
    await press('Go back');
    // Lets go of the lookup after the person has left, so its answer arrives with another screen
    // in front.
    marketplace.faults.clear();
    await settleSheets();
    expect(current()).toBe('AuthIntro');
  });
});

describe('a forgotten password', () => {
  test('has no SMS way without a number', async () => {
    // The account has nothing but an id, which is enough for a login but gives neither a name for
    // the greeting nor a number for SMS.
    await showSteps({}, { answers: { lookupEmail: { id: 7 } } });
    await enter('Email address', MAYA);
    expect(screen.getByRole('heading', { name: 'Welcome back' })).toBeOnTheScreen();
    await press('Forgot password?');
    expect(button('Reset password')).toBeOnTheScreen();
    expect(screen.queryByText('SMS login code')).toBeNull();
  });

  test('is reset by a link, and a refused address leaves the login as it was', async () => {
    const { current } = await showSteps();
    await enter('Email address', MAYA);
    await press('Forgot password?');
    await press('Reset password');
    // The field starts with the address from the login.
    expect(screen.getByLabelText('Email address')).toHaveDisplayValue(MAYA);

    await enter('Email address', NEWCOMER);
    expect(screen.getByText("We couldn't find an account with this email.")).toBeOnTheScreen();
    // The refused address stays local. Had it been stored, the password step would sign in with it
    // without showing it.
    expect(useAuthStore.getState().email).toBe(MAYA);

    await enter('Email address', MAYA);
    expect(screen.getByText(/We've emailed you a link/)).toBeOnTheScreen();
    // The sent link leads back to the password step rather than to a new one further on.
    expect(current()).toBe('EnterPassword');
  });
});
