import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { type OnboardingScreenEntry, onboardingStore } from '@/core/onboarding/onboardingStore';
import { StepWhenReached } from './StepWhenReached';

const Stack = createNativeStackNavigator<RootStackParamList>();
const STEPS = ['V2_Basics', 'V2_SpecialFeatures', 'V2_RestroomAccess'] as const;

const begun: string[] = [];

function Step({ route }: { route: { name: string } }) {
  useEffect(() => void begun.push(route.name), [route.name]);
  return <Text>{route.name}</Text>;
}

const latest = () => onboardingStore.getState().getLatestScreen()?.onboardingScreen.name;

test('the steps behind a resumed one begin only when the host comes to them, and then count as the one on show', async () => {
  const { navigation } = await renderWithApp(
    <Stack.Navigator
      screenLayout={({ route, children }) => (
        <StepWhenReached routeName={route.name}>{children}</StepWhenReached>
      )}
    >
      {STEPS.map((name) => (
        <Stack.Screen key={name} name={`Onboarding_${name}`} component={Step} />
      ))}
    </Stack.Navigator>,
  );
  const path = STEPS.map((name) => ({ onboardingScreen: { name } }) as OnboardingScreenEntry);
  begun.length = 0;
  await act(async () => {
    onboardingStore.getState().restoreOnboarding(1, 'pool', path, undefined, 2);
    navigation.resetRoot({ index: 2, routes: STEPS.map((name) => ({ name: `Onboarding_${name}` })) });
  });
  expect(begun).toEqual(['Onboarding_V2_RestroomAccess']);

  await act(async () => navigation.goBack());
  screen.getByText('Onboarding_V2_SpecialFeatures');
  expect(begun).toHaveLength(2);
  expect(latest()).toBe('V2_SpecialFeatures');
});
