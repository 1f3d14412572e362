/*
 * Mounts a navigator with two screens and checks when the hook on the first one calls its
 * callback. Focus changes through real navigation, connection states are fed by hand to the shared
 * connection manager, and app states go through a replaced `AppState` listener.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { pusherConnection } from './pusherConnection';
import { useRealtimeResync } from './useRealtimeResync';

type Routes = { Chat: undefined; Other: undefined };

const Stack = createNativeStackNavigator<Routes>();
const resync = jest.fn();

function Chat() {
  useRealtimeResync(resync);
  return null;
}

function connect() {
  pusherConnection.handleConnectionStateChange('CONNECTING');
  pusherConnection.handleConnectionStateChange('CONNECTED');
}

test('a screen resyncs when focus, connection or app return, not at their first coming nor once it is gone', () => {
  // Removal has to work as in the real module, since the hook drops its listener on blur and the
  // counts below depend on it.
  const listeners = new Set<(state: 'active' | 'background') => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  const leaveApp = () => {
    for (const state of ['background', 'active'] as const) for (const tell of listeners) tell(state);
  };
  const navigation = createNavigationContainerRef<Routes>();
  const { unmount } = render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Chat" component={Chat} />
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // A first connection is no reconnection, and the app is left while Other is in front, when Chat
  // has no app state listener. The count stays at zero.
  connect();
  act(() => navigation.navigate('Other'));
  leaveApp();
  expect(resync).not.toHaveBeenCalled();

  act(() => navigation.goBack());
  connect();
  leaveApp();
  // One call each for the focus, the reconnection and the return to "active"; "background" adds
  // none.
  expect(resync).toHaveBeenCalledTimes(3);

  unmount();
  connect();
  leaveApp();
  expect(resync).toHaveBeenCalledTimes(3);
});
