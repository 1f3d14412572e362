/*
 * Shows a guest numbered reminders after booking and then leads to the list of bookings. The
 * button, the header arrow and the system's back all run the same function, so there is one way
 * out. That way replaces this screen in the history, and passes on the booking's id and tab so
 * that the list can point to it.
 */
import { StackActions } from '@react-navigation/native';
import { colors, presets, radius } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, horizontalSpacing, Icon, Screen, Text, verticalScale } from '@/components';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useScreenBack } from '@/core/navigation/useScreenBack';
import TidyGarden from './tidy-garden.svg';

/**
 * Adds this route to the app's shared route table, so that its params are typed wherever someone
 * navigates here. The augmentation merges with the entries of other screens.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    /**
     * The params may be missing altogether, which is why the component falls back to an empty
     * object.
     */
    ReservationRulesScreen:
      | {
          bookingId?: string | number;
          /** The tab of the list of bookings in which this one stands. */
          status?: string;
        }
      | undefined;
  }
}

const PICTURE_HEIGHT = verticalScale(200);
/**
 * Share of the window's width taken by a number's circle.
 */
const CIRCLE_SHARE = 0.122;
const LARGEST_CIRCLE = 56;

/** Reminders for a guest who has just booked. The button leads on to the booking. */
export function ReservationRulesScreen({ route }: ScreenProps<'ReservationRulesScreen'>) {
  const navigation = useAppNavigation();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // Grows with the window up to a limit: a width of 390 gives about 47.6, while 768 would give
  // 93.7 and is held at 56. The limit takes over at a width of about 459.
  const size = Math.min(width * CIRCLE_SHARE, LARGEST_CIRCLE);
  const { bookingId, status } = route.params ?? {};

  // Replacing, not pushing, keeps the reminders out of the history, so going back from the
  // bookings doesn't show them again. The id may be a number and is turned into text; a missing
  // one stays undefined.
  const openBookings = () =>
    navigation.dispatch(StackActions.replace('Dips', { successfulBookingId: bookingId?.toString(), status }));
  // Without this, the system's back would return to the screen before this one instead of opening
  // the bookings.
  useScreenBack(() => {
    openBookings();
    return true;
  });

  // The screen applies the bottom inset itself as padding, so the last button stays clear of the
  // system's edge.
  return (
    <Screen
      testID="ReservationRulesScreen"
      preset="scroll"
      fullWidth
      unsafe
      style={{ paddingBottom: bottom }}
      bounces={false}
      statusBar="dark-content"
      headerLeftPress={openBookings}
    >
      <TidyGarden aria-hidden width="100%" height={PICTURE_HEIGHT} preserveAspectRatio="xMidYMid slice" />
      <View style={styles.body}>
        <Text role="heading" preset="h3" weight="bold" text="Some quick reminders" />
        {reservationRules.map(({ title, text }, index) => (
          <View key={title} style={styles.rule}>
            <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}>
              <Text preset="h2">{index + 1}</Text>
            </View>
            <View style={styles.words}>
              <Text preset="p" text={title} />
              <Text preset="h5" weight="regular" color={colors['text-secondary']} text={text} />
            </View>
          </View>
        ))}
        <View style={styles.warning}>
          <Icon icon="accessLightbulbRed" />
          <Text preset="h5" weight="regular" text={WARNING} style={styles.words} />
        </View>
        <Button preset="fullWidthPrimary" text="Got it" onPress={openBookings} />
      </View>
    </Screen>
  );
}

/**
 * The order here gives the numbers on screen, as index + 1, so the first rule reads 1. Titles are
 * React keys and must differ.
 */
const reservationRules = [
  {
    title: 'Treat the space with care',
    text: 'Leave the space as you found it and treat the space as if it were your own.',
  },
  {
    title: 'Respect the neighborhood',
    text: "Be considerate of the host's neighbors. Arrive politely and keep volume levels low.",
  },
  {
    title: 'Don’t allow more guests than specified',
    text: 'Bringing more guests than specified may result in early termination of the reservation and incur additional penalty, not good!',
  },
  {
    title: 'Enjoy! Oh and check out on time',
    text: 'Time flies when you’re having fun. Make sure to be outside of the listing area by your check out time.',
  },
];

/**
 * Kept out of the list above, since it is no rule and gets an icon and a coloured box in place of
 * a number.
 */
const WARNING =
  'Violating any of these rules may result in penalty, termination of booking, and an automatic removal from platform.';

/**
 * `words` takes the width left beside the circle or icon, so long texts wrap there and don't run
 * off the row. The circle's width, height and corner radius are set at render, because they depend
 * on the window.
 */
const styles = StyleSheet.create({
  body: { gap: presets[4], paddingVertical: presets[4], paddingHorizontal: horizontalSpacing.medium },
  rule: { flexDirection: 'row', alignItems: 'flex-start', gap: presets[3] },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colors['gray-dark'],
  },
  words: { flex: 1, gap: presets[1] },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['red-100'],
  },
});
