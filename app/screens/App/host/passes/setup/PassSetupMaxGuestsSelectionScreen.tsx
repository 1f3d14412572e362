import { useState } from 'react';
import { MessageCard } from '@/components/banners/MessageCard';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { maxGuestsQuery } from '@/domain/passes/host/maxGuestsQuery';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { AwaitedStep, forPass, type PassStepProps } from './forPass';
import { PassSetupStepFrame } from './PassSetupStepFrame';
import { PassStepSelector, UNIT_HEIGHT } from './PassStepSelector';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupMaxGuestsSelection: PassSetupStepParams;
  }
}

export const PassSetupMaxGuestsSelectionScreen = forPass(GuestsOfSpace);

/** The limit for a listing that doesn't say how many guests it takes. */
const MOST_GUESTS = 100;

/** A pass takes no more guests than its space. */
function GuestsOfSpace(props: PassStepProps) {
  const { listingID, config } = props.params;
  const { data, loading, reload } = useQuery(maxGuestsQuery, {
    variables: { id: listingID },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  if (!data) return <AwaitedStep hasFailed={!loading} onRetry={reload} />;
  const most = (data.poolPublic?.max_guests ?? MOST_GUESTS) || config.defaultMaxGuests;
  return <MaxGuests {...props} most={most} />;
}

function MaxGuests({ params, pass, most }: PassStepProps & { most: number }) {
  const { defaultMaxGuests } = params.config;
  const [guests, setGuests] = useState(pass?.maxGuests ?? Math.min(defaultMaxGuests, most));

  return (
    <PassSetupStepFrame
      params={params}
      step={PassSetupStep.Guests}
      fields={() => ({ maxGuests: guests })}
      headline="Set max guests allowed"
      scrollProps={{ extraHeight: UNIT_HEIGHT }}
    >
      <PassStepSelector unit="guest" selectedValue={guests} setSelectedValue={setGuests} maxValue={most} />
      <MessageCard
        title="For your peace of mind:"
        message="Bookings that exceed this maximum are not eligible for Pass benefits and will be charged at full price."
      />
    </PassSetupStepFrame>
  );
}
