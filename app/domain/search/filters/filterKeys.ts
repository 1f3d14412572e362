// The server defines the filters; these are the keys and values that the app treats specially.

export const FilterSpaceTypeKey = 'space_type';
/**
 * When the definition has a unit, it is sent as the last value, so readers take the distance from
 * the first.
 */
export const FilterDistanceKey = 'distance';
/**
 * `searchFiltersAsSearchInput` treats this key apart: it sends no unit, and no upper bound that
 * equals the maximum.
 */
export const FilterPriceKey = 'price';
export const FilterMustHavesKey = 'must_have';
export const FilterMustAllowsKey = 'must_allow';
export const FilterSettingKey = 'setting';
export const FilterInstantBookKey = 'instant_book';
export const FilterCancellationPolicyKey = 'cancellation_policy';
export const FilterPrivacyKey = 'privacy';
export const FilterPoolTypeKey = 'pool_type';
export const FilterAdditionalSpaceKey = 'additional_spaces';
/**
 * Analytics compares this key whole and reports other keys containing `amenities` as listing
 * amenities. The features key below is split in the same way, so a renamed key can change its
 * property.
 */
export const FilterKeySpaceAmenities = 'space_amenities';
export const FilterKeySpaceFeatures = 'space_features';
export const FilterKeyDeal = 'deal';
export const FilterKeyPass = 'pass';
export const FilterKeyKeywords = 'phrases';

// Values of "must_have".
export const FilterValueAdaFriendly = 'ada_friendly';
export const FilterValuePetsAllowed = 'pets_allowed';
export const FilterValueRestroom = 'restroom';
export const FilterValueChildrenAndInfantsAllowed = 'children_infants_allowed';
export const FilterValueParking = 'parking';

// Values of "setting".
export const FilterValueIndoors = 'indoors';
export const FilterValueOutdoors = 'outdoors';
