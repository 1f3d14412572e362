/*
 * Hosts the phone number change as a small stack of its own inside a sheet. It opens on the number
 * form, which leads on to the form that verifies the code.
 */
import type { NavigationContainerRef } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { Ref } from 'react';
import { SheetNavigation } from '@/components/sheet/parts/SheetNavigation';
import { sheetStackDefaults } from '@/core/navigation/sheetStackDefaults';
import { MobileNumberForm } from './MobileNumberForm';
import type { PhoneChangeRoutes } from './PhoneChangeRoutes';
import { VerifyNumberForm } from './VerifyNumberForm';

/**
 * Made once, outside the component: a stack made during render would be a new component type each
 * time and lose its place.
 */
const Stack = createStackNavigator<PhoneChangeRoutes>();

/** The sheet's own stack, made anew at each opening. */
export function Content({
  navigationRef,
}: {
  /**
   * Handed on to `SheetNavigation`, for an owner that needs to reach this inner stack.
   */
  navigationRef?: Ref<NavigationContainerRef<PhoneChangeRoutes>>;
}) {
  return (
    <SheetNavigation navigationRef={navigationRef}>
      <Stack.Navigator
        {...sheetStackDefaults}
        key="update-mobile-number-flow"
        initialRouteName="EnterMobileNumber"
      >
        <Stack.Screen name="EnterMobileNumber" component={MobileNumberForm} />
        <Stack.Screen name="VerifyMobileNumber" component={VerifyNumberForm} />
      </Stack.Navigator>
    </SheetNavigation>
  );
}
