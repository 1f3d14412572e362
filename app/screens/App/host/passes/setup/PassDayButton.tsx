/*
 * Draws one day as a round checkbox whose colours, checked state and response to touch all follow
 * from a single state value. It keeps no state of its own: the parent works out the state and
 * decides what a press does.
 */
import { colors, radius, Text, type TextColor, Touchable } from 'korvane';
import { StyleSheet, type ViewStyle } from 'react-native';
import { sentenceCase } from '@/components/utils/text/sentenceCase';
import type { Days } from '@/core/enums/availability';

export enum PassDayState {
  Required = 0,
  Selected = 1,
  Unselected = 2,
  NotAllowed = 3,
}

type Props = { day: Days; state: PassDayState; onPress(): void };

/** A day of the week by its first letter. */
export function PassDayButton({ day, state, onPress }: Props) {
  const { ink, body } = LOOKS[state];
  // A fixed day does not fade when touched, as a press will not change it. A required day is still
  // not disabled, so its press reaches the parent, which can explain why it stays.
  const isFixed = state === PassDayState.Required || state === PassDayState.NotAllowed;

  return (
    <Touchable
      role="checkbox"
      aria-label={sentenceCase(day)}
      aria-checked={state === PassDayState.Required || state === PassDayState.Selected}
      disabled={state === PassDayState.NotAllowed}
      pressedOpacity={isFixed ? 1 : undefined}
      drawnHeight={SMALLEST}
      onPress={onPress}
      style={[styles.day, body]}
    >
      <Text weight="bold" color={ink} maxFontSizeMultiplier={1.3}>
        {day.charAt(0)}
      </Text>
    </Touchable>
  );
}

const SMALLEST = 36;

/**
 * Typed as a Record over the enum, so a new state without a look does not compile.
 */
const LOOKS: Record<PassDayState, { ink: TextColor; body: ViewStyle }> = {
  [PassDayState.Required]: { ink: 'white', body: { backgroundColor: colors['accent-700'] } },
  [PassDayState.Selected]: { ink: 'white', body: { backgroundColor: colors['background-accent'] } },
  [PassDayState.Unselected]: {
    ink: 'blue',
    body: { backgroundColor: colors.white, borderWidth: 2, borderColor: colors['border-accent'] },
  },
  [PassDayState.NotAllowed]: { ink: 'tertiary', body: { backgroundColor: colors['gray-2'] } },
};

/**
 * The width comes from the row and the height follows it: seven days in a row of 280 without gaps
 * are 40 by 40, while 420 would give 60 and is capped at 48.
 */
const styles = StyleSheet.create({
  day: {
    flex: 1,
    maxWidth: 48,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
