/*
 * Mounts the overlay as a step of a booking whose params say that a pass was bought, and follows
 * it through the press of its button. The greeting must use up those params, so that raising the
 * flag again shows nothing.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { ListingPoolPassPurchaseSuccessOverlay } from './ListingPoolPassPurchaseSuccessOverlay';

// These two stay real, so that what is queued on them runs without the clock being moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const Stack = createNativeStackNavigator<RootStackParamList>();
const TITLE = 'Monthly pass unlocked!';

test('a new pass is greeted once, on the step that hears of it', async () => {
  const { navigation } = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen
        name="SelectDateTimeScreen"
        component={ListingPoolPassPurchaseSuccessOverlay}
        initialParams={{ adults: 3, openPoolPassPurchaseSuccess: true, purchasedPassType: 'VIP_ACCESS' }}
      />
    </Stack.Navigator>,
  );
  await settleSheets();
  expect(screen.getByText(TITLE)).toBeOnTheScreen();
  // The flag is lowered, the type is gone and `adults` is kept. `toEqual` takes a property that is
  // undefined for a missing one.
  expect(navigation.getCurrentRoute()?.params).toEqual({ adults: 3, openPoolPassPurchaseSuccess: false });

  fireEvent.press(screen.getByRole('button', { name: 'Redeem first swim!' }), { nativeEvent: {} });
  await settleSheets();
  expect(screen.queryByText(TITLE)).toBeNull();

  // The step is handed on, without the type.
  act(() => navigation.setParams({ openPoolPassPurchaseSuccess: true }));
  await settleSheets();
  expect(screen.queryByText(TITLE)).toBeNull();
});
