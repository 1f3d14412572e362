import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { OnMethod } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { config } from '@/core/config';
import { Logger } from '@/core/logging/Logger';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useAuthStore } from '@/core/stores/authStore';
import type { AuthenticationRoutes } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { handleSso } from '@/screens/App/auth/sso/handleSso';
import { AuthIntro } from './AuthIntro';

jest.mock('@/screens/App/auth/sso/handleSso', () => ({ handleSso: jest.fn() }));

const TAKEN = '2135550101';
const FREE = '2135550199';

const Stack = createNativeStackNavigator<AuthenticationRoutes & { WebViewComponent: { url: string } }>();
const Empty = () => null;
const events = { userLeadNumberEntered: jest.fn(), userLeadInitiatedAccountCreationMethod: jest.fn() };

const flow = () => useAuthStore.getState();
const field = () => screen.getByLabelText('Mobile number');
const button = (name: string) => screen.getByRole('button', { name });
const pass = (ms = 100) => act(() => jest.advanceTimersByTimeAsync(ms));
const topRoute = () => RootNavigation.openRoutes().at(-1);

const show = (options?: SandboxOptions) =>
  renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="AuthIntro" component={AuthIntro} />
      <Stack.Screen name="VerifyMobile" component={Empty} />
      <Stack.Screen name="EnterEmail" component={Empty} />
      <Stack.Screen name="WebViewComponent" component={Empty} />
    </Stack.Navigator>,
    options,
  );

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.clearAllMocks();
  flow().reset();
  flow().setCountryCode('1');
  SegmentService.client = { ...events, userInfo: { get: () => ({}) } } as never;
});
afterEach(() => jest.useRealTimers());

test.each([
  [TAKEN, false],
  [FREE, true],
])('looks %s up once, for a button and a return key both', async (number, isCreatingAccount) => {
  flow().setSignOnMethod(OnMethod.Google);
  const { marketplace } = await show();
  fireEvent.changeText(field(), number);
  fireEvent.press(button('Continue'));
  fireEvent(field(), 'submitEditing');
  await pass();

  expect(topRoute()?.name).toBe('VerifyMobile');
  expect(flow()).toMatchObject({ phoneNumber: number, isCreatingAccount, signOnMethod: OnMethod.Mobile });
  expect(marketplace.requests).toHaveLength(1);
  expect(events.userLeadNumberEntered.mock.calls).toEqual([
    [{ authId: null, countryCode: '1', mobileNumber: number }],
  ]);
});

test('shows digits that are no number, but does not send them', async () => {
  await show();
  fireEvent.changeText(field(), '1135550101');
  fireEvent(field(), 'submitEditing');
  await pass();

  expect(field()).toHaveDisplayValue('(113) 555-0101');
  expect(button('Continue')).toBeDisabled();
  expect(events.userLeadNumberEntered).not.toHaveBeenCalled();
});

test('tells of a failed lookup, reports it, and can try again', async () => {
  const report = jest.spyOn(Logger, 'ddReport').mockImplementation();
  const { marketplace } = await show();
  marketplace.faults.fail({ times: 1, message: 'Too many tries.' });
  fireEvent.changeText(field(), TAKEN);
  fireEvent.press(button('Continue'));
  await pass();
  expect(screen.getByText('Too many tries.')).toBeOnTheScreen();
  expect(report).toHaveBeenCalledWith(expect.objectContaining({ name: 'Auth-Intro' }));

  fireEvent.press(button('Continue'));
  await pass();
  expect(topRoute()?.name).toBe('VerifyMobile');
});

test.each([
  ['opened the terms', () => fireEvent.press(screen.getByText('Terms of Service')), 'WebViewComponent'],
  ['corrected the number', () => fireEvent.changeText(field(), TAKEN), 'AuthIntro'],
])('drops an answer that comes after the person has %s', async (_, meanwhile, route) => {
  const { marketplace } = await show();
  marketplace.faults.stall({ ms: 500 });
  fireEvent.changeText(field(), FREE);
  fireEvent.press(button('Continue'));
  meanwhile();
  await pass(1000);

  expect(topRoute()?.name).toBe(route);
  expect(flow().isCreatingAccount).toBe(false);
});

test.each([
  ['Continue with Google', OnMethod.Google, 'AuthIntro', 1],
  ['Continue with email', OnMethod.Email, 'EnterEmail', 0],
])('"%s" leaves an attempt by phone behind', async (name, method, route, signOns) => {
  useAuthStore.setState({ phoneNumber: FREE, isCreatingAccount: true, verificationCode: '123456' });
  await show();
  const input = field();
  expect(input).toHaveDisplayValue('(213) 555-0199');
  fireEvent.press(button(name));

  expect(input).toHaveDisplayValue('');
  expect(flow()).toMatchObject({
    phoneNumber: undefined,
    isCreatingAccount: false,
    verificationCode: undefined,
    signOnMethod: method,
  });
  expect(topRoute()?.name).toBe(route);
  expect(handleSso).toHaveBeenCalledTimes(signOns);
  expect(events.userLeadInitiatedAccountCreationMethod).toHaveBeenCalledWith(
    expect.objectContaining({ creationMethod: method }),
  );
});

test('another country empties the field and brings its own rules, but keeps the US terms', async () => {
  await show();
  fireEvent.changeText(field(), '213');
  fireEvent.press(button('Country code +1'));
  await settleSheets();
  fireEvent.press(button('Australia (+61)'));
  await settleSheets();
  expect(field()).toHaveDisplayValue('');

  fireEvent.changeText(field(), '412345678');
  expect(field()).toHaveDisplayValue('412 345 678');
  expect(flow()).toMatchObject({ countryCode: '61', phoneNumber: '412345678' });

  fireEvent.press(screen.getByRole('link', { name: 'Terms of Service' }));
  expect(topRoute()?.params).toEqual({ url: `${config.WEB_URL_US}smstermsandconditions` });
});
