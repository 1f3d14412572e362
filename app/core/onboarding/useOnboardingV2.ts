import { useAppStore } from '@/core/stores/appStore';

/** Whether hosts get the second generation of the listing onboarding. */
export const useOnboardingV2 = () => useAppStore((state) => state.onboardingV2);
