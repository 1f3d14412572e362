import { useState } from 'react';
import type { ListingType } from '@/core/enums/listing';
import {
  type SettingValue,
  useGetDraftHostSetting,
  useNewHostSettingsStore,
} from '@/core/onboarding/hostSettingsStore';
import type { PropertyControlProps } from '@/domain/listing-settings/ListingTypeProperty';

/** A setting as it stands in the form: what was edited, else what is saved, else its default. */
export function usePropertyDraft(
  { control, selector }: PropertyControlProps,
  listingType?: ListingType,
): {
  value: SettingValue | null | undefined;
  /** What was edited alone: undefined until the form has begun. */
  draft: SettingValue | undefined;
  setDraft(value: SettingValue): void;
} {
  const key = control[selector];
  const updateSettings = useNewHostSettingsStore((state) => state.updateSettings);

  // Another form may take over the drafts while this one is in sight: it goes on showing what was edited last,
  // not what the host has just replaced.
  const stored = useGetDraftHostSetting(key);
  const [held, setHeld] = useState(stored);
  if (stored !== undefined && stored !== held) setHeld(stored);
  const draft = stored ?? held;

  return {
    value: draft ?? control.value ?? control.defaultValue,
    draft,
    setDraft: (value) => updateSettings({ [key]: value }, false, listingType),
  };
}
