/*
 * Names the places the rules are opened from and works out the matching origin and home tab for
 * each side of the app. Some helpers take the view or flags as arguments, and their counterparts
 * read them from the app store at the time of the call.
 */
import { enumOf } from '@/core/enums/enumOf';
import { type AppView, appStore } from '@/core/stores/appStore';

/** Where the chat rules were opened from. */
export const ChatRulesFromScreen = enumOf('MessageGuest', 'MessageHost', 'PoolDetailsLong');
export type ChatRulesFromScreen = keyof typeof ChatRulesFromScreen;

/** An unset view is the guest's. */
export const isGuestAppView = (view?: AppView) => view !== 'host';
export const isCurrentGuestAppView = () => isGuestAppView(appStore.getState().appView);

export const getChatRulesFromScreenForAppView = (view?: AppView) =>
  isGuestAppView(view) ? ChatRulesFromScreen.MessageGuest : ChatRulesFromScreen.MessageHost;
export const getChatRulesFromScreenForMessageTab = () =>
  getChatRulesFromScreenForAppView(appStore.getState().appView);

export const isMessageTabChatRulesOrigin = (origin?: string) =>
  origin === ChatRulesFromScreen.MessageGuest || origin === ChatRulesFromScreen.MessageHost;

/**
 * Either flag is enough: `onboardingV2` alone gives 'HostHomeTab', and neither gives
 * 'HostBookingsTab'.
 */
export const getHostHomeTabScreenForNavigator = ({
  proTab,
  onboardingV2,
}: {
  proTab: boolean;
  onboardingV2: boolean;
}) => (proTab || onboardingV2 ? 'HostHomeTab' : 'HostBookingsTab');
export const getHostHomeTabScreen = () => getHostHomeTabScreenForNavigator(appStore.getState());
