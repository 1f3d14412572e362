/*
 * Lets a host choose the days, the hours and the size of party of a pass. The kind of pass can
 * lock the weekends or the hours; a press on a locked choice then shows a hint and leaves the form
 * alone, while other presses send one changed term to the parent. Both locks share the state of
 * one hook, so a single hint is in view at a time and goes away by itself.
 */
import { PassDetailsSection, poolPassesDetails, presets } from 'korvane';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LockTooltip } from '@/components';
import { DayType, TimeType } from '@/core/enums/passes';
import { isVipPass } from '@/domain/passes/kinds/passKindRules';
import type { PassForm } from '@/screens/App/host/pool-passes/passFormDocuments';
import { FormQuestion } from './FormQuestion';
import { type EditableForm, lockedTimeType } from './normalizeFormFromPass';
import { PassOption } from './PassOption';

const { days, guestsAllowed, hours, title } = poolPassesDetails.passRules;

const DAYS = [
  { type: DayType.WEEKDAYS, ...days.options.weekdays },
  { type: DayType.WEEKENDS, ...days.options.weekends },
];
/**
 * `as const` keeps the icons as literal names; as plain strings they wouldn't fit the option's
 * `icon`.
 */
const HOURS = [
  { type: TimeType.MORNINGS, icon: 'sunrise', ...hours.options.mornings },
  { type: TimeType.ALL_DAY, icon: 'sun3', ...hours.options.allDay },
] as const;

/**
 * This id and the next say which lock the current hint belongs to, so that only its own bubble
 * opens.
 */
const VIP_WEEKENDS = 'vip-weekends';
const HOURS_LOCK = 'hours';
/**
 * Keyed by the hours that the pass must keep, not by those that were pressed. The `Record` type
 * demands a hint for each kind of hours.
 */
const HOURS_HINTS: Record<TimeType, string> = {
  ALL_DAY: hours.vipMustIncludeAllDay,
  MORNINGS: hours.earlyBirdMustIncludeMornings,
};

type Terms = EditableForm & { maxGuests: number };

type Props = {
  type: PassForm['type'];
  form: Terms;
  /** The sizes of party to choose from. */
  parties: readonly number[];
  onChange(changes: Partial<Terms>): void;
};

/** Who can come along, and when. */
export function PassRulesSection({ type, form, parties, onChange }: Props) {
  const { lockHint, showLockHint } = useLockHint();
  // Empty where this kind of pass leaves the hours free.
  const lockedHours = lockedTimeType({ type });

  function toggleDays(dayType: DayType) {
    // With both kinds of days chosen, a press on weekdays leaves only the weekends; the list got
    // shorter, so that is sent. With only the weekends chosen, the filter removes nothing, the
    // lengths are equal, and weekdays are added.
    const others = form.dayTypes.filter((each) => each !== dayType);
    const isAdded = others.length === form.dayTypes.length;
    onChange({ dayTypes: isAdded ? [...others, dayType] : others });
  }

  function chooseHours(timeType: TimeType) {
    // A lock holds for the whole question: a press on either option shows the hint, though only
    // the required one is marked with a lock.
    if (lockedHours) showLockHint(HOURS_LOCK, HOURS_HINTS[lockedHours]);
    else onChange({ timeType });
  }

  // The hint about weekends hangs on its own option, the one about hours over the whole row, as it
  // concerns both options there.
  return (
    <PassDetailsSection icon="clipboard-text" title={title} variant="mobile">
      <View style={styles.section}>
        <FormQuestion title={days.title}>
          {DAYS.map(({ type: dayType, title: label, description }) => {
            // Only the weekends of a VIP pass are locked; its weekdays can still be switched.
            const isLocked = dayType === DayType.WEEKENDS && isVipPass({ type });
            return (
              <LockTooltip
                key={dayType}
                visible={isLocked && lockHint?.id === VIP_WEEKENDS}
                message={lockHint?.message}
                style={styles.option}
                bubbleStyle={styles.wideBubble}
              >
                <PassOption
                  role="checkbox"
                  {...{ label, description }}
                  selected={form.dayTypes.includes(dayType)}
                  locked={isLocked}
                  onPress={() =>
                    isLocked ? showLockHint(VIP_WEEKENDS, days.vipMustIncludeWeekends) : toggleDays(dayType)
                  }
                />
              </LockTooltip>
            );
          })}
        </FormQuestion>

        <FormQuestion
          role="radiogroup"
          title={hours.title}
          hint={lockHint?.id === HOURS_LOCK ? lockHint.message : undefined}
        >
          {HOURS.map(({ type: timeType, icon, title: label, description }) => (
            <PassOption
              key={timeType}
              {...{ icon, label, description }}
              selected={timeType === form.timeType}
              locked={timeType === lockedHours}
              onPress={() => chooseHours(timeType)}
            />
          ))}
        </FormQuestion>

        <FormQuestion role="radiogroup" title={guestsAllowed.title} longestWord={40}>
          {parties.map((party) => (
            <PassOption
              key={party}
              label={`Up to ${party}`}
              selected={party === form.maxGuests}
              onPress={() => onChange({ maxGuests: party })}
            />
          ))}
        </FormQuestion>
      </View>
    </PassDetailsSection>
  );
}

const SHOWN_MS = 3000;

type LockHint = { id: string; message: string };

/** Why a choice is locked, for a while after it was pressed. */
function useLockHint() {
  const [lockHint, setLockHint] = useState<LockHint>();

  useEffect(() => {
    // Nothing to time before the first press, or after the hint has gone.
    if (!lockHint) return;
    const timer = setTimeout(() => setLockHint(undefined), SHOWN_MS);
    // Clears the timer of the previous hint, which would otherwise hide a newer one too early.
    // After presses at 0 and 2 seconds, the hint goes at 5 seconds and not at 3.
    return () => clearTimeout(timer);
  }, [lockHint]);

  // Each press makes a new object, so the effect runs and the time starts over even for the same
  // hint.
  return { lockHint, showLockHint: (id: string, message: string) => setLockHint({ id, message }) };
}

const styles = StyleSheet.create({
  section: { gap: presets[4] },
  option: { flex: 1 },
  // The option has half the width, which its bubble would break into three lines.
  wideBubble: { left: 'auto', width: 270 },
});
