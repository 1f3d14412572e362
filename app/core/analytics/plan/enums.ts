/*
 * Holds the allowed values as pairs of a constant and a type of the same name. The constant serves
 * at run time; the type, taken from it through MemberOf, is the union of its values, so a member
 * added to the constant reaches the type by itself. Calls of enumOf list bare names, while an
 * object literal with "as const" stands where a key and its value differ, as in The50 and '50'.
 * Nothing here checks a payload at run time.
 */
import { enumOf } from '@/core/enums/enumOf';

// The values that the plan allows in an event's properties. Some share a name with an enumeration of the
// server (`PassType`, `PassState`, `PassDiscountType`, `PriceType`), but not its values.

type MemberOf<Enumeration> = Enumeration[keyof Enumeration];

/**
 * Date is a member like the others, reached as BookingReason.Date, and has nothing to do with the
 * built-in Date.
 */
export const BookingReason = enumOf(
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
/**
 * Types and values live in separate namespaces, so the type can share the constant's name. One
 * import brings both, and the place of use decides which is meant.
 */
export type BookingReason = MemberOf<typeof BookingReason>;

/**
 * Canceled, Declined and Expired are members of their own, so a caller must know how a booking
 * ended, not merely that it did not take place.
 */
export const BookingState = enumOf(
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

/**
 * Three outcomes, so a boolean cannot stand in for it: Partial would be lost.
 */
export const BookingWithPass = enumOf('False', 'Partial', 'True');
export type BookingWithPass = MemberOf<typeof BookingWithPass>;

/**
 * Unlike BookingReason this has no Other, so a reason outside these four has no member to report.
 */
export const CancellationReason = enumOf('Availability', 'Earnings', 'Maintenance', 'Personal');
export type CancellationReason = MemberOf<typeof CancellationReason>;

/** The server's use-case slugs, with which these are compared. */
export const CategoryUseCase = { All: 'all', Deal: 'deal', Pass: 'pass' } as const;
/**
 * The values count here, not the keys: the type is 'all' | 'deal' | 'pass', and 'All' does not
 * fit. Without "as const" on the object it would widen to string.
 */
export type CategoryUseCase = MemberOf<typeof CategoryUseCase>;

/**
 * With a single member the type allows a single value. Another name in the call widens it.
 */
export const ContentType = enumOf('Destination');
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
/**
 * Amounts are text: '50' fits the type, the number 50 does not, so a number has to become a string
 * before the lookup. An amount between the steps, such as '350', has no member.
 */
export type DepositAmount = MemberOf<typeof DepositAmount>;

export const FailureReason = enumOf('Content');
export type FailureReason = MemberOf<typeof FailureReason>;

export const FullOrPartial = enumOf('Full', 'Partial');
export type FullOrPartial = MemberOf<typeof FullOrPartial>;

export const GlobalListingType = enumOf(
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

/**
 * The prefix makes Group.The0 possible, as a name after a dot cannot begin with a digit. Counting
 * starts at 0, so the seventh and last member is The6.
 */
export const Group = enumOf('The0', 'The1', 'The2', 'The3', 'The4', 'The5', 'The6');
export type Group = MemberOf<typeof Group>;

/**
 * Entry points differ from event to event: Rebook is in this list but not in the one for the
 * security deposit, which has BookingEdit instead. Take the member from the enumeration of the
 * event that is tracked.
 */
export const GuestPassPurchaseSuccessEnteredFrom = enumOf('Checkout', 'PDP', 'Rebook');
export type GuestPassPurchaseSuccessEnteredFrom = MemberOf<typeof GuestPassPurchaseSuccessEnteredFrom>;

/**
 * The guest's side has the page Discovery alone. The host's counterpart,
 * HostPressedNextPassOnboardingHostPassOnboardingPageName, has Details and PassType, so the two
 * cannot be swapped.
 */
export const GuestPressedNextPassOnboardingHostPassOnboardingPageName = enumOf('Discovery');
export type GuestPressedNextPassOnboardingHostPassOnboardingPageName = MemberOf<
  typeof GuestPressedNextPassOnboardingHostPassOnboardingPageName
>;

/**
 * Mind the word order: BookingEdit here, but EditBooking in
 * UserSavedAddPaymentMethodWalletEnteredFrom.
 */
export const GuestPressedSecurityDepositLearnMoreEnteredFrom = enumOf('BookingEdit', 'Checkout', 'PDP');
export type GuestPressedSecurityDepositLearnMoreEnteredFrom = MemberOf<
  typeof GuestPressedSecurityDepositLearnMoreEnteredFrom
>;

/**
 * Deals is not the 'deal' of CategoryUseCase. Going from one to the other takes a mapping, not a
 * cast.
 */
export const HomepageCategorySection = enumOf('Deals', 'Everything');
export type HomepageCategorySection = MemberOf<typeof HomepageCategorySection>;

/**
 * The listing management and its V2 are separate members, so the caller has to say which of them
 * it came from.
 */
export const HostAdditionalPoolDetailsEnteredEnteredFrom = enumOf(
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

export const HostEarningHistSwitchTabSwitchTo = enumOf('Completed', 'Upcoming');
export type HostEarningHistSwitchTabSwitchTo = MemberOf<typeof HostEarningHistSwitchTabSwitchTo>;

export const HostEarningsSwitchTabSwitchTo = enumOf('Insights', 'Transactions');
export type HostEarningsSwitchTabSwitchTo = MemberOf<typeof HostEarningsSwitchTabSwitchTo>;

export const HostExitChangeRequestNeverMindEnteredFrom = enumOf('ChangeRequest');
export type HostExitChangeRequestNeverMindEnteredFrom = MemberOf<
  typeof HostExitChangeRequestNeverMindEnteredFrom
>;

export const HostPerfPressedLeaveReplyEnteredFrom = enumOf('Performance');
export type HostPerfPressedLeaveReplyEnteredFrom = MemberOf<typeof HostPerfPressedLeaveReplyEnteredFrom>;

export const HostPerfSwitchDashboardSwitchTo = enumOf('Marketing', 'Performance');
export type HostPerfSwitchDashboardSwitchTo = MemberOf<typeof HostPerfSwitchDashboardSwitchTo>;

export const HostPressedAddAbandonCartDiscountEnteredFrom = enumOf('Fans', 'Marketing');
export type HostPressedAddAbandonCartDiscountEnteredFrom = MemberOf<
  typeof HostPressedAddAbandonCartDiscountEnteredFrom
>;

/**
 * Shares no member with HostPressedManagePromoCodeEnteredFrom: creating and managing a promo code
 * have separate lists of entry points.
 */
export const HostPressedCreatePromoCodeEnteredFrom = enumOf('AddToListing', 'Fans', 'Manage', 'PopUp');
export type HostPressedCreatePromoCodeEnteredFrom = MemberOf<typeof HostPressedCreatePromoCodeEnteredFrom>;

export const HostPressedManagePromoCodeEnteredFrom = enumOf('HostSettings', 'Marketing');
export type HostPressedManagePromoCodeEnteredFrom = MemberOf<typeof HostPressedManagePromoCodeEnteredFrom>;

export const HostPressedNextPassOnboardingHostPassOnboardingPageName = enumOf('Details', 'PassType');
export type HostPressedNextPassOnboardingHostPassOnboardingPageName = MemberOf<
  typeof HostPressedNextPassOnboardingHostPassOnboardingPageName
>;

export const HostPressedSendSpecialOfferFromMessagesEnteredFrom = enumOf('Messages', 'ViewInquiry');
export type HostPressedSendSpecialOfferFromMessagesEnteredFrom = MemberOf<
  typeof HostPressedSendSpecialOfferFromMessagesEnteredFrom
>;

/**
 * Daily and Hourly belong to this one event property. PriceType draws the same line with longer
 * names, BaseTierDailyPrice and BaseTierHourlyPrice.
 */
export const ListListingImpressionAISearchPriceType = enumOf('Daily', 'Hourly');
export type ListListingImpressionAISearchPriceType = MemberOf<typeof ListListingImpressionAISearchPriceType>;

/**
 * Abbreviated, whereas ReportedDistanceUnit spells its units out: KM here is Kilometers there, and
 * Mi is Miles.
 */
export const MaxDistanceMeasurementUnit = enumOf('KM', 'Mi');
export type MaxDistanceMeasurementUnit = MemberOf<typeof MaxDistanceMeasurementUnit>;

/**
 * SMS is also a member of Option, where it stands beside Reset instead of Link.
 */
export const MethodSelected = enumOf('Link', 'SMS');
export type MethodSelected = MemberOf<typeof MethodSelected>;

export const OnMethod = enumOf('Apple', 'Email', 'Facebook', 'Google', 'Mobile');
export type OnMethod = MemberOf<typeof OnMethod>;

export const Option = enumOf('Reset', 'SMS');
export type Option = MemberOf<typeof Option>;

/**
 * Written out because the two values differ in their first letter: 'hostDashboard' begins small,
 * 'Management' does not. Changing the case changes what is reported.
 */
export const PageName = { HostDashboard: 'hostDashboard', Management: 'Management' } as const;
export type PageName = MemberOf<typeof PageName>;

export const PassChange = enumOf('Deactivation', 'Refund');
export type PassChange = MemberOf<typeof PassChange>;

export const PassDiscountType = enumOf('Fixed', 'Percentage');
export type PassDiscountType = MemberOf<typeof PassDiscountType>;

/**
 * Not to be confused with PassState. Both have Active, but Expired exists only for this status,
 * and Draft and Inactive only for that state.
 */
export const PassholderStatus = enumOf('Active', 'Expired');
export type PassholderStatus = MemberOf<typeof PassholderStatus>;

export const PassState = enumOf('Active', 'Draft', 'Inactive');
export type PassState = MemberOf<typeof PassState>;

export const PassType = enumOf('AllAccess', 'EarlyBird', 'Weekday');
export type PassType = MemberOf<typeof PassType>;

export const PaymentPlatformType = enumOf('ApplePay', 'GooglePay', 'Klarna');
export type PaymentPlatformType = MemberOf<typeof PaymentPlatformType>;

/**
 * NotAllowed and NotInSpace are different answers, so a plain yes or no about pets is not enough
 * to choose a member.
 */
export const PetsRuleDetails = enumOf('InSpace', 'NotAllowed', 'NotInSpace');
export type PetsRuleDetails = MemberOf<typeof PetsRuleDetails>;

export const PriceType = enumOf('BaseTierDailyPrice', 'BaseTierHourlyPrice');
export type PriceType = MemberOf<typeof PriceType>;

/**
 * A full day has two members, one single and one tiered, so knowing that a price is tiered does
 * not yet tell FullDayTiered from TieredPricing.
 */
export const PricingStructure = enumOf('FlatRate', 'FullDaySingle', 'FullDayTiered', 'TieredPricing');
export type PricingStructure = MemberOf<typeof PricingStructure>;

export const ReportedDistanceUnit = enumOf('Kilometers', 'Miles');
export type ReportedDistanceUnit = MemberOf<typeof ReportedDistanceUnit>;

export const SearchType = enumOf('SearchCategoryTab');
export type SearchType = MemberOf<typeof SearchType>;

export const SettingEnum = enumOf('Indoor', 'Mixed', 'Outdoor');
export type SettingEnum = MemberOf<typeof SettingEnum>;

export const SpacePropertyCategory = enumOf(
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

/**
 * Listed by spelling, not by length: Last7Days comes after Last365Days. The order is no guide for
 * sorting the ranges.
 */
export const TimeRange = enumOf('AllTime', 'Last30Days', 'Last365Days', 'Last7Days', 'YearToDate');
export type TimeRange = MemberOf<typeof TimeRange>;

export const Type = enumOf('Pass', 'StandardBooking');
export type Type = MemberOf<typeof Type>;

/**
 * Checkout and PassCheckout are separate entry points, so a shared checkout form must know which
 * of the two opened it.
 */
export const UserAccountProfileDetailsFormViewedEnteredFrom = enumOf(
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

/**
 * Unspecified is a member here, so a caller without a known entry point still has a value to send.
 */
export const UserLeadInitiatedAccountCreationMethodEnteredFrom = enumOf(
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

export const UserOrigin = enumOf(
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

export const UserPressed360TourEnteredFrom = enumOf('PDP', 'Photos');
export type UserPressed360TourEnteredFrom = MemberOf<typeof UserPressed360TourEnteredFrom>;

/**
 * Close to GlobalListingType but not a subset of it: Pools stands against Pool there, and Hoops,
 * Racquet and All have no namesake. Home and Pickleball are spelled alike in both.
 */
export const UserPressedAddMeToWaitlistCategory = enumOf(
  'All',
  'Home',
  'Hoops',
  'Pickleball',
  'Pools',
  'Racquet',
);
export type UserPressedAddMeToWaitlistCategory = MemberOf<typeof UserPressedAddMeToWaitlistCategory>;

export const UserPressedCompleteProfileVerificationEnteredFrom = enumOf(
  'UnderageBooking',
  'UnderagePassPurchase',
);
export type UserPressedCompleteProfileVerificationEnteredFrom = MemberOf<
  typeof UserPressedCompleteProfileVerificationEnteredFrom
>;

/**
 * Has both members of UserPressedCompleteProfileVerificationEnteredFrom and adds ReferFriends, so
 * a value from here does not always fit there.
 */
export const UserPressedInviteFriendsEnteredFrom = enumOf(
  'ReferFriends',
  'UnderageBooking',
  'UnderagePassPurchase',
);
export type UserPressedInviteFriendsEnteredFrom = MemberOf<typeof UserPressedInviteFriendsEnteredFrom>;

export const UserPressedInviteFriendsToBookingEnteredFrom = enumOf(
  'ReservationGuestList',
  'ReservationInviteMoreFriend',
);
export type UserPressedInviteFriendsToBookingEnteredFrom = MemberOf<
  typeof UserPressedInviteFriendsToBookingEnteredFrom
>;

export const UserPressedListingEnteredFrom = enumOf('Search');
export type UserPressedListingEnteredFrom = MemberOf<typeof UserPressedListingEnteredFrom>;

export const UserSavedAddPaymentMethodWalletEnteredFrom = enumOf('Checkout', 'EditBooking', 'PassManagement');
export type UserSavedAddPaymentMethodWalletEnteredFrom = MemberOf<
  typeof UserSavedAddPaymentMethodWalletEnteredFrom
>;

/** Stands in for a space type's slug. */
export const UserSubmittedFilterCategoryTab = { All: 'all' } as const;
/**
 * Covers 'all' alone. A property that can also hold a slug needs a wider type than this.
 */
export type UserSubmittedFilterCategoryTab = MemberOf<typeof UserSubmittedFilterCategoryTab>;

/**
 * Today and tomorrow are the only days with a member; another date has none.
 */
export const ViewedFrom = enumOf('DateSelectionToday', 'DateSelectionTomorrow');
export type ViewedFrom = MemberOf<typeof ViewedFrom>;
