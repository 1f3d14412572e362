import type { ListingType } from '@/core/enums/listing';
import {
  type SettingValue,
  useGetDraftHostSetting,
  useNewHostSettingsStore,
} from '@/core/onboarding/hostSettingsStore';
import type { PropertyControlProps } from '@/domain/listing-settings/ListingTypeProperty';
import { useHeldDraft } from './useHeldDraft';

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
  const draft = useGetDraftHostSetting(key);
  const shown = useHeldDraft<SettingValue | undefined>(draft, undefined);
  const updateSettings = useNewHostSettingsStore((state) => state.updateSettings);

  return {
    value: shown ?? control.value ?? control.defaultValue,
    draft,
    setDraft: (value) => updateSettings({ [key]: value }, false, listingType),
  };
}
