import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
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

test('a screen resyncs when focus or connection return, not at their first coming nor once it is gone', () => {
  const navigation = createNavigationContainerRef<Routes>();
  const { unmount } = render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Chat" component={Chat} />
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  connect();
  act(() => navigation.navigate('Other'));
  expect(resync).not.toHaveBeenCalled();

  act(() => navigation.goBack());
  connect();
  expect(resync).toHaveBeenCalledTimes(2);

  unmount();
  connect();
  expect(resync).toHaveBeenCalledTimes(2);
});
