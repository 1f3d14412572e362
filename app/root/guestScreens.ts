/*
 * Maps each route name to a function that returns its screen component. The require sits inside
 * the function, so calling an entry is what loads its screen, not importing this table; later
 * calls get the same component from the module cache. The keys are what the app navigates by, for
 * example ReservationDetails with a bookingId, while the export behind a key may have another
 * name. The closing satisfies checks the shape against ScreenTable yet keeps the literal keys in
 * the type of guestScreens.
 */
import type { ScreenTable } from '@/screens/App/navigation/renderScreens';

/** What guests open on top of the tabs, and what they share with hosts. */
// biome-ignore format: one route a line
export const guestScreens = {
  // Account and profile
  ProfileScreen: () => require('@/screens/App/profile/ProfileScreen').ProfileScreen,
  // The path is written out in full because React Native's bundler resolves require from a literal
  // string at build time; a path put together from the key would not be bundled.
  EditPublicInfo: () => require('@/screens/App/profile/public/EditPublicInfoContainer').EditPublicInfoContainer,
  EditPrivateInfoScreen: () => require('@/screens/App/account/EditPrivateInfoScreen').EditPrivateInfoScreen,
  EditNotifications: () => require('@/screens/App/account/EditNotificationsScreen').EditNotificationsScreen,
  DeleteAccountScreen: () => require('@/screens/App/account/DeleteAccountScreen').DeleteAccountScreen,
  DeleteAccountConfirmationScreen: () => require('@/screens/App/account/DeleteAccountConfirmationScreen').DeleteAccountConfirmationScreen,
  Notifications: () => require('@/screens/App/notifications/NotificationsScreen').NotificationsScreen,
  UserLocation: () => require('@/screens/App/user-location/UserLocation').UserLocation,

  // Search
  CategoriesFiltersScreen: () => require('@/screens/App/search-filters/CategoriesFiltersScreen').CategoriesFiltersScreen,
  // A route of its own beside CategoriesFiltersScreen, with its own module. Which of the two opens
  // depends on the name the caller navigates to, not on anything in this table.
  CategoriesFiltersScreenExperiment: () => require('@/screens/App/search-filters/CategoriesFiltersScreenExperiment').CategoriesFiltersScreenExperiment,
  LocationFilter: () => require('@/screens/App/search-filters/LocationFilterScreen').LocationFilterScreen,
  FindASpaceScreen: () => require('@/screens/App/find-a-space/FindASpaceScreen').FindASpaceScreen,
  FindASpaceScreenExperiment: () => require('@/screens/App/find-a-space/FindASpaceScreenExperiment').FindASpaceScreenExperiment,
  // Key and export differ here: the route says FavoriteListFilters, the component is
  // FavoritesFilters. Navigation depends on the key alone, so the component can be renamed without
  // touching its callers.
  FavoriteListFilters: () => require('@/screens/App/favorites/filters/FavoritesFilters').FavoritesFilters,
  WaitlistConfirmationScreen: () => require('@/screens/App/explore/waitlist/WaitlistConfirmationScreen').WaitlistConfirmationScreen,

  // A listing
  PoolDetailsLong: () => require('@/screens/App/listing/ListingDetailScreen').ListingDetailScreen,
  ListingPhotosListScreen: () => require('@/screens/App/listing/media/ListingPhotosListScreen').ListingPhotosListScreen,
  ListingInstagramPhotosListScreen: () => require('@/screens/App/listing/media/ListingInstagramPhotosListScreen').ListingInstagramPhotosListScreen,
  ListingReviews: () => require('@/screens/App/listing/reviews/ListingReviewsScreen').ListingReviewsScreen,
  ListingPoolPassCheckout: () => require('@/screens/App/passes/pass-checkout/ListingPoolPassCheckoutScreen').ListingPoolPassCheckoutScreen,

  // Booking and paying
  SelectBookingOptionScreen: () => require('@/screens/App/booking/options/SelectBookingOptionScreen').SelectBookingOptionScreen,
  SelectMembershipScreen: () => require('@/screens/App/booking/options/SelectMembershipScreen').SelectMembershipScreen,
  SelectDateTimeScreen: () => require('@/screens/App/booking/date-time/SelectDateTimeScreen').SelectDateTimeScreen,
  // hostScreens loads another component with this export name, under the key Guests; only the
  // import paths tell the two apart.
  SelectGuestsScreen: () => require('@/screens/App/booking/guests/SelectGuestsScreen').SelectGuestsScreen,
  SelectPremiumAmenitiesScreen: () => require('@/screens/App/booking/amenities/SelectPremiumAmenitiesScreen').SelectPremiumAmenitiesScreen,
  SendMessageToHost: () => require('@/screens/App/booking/message/SendMessageToHost').SendMessageToHost,
  // Leads to SendAnInquiryScreen in the inquiry folder, not to the message screen that the entry
  // above loads.
  ContactHost: () => require('@/screens/App/booking/inquiry/SendAnInquiryScreen').SendAnInquiryScreen,
  SurveyScreen: () => require('@/screens/App/booking/SurveyScreen').SurveyScreen,
  ReservationRulesScreen: () => require('@/screens/App/booking/ReservationRulesScreen').ReservationRulesScreen,
  GuestVerification: () => require('@/screens/App/verification/GuestVerification').GuestVerification,
  // Two names lead to one component: this entry and GuestVerification require the same module, so
  // only the route name tells how the screen was reached.
  VerificationGetStarted: () => require('@/screens/App/verification/GuestVerification').GuestVerification,
  BookingDetailsScreen: () => require('@/screens/App/checkout/BookingDetailsScreen').BookingDetailsScreen,
  BookingConfirmationScreen: () => require('@/screens/App/findpool/booking-confirmation/BookingConfirmationScreen').BookingConfirmationScreen,
  SavedCards: () => require('@/screens/App/payment-methods/SavedCardsContainer').SavedCardsContainer,
  PaymentInfo: () => require('@/screens/App/payment-methods/PaymentInfoContainer').PaymentInfoContainer,
  UpdatePaymentInfo: () => require('@/screens/App/payment-methods/UpdatePaymentInfoContainer').UpdatePaymentInfoContainer,

  // Reservations
  Dips: () => require('@/screens/App/reservations/DipsScreen').DipsScreen,
  ReservationDetails: () => require('@/screens/App/reservations/reservation-details/ReservationDetails').ReservationDetails,
  LifeguardBookingScreen: () => require('@/screens/App/reservations/lifeguard/LifeguardBookingScreen').LifeguardBookingScreen,
  CheckInScreen: () => require('@/screens/App/check-in/CheckInScreen').CheckInScreen,
  Reviews: () => require('@/screens/App/reviews/Reviews').Reviews,
  // A navigator stands behind this one route, so its inner screens are not in this table. To land
  // on one of them, name it in the params, as in { bookingId, screen:
  // 'EditBookingReviewChangesScreen' }; without it the navigator opens on its initial screen.
  EditBookingScreen: () => require('@/screens/App/edit-booking/EditBookingNavigator').EditBookingNavigator,
  ReservationDetailsCancel: () => require('@/screens/App/cancellation/full-screen/ReservationDetailsCancel').ReservationDetailsCancel,
  GuestRefund: () => require('@/screens/App/refunds/choice/GuestRefund').GuestRefund,

  // Messages
  ConversationScreen: () => require('@/screens/App/messages/conversation/ConversationScreen').ConversationScreen,
  ChatRules: () => require('@/screens/App/messages/chat-rules/ChatRulesContainer').ChatRulesContainer,
  // Also a navigator, so a further step within special offers belongs inside it and needs no entry
  // here.
  SpecialOffers: () => require('@/screens/App/messages/special-offers/SpecialOffersNavigator').SpecialOffersNavigator,

  // Memberships, passes and invitations
  LagunexPremium: () => require('@/screens/App/memberships/LagunexPremiumPage').LagunexPremiumPage,
  // Not the component behind ListingPoolPassCheckout, though both modules lie in the pass-checkout
  // folder; the two route names are not interchangeable.
  PassCheckout: () => require('@/screens/App/passes/pass-checkout/PassCheckoutScreen').PassCheckoutScreen,
  Invite: () => require('@/screens/App/invites/InvitesScreen').InvitesScreen,
  TrackInvitesScreen: () => require('@/screens/App/invites/TrackInvitesScreen').TrackInvitesScreen,
  ReferralHistoryScreen: () => require('@/screens/App/invites/ReferralHistoryScreen').ReferralHistoryScreen,
} satisfies ScreenTable;
