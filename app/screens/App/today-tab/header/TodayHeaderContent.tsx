/*
 * Lays out what stands on the header's picture: place, credit and notices in a row at the top, the
 * greeting and its button at the bottom. Each part reads its own piece of the stores, so a change
 * redraws only what shows it. A change of place goes in a circle: the pill opens LocationFilter,
 * its onSearch writes to the store, and the new coordinates return as a new key, which starts the
 * weather afresh.
 */
import { colors, radius, Spacer, shadows, Text, TextGroup, Touchable } from 'korvane';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { useToday } from '@/components/utils/time/deviceClock';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { SegmentService } from '@/core/analytics/SegmentService';
import { placeName } from '@/core/localization/placeName';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { useUserStore } from '@/core/stores/userStore';
import { useIsHomePlaceAwaited } from '@/domain/user-location/homePlace';
import { useWeather } from '@/domain/weather/useWeather';
import { useExplore } from '@/screens/App/today-tab/useExplore';
import { formatCredit } from './formatCredit';
import { HeaderPill, PillText } from './HeaderPill';
import { useHeroSize } from './useHeroSize';

export function TodayHeaderContent() {
  const paddingTop = useSafeAreaInsets().top + verticalSpacing.small;
  // Keeps the button clear of the wave, which the backdrop draws along the bottom.
  const paddingBottom = useHeroSize().waveHeight + verticalSpacing.large;

  return (
    <View style={[styles.content, { paddingTop, paddingBottom }]}>
      <View style={styles.top}>
        <View style={styles.place}>
          <TodayHeaderLocation />
        </View>
        <TodayHeaderCredits />
        <Spacer width={1} />
        <TodayHeaderNotifications />
      </View>
      <TodayHeaderAction />
    </View>
  );
}

/**
 * The longest name shown whole. A longer one becomes 11 characters and three dots, 14 again:
 * "Silver Lake, CA" has 15 and reads "Silver Lake...".
 */
const LONGEST = 14;
const shorten = (name: string) => (name.length > LONGEST ? `${name.slice(0, 11)}...` : name);

function TodayHeaderLocation() {
  const navigation = useAppNavigation();
  const location = useTodayTabStore((state) => state.location);
  const setLocation = useTodayTabStore((state) => state.setLocation);
  const { latitude, longitude } = location ?? {};
  const name = placeName(location?.address);
  // Used only in the weather's key, so that midnight on the phone mounts it anew.
  const today = useToday(DEVICE_ZONE);
  const isAwaited = useIsHomePlaceAwaited();

  // Without an analytics client the event is skipped, and the navigation still happens.
  function changePlace() {
    SegmentService.client?.userPressedHomepageChangelocation({});
    navigation.navigate('LocationFilter', {
      onSearch: (address, latitude, longitude) => setLocation({ address, latitude, longitude }),
    });
  }

  const chevron = <LagunexSvg icon="ChevronDown" width={14} height={14} color={colors['blackAlpha-full']} />;

  // A coordinate of 0 counts as no place, just as a missing one does. While the place is still
  // being looked for, the pill must not ask for the location services, so it shows a skeleton. It
  // can be pressed in either case.
  if (!latitude || !longitude) {
    return isAwaited ? (
      <HeaderPill onPress={changePlace} aria-label="Finding your location" aria-busy>
        <SkeletonLoader width={120} height={14} style={styles.awaited} />
        {chevron}
      </HeaderPill>
    ) : (
      <HeaderPill onPress={changePlace}>
        <PillText shrinks>Enable location services</PillText>
      </HeaderPill>
    );
  }
  // The label has the whole name, because the visible one may be cut.
  return (
    <HeaderPill onPress={changePlace} aria-label={`Change location: ${name}`}>
      <PillText shrinks>{shorten(name)}</PillText>
      {/* A new place must not show the last one's weather, nor a new day yesterday's. */}
      <TodayHeaderWeather
        key={`${latitude},${longitude} ${today}`}
        latitude={latitude}
        longitude={longitude}
      />
      {chevron}
    </HeaderPill>
  );
}

const PILL_ICON = moderateScale(18);
/** A forecast that fails says nothing, and the dots must not jump for ever. */
const PATIENCE_MS = 5000;

type Place = { latitude: number; longitude: number };

/**
 * Holds what must outlive a retry. As isLate sits here and not in Temperature, a second attempt
 * neither starts the wait again nor brings back the dots.
 */
function TodayHeaderWeather(place: Place) {
  const [attempt, setAttempt] = useState(1);
  const [isLate, setIsLate] = useState(false);
  // Runs once for each place and day, since the key above mounts this anew for either. The cleanup
  // stops the timer of the one that leaves.
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  // Going from attempt 1 to 2 changes the key, so a new Temperature mounts and its useWeather
  // starts from nothing.
  return (
    <>
      <LagunexSvg icon="TabTodayActive" width={PILL_ICON} height={PILL_ICON} color={colors['yellow-500']} />
      <Temperature key={attempt} {...place} isLate={isLate} onRetry={() => setAttempt(attempt + 1)} />
    </>
  );
}

type TemperatureProps = Place & { isLate: boolean; onRetry(): void };

function Temperature({ latitude, longitude, isLate, onRetry }: TemperatureProps) {
  const weather = useWeather({ incomingLat: latitude, incomingLng: longitude });
  // Retries only if there is no weather and the wait is over. A return within the first five
  // seconds leaves the running request alone.
  useOnReturn(() => !weather && isLate && onRetry());

  // Checked before isLate, so an answer that comes after the five seconds is still shown.
  if (weather) return <PillText>{weather.temp}</PillText>;
  return isLate ? null : <DotsLoader size={3} dotCount={5} height={4} />;
}

function TodayHeaderCredits() {
  const navigation = useAppNavigation();
  // Formatted inside the selector, which thus returns a string: a balance that changes but still
  // reads "1.2k" causes no redraw.
  const credit = useUserStore((state) => formatCredit(state.user?.credit_balance));

  return (
    <HeaderPill onPress={() => navigation.navigate('Invite')} aria-label={`Your credit: $${credit}`}>
      <LagunexSvg icon="PiggyBankCredits" width={PILL_ICON} height={PILL_ICON} />
      <PillText>{`$${credit}`}</PillText>
    </HeaderPill>
  );
}

function TodayHeaderNotifications() {
  const navigation = useAppNavigation();
  const count = useTodayTabStore((state) => state.notifications.length);

  // With no notices there is neither a badge nor a number in the label, rather than a 0.
  return (
    <HeaderPill
      onPress={() => navigation.navigate('Notifications')}
      aria-label={count > 0 ? `Notifications, ${count} new` : 'Notifications'}
      style={styles.pill}
    >
      <View>
        <LagunexSvg icon="NotificationBell" width={20} height={20} color={colors['gray-dark']} />
        {count > 0 && (
          <View style={styles.badge}>
            <Text
              preset="subheadline-small"
              weight="bold"
              color="white"
              allowFontScaling={false}
              style={styles.count}
            >
              {count}
            </Text>
          </View>
        )}
      </View>
    </HeaderPill>
  );
}

/**
 * Both the height and the least width, so one digit sits in a circle and a longer count widens it.
 * The height is fixed, which is why the count ignores the phone's font scaling.
 */
const BADGE = moderateScale(16);

function TodayHeaderAction() {
  const explore = useExplore();

  return (
    <View style={styles.block}>
      <Greeting />
      <Touchable onPress={() => explore()} style={styles.button}>
        <Text preset="headline" weight="bold" color="white" style={styles.centred}>
          Plan a Pool day
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * Shows a visitor's greeting as long as the user has no id, whatever name the store may hold.
 */
function Greeting() {
  const isSignedIn = useUserStore((state) => !!state.user?.id);
  const firstName = useUserStore((state) => state.user?.firstname);

  return (
    <TextGroup
      role="heading"
      preset="title-1"
      weight="extrabold"
      color="white"
      numberOfLines={4}
      maxFontSizeMultiplier={1.3}
      style={styles.greeting}
    >
      {isSignedIn ? `Welcome back,\n${firstName || 'Guest!'}` : 'Hey, let’s book your first Lagunex.'}
    </TextGroup>
  );
}

/**
 * In a band taller than its content, space-between sends the row up and the greeting down; in a
 * tight one the gap still parts them. The place takes the width that the other pills leave, and
 * flex-start keeps its pill no wider than its words. The bell drops its side padding and relies on
 * the pill's minWidth of 44.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: verticalSpacing.medium,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  top: { flexDirection: 'row', alignItems: 'center' },
  place: { flex: 1, alignItems: 'flex-start', marginRight: horizontalSpacing.small },
  awaited: { flexShrink: 1, borderRadius: radius.full },
  pill: { paddingHorizontal: 0 },
  badge: {
    position: 'absolute',
    top: -moderateScale(8),
    left: '50%',
    minWidth: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
  count: { fontSize: 11, lineHeight: 14 },
  block: { gap: verticalSpacing.medium },
  greeting: {
    textShadowColor: `${colors['accent-950']}66`,
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 12,
  },
  button: {
    minHeight: 52,
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
    boxShadow: shadows.control,
  },
  centred: { textAlign: 'center' },
});
