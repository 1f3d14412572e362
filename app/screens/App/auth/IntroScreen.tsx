/*
 * Draws the app's landing screen: a video, a drifting float, the sign-in options and a cross for
 * browsing as a guest. On mounting it hides the splash screen, renews the auth id, stores the
 * notification permission and, if its route param asks for it, runs the consent sequence. A press
 * on an option resets the auth store, records the method and then either opens the authentication
 * flow or starts a single sign-on. The store's `loading` flag and the screen's focus together keep
 * a second press from disturbing the first.
 */
import { useIsFocused } from '@react-navigation/native';
import { colors, HAS_NATIVE_DRIVER, LinearGradient, presets, radius, Text, useReducedMotion } from 'korvane';
import { useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Easing, Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/button/Button';
import { Loader } from '@/components/loader/modal/Loader';
import { SegmentService } from '@/core/analytics/SegmentService';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useAuthStore } from '@/core/session/authStore';
import { appStore } from '@/core/stores/appStore';
import { updateAuthId } from '@/domain/account/gate/authId';
import { storeNotificationPermission } from '@/domain/account/gate/storeNotificationPermission';
import { runConsentSequence } from '@/screens/App/consent/runConsentSequence';
import { trackInitFlow } from './flow/trackInitFlow';
import apple from './intro/apple.png';
import {
  type AuthOption,
  methodOfOption,
  primaryAuthOptions,
  type SecondaryAuthOption,
  secondaryAuthOptions,
} from './intro/authOptions';
import close from './intro/close.png';
import facebook from './intro/facebook.png';
import float from './intro/float.webp';
import google from './intro/google.png';
import logo from './intro/logo.png';
import { WelcomeVideo } from './intro/WelcomeVideo';
import { handleSso } from './sso/handleSso';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    IntroScreen: { askForConsent?: boolean } | undefined;
  }
}

// The picture gets darker behind the words, wherever they begin, so that white stays readable on any phone.
const DEEP = colors['accent-900'];
/**
 * The last two hex digits are the opacity: 00 is none, 1F about 12 %, 80 about 50 %, A6 about 65 %
 * and B3 about 70 %. This requires the accent colour to be a six-digit hex string.
 */
const SHADE = [`${DEEP}00`, `${DEEP}1F`, `${DEEP}80`, `${DEEP}A6`, `${DEEP}B3`] as const;
/**
 * Matched with `SHADE` by position, so both lists must keep the same length. At 0.28 of the way,
 * for instance, the shade is half opaque.
 */
const SHADE_STOPS = [0, 0.1, 0.28, 0.5, 1] as const;

export function IntroScreen({ navigation, route }: ScreenProps<'IntroScreen'>) {
  const askForConsent = route.params?.askForConsent;
  const insets = useSafeAreaInsets();
  const loading = useAuthStore((state) => state.loading);
  const isFocused = useIsScreenFocused();

  // A layout effect runs within the commit, ahead of the ordinary effects below.
  useLayoutEffect(() => hideSplashAfterPaint({ isDrawn: true }), []);

  useEffect(() => {
    updateAuthId();
  }, []);

  useEffect(() => {
    // Not awaited. The sequence gets `navigation` because it leads on from this screen itself once
    // the prompt is over.
    if (askForConsent) runConsentSequence(navigation);
  }, [askForConsent, navigation]);

  useEffect(() => {
    void storeNotificationPermission();
    // A sign-on leaves `loading` on until the home screen has replaced this one.
    const flow = useAuthStore.getState();
    // If it stayed on, `isUnderWay` would swallow every press on the newly mounted screen.
    if (flow.loading) flow.setLoading(false);
  }, []);

  /** True once a press has been taken: a second one must not reset the attempt that the first began. */
  const isUnderWay = () => useAuthStore.getState().loading || !navigation.isFocused();

  // Common start of all sign-in options, primary and secondary.
  function startAttempt({ key }: AuthOption) {
    // Asks the store and the navigator directly, since a second tap can come before the next
    // render. A sign-on keeps this screen in focus, so `loading` has to stop the second tap there;
    // for mobile and email, the lost focus does.
    if (isUnderWay()) return;
    const flow = useAuthStore.getState();
    // Must come before the method is set, or it would wipe that as well. It also clears what an
    // abandoned attempt left behind, such as a typed address.
    flow.reset();
    // Email leaves the method unset at this point, although the tracking below still reports it.
    if (key !== 'email') flow.setSignOnMethod(methodOfOption[key]);
    trackInitFlow(methodOfOption[key]);

    // Mobile opens the flow without naming a step and email goes directly to its form. The
    // remaining keys are sign-on providers, which stay on this screen while `handleSso` works.
    if (key === 'mobile') navigation.navigate('Authentication');
    else if (key === 'email') navigation.navigate('Authentication', { screen: 'EnterEmail' });
    else void handleSso();
  }

  const renderPrimaryAuthOption = (option: AuthOption) => (
    <Button
      key={option.key}
      text={option.label}
      testID={option.testID}
      onPress={() => startAttempt(option)}
    />
  );

  const renderSecondaryAuthOption = (option: SecondaryAuthOption) => (
    <SecondaryAuthButton key={option.key} option={option} onPress={() => startAttempt(option)} />
  );

  function browseAsGuest() {
    // The cross is ignored during a sign-on, whose answer would otherwise compete with the guest
    // view.
    if (isUnderWay()) return;
    SegmentService.client?.userLeadSignUpLater({});
    // The view is switched before navigating, because the app may still be set to host from
    // earlier use.
    appStore.getState().handleAppView('guest');
    navigation.navigate('GuestView');
  }

  // The video comes first so that the content is drawn over it. `shallows` takes up the spare
  // height and so pushes the logo and the buttons to the bottom; when there is none to spare, the
  // content scrolls.
  return (
    <View style={styles.screen}>
      <WelcomeVideo />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.shallows}>
          <DriftingFloat />
          <TouchableOpacity
            accessibilityRole="button"
            aria-label="Close and browse as a guest"
            activeOpacity={0.7}
            onPress={browseAsGuest}
            style={[styles.close, { marginTop: insets.top + presets[2] }]}
          >
            <Image aria-hidden source={close} style={styles.cross} />
          </TouchableOpacity>
        </View>
        <View style={[styles.welcome, { paddingBottom: insets.bottom + presets[2] }]}>
          <LinearGradient colors={SHADE} locations={SHADE_STOPS} style={styles.shade} />
          <Image accessible aria-label="Lagunex" source={logo} style={styles.logo} />
          <Text role="heading" preset="title-3" weight="extrabold" color="white" style={styles.slogan}>
            Escape Locally.
          </Text>
          {primaryAuthOptions.map(renderPrimaryAuthOption)}
          {secondaryAuthOptions.map(renderSecondaryAuthOption)}
        </View>
      </ScrollView>
      {/* The loader has a window of its own, which would also cover the steps that open above this screen. */}
      <Loader transparent loading={loading && isFocused} />
    </View>
  );
}

// Bitmaps, like the logo and the cross, so that the first screen does not wait for the SVG library.
const MARKS = { IntroAppleLogo: apple, IntroFacebookLogo: facebook, IntroGoogleLogo: google };

type SecondaryAuthButtonProps = { option: SecondaryAuthOption; onPress(): void };

/**
 * The icon is optional and hidden from screen readers, since the label already names the option.
 */
function SecondaryAuthButton({ option, onPress }: SecondaryAuthButtonProps) {
  return (
    <Button
      preset="fullWidthInverseBlack"
      aria-label={option.label}
      testID={option.testID}
      onPress={onPress}
      style={option.isInline ? styles.inlineOption : styles.outlinedOption}
    >
      {option.svgIcon && <Image aria-hidden source={MARKS[option.svgIcon]} style={styles.mark} />}
      <Text preset="headline" color="white" style={styles.optionLabel}>
        {option.label}
      </Text>
    </Button>
  );
}

/** Long enough for the app to finish starting. */
const STILL_TIME = 1500;
/**
 * Milliseconds for one direction, so a swing there and back takes ten seconds.
 */
const SWING_TIME = 5000;

/** The duck ring, as large as the room above the logo allows. */
function DriftingFloat() {
  // The state initialiser creates the value once, and it keeps its position across renders.
  const [drift] = useState(() => new Animated.Value(0));
  const focused = useIsFocused();
  const resting = useReducedMotion();

  useEffect(() => {
    // Off screen or with reduced motion the float stays where it is. The effect runs again when
    // either changes.
    if (!focused || resting) return;
    // `isInteraction: false` matters because this motion never ends: work that waits for
    // interactions to finish would otherwise be held up.
    const swing = (toValue: number) =>
      Animated.timing(drift, {
        toValue,
        duration: SWING_TIME,
        easing: Easing.inOut(Easing.sin),
        isInteraction: false,
        useNativeDriver: HAS_NATIVE_DRIVER,
      });
    // The sequence ends at 0, where it began, so no reset is needed between rounds. After an
    // interruption at 0.6, say, the float moves on from there to 1 without a jump.
    const motion = Animated.loop(Animated.sequence([swing(1), swing(0)]), { resetBeforeIteration: false });

    const timer = setTimeout(() => motion.start(), STILL_TIME);

    // Leaving within the first 1500 ms cancels the pending start; leaving later stops the running
    // loop.
    return () => {
      clearTimeout(timer);
      motion.stop();
    };
  }, [drift, focused, resting]);

  // One value drives all three movements together. Halfway, at 0.5, the float is 7 to the left, 3
  // down and turned by 6 degrees.
  const transform = [
    { translateX: drift.interpolate({ inputRange: [0, 1], outputRange: [0, -14] }) },
    { translateY: drift.interpolate({ inputRange: [0, 1], outputRange: [0, 6] }) },
    { rotate: drift.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '12deg'] }) },
  ];

  return (
    <Animated.View aria-hidden style={[styles.float, { transform }]}>
      <Image source={float} resizeMode="contain" style={styles.floatPicture} />
    </Animated.View>
  );
}

/**
 * `shade` starts 120 above the words and so reaches into `shallows`, whose `zIndex` keeps the
 * cross and the float on top of it. The negative margin of `slogan` takes back presets[2] of the
 * gap, which leaves presets[1] below the logo.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['background-accent'] },
  content: { flexGrow: 1 },
  shallows: { flexGrow: 1, alignItems: 'flex-end', zIndex: 1 },
  close: {
    width: 44,
    height: 44,
    marginRight: presets[3],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: `${DEEP}99`,
  },
  cross: { width: 20, height: 20 },
  welcome: { gap: presets[2] + presets[1], paddingHorizontal: presets[4] },
  shade: { position: 'absolute', top: -120, right: 0, bottom: 0, left: 0 },
  logo: { alignSelf: 'center', width: 243, height: 54 },
  slogan: { marginTop: -presets[2], marginBottom: presets[3], textAlign: 'center' },
  outlinedOption: { borderColor: colors['whiteAlpha-80'], backgroundColor: colors.transparent },
  inlineOption: { minHeight: 44, borderWidth: 0, backgroundColor: colors.transparent },
  mark: { position: 'absolute', left: -(presets[2] + presets[1]), width: 22, height: 22 },
  optionLabel: { flexShrink: 1, paddingHorizontal: presets[3], textAlign: 'center' },
  float: { position: 'absolute', right: '4%', bottom: 0, width: '70%', height: '76%', pointerEvents: 'none' },
  floatPicture: { width: '100%', height: '100%' },
});
