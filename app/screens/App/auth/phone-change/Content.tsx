import {
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRef,
  NavigationIndependentTree,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { colors } from 'korvane';
import type { Ref } from 'react';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { MobileNumberForm } from './MobileNumberForm';
import type { PhoneChangeRoutes } from './PhoneChangeRoutes';
import { VerifyNumberForm } from './VerifyNumberForm';

const Stack = createStackNavigator<PhoneChangeRoutes>();

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };

const stepOptions = {
  ...stackDefaults.screenOptions,
  cardStyle: { backgroundColor: colors.white, borderTopLeftRadius: 15, borderTopRightRadius: 15 },
};

/** The sheet's own stack, made anew at each opening. */
export function Content({
  navigationRef,
}: {
  navigationRef?: Ref<NavigationContainerRef<PhoneChangeRoutes>>;
}) {
  return (
    <NavigationIndependentTree>
      <NavigationContainer ref={navigationRef} theme={theme} documentTitle={{ enabled: false }}>
        <Stack.Navigator
          key="update-mobile-number-flow"
          {...stackDefaults}
          initialRouteName="EnterMobileNumber"
          screenOptions={stepOptions}
        >
          <Stack.Screen name="EnterMobileNumber" component={MobileNumberForm} />
          <Stack.Screen name="VerifyMobileNumber" component={VerifyNumberForm} />
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  );
}
