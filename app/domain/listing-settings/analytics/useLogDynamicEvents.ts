/*
 * Turns the settings of a listing into analytics events, chosen by the category that was saved.
 * The hook returns one function, which reads the settings when called and passes them through
 * small describe helpers that fill in defaults. Space details are reported both in onboarding and
 * in later editing; the remaining events are sent for later editing only. With no analytics
 * client, nothing is sent.
 */
import {
  HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom,
  SettingEnum,
  SpacePropertyCategory,
} from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ListingTypeName, ListingTypePropertiesCategory } from '@/core/enums/listing';
import { type HostSettings, lookupSetting, useOwnHostSettings } from '@/core/onboarding/hostSettingsStore';
import { mapOnboardingType } from '@/domain/hosting/mapOnboardingType';
import { convertPoolFeaturesEventValues } from './convertPoolFeaturesEventValues';

type Options = {
  isOnboarding?: boolean;
  category?: ListingTypePropertiesCategory;
  listingType?: ListingTypeName;
  listingId?: string | number;
};

type Save = {
  /** The host left by "Save & exit" instead of moving on. */
  pressedSaveExit?: boolean;
  /** What the server answered to the save. */
  updatedProperties?: readonly { fieldName: string; value: string | null }[];
  /**
   * Falls back to the management of an existing listing, so other entry points have to pass their
   * own.
   */
  enteredFrom?: EnteredFrom;
  /** What was set, where the drafts may be gone by now. */
  settings?: HostSettings;
};

/**
 * The map is partial: for a category without an entry, the edit event carries an undefined
 * spacePropertyCategory.
 */
const TRACKED_CATEGORIES: { [Category in ListingTypePropertiesCategory]?: SpacePropertyCategory } = {
  Features: SpacePropertyCategory.SpaceFeatures,
  Parking: SpacePropertyCategory.Parking,
  Privacy: SpacePropertyCategory.Privacy,
  Restroom: SpacePropertyCategory.Restroom,
  SpaceDetails: SpacePropertyCategory.SpaceDetails,
  V2Allowed: SpacePropertyCategory.Amenities,
  V2SpaceDetails: SpacePropertyCategory.Amenities,
  V2Features: SpacePropertyCategory.SpaceFeatures,
  V2Restroom: SpacePropertyCategory.Restroom,
  V2Privacy: SpacePropertyCategory.Privacy,
  V2Availability: SpacePropertyCategory.Availability,
  V2BookingPreferences: SpacePropertyCategory.HostPreference,
  V2CancellationPolicy: SpacePropertyCategory.Cancallations,
  V2GuestRules: SpacePropertyCategory.Guests,
  V2GuestParking: SpacePropertyCategory.Parking,
};

/** Reports what a host has set. */
export function useLogDynamicEvents({ isOnboarding = false, category, listingType, listingId }: Options) {
  // This is the store itself, not a snapshot. Its state is read in the default of the settings
  // parameter below, which is evaluated anew on each call, so a save reports the settings of that
  // moment rather than those of the last render.
  const hostSettings = useOwnHostSettings();

  function logDynamicEvents({
    pressedSaveExit = false,
    updatedProperties = [],
    enteredFrom = EnteredFrom.HostExistingListingManagement,
    settings = hostSettings.getState(),
  }: Save = {}) {
    const { client } = SegmentService;
    // The describe helpers read settings through this closure alone, so a caller's own settings
    // object replaces the store for them too.
    const draftOf: ReadDraft = (fieldName) => lookupSetting(settings, fieldName);
    const globalListingType = mapOnboardingType(listingType).editTrack;
    const origin = { enteredFrom, listingId, pressedSaveExit };

    // Shared by the SpaceDetails and Restroom categories, so that both report restrooms in the
    // same shape.
    const sendBathroom = () =>
      client?.hostSpaceDetailsBathroom({
        ...origin,
        globalListingType,
        ...describeRestrooms(draftOf, listingType),
      });

    // This block stands before the onboarding check on purpose: its events go out for new listings
    // as well. One save can send several, for a pool the setting, the pool details and the
    // bathroom.
    if (category === 'SpaceDetails') {
      client?.hostSpaceDetailsSetting({ ...origin, globalListingType, setting: describeSetting(draftOf) });
      if (listingType === 'pool')
        client?.hostInitialPoolDetailsEntered({
          ...origin,
          globalListingType,
          poolId: listingId,
          ...describePool(draftOf),
        });
      sendBathroom();
      // The type guard also narrows listingType to Court, which describeCourt requires.
      if (isCourt(listingType))
        client?.hostInitialCourtDetailsEntered({
          ...origin,
          globalListingType,
          ...describeCourt(draftOf, listingType),
        });
      if (listingType === 'home')
        client?.hostInitialHomeDetailsEntered({
          id: listingId,
          approximateHomeSize: Number(draftOf('space_area') ?? 0),
        });
    }

    // Whatever is added below this line stays silent during onboarding.
    if (isOnboarding) return;

    // Only an answer from the server triggers the edit event, so a save that changed no property
    // does not report one.
    if (updatedProperties.length > 0)
      client?.hostEditListingProperty({
        listingId: Number(listingId),
        globalListingType,
        spacePropertyCategory: category && TRACKED_CATEGORIES[category],
        value: updatedProperties.map(({ fieldName, value }) => ({ fieldName, value })),
      });

    // This depends on the category alone, not on the listing type. It passes the whole settings
    // object, because the converter reads the features by itself.
    if (category === 'Features')
      client?.hostAdditionalPoolDetailsEntered({ ...origin, ...convertPoolFeaturesEventValues(settings) });
    if (category === 'Restroom') sendBathroom();
    if (category === 'Privacy')
      client?.hostSpaceDetailsPrivacy({
        ...origin,
        // The second generation asks for it by another name.
        privacySelection: draftOf('privacy_id') ?? draftOf('v2_privacy') ?? '',
      });
    if (category === 'Parking')
      client?.hostSpaceDetailsParking({
        ...origin,
        carParkContext: draftOf('parking_context') ?? '',
        numCarsPark: Number(draftOf('number_of_parking_spaces') ?? 0),
        otherParkOptions: draftOf('parking_options') ?? [],
      });
  }

  return { logDynamicEvents };
}

type ReadDraft = (fieldName: string) => ReturnType<typeof lookupSetting>;

/**
 * The literal tuple gives both the runtime list and the Court type, so a new court is added here
 * once. It then needs an entry in DEFAULT_SURFACES too, unless describeCourt treats it apart as it
 * does pickleball.
 */
const COURTS = ['pickleball', 'basketballCourt', 'tennisCourt'] as const;
type Court = (typeof COURTS)[number];
const isCourt = (type: ListingTypeName): type is Court => COURTS.some((court) => court === type);

/**
 * Anything other than the two exact words, an unset field included, is reported as Mixed.
 */
function describeSetting(draftOf: ReadDraft) {
  const use = draftOf('space_use_type');
  if (use === 'Indoor') return SettingEnum.Indoor;
  return use === 'Outdoor' ? SettingEnum.Outdoor : SettingEnum.Mixed;
}

function describePool(draftOf: ReadDraft) {
  // Number('') would be 0, so an unset or emptied size is reported as undefined instead. A typed
  // '0' still gives 0.
  const size = (fieldName: string) => {
    const draft = draftOf(fieldName);
    return draft === undefined || draft === '' ? undefined : Number(draft);
  };
  return {
    poolTypeListing: draftOf('pool_type') ?? 'Full-sized',
    waterSystemSelected: draftOf('water_system') ?? 'Chlorine',
    shallowEnd: size('pool_shallow_end_size'),
    deepEnd: size('pool_deep_end_size'),
    length: size('pool_length'),
    width: size('pool_width'),
  };
}

/**
 * A home reports its count and no access type. Other listings report the access type, from which
 * the count is derived as 0 or 1.
 */
function describeRestrooms(draftOf: ReadDraft, listingType: ListingTypeName) {
  if (listingType === 'home')
    return { bathroomCount: Number(draftOf('available_restrooms') ?? 0), bathroomTypeSelected: '' };
  // The draft may be a list, so it is turned into text before the search. Without an access type
  // the text is empty and the count is 1.
  const access = draftOf('restroom_access_type') ?? '';
  return { bathroomCount: String(access).includes('No restroom') ? 0 : 1, bathroomTypeSelected: access };
}

const DEFAULT_SURFACES = { basketballCourt: 'Hardwood', tennisCourt: 'Hardcourt' };

/**
 * Each flag belongs to one kind of court and is false for the others. With no size set, a
 * basketball court counts as full and a pickleball court as regulation, while a tennis court with
 * 'Full court' still gives isFullCourt false. Pickleball reports an empty surface even if one was
 * drafted.
 */
function describeCourt(draftOf: ReadDraft, type: Court) {
  const size = draftOf('court_size');
  return {
    courtCount: Number(draftOf('court_count') ?? 1),
    courtSurface: type === 'pickleball' ? '' : (draftOf('court_surface') ?? DEFAULT_SURFACES[type]),
    isFullCourt: type === 'basketballCourt' && (size ?? 'Full court') === 'Full court',
    isRegulation: type === 'pickleball' && (size ?? 'Regulation') === 'Regulation',
  };
}
