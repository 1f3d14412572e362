/*
 * Supplies the fixed vocabularies of a listing: its type, status, prices, rules, restroom access
 * and icons. `enumOf` turns the names into an object whose keys equal its values, and `keyof
 * typeof` derives the union of the same texts, so one exported name serves as both value and type.
 * Where the schema has an enumeration of the same name, enums.test.ts demands the same values, so
 * a name is added or removed here together with the schema.
 */
import { enumOf } from './enumOf';

export const EntryMethod = enumOf('FrontDoor', 'SideGate');
/**
 * Taking the keys is enough, because key and value are the same text: this becomes 'FrontDoor' |
 * 'SideGate'.
 */
export type EntryMethod = keyof typeof EntryMethod;

export const HostInteractionSettings = enumOf('MayGreet', 'WillGreet', 'WillNotGreet');
export type HostInteractionSettings = keyof typeof HostInteractionSettings;

export const ListingStatusInput = enumOf('ACTIVE', 'UNLISTED');
export type ListingStatusInput = keyof typeof ListingStatusInput;

/** `nivlo` is the cold-season type. */
export const ListingType = enumOf(
  'artStudio',
  'basketballCourt',
  'dockedBoat',
  'home',
  'homeGym',
  'nivlo',
  'leisurespace',
  'kitchen',
  'largeBackyard',
  'musicStudio',
  'other',
  'pcBackyard',
  'pending',
  'pickleball',
  'pool',
  'privateLake',
  'roofDeck',
  'tennisCourt',
);
export type ListingType = keyof typeof ListingType;

/** Listings also bring types that only the server knows, such as those of partners. */
export type ListingTypeName = ListingType | (string & {}) | null | undefined;

/**
 * Its one value is the same text as `ListingType.other`, so the two compare equal and the compiler
 * accepts this one where a `ListingType` is wanted, though not the reverse.
 */
export const ListingTypeNameEnum = enumOf('other');
export type ListingTypeNameEnum = keyof typeof ListingTypeNameEnum;

/**
 * The V2 names are values of their own: 'Privacy' does not equal 'V2Privacy', so code that groups
 * properties by category has to name both.
 */
export const ListingTypePropertiesCategory = enumOf(
  'Features',
  'Parking',
  'Privacy',
  'Restroom',
  'SpaceDetails',
  'V2Allowed',
  'V2Availability',
  'V2BookingPreferences',
  'V2CancellationPolicy',
  'V2Features',
  'V2GuestParking',
  'V2GuestRules',
  'V2ListingCourtType',
  'V2ListingPoolType',
  'V2Privacy',
  'V2Restroom',
  'V2SpaceDetails',
);
export type ListingTypePropertiesCategory = keyof typeof ListingTypePropertiesCategory;

/**
 * Close spellings are distinct values, such as 'waterSlide' and 'waterslide', 'tv' and 'tvs', or
 * 'plus' and 'plusSign'. Merging a pair would leave one of the texts without a match.
 */
export const ListingTypePropertyIcon = enumOf(
  'aboveGround',
  'adaCompliant',
  'apartmentLoft',
  'asphalt',
  'backyard',
  'ballMachine',
  'balls',
  'barRestaurant',
  'basement',
  'basketballCourt',
  'calendar',
  'cave',
  'cement',
  'changingArea',
  'chlorine',
  'clay',
  'coldPlunge',
  'conferenceSpace',
  'customHostService',
  'danceFloor',
  'default',
  'diningArea',
  'divingBoard',
  'eventVenue',
  'firePit',
  'fivePlusSpace',
  'fixedNet',
  'fourSpace',
  'framedPool',
  'fullCourt',
  'fullSizedPool',
  'gameRoom',
  'garage',
  'grass',
  'greatSunlight',
  'grill',
  'grotto',
  'halfCourt',
  'hammocks',
  'hardcourt',
  'hardwood',
  'heated',
  'heatedPool',
  'homeGym',
  'hoop',
  'hotTub',
  'house',
  'inGround',
  'instructor',
  'kiddiePool',
  'kitchen',
  'largeYard',
  'letterCircleP',
  'lighting',
  'livingRoom',
  'mansion',
  'mediaRoom',
  'meetingSpace',
  'nightLighting',
  'noRestroom',
  'nonRegulation',
  'oasis',
  'oneSpace',
  'openBook',
  'otherHomeType',
  'outdoorBar',
  'outdoorShower',
  'oven',
  'patio',
  'pickleball',
  'pickleballCourt',
  'playground',
  'plunge',
  'plungePool',
  'plus',
  'plusSign',
  'pool',
  'poolHoop',
  'poolSizeDeepEnd',
  'poolSizeLength',
  'poolSizeShallowEnd',
  'poolSizeWidth',
  'poolToys',
  'portableRestroom',
  'prepRoom',
  'racquets',
  'refridgerator',
  'regulation',
  'roadHorizon',
  'roofDeck',
  'roofTop',
  'saltwater',
  'sauna',
  'scenicViews',
  'securityCamera',
  'shadedArea',
  'shallowArea',
  'sittingArea',
  'sparkle',
  'speakers',
  'studio',
  'swimmingLanes',
  'tanningEdge',
  'temporaryNet',
  'tennis',
  'thermometer',
  'threeSpace',
  'toilet',
  'towels',
  'tv',
  'tvs',
  'twoSpace',
  'umbrella',
  'vextaAi',
  'volleyballCourt',
  'warehouse',
  'water',
  'waterSlide',
  'waterfall',
  'waterslide',
  'wifi',
  'workspace',
);
export type ListingTypePropertyIcon = keyof typeof ListingTypePropertyIcon;

export const PetsRules = enumOf('InSpace', 'NotAllowed', 'NotInSpace');
export type PetsRules = keyof typeof PetsRules;

export const PriceTypeEnum = enumOf('Flat', 'PerGuest', 'PerHour');
export type PriceTypeEnum = keyof typeof PriceTypeEnum;

/**
 * Written in capitals, unlike `PriceTypeEnum`: 'PER_GUEST' here and 'PerGuest' there are different
 * texts, and neither fits the type of the other.
 */
export const PricingScheme = enumOf('DAILY', 'DAILY_TIERED', 'PER_GUEST', 'TIERED');
export type PricingScheme = keyof typeof PricingScheme;

export const RestroomAccessType = enumOf(
  'NoRestroom',
  'PortableRestroom',
  'PrivateRestroom',
  'ResidenceRestroom',
);
export type RestroomAccessType = keyof typeof RestroomAccessType;

/**
 * The names stand in alphabetical order, not in order of time, so a list made with `Object.values`
 * would put 'Immediately' between the 48 and the 24 hours.
 */
export const ShareAccessTiming = enumOf('FortyEightHoursBefore', 'Immediately', 'TwentyFourHoursBefore');
export type ShareAccessTiming = keyof typeof ShareAccessTiming;
