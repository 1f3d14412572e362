import { useEffect, useEffectEvent } from 'react';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { backButton } from '@/platform/backButton';
import { getHostHomeTabScreen, isCurrentGuestAppView, isMessageTabChatRulesOrigin } from './chatRulesOrigins';

/** The tab of messages would ask for the rules again at once, so whoever comes from there leaves for home. */
export function useLeaveChatRules(fromScreen?: string) {
  const isFocused = useIsScreenFocused();

  function leave() {
    if (!isMessageTabChatRulesOrigin(fromScreen)) RootNavigation.goBack();
    else if (isCurrentGuestAppView()) RootNavigation.navigate('GuestView', { screen: 'TodayTab' });
    else RootNavigation.navigate('HostView', { screen: getHostHomeTabScreen() });
  }

  const pressBack = useEffectEvent(() => {
    leave();
    return true;
  });
  useEffect(() => (isFocused ? backButton.onPress(() => pressBack()) : undefined), [isFocused]);
  return leave;
}
