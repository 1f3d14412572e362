/*
 * Draws the gradient top of the date-management screen: a close button, then the days selected in
 * the calendar store. Fewer than two days are written as a title with one day below it; two or
 * more become pills, each with a button that takes its day out of the store. The selection is read
 * through a store subscription, so a removal redraws the header, and going from two days to one
 * swaps the pills for the single-day form.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Gradient } from '@/components/decor/Gradient';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import { writeTranslatedDay } from '@/components/utils/time/writeTime';
import type { CalendarRoutes } from '@/screens/App/host/calendar/CalendarRoutes';
import { calendarStore, useCalendarStore } from '@/screens/App/host/calendar/calendarStore';

/**
 * The status bar inset is not part of this cap; it is added where the gradient is styled, so
 * devices with a tall inset keep the same room for content.
 */
const MAX_HEIGHT = moderateScale(235);

type Props = { overrideTitle?: string; onGoBack?(): void };

/** Shows the selected days, and closes the screen. */
export function Header({ overrideTitle, onGoBack }: Props) {
  const navigation = useNavigation<NavigationProp<CalendarRoutes>>();
  const { top } = useSafeAreaInsets();
  const selectedDays = useCalendarStore((calendar) => calendar.selectedDays);

  // The caller's callback runs before the navigation starts, so it is called even if a listener on
  // the navigation then does further work.
  function close() {
    onGoBack?.();
    navigation.goBack();
  }

  return (
    <>
      <ScreenStatusBar barStyle="light-content" />
      <Gradient
        colors={[colors['accent-500'], colors['accent-700']]}
        angle={45}
        overrideStyle={{ paddingTop: top, maxHeight: top + MAX_HEIGHT }}
      >
        <StrokeGlyphIcon
          name="x"
          size={moderateScale(20)}
          color={colors.white}
          onPress={close}
          style={styles.close}
        />
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          {selectedDays.length < 2 ? (
            <SingleDateHeader title={overrideTitle} day={selectedDays[0]} />
          ) : (
            <MultiDateHeader title={overrideTitle} days={selectedDays} />
          )}
        </ScrollView>
      </Gradient>
    </>
  );
}

/**
 * The day is optional because the header passes the first element of the selection, which is
 * undefined when nothing is selected.
 */
type SingleDateHeaderProps = { title?: string; day?: string };

const SingleDateHeader = ({ title = 'Manage availability', day }: SingleDateHeaderProps) => (
  <>
    <Text preset="subheadline" color="white">
      {title}
    </Text>
    <Text role="heading" preset="title-2" color="white">
      {writeTranslatedDay(day, 'Thu, July 4')}
    </Text>
  </>
);

/**
 * Serves both as the number of pills shown at first and as the limit above which the toggle
 * appears, so two days never get a toggle.
 */
const FEW = 2;
/**
 * With 9 days the label reads "+7 more"; presses raise the count from 2 to 5, 8 and 11, and at 11
 * it reads "Hide dates", whose press returns to 2.
 */
const STEP = 3;

type MultiDateHeaderProps = { title?: string; days: readonly string[] };

/** The selected days as removable pills, of which only a few are shown at first. */
function MultiDateHeader({ title = 'Manage dates', days }: MultiDateHeaderProps) {
  // The count may grow past the number of days, which slice tolerates, and it is kept when a pill
  // is removed.
  const [shownCount, setShownCount] = useState(FEW);
  // Zero or less means that every day is visible; the toggle's label, its expanded state and its
  // press all depend on this sign.
  const hiddenCount = days.length - shownCount;

  return (
    <>
      <Text role="heading" preset="title-2" color="white">
        {title}
      </Text>
      <View style={styles.pills}>
        {days.slice(0, shownCount).map((day) => (
          <DayPill key={day} day={day} />
        ))}
        {days.length > FEW && (
          <Touchable
            aria-expanded={hiddenCount <= 0}
            drawnHeight={PILL_HEIGHT}
            onPress={() => setShownCount(hiddenCount > 0 ? shownCount + STEP : FEW)}
            style={styles.toggle}
          >
            <Text preset="subheadline-small" weight="bold" color="white" style={styles.toggleText}>
              {hiddenCount > 0 ? `+${hiddenCount} more` : 'Hide dates'}
            </Text>
          </Touchable>
        )}
      </View>
    </>
  );
}

/**
 * Removal goes straight to the store, without a callback from the parent; the parent's
 * subscription then brings the shorter list back down.
 */
function DayPill({ day }: { day: string }) {
  // The second argument is a sample of the wanted form: 2031-07-12 comes out as "Sat, Jul 12". The
  // same name goes into the button's label, so that each remove button can be told from the
  // others.
  const name = writeTranslatedDay(day, 'Thu, Jul 4');

  return (
    <View style={styles.pill}>
      <Text preset="caption" weight="bold" color="white" numberOfLines={1}>
        {name}
      </Text>
      <StrokeGlyphIcon
        name="x"
        size={moderateScale(10)}
        color={colors['accent-700']}
        aria-label={`Remove ${name}`}
        onPress={() => calendarStore.getState().removeDay(day)}
        style={styles.remove}
      />
    </View>
  );
}

/**
 * Shared by the pills and the toggle, so that they line up when they land in the same row.
 */
const PILL_HEIGHT = 36;
/**
 * Width and height of the white disc behind the small cross, equal so that the full radius makes a
 * circle.
 */
const DISC = 20;

/**
 * The scroll area doesn't grow but may shrink: a short list leaves the header low, and a long one
 * scrolls once the gradient reaches its maximum height.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-start', marginTop: presets[3], marginLeft: horizontalSpacing.midLarge },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: {
    paddingTop: presets[3],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2], paddingTop: presets[3] },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: PILL_HEIGHT,
    paddingLeft: 10,
    paddingRight: 6,
    borderRadius: radius.full,
    backgroundColor: colors['whiteAlpha-20'],
  },
  remove: { width: DISC, height: DISC, borderRadius: radius.full, backgroundColor: colors.white },
  toggle: { justifyContent: 'center', height: PILL_HEIGHT, paddingHorizontal: presets[2] },
  toggleText: { textDecorationLine: 'underline' },
});
