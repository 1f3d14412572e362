/*
 * Starts the real sign-in flow at any of its steps and hands back ways to watch it. The store is
 * filled before the app is drawn, then the flow is opened by navigation on top of "GuestView", and
 * the fake clock is moved past the opening. The requests and faults are those of the sandbox's
 * marketplace.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { useAuthStore } from '@/core/session/authStore';
import { AuthenticationScreen } from '@/screens/App/auth/AuthenticationScreen';
import type { AuthenticationRoutes, StepName } from '@/screens/App/auth/flow/AuthenticationRoutes';
import type { SandboxOptions } from './connectToSandbox';
import { renderWithApp } from './renderWithApp';

export type Flow = Partial<ReturnType<typeof useAuthStore.getState>>;

const Root = createNativeStackNavigator();
const Empty = () => null;

/** Opens the real sign-in flow at a step, over an empty "GuestView", in a new attempt. Needs fake timers. */
export async function renderAuthentication<Step extends StepName>(
  step: Step,
  flow: Flow = {},
  { params, ...options }: SandboxOptions & { params?: AuthenticationRoutes[Step] } = {},
) {
  // The `true` replaces the whole state instead of merging, so nothing of an earlier attempt is
  // left. The initial state brings the store's functions back along with its values, and `flow`
  // goes on top.
  useAuthStore.setState({ ...useAuthStore.getInitialState(), ...flow }, true);
  const { navigation, ...sandbox } = await renderWithApp(
    <Root.Navigator {...stackDefaults}>
      <Root.Screen name="GuestView" component={Empty} />
      <Root.Screen name="Authentication" component={AuthenticationScreen} />
      <Root.Screen name="WebViewComponent" component={Empty} />
    </Root.Navigator>,
    options,
  );
  // Names the step as a screen within "Authentication", so its params reach the step and not the
  // outer route.
  await act(async () => navigation.navigate('Authentication', { screen: step, params } as never));
  await act(() => jest.advanceTimersByTimeAsync(400));

  const { faults, requests } = sandbox.marketplace;
  return {
    ...sandbox,
    navigation,
    faults,
    // Goes back in the whole app, so it can also leave the flow for the empty screen beneath.
    goBack: () => act(() => navigation.goBack()),
    /** The name of the route in front. */
    current: () => navigation.getCurrentRoute()?.name as string,
    /** The variables of each request by this name. */
    sent: (name: string) =>
      requests.filter((each) => each.operationName === name).map((each) => each.variables),
  };
}
