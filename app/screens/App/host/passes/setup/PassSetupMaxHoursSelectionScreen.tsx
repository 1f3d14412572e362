/*
 * Lets a host set the longest visit that a pass covers. State and selector count in hours and the
 * server in minutes, so `readHours` and `fieldsOf` convert on the way in and out. The upper bound
 * follows the hours of day stored with the pass, or the widest that its type allows.
 */
import { useState } from 'react';
import { convertTimeStringToNumber } from '@/components/utils/time/clockTimes';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import type { PassDefaults } from '@/domain/passes/host/passesDefaults';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { forPass, type PassStepProps } from '@/screens/App/host/passes/forPass';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { PassSetupMessageCard } from './PassSetupMessageCard';
import { PassSetupStepFrame } from './PassSetupStepFrame';
import { PassStepSelector, UNIT_HEIGHT } from './PassStepSelector';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupMaxHoursSelection: PassSetupStepParams;
  }
}

export const PassSetupMaxHoursSelectionScreen = forPass(MaxHours);

const DEFAULT_HOURS = 2;

/**
 * A missing length and 0 both give the default; 90 minutes give 1.5 hours.
 */
const readHours = (pass?: HostPassV2) =>
  pass?.maxDurationMinutes ? pass.maxDurationMinutes / 60 : DEFAULT_HOURS;
/**
 * Rounding keeps the minutes whole, since a length such as 100 minutes has no exact value in
 * hours.
 */
const fieldsOf = (hours: number) => ({ maxDurationMinutes: Math.round(hours * 60) });

function MaxHours({ params, pass }: PassStepProps) {
  const [hours, setHours] = useState(() => readHours(pass));

  return (
    <PassSetupStepFrame
      params={params}
      step={PassSetupStep.Hours}
      chosen={fieldsOf(hours)}
      shown={(stored) => fieldsOf(readHours(stored))}
      headline="Set max visit length"
      subtitle="Maximum booking length allowed"
      scrollProps={{ extraHeight: UNIT_HEIGHT }}
    >
      <PassStepSelector
        unit="hour"
        selectedValue={hours}
        setSelectedValue={setHours}
        maxValue={getLongestVisit(pass, params.config)}
      />
      <PassSetupMessageCard message="Guests using passes are limited to one booking per day" />
    </PassSetupStepFrame>
  );
}

const MINUTES_A_DAY = 24 * 60;
const CLOCK = { format: 'HH:mm', unit: 'minutes' } as const;

/** A visit ends with the pass's time of day. */
function getLongestVisit(pass: HostPassV2 | undefined, config: PassDefaults) {
  const [span] = pass?.availableTimes ?? [];
  if (!span) return Math.floor(config.maxAvailableTime - config.minAvailableTime);
  // Counted in minutes, so that half hours survive until the end: 18:00 to 00:00 is 1080 to 1440,
  // thus 6 hours.
  const [from, to] = convertTimeStringToNumber([span.from, span.to], CLOCK);
  // Midnight ends a day as "00:00".
  const end = to > from ? to : to + MINUTES_A_DAY;
  // Rounds down to keep a visit inside the span: 09:00 to 17:30 is 510 minutes, which allows 8
  // hours.
  return Math.floor((end - from) / 60);
}
