/*
 * Mounts three steps under `stepLayout`, puts them all in the stack at once as resuming does, and
 * records which of them really begin. Going back must then begin the next one down and move the
 * path to it. The navigator and the store are set to index 2 together, so that both start at the
 * last step.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { type OnboardingScreenEntry, onboardingStore } from '@/core/onboarding/onboardingStore';
import { stepLayout } from './stepLayout';

const Stack = createNativeStackNavigator<RootStackParamList>();
const STEPS = ['V2_Basics', 'V2_SpecialFeatures', 'V2_RestroomAccess'] as const;

const begun: string[] = [];

function Step({ route }: { route: { name: string } }) {
  // `void` drops the length that `push` returns, which React would otherwise take for a cleanup.
  useEffect(() => void begun.push(route.name), [route.name]);
  return <Text>{route.name}</Text>;
}

const latest = () => onboardingStore.getState().getLatestScreen()?.onboardingScreen.name;

test('the steps behind a resumed one begin only when the host comes to them, and then count as the one on show', async () => {
  const { navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults} screenLayout={stepLayout}>
      {STEPS.map((name) => (
        <Stack.Screen key={name} name={`Onboarding_${name}`} component={Step} />
      ))}
    </Stack.Navigator>,
  );
  const path = STEPS.map((name) => ({ onboardingScreen: { name } }) as OnboardingScreenEntry);
  // The navigator has already shown its first route, `V2_Basics`, which must not count.
  begun.length = 0;
  await act(async () => {
    RootNavigation.reset({ index: 2, routes: STEPS.map((name) => ({ name: `Onboarding_${name}` })) });
    onboardingStore.getState().restoreOnboarding(1, 'pool', path, undefined, 2);
  });
  expect(begun).toEqual(['Onboarding_V2_RestroomAccess']);

  await act(async () => navigation.goBack());
  screen.getByText('Onboarding_V2_SpecialFeatures');
  // `V2_Basics`, still further down, has not begun.
  expect(begun).toHaveLength(2);
  expect(latest()).toBe('V2_SpecialFeatures');
});
