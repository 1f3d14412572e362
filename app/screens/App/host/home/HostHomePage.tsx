import { useScrollToTop } from '@react-navigation/native';
import { colors } from 'korvane';
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import { lazyPiece } from '@/components/lazyPiece';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { UnfinishedListings } from '@/domain/hosting/unfinished/UnfinishedListings';
import type { ContactSupportProps } from './ContactSupport';
import { HomeReservations } from './HomeReservations';
import { HostHomeSkeleton } from './HostHomeSkeleton';
import { HostOnLoadSheetsResolver } from './on-load/HostOnLoadSheetsResolver';
import { HostResources } from './resources/HostResources';
import { ThingsToDoToday } from './ThingsToDoToday';
import { HostToDo } from './to-dos/HostToDo';
import type { HostHome } from './useHostHome';

const ContactSupport = lazyPiece<ContactSupportProps>(() => require('./ContactSupport').ContactSupport);

type Props = {
  home: HostHome;
  header: ReactNode;
  /** Above the reservations, with margins of its own. */
  banner?: ReactNode;
  testID: string;
};

/** The host's day. Its generations differ in what stands on top, and in how much they show. */
export function HostHomePage({ home, header, banner, testID }: Props) {
  const { top } = useSafeAreaInsets();
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
  const { isRefreshing, refresh } = useRefresh(home.refresh);
  const [contactAsked, setContactAsked] = useState<object>();
  const contactSupport = () => setContactAsked({});
  const [isOpen, setIsOpen] = useState(false);
  if (!isOpen && !home.reservations.loading) setIsOpen(true);

  // The app can open on this screen, so it lifts the launch screen, and before all that it asks the server.
  useLayoutEffect(() => hideSplashAfterPaint({ isDrawn: true }), []);

  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="light-content" />
      <ScrollView
        ref={page}
        testID={testID}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={refresh}
            colors={[colors['accent-500']]}
            progressViewOffset={top}
          />
        }
      >
        {header}
        <HostToDo />
        {banner}
        <UnfinishedListings />
        {isOpen ? (
          <>
            <HomeReservations home={home} onContactSupport={contactSupport} />
            <View style={styles.divider} />
            {home.listing && <ThingsToDoToday listing={home.listing} />}
            <HostResources onContactSupport={contactSupport} />
          </>
        ) : (
          <HostHomeSkeleton />
        )}
      </ScrollView>
      {/* The header scrolls away beneath the phone's clock, which stays light. */}
      <View style={[styles.underClock, { height: top }]} />
      {contactAsked && <ContactSupport asked={contactAsked} />}
      <HostOnLoadSheetsResolver />
    </View>
  );
}

function useRefresh(load: () => Promise<unknown>) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  async function refresh() {
    setIsRefreshing(true);
    await load();
    setIsRefreshing(false);
  }
  return { isRefreshing, refresh };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['background-primary'] },
  divider: { height: 10, backgroundColor: colors['background-tertiary'] },
  underClock: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: colors['background-accent'],
  },
});
