/*
 * Renders the verification screen for a guest against a sandbox whose answers each test sets, with
 * navigation replaced by a mock. The tests follow the identity check out and back, a check that
 * can't start, and a status that fails to load.
 */
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { GuestVerification } from './GuestVerification';

async function open(answers: SandboxOptions['answers']) {
  // Spying again on a method that is already spied on gives back the same mock, so calls from an
  // earlier test are cleared before the render.
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation(() => {});
  navigate.mockClear();
  await renderWithApp(<GuestVerification />, { as: 'guest', answers });
  return navigate;
}
const pressStep = async (name: RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

test('a guest goes to the identity check, and comes back with what it found', async () => {
  // The answer is a function, so each request reads the value this variable has at that time.
  let status = 'UNVERIFIED';
  const navigate = await open({ getVerificationStatus: () => status });
  expect(await screen.findByLabelText('1 of 2 steps done')).toBeOnTheScreen();

  await pressStep(/Verify your identity/);
  await waitFor(() => expect(navigate).toHaveBeenCalled());
  // The mock opens no page, so the test takes `onBack` from the params and calls it as the page
  // would.
  const [route, params] = navigate.mock.calls[0] as unknown as [string, { url: string; onBack(): void }];
  expect(route).toBe('WebViewComponent');
  expect(params).toMatchObject({ url: expect.stringContaining('/web/identity?token='), usesCamera: true });

  status = 'UNDER_AGE';
  act(() => params.onBack());
  expect(await screen.findByRole('button', { name: /You must be 18\+/ })).toBeOnTheScreen();
  status = 'VERIFIED';
  act(() => params.onBack());
  expect(await screen.findByLabelText('2 of 2 steps done')).toBeOnTheScreen();
  // With both steps done neither row has an action, and so neither is a button.
  expect(screen.queryByRole('button', { name: /verified|booking/i })).toBeNull();
});

test('a check that does not start says so, and can be tried again', async () => {
  const navigate = await open({
    getVerificationStatus: 'FAILED',
    verifyGuest: { __typename: 'UserNotFoundError', message: 'Who?' },
  });
  await pressStep(/please try again/);
  expect(await screen.findByText('Error verifying user')).toBeOnTheScreen();
  expect(await screen.findByRole('button', { name: /please try again/ })).toBeOnTheScreen();
  expect(navigate).not.toHaveBeenCalled();
});

test('a status that does not load can be asked for again', async () => {
  // The first request throws; clearing the flag lets the retry succeed.
  let isDown = true;
  await open({
    getVerificationStatus() {
      if (isDown) throw new Error('Down.');
      return 'PENDING';
    },
  });
  expect(await screen.findByText('There was an error getting your verifications')).toBeOnTheScreen();
  isDown = false;
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Pending verification')).toBeOnTheScreen();
});
