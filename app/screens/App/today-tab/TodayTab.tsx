import { useScrollToTop } from '@react-navigation/native';
import { colors, HAS_NATIVE_DRIVER, presets } from 'korvane';
import { useDeferredValue, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import { PurchaseSource } from '@/core/enums/membership';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { hideSplashAfterPaint, isSplashHidden, splashHidden } from '@/core/navigation/hideSplashAfterPaint';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { useUserStore } from '@/core/stores/userStore';
import { useSummerPassEntry } from '@/domain/memberships/offer/useSummerPass';
import { guestBookingsList } from '@/domain/reservations/reservationForCard';
import { TodayHeader } from './header/TodayHeader';
import { useHeroSize } from './header/useHeroSize';
import { TodayListingList } from './listings/TodayListingList';
import { TodayInformationMoreWays } from './offers/TodayInformationMoreWays';
import { TodayInformationWhatsNew } from './offers/TodayInformationWhatsNew';
import { type MembershipOffer, useMembershipOffer } from './offers/useMembershipOffer';
import { GuestOnLoadSheetsResolver } from './on-load/GuestOnLoadSheetsResolver';
import { TodayPlans } from './plans/TodayPlans';
import { TodayPlansEmpty } from './plans/TodayPlansEmpty';
import { Refresher } from './Refresher';
import { TodayTabSkeleton } from './TodayTabSkeleton';

/** How long the launch screen may stay for what Home asks the server. */
const LAUNCH_MS = 2500;
/** Time for a slow phone to paint what lies below the launch screen. */
const PAINT_MS = 50;
/** How long the skeleton may stay. What arrives later is filled in. */
const PATIENCE_MS = 8000;

type SummerPassData = ReturnType<typeof useSummerPassEntry>;

/** The guest's Home. */
export function TodayTab() {
  const userId = useUserStore((state) => state.user?.id);
  const summerPassData = useSummerPassEntry({ entryPoint: PurchaseSource.PROFILE });
  const membershipOffer = useMembershipOffer();
  // None at all means that it failed to load: an answer always has some.
  useOnReturn(() => !summerPassData.info && summerPassData.refetch());

  const isLaunching = useLaunch();

  return (
    <>
      {!isLaunching && <Refresher />}
      {/* Whoever signs in gets a page of their own, and nothing of the last one's. */}
      <TodayPage key={userId} {...{ userId, summerPassData, membershipOffer, isLaunching }} />
      {/* These sheets outlive their card, which a purchase removes, and the page, which a sign-in renews. */}
      {membershipOffer.sheets}
    </>
  );
}

type PageProps = {
  userId?: string;
  summerPassData: SummerPassData;
  membershipOffer: MembershipOffer;
  isLaunching: boolean;
};

function TodayPage({ userId, summerPassData, membershipOffer, isLaunching }: PageProps) {
  const insets = useSafeAreaInsets();
  const [scrollY] = useState(() => new Animated.Value(0));
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
  const pictureEnd = usePictureEnd();
  const [isPastPicture, setIsPastPicture] = useState(false);
  const bookings = useQuery(guestBookingsList, {
    variables: { count: 1 },
    fetchPolicy: 'network-only',
    skip: !userId,
    context: ownErrors.context,
  });
  const isOpen = useOpening(summerPassData.loading || bookings.loading);
  // Deferred, so that what Home asks the server is on its way first.
  const drawsAhead = useDeferredValue(isLaunching, false);

  // Set only where a scroll ends, because no script runs during it.
  const settle = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIsPastPicture(nativeEvent.contentOffset.y > pictureEnd);

  const statusBar = <ScreenStatusBar barStyle={isPastPicture ? 'dark-content' : 'light-content'} />;

  // While the answers travel, the top of the page is drawn under the launch screen.
  if (!isOpen && !(isLaunching && drawsAhead)) {
    return (
      <>
        {statusBar}
        {!isLaunching && <TodayTabSkeleton />}
      </>
    );
  }
  return (
    <View style={styles.screen}>
      {statusBar}
      <Animated.ScrollView
        ref={page}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
          useNativeDriver: HAS_NATIVE_DRIVER,
        })}
        onScrollEndDrag={settle}
        onMomentumScrollEnd={settle}
        contentContainerStyle={[styles.content, { paddingBottom: Math.max(insets.bottom, presets[4]) }]}
      >
        {/* One view around all, because a short page would stretch its own children. */}
        <View>
          <TodayHeader scrollY={scrollY} />
          {/* A slow phone first shows what is in sight. Then the long rest comes in one go, not between other work. */}
          {isOpen && !isLaunching && (
            <>
              <TodayInformationWhatsNew {...{ summerPassData, membershipOffer }} />
              <TodayPlans
                bookingsData={bookings.data}
                hasFailed={!!bookings.error}
                refetchBookings={() => bookings.refetch().catch(() => undefined)}
              />
              <TodayInformationMoreWays />
              <TodayPlansEmpty />
              <TodayListingList searchType="popular" />
              <TodayListingList searchType="new" />
            </>
          )}
        </View>
      </Animated.ScrollView>
      <StatusBarBacking scrollY={scrollY} />
      {isOpen && <GuestOnLoadSheetsResolver />}
    </View>
  );
}

/** Whether the launch screen is still up. Home lifts it in time, whatever the server does. */
function useLaunch() {
  const [isLaunching, setIsLaunching] = useState(() => !isSplashHidden());

  useEffect(() => {
    const end = () => setIsLaunching(false);
    void splashHidden.then(() => setTimeout(end, PAINT_MS));
    const timer = setTimeout(() => {
      end();
      hideSplashAfterPaint();
    }, LAUNCH_MS);
    return () => clearTimeout(timer);
  }, []);

  return isLaunching;
}

/** Whether the page may show: once its first answers are there or have taken too long, and then for good. */
function useOpening(isLoading: boolean) {
  const [isOpen, setIsOpen] = useState(!isLoading);
  if (!isLoading && !isOpen) setIsOpen(true);

  useEffect(() => {
    if (isOpen) return;
    const timer = setTimeout(() => setIsOpen(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return isOpen;
}

/** From this offset on, the page lies under the phone's clock and signs, not the picture. */
const usePictureEnd = () => 0.8 * useHeroSize().height;

/** Keeps what scrolls past apart from the phone's clock and signs. */
function StatusBarBacking({ scrollY }: { scrollY: Animated.Value }) {
  const { top } = useSafeAreaInsets();
  const end = usePictureEnd();
  const opacity = scrollY.interpolate({
    inputRange: [end - 80, end],
    outputRange: [0, 0.94],
    extrapolate: 'clamp',
  });

  return <Animated.View style={[styles.statusBar, { height: top, opacity }]} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['background-primary'] },
  content: { flexGrow: 1 },
  statusBar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: colors['background-primary'],
    pointerEvents: 'none',
  },
});
