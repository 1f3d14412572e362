/*
 * Lets the host choose the weekdays of a pass within the limits of its type. The selection belongs
 * to the parent; only the message about a refused press is kept here. Each day's state is derived
 * anew from the config and the selection, and it decides both how the button looks and what a
 * press does: add the day, remove it, or explain why it stays.
 */
import { colors, presets, radius, Text, type TextColor, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { sentenceCase } from '@/components/utils/text/sentenceCase';
import type { Days } from '@/core/enums/availability';
import type { PassDefaults } from '@/domain/passes/host/passesDefaults';
import { AllDays } from '@/domain/passes/terms/AllDays';
import { StepProblem } from './StepProblem';

const ALL_REQUIRED =
  'The pass requires all days to be available. If you want to use a pass with fewer days, try the Weekday Pass or Early Bird pass';

type Props = {
  config: Pick<PassDefaults, 'daysNotAllowed' | 'requiredDays' | 'minDaysRequired'>;
  selectedDays: readonly Days[];
  setSelectedDays(days: Days[]): void;
};

/** The days on which a pass holds, as far as its type leaves a choice. */
export function PassDaySelector({ config, selectedDays, setSelectedDays }: Props) {
  const { daysNotAllowed, requiredDays, minDaysRequired } = config;
  const [problem, setProblem] = useState<string>();

  // The order matters: a day that is not allowed stays so even if it is also required or selected,
  // and a required day shows as checked even when it is missing from selectedDays.
  function stateOf(day: Days) {
    if (daysNotAllowed.includes(day)) return PassDayState.NotAllowed;
    if (requiredDays.includes(day)) return PassDayState.Required;
    return selectedDays.includes(day) ? PassDayState.Selected : PassDayState.Unselected;
  }

  function change(days: Days[]) {
    // A change that goes through makes the earlier message obsolete.
    setProblem(undefined);
    setSelectedDays(days);
  }

  function press(day: Days) {
    const state = stateOf(day);
    // The new day goes to the end, so the array is in the order of picking and not of the week.
    if (state === PassDayState.Unselected) change([...selectedDays, day]);
    else if (state === PassDayState.Required) {
      // The message suits only a pass that needs the whole week. For other passes, pressing a
      // required day does nothing.
      if (minDaysRequired === AllDays.length) setProblem(ALL_REQUIRED);
    } else if (selectedDays.length <= minDaysRequired) {
      // Checked before the removal: with a minimum of 3 and 3 days selected, taking one away would
      // leave 2, so it is refused. With 4 selected it goes through and leaves 3.
      setProblem(`Pick at least ${minDaysRequired} available days`);
    } else change(selectedDays.filter((selected) => selected !== day));
  }

  return (
    <View style={styles.selector}>
      <View role="group" aria-label="Days" style={styles.week}>
        {AllDays.map((day) => (
          <PassDayButton key={day} day={day} state={stateOf(day)} onPress={() => press(day)} />
        ))}
      </View>
      {problem && <StepProblem message={problem} />}
    </View>
  );
}

/**
 * Used as keys of LOOKS and compared for equality; the order of the numbers carries no meaning.
 */
enum PassDayState {
  Required = 0,
  Selected = 1,
  Unselected = 2,
  NotAllowed = 3,
}

type PassDayButtonProps = { day: Days; state: PassDayState; onPress(): void };

/** A day of the week by its first letter. */
function PassDayButton({ day, state, onPress }: PassDayButtonProps) {
  const { ink, body } = LOOKS[state];
  // Turns off the fading on touch for days that a press cannot change.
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
 * White letters stand on both checked looks, and the darker or lighter accent tells a required day
 * from a chosen one by colour.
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
 * The days share the row equally through flex, and with the cap on their width, space-between
 * spreads what is left on wide screens.
 */
const styles = StyleSheet.create({
  selector: { gap: presets[3] },
  week: { flexDirection: 'row', justifyContent: 'space-between', gap: presets[1] },
  day: {
    flex: 1,
    maxWidth: 48,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
