import { HorizontalButtonSelector } from 'korvane';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { appStore } from '@/core/stores/appStore';

const GENERATIONS = [
  { label: 'First generation', value: 'first' },
  { label: 'Second generation', value: 'second' },
];

/** Switches between the two generations of the host's screens, in the whole app. */
export const Generation = () => (
  <HorizontalButtonSelector
    options={GENERATIONS}
    selectedValue={useOnboardingV2() ? 'second' : 'first'}
    onValueChange={(value) => appStore.getState().setOnboardingV2(value === 'second')}
  />
);
