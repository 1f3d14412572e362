/*
 * Supplies the vocabularies of the manage hub: its tabs, the filter and order of guests, the icons
 * and destinations of its items, and the wakeup checklist. The constants give the texts at run
 * time and the types of the same name check them at compile time. `ManageCategory` alone is open
 * to texts that are not listed here.
 */
import { enumOf } from './enumOf';

/** The tabs of the manage hub. The app knows only the to-do tab by name. */
export const ManageCategory = enumOf('Todos');
export type ManageCategory = keyof typeof ManageCategory | (string & {});

export const ManageGuestsFilter = enumOf('All', 'Favorites', 'OneTimeGuests', 'PassHolders', 'RepeatGuests');
export type ManageGuestsFilter = keyof typeof ManageGuestsFilter;

export const ManageGuestsSort = enumOf('LeastSpent', 'MostBookings', 'MostRecentVisit', 'MostSpent');
export type ManageGuestsSort = keyof typeof ManageGuestsSort;

/**
 * The two-tone icons are separate values: 'Feather' and 'FeatherTwoTone' both exist, while 'Key'
 * has no such partner.
 */
export const ManageItemIcon = enumOf(
  'Amenities',
  'Award',
  'Book',
  'BookBookmarkTwoTone',
  'CalendarCheck',
  'CalendarHeart',
  'CalendarXTwoTone',
  'CallBellTwoTone',
  'CarTwoTone',
  'ChatTeardropDotsTwoTone',
  'CheckedBriefcase',
  'ClockTwoTone',
  'CourtBasketballTwoTone',
  'Crown',
  'CurrencyTwoTone',
  'DoorOpenTwoTone',
  'DownloadSimpleTwoTone',
  'Feather',
  'FeatherTwoTone',
  'FlowerLotus',
  'HandShakeTwoTone',
  'IdCardTwoTone',
  'ImagesTwoTone',
  'Key',
  'Lock',
  'NotebookTwoTone',
  'PiggyBankTwoTone',
  'PresentationTwoTone',
  'SealCheck',
  'Shield',
  'Star',
  'SwimmingPool',
  'SwimmingPoolTwoTone',
  'TagTwoTone',
  'ToggleRightTwoTone',
  'ToiletTwoTone',
  'TreeEvergreenTwoTone',
  'UserCheckTwoTone',
  'Users',
  'VideoConferenceTwoTone',
  'VideoTwoTone',
  'Wrench',
  'XCircle',
  'Zap',
);
export type ManageItemIcon = keyof typeof ManageItemIcon;

/** The sub-screens of managing a listing. */
export const Screen = enumOf(
  'AdvancedPricing',
  'AutomatedMessages',
  'GuestAccess',
  'GuestCheckIn',
  'GuestParking',
  'GuestSettings',
  'HostServices',
  'TitleAndDescription',
  'VideoTour',
  'WelcomeKit',
);
export type Screen = keyof typeof Screen;

/** What a manage item opens. */
export const TargetScreen = enumOf(
  'Access',
  'Amenities',
  'AutomatedMessages',
  'Availability',
  'BookingRestrictions',
  'BrandingAndSignage',
  'Calendar',
  'CancellationPolicy',
  'CustomUrl',
  'Description',
  'Earnings',
  'GuestCheckIn',
  'GuestCheckInFlow',
  'GuestRules',
  'GuestSettings',
  'HostGuide',
  'HostServices',
  'InstantBookSettings',
  'MarketingPromotions',
  'Membership',
  'Notifications',
  'Parking',
  'Payments',
  'Photos',
  'PoolDetails',
  'PopupSpringRelease',
  'PopupWorldCup',
  'Pricing',
  'Privacy',
  'Promotions',
  'Restroom',
  'Rules',
  'SecurityDeposits',
  'SpaceFeatures',
  'StarterKit',
  'Title',
  'UserProfile',
  'Videos',
);
/**
 * Overlaps with `Screen` in four names, among them 'GuestCheckIn', but neither type fits the other
 * as a whole: 'TitleAndDescription' there is 'Title' and 'Description' here.
 */
export type TargetScreen = keyof typeof TargetScreen;

export const WakeupChecklistIcon = enumOf('Bell', 'Calendar', 'Cards', 'Gear', 'Sliders');
export type WakeupChecklistIcon = keyof typeof WakeupChecklistIcon;

export const WakeupChecklistItemName = enumOf(
  'ReviewAdvancedAvailabilitySettings',
  'ReviewCalendar',
  'ReviewGeneralAvailabilitySettings',
  'ReviewNotificationSetting',
  'ReviewStickers',
);
export type WakeupChecklistItemName = keyof typeof WakeupChecklistItemName;
