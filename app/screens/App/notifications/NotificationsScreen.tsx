/*
 * Lists the notices of the today tab store, or shows a duck when there are none, under a header
 * with its own way back. The list follows the store, so a notice that `NotificationItem` removes
 * disappears at once, and removing the last one brings up the empty state. Going back normally
 * pops the screen, but after a link it opens the home that fits the user's role, provided that the
 * screen lies on the tabs.
 */
import { colors, LinearGradient, presets } from 'korvane';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DuckNotice, horizontalSpacing } from '@/components';
import { Header } from '@/components/frames/plain/Header';
import { RoleEnum } from '@/core/enums/account';
import { openHostHome } from '@/core/links/hostTargets';
import { openView } from '@/core/links/linkNavigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { userStore } from '@/core/stores/userStore';
import { NotificationItem } from './NotificationItem';

/**
 * Merges this route into the app's shared route map. Its params may be left out altogether, hence
 * the `?.` where they are read.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Notifications: { isFromDeepLink?: boolean } | undefined;
  }
}

export function NotificationsScreen({ route }: Pick<ScreenProps<'Notifications'>, 'route'>) {
  const navigation = useAppNavigation();
  const insets = useSafeAreaInsets();
  const notifications = useTodayTabStore((state) => state.notifications);

  /** From a link that leads home, unless something lies beneath that this would close. */
  function goBack() {
    // The role is read at the moment of the press, without subscribing to the store. Where there
    // is no user, the host check fails and the guest's today tab opens.
    if (!route.params?.isFromDeepLink || !whereabouts.liesOnTabs()) navigation.goBack();
    else if (userStore.getState().user?.role === RoleEnum.Host) openHostHome();
    else openView('guest', { screen: 'TodayTab' });
  }

  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <Header title="Notifications" titlePreset="title-2" onBack={goBack} />

      {notifications.length === 0 ? (
        <LinearGradient colors={[colors['background-primary'], colors['accent-100']]} style={styles.empty}>
          <DuckNotice
            title="You're all caught up!"
            message="In this section you'll see notifications from Lagunex such as app updates, future relases and more."
          />
        </LinearGradient>
      ) : (
        <ScrollView contentContainerStyle={[styles.list, { paddingBottom: insets.bottom }]}>
          {notifications.map((notification, index) => (
            <NotificationItem
              key={notification.key}
              notification={notification}
              isLast={index === notifications.length - 1}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['background-primary'] },
  list: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  empty: { flex: 1, paddingHorizontal: presets[4], paddingBottom: presets[7] },
});
