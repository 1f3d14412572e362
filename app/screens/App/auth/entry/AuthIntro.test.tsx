/*
 * Drives the first sign-in step as a person would and reads the outcome from the session store,
 * the current route, the requests sent and the recorded events. It covers the lookup of a number,
 * the treatment of typed and pasted digits, late and failed answers, and what the other ways in
 * and the country list do to an attempt. Timers are faked, so a test has to move the clock before
 * an answer can arrive.
 */
import { renderAuthentication } from '@testing/renderAuthentication';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { OnMethod } from '@/core/analytics/plan/enums';
import { config } from '@/core/config';
import { Logger } from '@/core/logging/Logger';
import { useAuthStore } from '@/core/session/authStore';
import { handleSso } from '@/screens/App/auth/sso/handleSso';

// Keeps a press on Google from starting a real sign-on, and lets the calls be counted.
jest.mock('@/screens/App/auth/sso/handleSso', () => ({ handleSso: jest.fn() }));

/**
 * The lookup finds an owner for this number and none for `FREE`, which is what decides
 * `isCreatingAccount`.
 */
const TAKEN = '2135550101';
const FREE = '2135550199';

let track: ReturnType<typeof watchEvents>;

const flow = () => useAuthStore.getState();
/**
 * Queried anew on each call, so that `field().props.value` is what the field shows at that moment.
 */
const field = () => screen.getByLabelText('Mobile number');
const button = (name: string) => screen.getByRole('button', { name });
/**
 * The async variant lets promises settle between timers, and `act` applies the state changes they
 * cause.
 */
const pass = (ms = 100) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  // These two stay real, so that work queued through them runs without the clock being moved.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  // The mock of `handleSso` is shared by the whole file; without this, its count would include
  // calls from earlier tests.
  jest.clearAllMocks();
  track = watchEvents();
});
afterEach(() => jest.useRealTimers());

test.each([
  [TAKEN, false],
  [FREE, true],
])('looks %s up once, for a button and a return key both', async (number, isCreatingAccount) => {
  // Starts with another method in the store, so that finding Mobile there later proves that the
  // answer replaced it.
  const { sent, current } = await renderAuthentication('AuthIntro', { signOnMethod: OnMethod.Google });
  fireEvent.changeText(field(), number);
  fireEvent.press(button('Continue'));
  // Comes before any time has passed, while the first lookup is still out, and so must not send a
  // second one.
  fireEvent(field(), 'submitEditing');
  await pass();

  expect(current()).toBe('VerifyMobile');
  expect(flow()).toMatchObject({ phoneNumber: number, isCreatingAccount, signOnMethod: OnMethod.Mobile });
  expect(sent('lookupMobileNumber')).toHaveLength(1);
  expect(track.mock.calls.filter(([name]) => name === 'userLeadNumberEntered')).toEqual([
    ['userLeadNumberEntered', { authId: null, countryCode: '1', mobileNumber: number }],
  ]);
});

test('says that digits are no number, and does not send them', async () => {
  await renderAuthentication('AuthIntro');
  act(() => flow().setCountryCode('61'));
  // Eight digits count as unfinished and bring no alert; the ninth completes the length, and only
  // then is the number refused.
  fireEvent.changeText(field(), '51234567');
  expect(screen.queryByRole('alert')).toBeNull();
  fireEvent.changeText(field(), '512345678');
  fireEvent(field(), 'submitEditing');
  await pass();

  expect(field()).toHaveDisplayValue('512 345 678');
  expect(screen.getByRole('alert')).toHaveTextContent('Please enter a valid mobile number.');
  expect(button('Continue')).toBeDisabled();
  expect(track).not.toHaveBeenCalled();
});

test('takes a number as Americans write it, with a 1 before it', async () => {
  await renderAuthentication('AuthIntro');
  // Adds each digit to the text as already formatted, the way a keyboard does. Eleven digits go in
  // and ten remain, as the leading 1 is dropped.
  for (const digit of '12135550101') fireEvent.changeText(field(), `${field().props.value}${digit}`);
  expect(field()).toHaveDisplayValue('(213) 555-0101');

  // The first digit was wrong.
  fireEvent.changeText(field(), '(313) 555-0101');
  // Nine digits are left, 135550101, and their 1 belongs to the number. Were it dropped as a
  // country prefix, the 2 put in front would give 235550101 instead of 2135550101.
  fireEvent.changeText(field(), '13) 555-0101');
  fireEvent.changeText(field(), `2${field().props.value.slice(1)}`);
  expect(flow().phoneNumber).toBe(TAKEN);
});

test('a British number as at home is no American one, typed or pasted', async () => {
  await renderAuthentication('AuthIntro');
  fireEvent.changeText(field(), '07911 123456');
  expect(field()).toHaveDisplayValue('');
  // Typed singly, the digits do bring the alert, but the store keeps an empty string, which the
  // screen counts as no number.
  for (const digit of '07911123456') fireEvent.changeText(field(), `${field().props.value}${digit}`);
  expect(flow().phoneNumber).toBe('');
  expect(screen.getByRole('alert')).toHaveTextContent('Please enter a valid mobile number.');
});

test('tells of a failed lookup, reports it, and can try again', async () => {
  const report = jest.spyOn(Logger, 'ddReport').mockImplementation();
  const { faults, current } = await renderAuthentication('AuthIntro');
  // Fails one call only, so the second press below gets a real answer.
  faults.fail({ times: 1, message: 'Too many tries.' });
  fireEvent.changeText(field(), TAKEN);
  fireEvent.press(button('Continue'));
  await pass();
  expect(screen.getByText('Too many tries.')).toBeOnTheScreen();
  expect(report).toHaveBeenCalledWith(expect.objectContaining({ name: 'Auth-Intro' }));

  fireEvent.press(button('Continue'));
  await pass();
  expect(current()).toBe('VerifyMobile');
});

test.each([
  ['opened the terms', () => fireEvent.press(screen.getByText('Terms of Service')), 'WebViewComponent'],
  ['corrected the number', () => fireEvent.changeText(field(), TAKEN), 'AuthIntro'],
])('drops an answer that comes after the person has %s', async (_, meanwhile, route) => {
  const { faults, current } = await renderAuthentication('AuthIntro');
  // The answer is held back for 500 ms, so `meanwhile` comes first, and the 1000 ms below outlast
  // it. For `FREE` it would set `isCreatingAccount` to true, so false shows that it was dropped.
  faults.stall({ ms: 500 });
  fireEvent.changeText(field(), FREE);
  fireEvent.press(button('Continue'));
  meanwhile();
  await pass(1000);

  expect(current()).toBe(route);
  expect(flow().isCreatingAccount).toBe(false);
});

// The last column is how often `handleSso` must run: once for Google, not at all for e-mail.
test.each([
  ['Continue with Google', OnMethod.Google, 'AuthIntro', 1],
  ['Continue with email', OnMethod.Email, 'EnterEmail', 0],
])('"%s" leaves an attempt by phone behind', async (name, method, route, signOns) => {
  const abandoned = { phoneNumber: FREE, isCreatingAccount: true, verificationCode: '123456' };
  const { current } = await renderAuthentication('AuthIntro', abandoned);
  // Taken before the press, since the e-mail way moves on to another screen while this field still
  // has to be checked.
  const input = field();
  expect(input).toHaveDisplayValue('(213) 555-0199');
  fireEvent.press(button(name));
  await pass();

  expect(input).toHaveDisplayValue('');
  expect(flow()).toMatchObject({
    phoneNumber: undefined,
    isCreatingAccount: false,
    verificationCode: undefined,
    signOnMethod: method,
  });
  expect(current()).toBe(route);
  expect(handleSso).toHaveBeenCalledTimes(signOns);
  expect(track).toHaveBeenCalledWith(
    'userLeadInitiatedAccountCreationMethod',
    expect.objectContaining({ creationMethod: method }),
  );
});

test('the list of countries does not stay over the next step', async () => {
  const { faults, current } = await renderAuthentication('AuthIntro');
  // Leaves time to open the list while the lookup is still out.
  faults.stall({ ms: 3000 });
  fireEvent.changeText(field(), FREE);
  fireEvent.press(button('Continue'));
  fireEvent.press(button('Country code +1'));
  await settleSheets();
  expect(button('Australia (+61)')).toBeOnTheScreen();

  await pass(3000);
  await settleSheets();
  expect(current()).toBe('VerifyMobile');
  // `hidden: true` also finds elements that are hidden from accessibility, so null means that the
  // list is gone and not just covered.
  expect(screen.queryByRole('button', { name: 'Australia (+61)', hidden: true })).toBeNull();
});

test('another country empties the field and brings its own rules, but keeps the US terms', async () => {
  const { navigation } = await renderAuthentication('AuthIntro');
  fireEvent.changeText(field(), '213');
  fireEvent.press(button('Country code +1'));
  await settleSheets();
  fireEvent.press(button('Australia (+61)'));
  await settleSheets();
  expect(field()).toHaveDisplayValue('');

  // As the number begins at home.
  fireEvent.changeText(field(), '0');
  expect(field()).toHaveDisplayValue('');
  fireEvent.changeText(field(), '412345678');
  expect(field()).toHaveDisplayValue('412 345 678');
  expect(flow()).toMatchObject({ countryCode: '61', phoneNumber: '412345678' });

  fireEvent.press(screen.getByRole('link', { name: 'Terms of Service' }));
  expect(navigation.getCurrentRoute()?.params).toEqual({ url: `${config.WEB_URL_US}smstermsandconditions` });
});
