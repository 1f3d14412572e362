/*
 * Draws the host's screens for passes and memberships in one stack over an empty "HostView", where
 * the app starts. The screens come from the app's own lists, so routes between them are real, and
 * a test moves on with what `renderWithApp` returns.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RootStackParamList } from '@/core/navigation/routes';
import { hostScreens } from '@/root/hostScreens';
import { renderHostMembershipsNavigator } from '@/screens/App/host/memberships/renderHostMembershipsNavigator';
import { renderHostPassesNavigator } from '@/screens/App/host/passes/renderHostPassesNavigator';
import { renderScreens } from '@/screens/App/navigation/renderScreens';
import { renderWithApp } from './renderWithApp';

/**
 * Handed to each of the functions that add screens, so that all of them belong to this one
 * navigator.
 */
const Stack = createNativeStackNavigator<RootStackParamList>();

/** The demo host, with all screens on which a listing's passes are sold, in each of their three forms. */
export const renderHostPasses = () =>
  renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="HostView">{() => null}</Stack.Screen>
      {renderScreens(Stack, hostScreens)}
      {renderHostPassesNavigator(Stack)}
      {renderHostMembershipsNavigator(Stack)}
    </Stack.Navigator>,
    { as: 'host' },
  );
