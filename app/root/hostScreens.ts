/*
 * Gives the host side the same kind of table as guestScreens: a route name leads to a function
 * that loads one screen. Because the require runs inside that function, importing the table alone
 * evaluates no host screen. No key here is also a key of guestScreens, so both can be merged into
 * one object without one entry replacing another; a new route has to keep it that way. satisfies
 * ScreenTable checks the entries while the exact names stay known to the type checker.
 */
import type { ScreenTable } from '@/screens/App/navigation/renderScreens';

/** What hosts open on top of the tabs. */
// biome-ignore format: one route a line
export const hostScreens = {
  // Managing a listing
  ManageListingScreen: () => require('@/screens/App/host/manage-listing/menu/ManageListingScreen').ManageListingScreen,
  ManageHostPreferences: () => require('@/screens/App/host/manage-listing/menu/ManageHostPreferences').ManageHostPreferences,
  ManagePoolPricingScreen: () => require('@/screens/App/host/manage-listing/menu/ManagePoolPricingScreen').ManagePoolPricingScreen,
  ManageProfileScreen: () => require('@/screens/App/host/manage-listing/menu/ManageProfileScreen').ManageProfileScreen,
  // The module and its export are called ManageSpace; the ending Screen belongs to the route name
  // alone.
  ManageSpaceScreen: () => require('@/screens/App/host/manage-listing/menu/ManageSpace').ManageSpace,
  // Stands beside ManageListingScreen as a second route, loaded from the hub folder instead of
  // menu. Both names can be navigated to, so replacing one component leaves calls to the other as
  // they are.
  ManageListingScreenV2: () => require('@/screens/App/host/manage-listing/hub/ManageListingScreenV2').ManageListingScreenV2,
  // Navigate with DynamicForm; the longer name is just the export that this entry picks from its
  // module.
  DynamicForm: () => require('@/screens/App/host/settings/SpaceSettingDynamicFormForNavigation').SpaceSettingDynamicFormForNavigation,
  PreferencesRules: () => require('@/screens/App/host/rules/PreferencesRulesScreen').PreferencesRulesScreen,
  GreetingAndAccess: () => require('@/screens/App/host/greeting-and-access/GreetingAndAccess').GreetingAndAccess,
  ListingInstagramSettingsScreen: () => require('@/screens/App/host/instagram/ListingInstagramSettingsScreen').ListingInstagramSettingsScreen,

  // What a listing shows and costs
  ListingProfileScreen: () => require('@/screens/App/host/title-and-description/ListingProfileScreen').ListingProfileScreen,
  ManageListingTitleDescription: () => require('@/screens/App/host/title-and-description/ManageListingTitleDescription').ManageListingTitleDescription,
  // One word away from ListingPhotosListScreen in guestScreens, which loads a different component
  // from the listing's media folder.
  ListingPhotosScreen: () => require('@/screens/App/host/photos/ListingPhotosScreen').ListingPhotosScreen,
  ListingVideosScreen: () => require('@/screens/App/host/video-tour/ListingVideosScreen').ListingVideosScreen,
  ListingVideosScreenV2: () => require('@/screens/App/host/video-tour/ListingVideosScreenV2').ListingVideosScreenV2,
  SpaceAmenities: () => require('@/screens/App/host/amenities/SpaceAmenitiesScreen').SpaceAmenitiesScreen,
  // The export has the same name as the one behind SelectGuestsScreen in guestScreens. With that
  // name as the key here too, one entry would replace the other in a merged table, so the short
  // key matters.
  Guests: () => require('@/screens/App/host/guest-settings/SelectGuestsScreen').SelectGuestsScreen,
  ManageGuestSettings: () => require('@/screens/App/host/guest-settings/ManageGuestSettings').ManageGuestSettings,
  // The export is a stack, not a single page. Pages inside it have no entry here and are reached
  // from outside through a nested screen param.
  TieredPricing: () => require('@/screens/App/host/pricing/TieredPricingStack').TieredPricingStack,
  // ManagePoolPricingScreen loads from the menu folder, this one from pricing, so an edit to
  // either entry leaves the other route alone.
  ManagePoolPricingV2: () => require('@/screens/App/host/pricing/ManagePoolPricingV2').ManagePoolPricingV2,
  OffPeakDiscounts: () => require('@/screens/App/host/promotions/OffPeakDiscountsScreen').OffPeakDiscountsScreen,
  ManagePromotions: () => require('@/screens/App/host/promotions/ManagePromotions').ManagePromotions,
  ManageAutomatedMessagesV2: () => require('@/screens/App/host/automated-messages/ManageAutomatedMessagesV2').ManageAutomatedMessagesV2,
  AddEditAutomatedMessageTemplate: () => require('@/screens/App/host/automated-messages/AddEditAutomatedMessageTemplate').AddEditAutomatedMessageTemplate,
  ManageHostServices: () => require('@/screens/App/host/services/ManageHostServices').ManageHostServices,
  ManageAdditionalSpacesAccess: () => require('@/screens/App/host/services/ManageAdditionalSpacesAccess').ManageAdditionalSpacesAccess,

  // Availability
  CalendarScreen: () => require('@/screens/App/host/calendar/Calendar').Calendar,
  AvailabilitySettings: () => require('@/screens/App/host/settings/AvailabilitySettings').AvailabilitySettings,
  GeneralSettings: () => require('@/screens/App/host/settings/general/GeneralSettings').GeneralSettings,
  HowLagunexWorks: () => require('@/screens/App/host/settings/HowLagunexWorks').HowLagunexWorks,
  CancellationPolicy: () => require('@/screens/App/host/settings/cancellation-policy/CancellationPolicy').CancellationPolicy,
  PauseListing: () => require('@/screens/App/host/settings/pause/PauseListing').PauseListing,
  UnlistListing: () => require('@/screens/App/host/settings/unlist/UnlistListing').UnlistListing,
  ListingStatus: () => require('@/screens/App/host/settings/listing-status/ListingStatus').ListingStatus,
  // Mind the capitals: the key has a small s in season, the file and the export a capital one.
  // Names are case-sensitive, so navigating to GoOffSeason finds no entry in this table, and
  // reading GoOffseason from the module would give undefined.
  GoOffseason: () => require('@/screens/App/host/settings/off-season/GoOffSeason').GoOffSeason,

  // Reservations, guests and reviews
  HostAllReservationsScreen: () => require('@/screens/App/host/reservations/HostAllReservationsScreen').HostAllReservationsScreen,
  HostBookingReview: () => require('@/screens/App/host/reviews/HostBookingReviewScreen').HostBookingReviewScreen,
  RespondToReview: () => require('@/screens/App/host/reviews/RespondToReviewScreen').RespondToReviewScreen,
  // Loads from the guests folder, whereas Guests and ManageGuestSettings both come from
  // guest-settings.
  ManageGuests: () => require('@/screens/App/host/guests/ManageGuestsScreen').ManageGuestsScreen,
  ReservationDetailsHostDeclineReservation: () => require('@/screens/App/host/reservations/ReservationDetailsHostDeclineReservation').ReservationDetailsHostDeclineReservation,
  SecurityDepositSetup: () => require('@/screens/App/host/security-deposit/SecurityDepositSetup').SecurityDepositSetup,
  SecurityDepositClaim: () => require('@/screens/App/host/security-deposit/SecurityDepositClaim').SecurityDepositClaim,

  // Passes and marketing
  PoolPassesEntry: () => require('@/screens/App/host/pool-passes/PoolPassesEntryScreen').PoolPassesEntryScreen,
  PoolPassesIntro: () => require('@/screens/App/host/pool-passes/PoolPassesIntroScreen').PoolPassesIntroScreen,
  PoolPassesSelection: () => require('@/screens/App/host/pool-passes/PoolPassesSelectionScreen').PoolPassesSelectionScreen,
  PoolPassesEdit: () => require('@/screens/App/host/pool-passes/PoolPassesEditScreen').PoolPassesEditScreen,
  PoolPassesLive: () => require('@/screens/App/host/pool-passes/PoolPassesLiveScreen').PoolPassesLiveScreen,
  // Like TieredPricing, this key hides a stack: the route name does not say so, but the export
  // does.
  PromoCodesManagement: () => require('@/screens/App/host/promo-codes/PromoCodesStack').PromoCodesStack,
  MarketingPromotions: () => require('@/screens/App/host/marketing/MarketingPromotions').MarketingPromotions,
} satisfies ScreenTable;
