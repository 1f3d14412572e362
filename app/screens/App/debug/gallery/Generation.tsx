import { HorizontalButtonSelector } from 'korvane';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { appStore } from '@/core/stores/appStore';

const GENERATIONS = [
  { label: 'First generation', value: 'first' },
  { label: 'Second generation', value: 'second' },
];

/** The host's screens look different in each, so the whole app changes with this. */
export const Generation = () => (
  <HorizontalButtonSelector
    options={GENERATIONS}
    selectedValue={useOnboardingV2() ? 'second' : 'first'}
    onValueChange={(value) => appStore.getState().setOnboardingV2(value === 'second')}
  />
);
