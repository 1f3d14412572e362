import { useNewHostSettingsStore } from '@/core/onboarding/hostSettingsStore';

/** Whether the drafts are those of this form (`nameSettingsForm`), so that it has something of its own to save. */
export const useHasAnswer = (form: string) => useNewHostSettingsStore((state) => state.seededFor === form);
