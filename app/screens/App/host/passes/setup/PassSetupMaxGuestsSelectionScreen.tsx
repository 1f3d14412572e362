/*
 * Lets a host set how many guests a pass covers. The listing's limit, taken from `usePasses`,
 * bounds the selector, and `readGuests` supplies both the first value and what the frame compares
 * a stored pass by.
 */
import { useState } from 'react';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { forPass, type PassStepProps } from '@/screens/App/host/passes/forPass';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { usePasses } from '@/screens/App/host/passes/store/usePasses';
import { PassSetupMessageCard } from './PassSetupMessageCard';
import { PassSetupStepFrame } from './PassSetupStepFrame';
import { PassStepSelector, UNIT_HEIGHT } from './PassStepSelector';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupMaxGuestsSelection: PassSetupStepParams;
  }
}

export const PassSetupMaxGuestsSelectionScreen = forPass(MaxGuests, { needsGuestLimit: true });

function MaxGuests({ params, pass }: PassStepProps) {
  const { defaultMaxGuests } = params.config;
  // `||` rather than `??`, so that a limit of 0 also falls back to the type's default.
  const most = usePasses(params.listingID).guestCountLimit || defaultMaxGuests;
  // Only the suggestion is capped: a default of 6 under a limit of 4 starts at 4, while a stored
  // count is shown as it is.
  const readGuests = (from?: HostPassV2) => from?.maxGuests ?? Math.min(defaultMaxGuests, most);
  const [guests, setGuests] = useState(() => readGuests(pass));

  return (
    <PassSetupStepFrame
      params={params}
      step={PassSetupStep.Guests}
      chosen={{ maxGuests: guests }}
      shown={(stored) => ({ maxGuests: readGuests(stored) })}
      headline="Set max guests allowed"
      scrollProps={{ extraHeight: UNIT_HEIGHT }}
    >
      <PassStepSelector unit="guest" selectedValue={guests} setSelectedValue={setGuests} maxValue={most} />
      <PassSetupMessageCard message="Guests above this maximum are charged as usual." />
    </PassSetupStepFrame>
  );
}
