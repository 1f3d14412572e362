/*
 * Builds the filter and category properties of analytics events from the current state of three
 * stores. It reads them with `getState`, so a call is a snapshot and needs no component. The
 * selection is first reduced to what the space type offers. From there `sent` reads the values as
 * a search would send them, and `selected` reads the raw choices by a test on their keys.
 */
import {
  CategoryUseCase,
  MaxDistanceMeasurementUnit,
  UserSubmittedFilterCategoryTab,
} from '@/core/analytics/plan/enums';
import { Localization } from '@/core/localization/Localization';
import { useCategoryStore } from './categories/categoryStore';
import { useAllSearchFiltersStore } from './filters/allSearchFiltersStore';
import {
  FilterAdditionalSpaceKey,
  FilterCancellationPolicyKey,
  FilterDistanceKey,
  FilterInstantBookKey,
  FilterKeyDeal,
  FilterKeyKeywords,
  FilterKeyPass,
  FilterKeySpaceAmenities,
  FilterKeySpaceFeatures,
  FilterMustHavesKey,
  FilterPoolTypeKey,
  FilterPriceKey,
  FilterPrivacyKey,
  FilterSettingKey,
  FilterSpaceTypeKey,
  FilterValueAdaFriendly,
  FilterValueChildrenAndInfantsAllowed,
  FilterValueIndoors,
  FilterValueOutdoors,
  FilterValueParking,
  FilterValuePetsAllowed,
  FilterValueRestroom,
} from './filters/filterKeys';
import { sanitizeSearchFilterValue } from './filters/sanitizeSearchFilterValue';
import { searchFilterStore } from './filters/searchFilterStore';
import { searchFiltersAsSearchInput } from './filters/searchFiltersAsSearchInput';
import { withOfferedChoices } from './filters/withOfferedChoices';

/** The current filters and category as the properties of Explore's search and filter events. */
export function filterAndCategoryTrackingParameters() {
  // `getSelectedUseCaseSlugs` is taken off the state and called bare, so it must not depend on
  // `this`.
  const { selectedSpaceType, getSelectedUseCaseSlugs } = useCategoryStore.getState();
  const spaceType = selectedSpaceType?.space_type.slug;
  const useCases = getSelectedUseCaseSlugs();
  // The space type comes from the category store, not from `selectedFilters.space_type` as in
  // `definitionsFor`. A selection without a space type still gets its definitions here.
  const definitions = useAllSearchFiltersStore.getState().searchFiltersForSpaceType(spaceType);
  // Keys without a definition have to survive this step: the tests expect `pool_amenities` to be
  // reported although the pool does not define it.
  const selectedFilters = withOfferedChoices(searchFilterStore.getState().selectedFilters, definitions);
  const filters = searchFiltersAsSearchInput(selectedFilters, definitions);

  // What is sent includes the defaults; what is selected is only the guest's own doing.
  const sent = (key: string) => filters.find(({ filter_key }) => filter_key === key)?.values ?? [];
  // Takes a test instead of a key because several filters can feed one property: both `pool_type`
  // and `court_surface` end up in `subSpaceType`. Values that are null or false add nothing to the
  // list.
  const selected = (matches: (key: string) => boolean) =>
    Object.keys(selectedFilters)
      .filter(matches)
      .flatMap((key) => sanitizeSearchFilterValue(selectedFilters[key]));

  const mustHaves = sent(FilterMustHavesKey);
  // When no setting is sent this is undefined, and both the indoor and the outdoor flag are false.
  const [setting] = sent(FilterSettingKey);
  // A range without an upper bound sends one value: `[20, 500]` with a maximum of 500 arrives as
  // `['20']`, so `highPrice` is undefined here and is reported as null.
  const [lowPrice, highPrice] = sent(FilterPriceKey);
  const passTypes = sent(FilterKeyPass);
  const keywords = sent(FilterKeyKeywords);

  // Some properties have more than one source. The tab falls back from the sent filter to the
  // category store and then to `All`; a deal or a pass counts when either a use case or a filter
  // asks for it. `maxDistance` takes the first value because the unit follows it, as in `['30',
  // 'mi']`.
  return {
    cancellationPolicy: sent(FilterCancellationPolicyKey)[0],
    categoryTab: sent(FilterSpaceTypeKey)[0] ?? spaceType ?? UserSubmittedFilterCategoryTab.All,
    categoryUseCase: useCases[0] ?? CategoryUseCase.All,
    greatForUseCase: selected((key) => key.includes('stickers')),
    privacyPreference: sent(FilterPrivacyKey)[0],
    requirements: {
      adaCompliant: mustHaves.includes(FilterValueAdaFriendly),
      kidsRequired: mustHaves.includes(FilterValueChildrenAndInfantsAllowed),
      parkingRequired: mustHaves.includes(FilterValueParking),
      petRequired: mustHaves.includes(FilterValuePetsAllowed),
      restroomRequired: mustHaves.includes(FilterValueRestroom),
    },
    setting: {
      settingIndoor: setting === FilterValueIndoors,
      settingOutdoor: setting === FilterValueOutdoors,
    },
    listingAmenities: selected((key) => key.includes('amenities') && key !== FilterKeySpaceAmenities),
    amenities: selected((key) => key === FilterKeySpaceAmenities),
    listingFeatures: selected((key) => key.includes('features') && key !== FilterKeySpaceFeatures),
    features: selected((key) => key === FilterKeySpaceFeatures),
    isInstant: sent(FilterInstantBookKey)[0] === 'true',
    maxDistance: Number(sent(FilterDistanceKey)[0]),
    newPoolOnly: false,
    price: { lowPrice: Number(lowPrice), highPrice: highPrice === undefined ? null : Number(highPrice) },
    additionalSpaces: sent(FilterAdditionalSpaceKey).join(','),
    subSpaceType: selected((key) => key === FilterPoolTypeKey || key.includes('surface')).join(','),
    maxDistanceMeasurementUnit: mapUnitStringToTrackingType(
      definitions.find(({ filter_key }) => filter_key === FilterDistanceKey)?.unit,
    ),
    isDeal: useCases.includes(CategoryUseCase.Deal) || sent(FilterKeyDeal)[0] === 'true',
    hasPass: useCases.includes(CategoryUseCase.Pass) || passTypes.length > 0,
    passIds: null,
    passTypes,
    keywords: keywords.length > 0 ? keywords.join(',') : null,
    isKeywordSearch: keywords.length > 0,
  };
}

/** An unknown unit counts as the one of the device's region. */
function mapUnitStringToTrackingType(unit?: string | null): MaxDistanceMeasurementUnit {
  const { KM, Mi } = MaxDistanceMeasurementUnit;
  // Spellings are compared exactly, so `Miles` falls through to the region just as a missing unit
  // does.
  if (unit === 'kilometers' || unit === 'km') return KM;
  if (unit === 'miles' || unit === 'mi') return Mi;
  return Localization().getValuesFromRegion().distance === 'mile' ? Mi : KM;
}
