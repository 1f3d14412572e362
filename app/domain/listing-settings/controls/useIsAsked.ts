import { ALLOWED_POOL_TYPES_FOR_WATER_SYSTEM } from '@/core/constants';
import type { ListingType } from '@/core/enums/listing';
import {
  type SettingValue,
  useGetDraftHostSettingByFieldName,
  useShouldHideBlockedDaysField,
} from '@/core/onboarding/hostSettingsStore';
import type { ListingTypeProperty } from '@/domain/listing-settings/ListingTypeProperty';
import { readList } from './readList';

/** Whether a setting is drawn: some depend on what was answered before. */
export function useIsAsked({ fieldName }: ListingTypeProperty, listingType?: ListingType): boolean {
  const hidesBlockedDays = useShouldHideBlockedDaysField();
  const poolType = useGetDraftHostSettingByFieldName('pool_type');

  // The hours are set with the days: this field only carries them.
  if (fieldName === 'v2_pool_open_hours') return false;
  if (fieldName === 'v2_pool_blocked_days') return !hidesBlockedDays;
  return fieldName !== 'water_system' || listingType !== 'nivlo' || mayHoldWater(poolType);
}

/** Whether a space may hold water, which is assumed while its kind is unknown. */
function mayHoldWater(poolType: SettingValue | null | undefined) {
  const kinds = readList(poolType);
  return kinds.length === 0 || kinds.some((kind) => ALLOWED_POOL_TYPES_FOR_WATER_SYSTEM.includes(kind));
}
