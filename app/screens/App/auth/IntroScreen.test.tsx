import { renderWithApp } from '@testing/renderWithApp';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ScreenProps } from '@/core/navigation/routes';
import { appStore } from '@/core/stores/appStore';
import { simulator } from '@/platform/simulator';
import { IntroScreen } from './IntroScreen';

async function openIntro({ askForConsent, as }: { askForConsent?: boolean; as?: 'guest' | 'host' } = {}) {
  const navigation = { navigate: jest.fn(), reset: jest.fn() };
  const props = { navigation, route: { params: { askForConsent } } } as unknown as ScreenProps<'IntroScreen'>;
  await renderWithApp(<IntroScreen {...props} />, { as });
  return navigation;
}

test.each([
  ['Continue with mobile', undefined],
  ['Continue with Google', undefined],
  ['Continue with email', { screen: 'EnterEmail' }],
])('"%s" opens the sign-in flow', async (name, params) => {
  const navigation = await openIntro();
  fireEvent.press(screen.getByRole('button', { name }));
  expect(navigation.navigate.mock.calls).toEqual([['Authentication', params]]);
  expect(simulator.calls('trackingConsent', 'request')).toEqual([]);
});

test('closing goes on as a guest, even after a host has used the phone', async () => {
  const navigation = await openIntro();
  appStore.getState().handleAppView('host');
  fireEvent.press(screen.getByRole('button', { name: /close/i }));
  expect(appStore.getState().appView).toBe('guest');
  expect(navigation.navigate).toHaveBeenCalledWith('GuestView');
});

test.each([
  ['host', 'allow', 'HostView'],
  ['guest', 'fail', 'GuestView'],
] as const)('a signed-in %s whose consent prompt ends in "%s" lands on %s', async (as, prompt, name) => {
  simulator.set({ trackingConsent: 'undetermined', trackingPrompt: prompt });
  const navigation = await openIntro({ askForConsent: true, as });
  await waitFor(() => expect(navigation.reset).toHaveBeenCalledWith({ index: 0, routes: [{ name }] }));
  expect(simulator.calls('trackingConsent', 'request')).toHaveLength(1);
});
