/*
 * Gives the guide's pages their ways out, all for one listing. The hook builds a table from
 * callback names to actions, then wraps each entry so that the sheet is dismissed before the
 * action runs. Most actions navigate to a screen of the host's; others open an onboarding step,
 * the guest view or the shop's link. Marketing, fans and the calendar go to different places
 * depending on whether the pro tab is on.
 */
import type { HostingGuidePageProps } from 'korvane';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { config } from '@/core/config';
import type { ListingTypeName } from '@/core/enums/listing';
import { openView } from '@/core/links/linkNavigation';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { navigateToOnboardingScreen } from '@/core/onboarding/navigateToOnboardingScreen';
import { useProTab } from '@/core/stores/appStore';
import { calendarEntry } from '@/domain/hosting/calendarEntry';
import { ProTabActiveTab } from '@/domain/hosting/pro-tab/ProTabActiveTab';
import { links } from '@/platform/links';

/** The listing that a host reads the guide for. */
export type GuidedListing = { listingId: string; listingType?: ListingTypeName };

/**
 * The sheet sets these itself, as they choose, turn or track pages instead of leaving the guide.
 * Omitting them keeps the table below from supplying them.
 */
type PageProps = 'variant' | 'pageVariant' | 'onNext' | 'onBack' | 'onReachedPageEnd';
type Callbacks = Omit<HostingGuidePageProps, PageProps>;

type Options = GuidedListing & { onDismissSheet(): void };

/** Where the guide's pages lead, once its sheet is closed. What has no callback here is not offered. */
export function useHostingGuideCallbacks({ listingId, listingType, onDismissSheet }: Options): Callbacks {
  const navigation = useAppNavigation();
  const { navigate } = navigation;
  const isProTab = useProTab();
  // A null type reaches the screens as undefined, just like one that was not given.
  const typedListing = { listingId, listingType: listingType ?? undefined };
  // Spread into each onboarding step opened from here, so that all of them name the same listing
  // and the same point of entry.
  const step = {
    listingId,
    listingType,
    enteredFrom: EnteredFrom.HostExistingListingManagementV2,
  };

  const openInstantBook = () =>
    navigateToOnboardingScreen({ ...step, screenName: 'Onboarding_V2_InstantBookingOptIn' });
  const openGuestSettings = () => navigate('ManageGuestSettings', typedListing);
  const openPrices = () => navigate('ManagePoolPricingV2', { listingId });

  function openShop() {
    // Nothing awaits this promise, so a failure has to be caught here, or it would be an unhandled
    // rejection. It is logged, and the host is shown nothing by this code.
    links.open(config.SHOP_URL).catch((error: unknown) => {
      Logger.ddReport({ name: 'HostingGuide:openShop', message: getErrorMessage(error) });
    });
  }

  /** A tab of the pro tab, or else what stands for it in the older navigators. */
  function openMarketing(tab: ProTabActiveTab, initialTab?: 'Marketing') {
    if (isProTab) {
      navigate('HostView', { screen: 'ProTab', params: { listingId, initialTab: tab } });
      return;
    }
    // Fans passes no initialTab, so the older dashboard opens for the listing without a tab being
    // named. Marketing names its tab.
    const params = { initialListingId: listingId, initialTab };
    navigate('HostView', { screen: 'HostTab', params: { screen: 'Dashboard', params } });
  }

  // The annotation checks names and signatures here, because Object.fromEntries at the end no
  // longer knows the single names.
  const callbacks: Callbacks = {
    onInstantBookPress: openInstantBook,

    onTryAutomatedResponses: () => navigate('ManageAutomatedMessagesV2', { listingId }),
    onLagunexStoreFromTip: openShop,
    onVisitLagunexShop: openShop,

    onManageGuestCount: openGuestSettings,
    onViewGuestSettingsKids: openGuestSettings,
    onViewGuestSettingsPets: openGuestSettings,
    onViewRestroomDetails: () => navigate('DynamicForm', { screen: 'restroom', listingId }),
    onViewAvailabilitySettings: () => navigate('AvailabilitySettings', { isEditing: true, listingId }),
    onViewParkingDetails: () => navigate('DynamicForm', { screen: 'parking', listingId }),
    onViewAccessInstructions: () => navigate('GreetingAndAccess', { listingId }),

    onGoToPricing: openPrices,
    // Explore belongs to the guest's side, so the app's whole view is switched instead of adding a
    // screen on top of the host's.
    onBrowseLocalPools: () => openView('guest', { screen: 'ExploreTab' }),
    onAskVexta: openPrices,
    onSetAdvancedPricing: () => navigate('ManagePromotions', { listingId }),

    // With the pro tab the entry is CalendarScreen; without it, the CalendarTab inside HostView.
    onManageCalendar: () => openRouteEntry(navigation, calendarEntry(listingId, {}, isProTab)),
    onTryInstantBook: openInstantBook,
    onManageNotifications: () => navigate('EditNotifications'),

    onViewProfile: () => navigate('EditPublicInfo'),
    onViewPhotos: () => navigateToOnboardingScreen({ ...step, screenName: 'Onboarding_V2_AddPhotos' }),
    onAddVideo: () => navigate('ListingVideosScreenV2', { listingId }),
    onViewPhotoGuide: () =>
      navigateToOnboardingScreen({
        ...step,
        screenName: 'Onboarding_V2_AddPhotos',
        screenParams: { openPhotoGuideInfoOnFocus: true },
      }),

    onPromoteListing: () => openMarketing(ProTabActiveTab.Marketing, 'Marketing'),
    onPremiumAddOns: () => navigate('ManageHostServices', typedListing),
    onGoToProTab: () => openMarketing(ProTabActiveTab.Fans),
  };

  // Calls the action without arguments, so anything a page passes to its callback is dropped. For
  // onGoToPricing, the sheet is told to close first, and then the price screen is opened.
  const leaveFor = (act: () => void) => () => {
    onDismissSheet();
    act();
  };
  // Wrapping the whole table means that a new entry closes the sheet without doing so itself.
  return Object.fromEntries(Object.entries(callbacks).map(([name, act]) => [name, leaveFor(act)]));
}
