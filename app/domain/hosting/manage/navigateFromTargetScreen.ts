import { toWebAddress } from '@/components/utils/text/toWebAddress';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type { TargetScreen } from '@/core/enums/manage';
import type { SetIdempotencyKeyMutationVariables } from '@/core/graphql/generated';
import { hostPassesEntry } from '@/core/links/hostPassesEntry';
import type { RootNavigation } from '@/core/navigation/RootNavigation';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import { navigateToOnboardingScreen } from '@/core/onboarding/navigateToOnboardingScreen';
import { calendarEntry } from '@/domain/hosting/calendarEntry';
import { ProTabActiveTab } from '@/domain/hosting/pro-tab/ProTabActiveTab';
import { profileEntry } from '@/domain/hosting/profileEntry';

export type TargetOptions = {
  targetScreen?: TargetScreen | null;
  idempotencyKey?: string | null;
  /** The page of the target `CustomUrl`. */
  customUrl?: string | null;
  selectedListingId?: string | null;
  selectedListing?: { id: string; listingType?: { name: string } | null } | null;
  navigation: Pick<typeof RootNavigation, 'navigate'>;
  setIdempotencyKey(call: { variables: SetIdempotencyKeyMutationVariables }): Promise<unknown>;
  isProTab: boolean;
  onHostGuide?: () => void;
  onPopupSpringRelease?: () => void;
  onPopupWorldCup?: () => void;
  isEarningsV2Enabled?: boolean;
};

/** A step that is opened so is one editor of a live listing: it saves, and goes back. */
const EDITS = EnteredFrom.HostExistingListingManagementV2;

/**
 * Opens what the server names as the place for a row, a notification or a tip. False for a target that this app does
 * not know.
 */
export function navigateFromTargetScreen(options: TargetOptions): boolean {
  const { targetScreen, selectedListingId, selectedListing } = options;
  if (!targetScreen) return false;

  if (isKeyOf(onboardingStepOf, targetScreen)) {
    // Without an id, the step would change the listing that was opened last.
    if (selectedListingId)
      navigateToOnboardingScreen({
        listingId: selectedListingId,
        listingType: selectedListing?.listingType?.name,
        screenName: onboardingStepOf[targetScreen],
        // Here parking is the first of the steps that follow each other.
        enteredFrom: targetScreen === 'GuestCheckInFlow' ? EnteredFrom.HostOnboardingFlow : EDITS,
      });
    return true;
  }
  if (!isKeyOf(OPENERS, targetScreen)) return false;
  OPENERS[targetScreen](options);
  return true;
}

const isKeyOf = <Table extends object>(table: Table, key: string): key is string & keyof Table =>
  Object.hasOwn(table, key);

/** The settings that are changed on the step of the onboarding that first asked for them. */
const onboardingStepOf = {
  Access: 'Onboarding_V2_GuestAccess',
  Amenities: 'Onboarding_V2_SpecialFeatures',
  Availability: 'Onboarding_V2_AvailabilitySettings',
  BookingRestrictions: 'Onboarding_V2_BookingPreferences',
  BrandingAndSignage: 'Onboarding_V2_WelcomeKit',
  CancellationPolicy: 'Onboarding_V2_CancellationPolicy',
  GuestCheckIn: 'Onboarding_V2_GuestCheckin',
  GuestCheckInFlow: 'Onboarding_V2_GuestParking',
  GuestRules: 'Onboarding_V2_AllowedActivities',
  InstantBookSettings: 'Onboarding_V2_InstantBookingOptIn',
  Parking: 'Onboarding_V2_GuestParking',
  Photos: 'Onboarding_V2_AddPhotos',
  PoolDetails: 'Onboarding_V2_Basics',
  Privacy: 'Onboarding_V2_PrivacyLevel',
  Restroom: 'Onboarding_V2_RestroomAccess',
  Rules: 'Onboarding_V2_AllowedActivities',
  SpaceFeatures: 'Onboarding_V2_Basics',
  StarterKit: 'Onboarding_V2_WelcomeKit',
} as const satisfies { [Target in TargetScreen]?: `Onboarding_${string}` };

type Open = (options: TargetOptions) => void;

/**
 * The listing's record may not have loaded yet. Without an id, an editor would change the listing that was opened last.
 */
const editedId = ({ selectedListing, selectedListingId }: TargetOptions) =>
  selectedListing?.id || selectedListingId;

function recordKey({ idempotencyKey: key, setIdempotencyKey, selectedListing }: TargetOptions) {
  if (!key) return;
  const listingId = selectedListing?.id ? Number(selectedListing.id) : undefined;
  // The target opens even if this fails.
  setIdempotencyKey({ variables: { key, listingId } }).catch(() => {});
}

type Editor =
  | 'ListingVideosScreenV2'
  | 'ManageAutomatedMessagesV2'
  | 'ManageListingTitleDescription'
  | 'ManagePoolPricingV2'
  | 'ManagePromotions';

const openEditor =
  (name: Editor): Open =>
  (options) => {
    const listingId = editedId(options);
    if (listingId) options.navigation.navigate(name, { listingId });
  };

const openEditorOfType =
  (name: 'ManageGuestSettings' | 'ManageHostServices'): Open =>
  (options) => {
    const listingId = editedId(options);
    const listingType = options.selectedListing?.listingType?.name;
    if (listingId) options.navigation.navigate(name, { listingType, listingId });
  };

const OPENERS: Record<Exclude<TargetScreen, keyof typeof onboardingStepOf>, Open> = {
  AutomatedMessages: openEditor('ManageAutomatedMessagesV2'),
  Calendar: ({ navigation, isProTab, selectedListingId }) =>
    openRouteEntry(navigation, calendarEntry(selectedListingId ?? undefined, {}, isProTab)),
  CustomUrl(options) {
    recordKey(options);
    const url = toWebAddress(options.customUrl);
    if (url) options.navigation.navigate('WebViewComponent', { url });
  },
  Description: openEditor('ManageListingTitleDescription'),
  Earnings({ navigation, selectedListingId, isProTab, isEarningsV2Enabled }) {
    if (!selectedListingId) return;
    const listing = { initialListingId: selectedListingId };
    const dashboard = { screen: 'Dashboard', params: { ...listing, initialTab: 'Performance' } } as const;
    // On top of the dashboard, which the tab would lack if this were the first screen that it opens.
    const earnings = { screen: 'Earnings', params: { poolId: selectedListingId }, initial: false } as const;
    const newEarnings = isProTab ? ({ screen: 'EarningsHome', params: listing } as const) : earnings;
    navigation.navigate('HostView', {
      screen: 'HostTab',
      params: isEarningsV2Enabled ? newEarnings : dashboard,
    });
  },
  GuestSettings: openEditorOfType('ManageGuestSettings'),
  HostGuide: ({ onHostGuide }) => onHostGuide?.(),
  HostServices: openEditorOfType('ManageHostServices'),
  MarketingPromotions({ navigation, isProTab, selectedListingId }) {
    if (!isProTab) return navigation.navigate('MarketingPromotions');
    const params = { listingId: selectedListingId ?? undefined, initialTab: ProTabActiveTab.Fans };
    navigation.navigate('HostView', { screen: 'ProTab', params });
  },
  Membership({ navigation, selectedListingId }) {
    if (selectedListingId) openRouteEntry(navigation, hostPassesEntry(selectedListingId));
  },
  Notifications: ({ navigation }) => navigation.navigate('EditNotifications'),
  Payments: ({ navigation }) => openRouteEntry(navigation, profileEntry()),
  PopupSpringRelease(options) {
    recordKey(options);
    options.onPopupSpringRelease?.();
  },
  PopupWorldCup(options) {
    recordKey(options);
    options.onPopupWorldCup?.();
  },
  Pricing: openEditor('ManagePoolPricingV2'),
  Promotions: openEditor('ManagePromotions'),
  SecurityDeposits({ navigation, selectedListingId }) {
    if (selectedListingId) navigation.navigate('SecurityDepositSetup', { listingId: selectedListingId });
  },
  Title: openEditor('ManageListingTitleDescription'),
  UserProfile: ({ navigation }) => navigation.navigate('EditPublicInfo'),
  Videos: openEditor('ListingVideosScreenV2'),
};
