/*
 * Presents the sheet over a small navigator, answers it in one of four ways and checks where the
 * app ends up. The sheet has to report its dismissal once, after any navigation, and only the way
 * to the intro may clear the listing held for onboarding.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import type { SheetHandle } from '@/components';
import type { RootStackParamList } from '@/core/navigation/routes';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { appStore } from '@/core/stores/appStore';
import { pressBackButton } from '@/platform/backButton';
import { ListAnNivloSheet } from './ListAnNivloSheet';

const Stack = createNativeStackNavigator<RootStackParamList>();

const BACK = "The phone's back button";

// Microtasks and `nextTick` stay real, so that promises still settle while the timers are faked.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

// Each row holds the answer, `isGlobal`, and then the route, its params and the listing id
// expected afterwards.
test.each([
  ['List an Nivlo', true, 'OnboardingIntro', { omitPending: true }, undefined],
  ['No thank you', true, 'HostView', undefined, 7],
  ["I don't have an Nivlo", false, 'HostView', undefined, 7],
  [BACK, true, 'HostView', undefined, 7],
])(
  '"%s" is one answer, and the next sheet comes after it',
  async (label, isGlobal, route, params, listingId) => {
    const sheet = createRef<SheetHandle>();
    // Notes the route at the moment of the call: a dismissal ahead of the navigation would report
    // `HostView` in the first row.
    const onDismiss = jest.fn(() => navigation.getCurrentRoute());
    const { navigation } = await renderWithApp(
      <>
        <Stack.Navigator>
          <Stack.Screen name="HostView">{() => <Text>Home</Text>}</Stack.Screen>
          <Stack.Screen name="OnboardingIntro">{() => <Text>Intro</Text>}</Stack.Screen>
        </Stack.Navigator>
        <ListAnNivloSheet sheetRef={sheet} isGlobal={isGlobal} onDismiss={onDismiss} />
      </>,
    );
    onboardingStore.getState().setListingId(7);
    // Its way in is the intro of the first generation, whichever is in force.
    act(() => appStore.setState({ onboardingV2: true }));
    act(() => sheet.current?.present());
    await settleSheets();

    if (label === BACK) act(() => void pressBackButton());
    else fireEvent.press(screen.getByRole('button', { name: label }));
    await settleSheets();
    // Arrays must agree in length here, so a second dismissal would fail the test, too.
    expect(onDismiss.mock.results).toMatchObject([{ type: 'return', value: { name: route, params } }]);
    expect(onboardingStore.getState().listingId).toBe(listingId);
  },
);
