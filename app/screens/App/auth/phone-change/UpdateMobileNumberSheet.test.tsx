/*
 * Drives the phone-change sheet through a rendered app whose marketplace records its requests and
 * can be told to fail an operation. openSheet mounts and presents the sheet; update and press then
 * act as the user does and wait for the sheets to settle. Each test starts on fake timers and as a
 * test build, which is why the code field comes filled in unless the production flag is set first.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { timesBarIsCleared } from '@testing/timesBarIsCleared';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components';
import { useAuthStore } from '@/core/session/authStore';
import { userStore } from '@/core/stores/userStore';
import { pressBackButton } from '@/platform/backButton';
import { UpdateMobileNumberSheet } from './UpdateMobileNumberSheet';

/**
 * Jest hoists the mock factory above the imports and lets it refer to outer variables only if
 * their names start with "mock".
 */
let mockIsProduction = false;
jest.mock('@/core/config', () =>
  Object.defineProperty({ ...jest.requireActual('@/core/config') }, 'isProduction', {
    // A getter reads the flag at each access, so a test can change it after the module was loaded.
    get: () => mockIsProduction,
  }),
);

// These two stay real, so work queued through them runs without anyone advancing the fake clock.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => {
  jest.useRealTimers();
  // The variable outlives a test, so it is put back for the next one.
  mockIsProduction = false;
});

/**
 * Functions rather than elements, so each use looks at the screen as it is then.
 */
const codeField = () => screen.getByLabelText('Verification code');
const button = (name: string) => screen.getByRole('button', { name });
/**
 * The kind is matched against the label, so 'account' finds the transactional box.
 */
const optIn = (kind: 'marketing' | 'account') => screen.getByRole('checkbox', { name: new RegExp(kind) });

async function press(name: string) {
  fireEvent.press(button(name));
  await settleSheets();
}

async function update(digits: string) {
  fireEvent.changeText(screen.getByLabelText('Mobile number'), digits);
  await press('Update');
}

async function openSheet() {
  const sheet = createRef<SheetHandle>();
  const { marketplace } = await renderWithApp(<UpdateMobileNumberSheet sheetRef={sheet} />, { as: 'guest' });
  // As a sign-in by phone leaves it.
  useAuthStore.setState({ countryCode: '1', phoneNumber: '2135550101' });
  act(() => sheet.current?.present());
  await settleSheets();

  // Reads the log when called, so it also covers requests made after openSheet has returned, in
  // the order they were made.
  const sent = (name: string) =>
    marketplace.requests.filter((each) => each.operationName === name).map((each) => each.variables);
  return { faults: marketplace.faults, sent };
}

test('changes the number, stores the opt-ins and closes', async () => {
  const { sent } = await openSheet();
  const track = watchEvents();
  expect(button('Update')).toBeDisabled();

  await update('2135550199');
  expect(screen.getByText('Enter the code we sent to (213) 555-0199')).toBeOnTheScreen();
  // Nobody typed this: a test build gets the code in the route's params, and the form starts with
  // it.
  expect(codeField()).toHaveDisplayValue('123456');
  // Marketing starts off and account notifications start on, so this one press leaves both on.
  fireEvent.press(optIn('marketing'));
  await press('Resend');
  await press('Continue');
  await settleSheets();

  expect(userStore.getState().user?.mobile_number).toBe('2135550199');
  expect(sent('updateNotificationSettings')).toEqual([
    { data: { channels: ['TEXT_MARKETING'], is_opted_in: true } },
    { data: { channels: ['TEXT_TRANSACTIONAL'], is_opted_in: true } },
  ]);
  // The account event comes first because its box is already ticked when the step appears.
  // userUpdatedPhoneNumber belongs to the resend, not to the check that follows.
  expect(track.mock.calls.map(([name]) => name)).toEqual([
    'userSelectedOptInSMSAccountNotification',
    'userSelectedOptInSMSNotification',
    'userLeadNumberVerificationResend',
    'userUpdatedPhoneNumber',
    'userVerifiedPhoneNumber',
    'userLeadNumberVerificationSuccess',
  ]);
  expect(screen.queryByText('Verify your mobile device')).toBeNull();
});

// Each row holds a title, the checked states for marketing and account, and the values sent by
// channel. Words in the title also select the setup: 'first' clears the stored number, 'not known'
// fails the settings query and 'press' presses the account box. Keep those words when renaming a
// row.
test.each([
  ['start as the account has them', [false, true], { TEXT_MARKETING: false, TEXT_TRANSACTIONAL: true }],
  ['are ticked for a first number', [true, true], { TEXT_MARKETING: true, TEXT_TRANSACTIONAL: true }],
  ['store only a press while the choices are not known', ['mixed', 'mixed'], { TEXT_TRANSACTIONAL: true }],
])('the opt-ins %s', async (situation, shown, stored) => {
  const { faults, sent } = await openSheet();
  // Has to happen before the code step opens, because the form reads once whether there was a
  // number.
  if (situation.includes('first')) act(() => userStore.getState().updateUser({ mobile_number: null }));
  if (situation.includes('not known')) faults.fail({ operation: 'notificationSettings' });
  await update('2135550199');
  const boxes = [optIn('marketing'), optIn('account')];
  expect(boxes.map((box) => box.props.accessibilityState.checked)).toEqual(shown);

  // An unknown choice turns on when pressed, as !undefined is true. Marketing stays unknown, so no
  // value is sent for it.
  if (situation.includes('press')) fireEvent.press(optIn('account'));
  await press('Continue');
  const updates = sent('updateNotificationSettings') as {
    data: { channels: string[]; is_opted_in: boolean };
  }[];
  // Keyed by channel, so the order of the requests does not matter and an unsent choice shows as a
  // missing key.
  expect(Object.fromEntries(updates.map(({ data }) => [data.channels[0], data.is_opted_in]))).toEqual(stored);
});

test('takes an Australian number, which has nine digits', async () => {
  await openSheet();
  act(() => useAuthStore.getState().setCountryCode('61'));
  // Eight digits, one short of a full number.
  await update('41255501');
  expect(button('Update')).toBeDisabled();
  await update('412555019');
  expect(screen.getByText('Enter the code we sent to 412 555 019')).toBeOnTheScreen();
  await press('Continue');
  await settleSheets();
  expect(userStore.getState().user).toMatchObject({ mobile_number: '412555019', country_phone_code: '61' });
});

test('a production build neither asks for the code nor fills it in', async () => {
  mockIsProduction = true;
  const { sent } = await openSheet();
  await update('2135550199');
  expect(sent('sendVerificationCodeToMobile')).toMatchObject([{ includeCode: false }]);
  expect(codeField()).toHaveDisplayValue('');
  expect(button('Continue')).toBeDisabled();
});

test('stays on the number when no code was sent', async () => {
  const { faults } = await openSheet();
  // The fault is used up by one request, so the second press gets the marketplace's own answer for
  // this number, which leads to a different message.
  faults.fail({ operation: 'sendVerificationCodeToMobile', times: 1, message: 'Too many codes.' });
  await update('2135550102');
  expect(screen.getByText('Too many codes.')).toBeOnTheScreen();

  await press('Update');
  await settleSheets();
  expect(screen.getByText('Cannot verify +1 (213) 555-0102')).toBeOnTheScreen();
  await press('Change phone number');
  expect(button('Update')).toBeEnabled();
});

test('keeps the old number after a wrong code or a failure', async () => {
  const { faults } = await openSheet();
  await update('2135550199');
  fireEvent.changeText(codeField(), '1234');
  expect(button('Continue')).toBeDisabled();
  // The keyboard's submit does not pass through the disabled button, so the short code is really
  // checked and turned down.
  fireEvent(codeField(), 'submitEditing');
  await settleSheets();
  expect(screen.getByText('There was an error verifying your number')).toBeOnTheScreen();

  // Now the request itself fails: the toast has other words, and the error's own message appears
  // as well.
  faults.fail({ operation: 'verifyUserMobileNumber', message: 'The code has expired.' });
  fireEvent.changeText(codeField(), '123456');
  await press('Continue');
  expect(screen.getByText('There was an error sending a code to verify your number')).toBeOnTheScreen();
  expect(screen.getByText('The code has expired.')).toBeOnTheScreen();

  faults.fail({ operation: 'sendVerificationCodeToMobile', message: 'Too many codes.' });
  await press('Resend');
  // The form prefers the sending error to the earlier verifying error, so this message replaces
  // the expired one.
  expect(screen.getByText('Too many codes.')).toBeOnTheScreen();
  expect(userStore.getState().user?.mobile_number).toBe('2135550101');
});

test.each([
  ['the arrow', () => fireEvent.press(button('Go back'))],
  ['the back button', () => act(() => void pressBackButton())],
])('%s returns from the code to the number', async (_way, goBack) => {
  await openSheet();
  await update('2135550199');
  goBack();
  await settleSheets();
  expect(screen.getByLabelText('Mobile number')).toHaveDisplayValue('(213) 555-0199');

  // The number is the first step, so here the same button dismisses the sheet.
  act(() => void pressBackButton());
  await settleSheets();
  expect(screen.queryByText('Update phone number')).toBeNull();
});

test('keeps clear of the navigation bar', async () => {
  // The sheet pads for the bottom inset and StepScaffold asks for no safe-area edges; padding in
  // both places would count it twice.
  expect(await timesBarIsCleared('Update', openSheet)).toBe(1);
});
