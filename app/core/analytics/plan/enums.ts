import { type MemberOf, named } from './named';

// The values that the plan allows in an event's properties. Some share a name with an enumeration of the
// server (`PassType`, `PassState`, `PassDiscountType`, `PriceType`), but not its values.

export const BookingReason = named(
  'CasualPlay',
  'CompetitivePlay',
  'CorporateOrMeeting',
  'Date',
  'Exercise',
  'FamilyHangout',
  'FriendHangout',
  'Lessons',
  'Other',
  'PartyOrCelebration',
  'PetSwim',
  'Photoshoot',
  'Training',
);
export type BookingReason = MemberOf<typeof BookingReason>;

export const BookingState = named(
  'Canceled',
  'Completed',
  'Confirmed',
  'Declined',
  'Expired',
  'Inquiry',
  'Pending',
  'SpecialOffer',
);
export type BookingState = MemberOf<typeof BookingState>;

export const BookingWithPass = named('False', 'Partial', 'True');
export type BookingWithPass = MemberOf<typeof BookingWithPass>;

export const CancellationReason = named('Availability', 'Earnings', 'Maintenance', 'Personal');
export type CancellationReason = MemberOf<typeof CancellationReason>;

/** The server's use-case slugs, with which these are compared. */
export const CategoryUseCase = { All: 'all', Deal: 'deal', Pass: 'pass' } as const;
export type CategoryUseCase = MemberOf<typeof CategoryUseCase>;

export const ContentType = named('Destination');
export type ContentType = MemberOf<typeof ContentType>;

/** In major units, and looked up by value. */
export const DepositAmount = {
  The50: '50',
  The100: '100',
  The150: '150',
  The200: '200',
  The250: '250',
  The300: '300',
  The400: '400',
  The500: '500',
  The750: '750',
  The1000: '1000',
} as const;
export type DepositAmount = MemberOf<typeof DepositAmount>;

export const FailureReason = named('Content');
export type FailureReason = MemberOf<typeof FailureReason>;

export const FullOrPartial = named('Full', 'Partial');
export type FullOrPartial = MemberOf<typeof FullOrPartial>;

export const GlobalListingType = named(
  'ArtStudio',
  'BasketballCourt',
  'DockedBoat',
  'Home',
  'HomeGym',
  'Leisurespace',
  'Kitchen',
  'LargeBackyard',
  'MusicStudio',
  'Other',
  'Pending',
  'Pickleball',
  'Pool',
  'PrivateLake',
  'RoofDeck',
  'TennisCourt',
);
export type GlobalListingType = MemberOf<typeof GlobalListingType>;

export const Group = named('The0', 'The1', 'The2', 'The3', 'The4', 'The5', 'The6');
export type Group = MemberOf<typeof Group>;

export const GuestPassPurchaseSuccessEnteredFrom = named('Checkout', 'PDP', 'Rebook');
export type GuestPassPurchaseSuccessEnteredFrom = MemberOf<typeof GuestPassPurchaseSuccessEnteredFrom>;

export const GuestPressedNextPassOnboardingHostPassOnboardingPageName = named('Discovery');
export type GuestPressedNextPassOnboardingHostPassOnboardingPageName = MemberOf<
  typeof GuestPressedNextPassOnboardingHostPassOnboardingPageName
>;

export const GuestPressedSecurityDepositLearnMoreEnteredFrom = named('BookingEdit', 'Checkout', 'PDP');
export type GuestPressedSecurityDepositLearnMoreEnteredFrom = MemberOf<
  typeof GuestPressedSecurityDepositLearnMoreEnteredFrom
>;

export const HomepageCategorySection = named('Deals', 'Everything');
export type HomepageCategorySection = MemberOf<typeof HomepageCategorySection>;

export const HostAdditionalPoolDetailsEnteredEnteredFrom = named(
  'HostExistingListingManagement',
  'HostExistingListingManagementV2',
  'HostOnboardingFlow',
  'NoListingsScreen',
  'PerformanceTips',
  'ProfileScreen',
);
export type HostAdditionalPoolDetailsEnteredEnteredFrom = MemberOf<
  typeof HostAdditionalPoolDetailsEnteredEnteredFrom
>;

export const HostEarningHistSwitchTabSwitchTo = named('Completed', 'Upcoming');
export type HostEarningHistSwitchTabSwitchTo = MemberOf<typeof HostEarningHistSwitchTabSwitchTo>;

export const HostEarningsSwitchTabSwitchTo = named('Insights', 'Transactions');
export type HostEarningsSwitchTabSwitchTo = MemberOf<typeof HostEarningsSwitchTabSwitchTo>;

export const HostExitChangeRequestNeverMindEnteredFrom = named('ChangeRequest');
export type HostExitChangeRequestNeverMindEnteredFrom = MemberOf<
  typeof HostExitChangeRequestNeverMindEnteredFrom
>;

export const HostPerfPressedLeaveReplyEnteredFrom = named('Performance');
export type HostPerfPressedLeaveReplyEnteredFrom = MemberOf<typeof HostPerfPressedLeaveReplyEnteredFrom>;

export const HostPerfSwitchDashboardSwitchTo = named('Marketing', 'Performance');
export type HostPerfSwitchDashboardSwitchTo = MemberOf<typeof HostPerfSwitchDashboardSwitchTo>;

export const HostPressedAddAbandonCartDiscountEnteredFrom = named('Fans', 'Marketing');
export type HostPressedAddAbandonCartDiscountEnteredFrom = MemberOf<
  typeof HostPressedAddAbandonCartDiscountEnteredFrom
>;

export const HostPressedCreatePromoCodeEnteredFrom = named('AddToListing', 'Fans', 'Manage', 'PopUp');
export type HostPressedCreatePromoCodeEnteredFrom = MemberOf<typeof HostPressedCreatePromoCodeEnteredFrom>;

export const HostPressedManagePromoCodeEnteredFrom = named('HostSettings', 'Marketing');
export type HostPressedManagePromoCodeEnteredFrom = MemberOf<typeof HostPressedManagePromoCodeEnteredFrom>;

export const HostPressedNextPassOnboardingHostPassOnboardingPageName = named('Details', 'PassType');
export type HostPressedNextPassOnboardingHostPassOnboardingPageName = MemberOf<
  typeof HostPressedNextPassOnboardingHostPassOnboardingPageName
>;

export const HostPressedSendSpecialOfferFromMessagesEnteredFrom = named('Messages', 'ViewInquiry');
export type HostPressedSendSpecialOfferFromMessagesEnteredFrom = MemberOf<
  typeof HostPressedSendSpecialOfferFromMessagesEnteredFrom
>;

export const ListListingImpressionAISearchPriceType = named('Daily', 'Hourly');
export type ListListingImpressionAISearchPriceType = MemberOf<typeof ListListingImpressionAISearchPriceType>;

export const MaxDistanceMeasurementUnit = named('KM', 'Mi');
export type MaxDistanceMeasurementUnit = MemberOf<typeof MaxDistanceMeasurementUnit>;

export const MethodSelected = named('Link', 'SMS');
export type MethodSelected = MemberOf<typeof MethodSelected>;

export const OnMethod = named('Apple', 'Email', 'Facebook', 'Google', 'Mobile');
export type OnMethod = MemberOf<typeof OnMethod>;

export const Option = named('Reset', 'SMS');
export type Option = MemberOf<typeof Option>;

export const PageName = { HostDashboard: 'hostDashboard', Management: 'Management' } as const;
export type PageName = MemberOf<typeof PageName>;

export const PassChange = named('Deactivation', 'Refund');
export type PassChange = MemberOf<typeof PassChange>;

export const PassDiscountType = named('Fixed', 'Percentage');
export type PassDiscountType = MemberOf<typeof PassDiscountType>;

export const PassholderStatus = named('Active', 'Expired');
export type PassholderStatus = MemberOf<typeof PassholderStatus>;

export const PassState = named('Active', 'Draft', 'Inactive');
export type PassState = MemberOf<typeof PassState>;

export const PassType = named('AllAccess', 'EarlyBird', 'Weekday');
export type PassType = MemberOf<typeof PassType>;

export const PaymentPlatformType = named('ApplePay', 'GooglePay', 'Klarna');
export type PaymentPlatformType = MemberOf<typeof PaymentPlatformType>;

export const PetsRuleDetails = named('InSpace', 'NotAllowed', 'NotInSpace');
export type PetsRuleDetails = MemberOf<typeof PetsRuleDetails>;

export const PriceType = named('BaseTierDailyPrice', 'BaseTierHourlyPrice');
export type PriceType = MemberOf<typeof PriceType>;

export const PricingStructure = named('FlatRate', 'FullDaySingle', 'FullDayTiered', 'TieredPricing');
export type PricingStructure = MemberOf<typeof PricingStructure>;

export const ReportedDistanceUnit = named('Kilometers', 'Miles');
export type ReportedDistanceUnit = MemberOf<typeof ReportedDistanceUnit>;

export const SearchType = named('SearchCategoryTab');
export type SearchType = MemberOf<typeof SearchType>;

export const SettingEnum = named('Indoor', 'Mixed', 'Outdoor');
export type SettingEnum = MemberOf<typeof SettingEnum>;

export const SpacePropertyCategory = named(
  'Amenities',
  'Availability',
  'Cancallations',
  'Guests',
  'HostPreference',
  'Parking',
  'Privacy',
  'Restroom',
  'SpaceDetails',
  'SpaceFeatures',
);
export type SpacePropertyCategory = MemberOf<typeof SpacePropertyCategory>;

export const TimeRange = named('AllTime', 'Last30Days', 'Last365Days', 'Last7Days', 'YearToDate');
export type TimeRange = MemberOf<typeof TimeRange>;

export const Type = named('Pass', 'StandardBooking');
export type Type = MemberOf<typeof Type>;

export const UserAccountProfileDetailsFormViewedEnteredFrom = named(
  'Checkout',
  'EarnCredits',
  'Favoriting',
  'HostOnboarding',
  'JoinWaitlist',
  'PassCheckout',
  'Review',
  'StandardOnboarding',
);
export type UserAccountProfileDetailsFormViewedEnteredFrom = MemberOf<
  typeof UserAccountProfileDetailsFormViewedEnteredFrom
>;

export const UserLeadInitiatedAccountCreationMethodEnteredFrom = named(
  'Auth',
  'Booking',
  'FavoriteListing',
  'JoinWaitlist',
  'Review',
  'Unspecified',
);
export type UserLeadInitiatedAccountCreationMethodEnteredFrom = MemberOf<
  typeof UserLeadInitiatedAccountCreationMethodEnteredFrom
>;

export const UserOrigin = named(
  'AttendedLagunexBooking',
  'Billboard',
  'Facebook',
  'FromFriend',
  'GoogleSearch',
  'Instagram',
  'MailedFlyer',
  'NewsArticle',
  'Other',
  'Tiktok',
  'Youtube',
);
export type UserOrigin = MemberOf<typeof UserOrigin>;

export const UserPressed360TourEnteredFrom = named('PDP', 'Photos');
export type UserPressed360TourEnteredFrom = MemberOf<typeof UserPressed360TourEnteredFrom>;

export const UserPressedAddMeToWaitlistCategory = named(
  'All',
  'Home',
  'Hoops',
  'Pickleball',
  'Pools',
  'Racquet',
);
export type UserPressedAddMeToWaitlistCategory = MemberOf<typeof UserPressedAddMeToWaitlistCategory>;

export const UserPressedCompleteProfileVerificationEnteredFrom = named(
  'UnderageBooking',
  'UnderagePassPurchase',
);
export type UserPressedCompleteProfileVerificationEnteredFrom = MemberOf<
  typeof UserPressedCompleteProfileVerificationEnteredFrom
>;

export const UserPressedInviteFriendsEnteredFrom = named(
  'ReferFriends',
  'UnderageBooking',
  'UnderagePassPurchase',
);
export type UserPressedInviteFriendsEnteredFrom = MemberOf<typeof UserPressedInviteFriendsEnteredFrom>;

export const UserPressedInviteFriendsToBookingEnteredFrom = named(
  'ReservationGuestList',
  'ReservationInviteMoreFriend',
);
export type UserPressedInviteFriendsToBookingEnteredFrom = MemberOf<
  typeof UserPressedInviteFriendsToBookingEnteredFrom
>;

export const UserPressedListingEnteredFrom = named('Search');
export type UserPressedListingEnteredFrom = MemberOf<typeof UserPressedListingEnteredFrom>;

export const UserSavedAddPaymentMethodWalletEnteredFrom = named('Checkout', 'EditBooking', 'PassManagement');
export type UserSavedAddPaymentMethodWalletEnteredFrom = MemberOf<
  typeof UserSavedAddPaymentMethodWalletEnteredFrom
>;

/** Stands in for a space type's slug. */
export const UserSubmittedFilterCategoryTab = { All: 'all' } as const;
export type UserSubmittedFilterCategoryTab = MemberOf<typeof UserSubmittedFilterCategoryTab>;

export const ViewedFrom = named('DateSelectionToday', 'DateSelectionTomorrow');
export type ViewedFrom = MemberOf<typeof ViewedFrom>;
