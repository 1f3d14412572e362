/*
 * Shows one block of unavailable hours and takes its removal through three states: 'here', 'asked'
 * while the answer is awaited, and then 'gone', or 'here' again if the block wasn't deleted. The
 * caller does the deleting, and the card only moves on the answer. Once 'gone', the card stays
 * mounted, shifted aside, until its parent stops rendering it; the exported `SLIDE_MS` says how
 * long the slide needs.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable, useReducedMotion } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { Zone } from '@/components/utils/time/zones';
import { formatUnavailability } from '@/screens/App/host/calendar/formatUnavailabilityDate';
import type { ScheduleEvent } from '@/screens/App/host/calendar/scheduleDocuments';

/** How long a deleted block takes to slide away. */
export const SLIDE_MS = 300;
/**
 * How far the card moves, in layout units. A positive value takes it to the right.
 */
const SLIDE_WAY = 500;

type Props = {
  block: ScheduleEvent;
  timezone: Zone;
  /** Resolves to whether the block was deleted. Only then does the card slide away. */
  onDeleteUnavailabilityEvent(block: ScheduleEvent): Promise<boolean>;
};

/** Blocked hours, which the host can remove. */
export function BlockCard({ block, timezone, onDeleteUnavailabilityEvent }: Props) {
  // A single state keeps the card from being both pending and gone. The button takes presses only
  // in 'here', so neither the wait nor the slide lets a second request through.
  const [state, setState] = useState<'here' | 'asked' | 'gone'>('here');
  // With reduced motion the duration is 0, so the card jumps aside without sliding.
  const isReduced = useReducedMotion();
  const { calendarName, isAllDay, isEditable, unavailabilityEventId } = block;
  // Also part of the button's label, so that a screen reader can tell several blocks apart. A
  // block from 9:00 to 17:30 on one day reads '9:00 AM - 5:30 PM', and an all-day block needs no
  // time zone.
  const hours = isAllDay ? 'All day' : formatUnavailability(block, timezone);

  // Counts on the promise resolving to false when the deletion fails, as that answer is what
  // brings the card back to 'here' and makes its button usable again.
  async function remove() {
    setState('asked');
    setState((await onDeleteUnavailabilityEvent(block)) ? 'gone' : 'here');
  }

  // The transform is set in every state, with 0 as its resting value, so that the transition has a
  // start to move from. The button needs both `isEditable` and an event id; a block that lacks
  // either still shows its hours.
  return (
    <Animated.View
      style={[
        styles.card,
        {
          transform: [{ translateX: state === 'gone' ? SLIDE_WAY : 0 }],
          transitionProperty: 'transform',
          transitionDuration: isReduced ? 0 : SLIDE_MS,
        },
      ]}
    >
      <View style={styles.body}>
        <View style={styles.words}>
          {!!calendarName && (
            <View style={styles.calendar}>
              <Text preset="caption" weight="semibold">
                {calendarName}
              </Text>
            </View>
          )}
          <Text preset="subheadline" weight="semibold" color="white">
            Unavailable
          </Text>
          <Text preset="subheadline" color="white">
            {hours}
          </Text>
        </View>
        <LagunexSvg icon="CalendarX" width={28} height={28} color={colors.white} />
      </View>
      {isEditable && !!unavailabilityEventId && (
        <Touchable
          aria-label={`Remove the block, ${hours}`}
          aria-busy={state === 'asked'}
          disabled={state !== 'here'}
          onPress={() => void remove()}
          style={styles.remove}
        >
          {state === 'asked' ? (
            <DotsLoader size={4} height={3} dotCount={3} dotColor={colors.white} />
          ) : (
            <View style={styles.disc}>
              <StrokeGlyphIcon name="x" size={12} color={colors.white} />
            </View>
          )}
        </Touchable>
      )}
    </Animated.View>
  );
}

/**
 * Size of the visible disc only. The area that takes the press is `MIN_TARGET` on each side.
 */
const DISC = 24;

/**
 * In `remove`, the negative left margin pulls the button over the padding of `body`, and the equal
 * right margin keeps it off the card's edge. In `disc`, the appended '1A' is a hex alpha of 26 out
 * of 255, about 10%, so `colors.white` has to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radius.lg,
    backgroundColor: colors['neutralLight-950'],
  },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingVertical: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  words: { flex: 1, alignItems: 'flex-start', gap: 2 },
  calendar: {
    marginBottom: presets[1],
    paddingHorizontal: presets[2],
    paddingVertical: 2,
    borderRadius: radius.sm,
    backgroundColor: colors.white,
  },
  remove: {
    alignItems: 'center',
    justifyContent: 'center',
    width: MIN_TARGET,
    height: MIN_TARGET,
    marginLeft: -presets[2],
    marginRight: presets[2],
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: radius.full,
    backgroundColor: `${colors.white}1A`,
  },
});
