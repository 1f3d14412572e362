/**
 * Event names in camel case. The literal types kept by "as const" become method names of the
 * client in createClient.
 */
export const otherEvents = [
  'accountDeletionUserPressedConfirmCancellation',
  'accountDeletionUserPressedContactSupport',
  'accountDeletionUserViewedPrivacyPolicy',
  'fansComposeMessageCTAPressed',
  'fansRulesBottomSheetViewed',
  'fansSelectBottomSheetViewed',
  'fansSelectCTAPressed',
  'listingPhotoCarouselChanged',
  'listListingImpression',
  'loadSearchResult',
  'mapLoaded',
  'viewedListing',
] as const;
