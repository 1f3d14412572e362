import { type SettingValue, useNewHostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import type { ListingTypeProperty } from '@/domain/listing-settings/ListingTypeProperty';

/** What the listing has by now: the form may have saved it since it began. */
export function useStoredAnswer({ id, value }: ListingTypeProperty): SettingValue | null | undefined {
  const saved = useNewHostSettingsStore((state) => state.savedDrafts?.[id]);
  return saved ?? value;
}
