/*
 * Lets a host set the days and the hours of day at which a pass can be used. Both live in state,
 * read at first from the pass or else from the defaults of its type, and `fieldsOf` turns them
 * into what the server takes. `shown` sends a stored pass through the same readers, so a value
 * that was only clamped or filled in here does not count as the host's change.
 */
import type { SliderRange } from 'korvane';
import pluralize from 'pluralize';
import { useState } from 'react';
import { MessageCard } from '@/components/banners/MessageCard';
import { readClockText, toClockText } from '@/components/utils/time/clockTimes';
import type { Days } from '@/core/enums/availability';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import type { PassDefaults } from '@/domain/passes/host/passesDefaults';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { forPass, type PassStepProps } from '@/screens/App/host/passes/forPass';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { PassDaySelector } from './PassDaySelector';
import { PassSetupMessageCard } from './PassSetupMessageCard';
import { PassSetupStepFrame } from './PassSetupStepFrame';
import { PassTimeSelector } from './PassTimeSelector';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupDayTimeSelection: PassSetupStepParams;
  }
}

export const PassSetupDayTimeSelectionScreen = forPass(DayAndTime);

function DayAndTime({ params, pass }: PassStepProps) {
  const { config } = params;
  const [days, setDays] = useState(() => getFirstDays(pass, config));
  const [time, setTime] = useState(() => getFirstTime(pass, config));
  const [from, to] = time;
  const visits = pass?.maxActiveBookings;

  // The main button waits for a long enough span: with a minimum of 3 hours, 9 to 11 holds it back
  // and 9 to 12 frees it.
  return (
    <PassSetupStepFrame
      params={params}
      step={PassSetupStep.DayAndTime}
      chosen={fieldsOf(days, time)}
      shown={(stored) => fieldsOf(getFirstDays(stored, config), getFirstTime(stored, config))}
      saveDisabled={to - from < config.minSelectedAvailableHours}
      headline="Set when guests can use this Pass"
      subtitle={config.daysSelectionCopy}
    >
      <PassDaySelector config={config} selectedDays={days} setSelectedDays={setDays} />
      <PassTimeSelector config={config} selectedTime={time} setSelectedTime={setTime} />
      <PassSetupMessageCard message="Passes do not give guests unlimited access. Pass bookings are still subject to your calendar and general availability." />
      {!!visits && (
        <MessageCard
          title={`Up to ${pluralize('booking', visits, true)} at a time:`}
          message={`Guests can also only make ${pluralize('Pass booking', visits, true)} at a time. If they reach ${pluralize('booking', visits, true)}, they’ll need to wait for the next booking to complete before being able to make more.`}
        />
      )}
    </PassSetupStepFrame>
  );
}

/**
 * Writes a single span that holds for all the chosen days, to match `getFirstTime`, which reads
 * only the first one.
 */
const fieldsOf = (eligibleDays: Days[], [from, to]: SliderRange) => ({
  availableTimes: [{ from: toClockText(from), to: toClockText(to) }],
  eligibleDays,
});

/** A stored pass may lack days that its type has come to require. */
function getFirstDays(pass: HostPassV2 | undefined, config: PassDefaults): Days[] {
  const { requiredDays, defaultDays, daysNotAllowed } = config;
  // The set drops days that are both required and stored. The defaults stand in only for a missing
  // list, not for an empty one.
  const days = new Set([...requiredDays, ...(pass?.eligibleDays ?? defaultDays)]);
  // Comes last, so that a day which is not allowed is left out even if it is required or stored.
  return [...days].filter((day) => !daysNotAllowed.includes(day));
}

const MIDNIGHT = 24;

/** A pass that goes by its listing's hours may have longer ones than its type allows. */
function getFirstTime(pass: HostPassV2 | undefined, config: PassDefaults): SliderRange {
  const { minAvailableTime, maxAvailableTime } = config;
  const [span] = pass?.availableTimes ?? [];
  if (!span) return [minAvailableTime, maxAvailableTime];
  const within = (hour: number) => Math.min(Math.max(hour, minAvailableTime), maxAvailableTime);
  // An end that reads as 0 is the midnight that closes the day. Within bounds of 8 and 22, a span
  // from 6 to 0 becomes 8 to 22; without the 24, its end would be raised to 8 and the span would
  // be empty.
  const to = readClockText(span.to) || MIDNIGHT;
  return [within(readClockText(span.from)), within(to)];
}
