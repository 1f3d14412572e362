/*
 * Lists several selected days as pills under a title, with a toggle that reveals more of them step
 * by step and then folds them up again. How many are shown is local state, while the days come
 * from the parent and are removed through the calendar store.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { moderateScale } from '@/components/theme/scaling';
import { writeTranslatedDay } from '@/components/utils/time/writeTime';
import { calendarStore } from '@/screens/App/host/calendar/calendarStore';

/**
 * Also the limit for the toggle: it is drawn for three days or more.
 */
const FEW = 2;
/**
 * For 6 days the visible count goes 2, 5, 8; the labels are "+4 more", "+1 more" and "Hide dates".
 */
const STEP = 3;

type Props = { title?: string; days: readonly string[] };

/** The selected days as pills that can be taken out, a few at first. */
export function MultiDateHeader({ title = 'Manage dates', days }: Props) {
  // Not adjusted when days are removed; a count above the length is harmless, since slice stops at
  // the end of the list.
  const [shownCount, setShownCount] = useState(FEW);
  // Turns negative when the last step overshoots, as 6 - 8 = -2, so the checks compare with zero
  // and don't test for equality.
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
 * Keyed by its day in the list, so removing one pill leaves the others mounted.
 */
function DayPill({ day }: { day: string }) {
  // Used for the visible text and for the button's label, so a screen reader says which day would
  // go.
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
 * Given to the toggle as its drawn height as well as its style, so the two must stay equal.
 */
const PILL_HEIGHT = 36;
const DISC = 20;

const styles = StyleSheet.create({
  // The rows are as far apart as the buttons reach.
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
