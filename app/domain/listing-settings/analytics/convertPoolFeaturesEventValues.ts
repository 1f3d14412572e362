/*
 * Builds a flat record of a space's features from the settings. Each field passes through `read`,
 * which turns to the default backup only on null or undefined, so false, an empty string and an
 * empty list count as answers. `list` and `holds` then shape the result into lists and yes-or-no
 * flags.
 */
import { type HostSettings, lookupSetting } from '@/core/onboarding/hostSettingsStore';
import { readList } from '@/domain/listing-settings/controls/readList';
import { valueAsBoolean } from '@/domain/listing-settings/valueAsBoolean';

/** What analytics hears of a space's features: the drafts, or what is saved where there is none. */
export function convertPoolFeaturesEventValues(settings: HostSettings) {
  // What the host has just emptied or switched off must not be told as it was.
  const read = (fieldName: string) =>
    lookupSetting(settings, fieldName) ?? lookupSetting(settings, fieldName, { useDefaultBackup: true });
  const list = (fieldName: string) => readList(read(fieldName));
  // In an array, an entry must equal the feature; in a string, it is enough that the feature
  // occurs: 'Grotto, Waterfall' holds 'Grotto'. Any other value gives false.
  const holds = (fieldName: string, feature: string) => {
    const value = read(fieldName);
    return (Array.isArray(value) || typeof value === 'string') && value.includes(feature);
  };

  // Empty accessibility details are left undefined. `listingFeatures` joins three fields in this
  // order and keeps duplicates.
  return {
    accessibilityDetails: read('accessibility_info') || undefined,
    adaCompliantSelected: valueAsBoolean(read('ada_friendly')),
    features: list('space_features'),
    listingFeatures: [...list('home_features'), ...list('net_type'), ...list('pool_features')],
    greatForUseCase: list('stickers'),
    divingBoardSelected: holds('pool_features', 'Diving board'),
    grottoSelected: holds('pool_features', 'Grotto'),
    kiddiePoolSelected: holds('pool_features', 'Kiddie pool'),
    largeShallowAreaSelected: holds('pool_features', 'Shallow area'),
    poolBasketballHoopSelected: holds('pool_features', 'Pool hoop'),
    swimmingLanesSelected: holds('pool_features', 'Swimming lanes'),
    tanningEdgeSelected: holds('pool_features', 'Tanning edge'),
    waterSlideSelected: holds('pool_features', 'Water slide'),
    waterfallSelected: holds('pool_features', 'Waterfall'),
    greatSunlightSelected: holds('space_features', 'Great sunlight'),
    nightLightingSelected: holds('space_features', 'Night lighting'),
    shadedAreaSelected: holds('space_features', 'Shaded area'),
    saltWaterSelected: false,
  };
}
