import type { EditedSettings } from '@/core/onboarding/hostSettingsStore';
import { createUserStore } from '@/core/stores/createUserStore';

/** What the server refused once its host had left the form, which begins with it when it is opened again. */
export const refusedForms = createUserStore<Record<string, EditedSettings | undefined>>(() => ({}));
