import { presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Days } from '@/core/enums/availability';
import { AllDays } from '@/domain/passes/AllDays';
import type { PassDefaults } from '@/domain/passes/passesDefaults';
import { PassDayButton, PassDayState } from './PassDayButton';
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

  function stateOf(day: Days) {
    if (daysNotAllowed.includes(day)) return PassDayState.NotAllowed;
    if (requiredDays.includes(day)) return PassDayState.Required;
    return selectedDays.includes(day) ? PassDayState.Selected : PassDayState.Unselected;
  }

  function change(days: Days[]) {
    setProblem(undefined);
    setSelectedDays(days);
  }

  function press(day: Days) {
    const state = stateOf(day);
    if (state === PassDayState.Unselected) change([...selectedDays, day]);
    else if (state === PassDayState.Required) {
      if (minDaysRequired === AllDays.length) setProblem(ALL_REQUIRED);
    } else if (selectedDays.length <= minDaysRequired) {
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

const styles = StyleSheet.create({
  selector: { gap: presets[3] },
  week: { flexDirection: 'row', justifyContent: 'space-between', gap: presets[1] },
});
